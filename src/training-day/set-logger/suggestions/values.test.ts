import { expect, test } from 'vitest'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { buildWorkStep } from '@/planning/prescription/allowed-work-steps'
import type { WorkSetGoal } from '@/planning/prescription/prescription-types'
import { testDraft, testStepLoad } from '../core/logger.fixture'
import type { SetLoggerDraft } from '../drafts/draft-types'
import type { LoggerLoadContext } from '../equipment/carry-load'
import type { LoggerSuggestionRow, RepProjectionInput } from '../rows/row-types'
import { projectRepsAfterLoadChange, stepLoadRange, widenedRepetitionRange } from '../rows/step-guidance'
import { type CompletedSetWording, completedSetLabel, latestRoundDurationSeconds } from './completed-sets'
import { buildDeckCardOfRow, type CardSetting } from './deck-cards'
import { weightRangePlaceholder } from './row-hints'
import { suggestedLoadOf } from './suggested-loads'
import { capacityLoadLabel } from './use-history-values'
import { adjacentWeightsOf, createWeightOptionsFinder, listedWeightOptions } from './weight-options'

const kg = (value: number) => ({ value, unit: 'kg' as const })
const nothingKnown: LoggerLoadContext = { itemCount: 1 }
const barbell: LoggerLoadContext = {
  itemCount: 1,
  equipmentKey: 'barbell',
  equipmentCatalog: testEquipmentCatalog,
  equipmentLoadSettings: buildTestLoadSettings(),
}

function cardOf(goal: Partial<WorkSetGoal>, draft: SetLoggerDraft | null, changes: Partial<CardSetting> = {}) {
  const guidance = buildWorkStep(1, { repMin: 6, repMax: 8, targetRirMin: 1, targetRirMax: 2, load: null, ...goal })
  const row: LoggerSuggestionRow = {
    rowType: 'suggestion',
    key: 'k',
    suggestionId: guidance.id,
    suggestionKind: 'work',
    ordinal: 1,
    guidance,
    draft,
  }
  const setting: CardSetting = {
    loadContext: barbell,
    loadField: 'weight',
    weightUnit: 'kg',
    supportsLoad: true,
    assisted: false,
    assistanceBaseLoadKg: null,
    shownOneRm: null,
    ...changes,
  }
  return buildDeckCardOfRow(row, suggestedLoadOf(stepLoadRange(guidance.load, 1), setting.loadContext), setting)
}

test('a card suggests what the bar can take, and fewer repetitions once more is put on', () => {
  const load = testStepLoad(80.6, { loggedLoadMinKg: 77, loggedLoadMaxKg: 83 })
  expect(cardOf({ load }, null)).toMatchObject({
    suggestedWeight: 80,
    suggestedWeightMin: 77.5,
    suggestedWeightMax: 82.5,
    suggestedRepetitionsMax: 8,
    targetRir: 2,
    weight: null,
  })

  const heavier = cardOf({ load }, testDraft('a', { weight: 90 }))
  expect(heavier.repetitionSuggestionState).toBe('adjusted')
  expect(heavier.suggestedRepetitionsMax).toBeLessThan(6)
})

test('twelve easy repetitions leave more than a handful at the next weight', () => {
  const goal = { load: testStepLoad(60), repMin: 6, repMax: 12, targetRirMin: 2, targetRirMax: 2 }
  const repsAt = (weight: number) => {
    // Twelve repetitions at 60 kg, with three in reserve.
    const card = cardOf(goal, testDraft('a', { weight }), { shownOneRm: 90 })
    return [card.suggestedRepetitionsMin, card.suggestedRepetitionsMax]
  }
  expect([repsAt(60), repsAt(70)]).toEqual([
    [6, 12],
    [4, 8],
  ])
  expect(repsAt(50)[0]).toBeGreaterThan(6)

  // The deck keeps the suggestion that the card was opened with, and projects that to each weight that is tried.
  const opened = cardOf(goal, null, { shownOneRm: 90 }).repetitionProjection as RepProjectionInput
  const tried = { loadConfirmed: true, selectedLoadKg: 70 }
  expect(projectRepsAfterLoadChange({ ...opened, ...tried })).toMatchObject({ min: 4, max: 8 })
})

test('one step beyond a load that is hard enough costs a few repetitions, not half of them', () => {
  const goal = { load: testStepLoad(50), repMin: 8, repMax: 12, targetRirMin: 2, targetRirMax: 2 }
  const card = cardOf(goal, testDraft('a', { weight: 52.5 }), { shownOneRm: 62 })
  expect([card.suggestedRepetitionsMin, card.suggestedRepetitionsMax]).toEqual([6, 9])

  // Repetitions without any weight tell nothing of those with one.
  const empty = cardOf({ ...goal, load: testStepLoad(0) }, testDraft('a', { weight: 52.5 }), { shownOneRm: 62 })
  expect(empty.suggestedRepetitionsMax).toBeLessThan(8)
})

test('more assistance means more repetitions', () => {
  const load = {
    mode: 'assistance',
    assistanceMinKg: 20,
    assistanceMaxKg: 20,
    suggestedAssistanceKg: 20,
    weightDisplayMode: 'total',
  } as const
  const card = cardOf({ load }, testDraft('a', { weight: 30 }), {
    loadContext: nothingKnown,
    assisted: true,
    assistanceBaseLoadKg: 80,
  })
  expect(card.suggestedWeight).toBe(20)
  expect(card.suggestedRepetitionsMin).toBeGreaterThan(8)
})

test('with weight added to the body, a card expects the repetitions that the lifter can do with it', () => {
  const load = {
    mode: 'bodyweight_addon',
    percentOwnWeight: 100,
    baseLoadKg: 80,
    addonLoadMinKg: 0,
    addonLoadMaxKg: 0,
    suggestedAddonLoadKg: 0,
    equipmentCount: 1,
    weightDisplayMode: 'total',
  } as const
  const setting = {
    loadContext: { itemCount: 1, calisthenics: true, baseLoad: 80 },
    loadField: 'addonWeight',
  } as const
  const repsWith = (addonWeight: number, shownOneRm: number) => {
    const goal = { load, repMin: 6, repMax: 12, targetRirMin: 2, targetRirMax: 2 }
    const card = cardOf(goal, testDraft('a', { addonWeight }), { ...setting, shownOneRm })
    return [card.suggestedRepetitionsMin, card.suggestedRepetitionsMax]
  }
  // Eight repetitions at 90 kg, with two in reserve.
  expect([repsWith(0, 120), repsWith(10, 120)]).toEqual([
    [6, 12],
    [5, 11],
  ])
  // A little weight doesn't ask a strong lifter for more than none does, and too much doesn't ask a weak one for any.
  expect([repsWith(5, 150), repsWith(15, 100)]).toEqual([
    [6, 12],
    [null, null],
  ])
})

test('a card follows its draft: RIR 10 makes a warm-up, and a hidden load is not shown', () => {
  const draft = testDraft('a', { weight: 0, rir: 10 }, { durationTimerPaused: true, durationTimerElapsedSeconds: 42 })
  expect(cardOf({}, draft)).toMatchObject({
    warmup: true,
    weight: 0,
    suggestedWeight: null,
    durationTimerPaused: true,
    durationTimerElapsedSeconds: 42,
  })
  expect(cardOf({ load: testStepLoad(80) }, draft, { supportsLoad: false })).toMatchObject({
    weight: null,
    suggestedWeight: null,
  })
})

test.each([
  [8, 8, [6, 8]],
  [1, 1, [1, 2]],
  [2, 2, [1, 2]],
  [6, 10, [6, 10]],
])('%i to %i repetitions are projected from %j', (min, max, range) => {
  expect(widenedRepetitionRange({ min, max })).toEqual(range)
})

test('the weights on offer are those that can be made', () => {
  expect(createWeightOptionsFinder(barbell, 'kg')(81).all.slice(0, 3)).toEqual([20, 22.5, 25])
  expect(createWeightOptionsFinder(nothingKnown, 'kg')(null)).toEqual({ all: [], quickChoices: [] })
  const rack = [kg(12), kg(8), { value: 25, unit: 'lb' as const }, kg(8)]
  expect(listedWeightOptions(rack, 'kg', 1)?.quickChoices).toEqual([8, 12])
  expect(listedWeightOptions(rack, 'kg', 2)?.quickChoices).toEqual([16, 24])
  expect(adjacentWeightsOf(81, barbell, 'kg')).toEqual({ previous: 80, next: 82.5 })
})

test('the digits of a weight share one list, and a weight far off gets its own', () => {
  const optionsAround = createWeightOptionsFinder(barbell, 'kg')
  const { all } = optionsAround(1)
  for (const typed of [14, 142, 142.5]) expect(optionsAround(typed).all).toBe(all)
  expect(optionsAround(1425)).toEqual(createWeightOptionsFinder(barbell, 'kg')(1425))
})

test.each<[string, Partial<LoggedSet>, Partial<CompletedSetWording>]>([
  ['2× 20 kg × 8 reps', { load: kg(40), repetitions: 8 }, { itemCount: 2 }],
  [
    'BW −45 lbs × 5 reps',
    { assistanceLoad: { value: 45, unit: 'lb' }, repetitions: 5 },
    { loadKind: 'assistanceLoad' },
  ],
  ['1:35 · 400 meters', { second: 95, meter: 400 }, { trackingMode: 'time_distance', loadKind: null }],
  ['12 reps · 0:30', { second: 30, repetitions: 12 }, { trackingMode: 'reps_time', loadKind: null }],
  ['80 kg · 40 meters', { load: kg(80), meter: 40 }, { trackingMode: 'weight_distance_time' }],
  ['0:12 · 20 meters', { load: kg(0), meter: 20, second: 12 }, { trackingMode: 'weight_distance_time' }],
  ['1 rep', { repetitions: 1 }, { loadKind: null }],
  ['3', { repetitions: 0, setNumber: 3 }, { loadKind: null }],
])('a logged set reads "%s"', (label, set, wording) => {
  const plain = { trackingMode: 'weight_reps', loadKind: 'load', itemCount: 1, locale: 'en' } as const
  expect(completedSetLabel({ ...daySet(), ...set }, { ...plain, ...wording })).toBe(label)
})

test('of two rounds logged at once, the later set gives the previous duration', () => {
  const round = (setNumber: number, second: number, unitId = 5) => ({
    ...daySet(),
    id: `s${setNumber}`,
    unitId,
    setNumber,
    second,
  })
  expect(latestRoundDurationSeconds([round(2, 45), round(1, 60), round(3, 90, 3), round(4, 0)])).toBe(45)
})

test('hints say no more than is known', () => {
  expect([
    weightRangePlaceholder('40', '50', 'kg'),
    weightRangePlaceholder('40', '40', 'kg'),
    weightRangePlaceholder('', '', 'kg'),
  ]).toEqual(['40–50 kg', '40 kg', '–'])
})

test('what a lifter manages is written as the weight is entered', () => {
  const pair = { loadModel: { mode: 'weight', baseLoadKg: null }, itemCount: 2, unit: 'kg', locale: 'de' } as const
  const pullUp = { ...pair, loadModel: { mode: 'bodyweight', baseLoadKg: 80 }, itemCount: 1 } as const
  expect([
    capacityLoadLabel(45, pair),
    capacityLoadLabel(45, { ...pair, itemCount: 1 }),
    capacityLoadLabel(90, pullUp),
  ]).toEqual(['2 × 22,5 kg', '45 kg', 'BW +10 kg'])
})
