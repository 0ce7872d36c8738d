import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { buildTestLoadSettings, buildTestStack } from '@/domain/equipment/equipment.fixture'
import type { EquipmentLoadSetupSnapshot } from '@/domain/equipment/load-setup-snapshot'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { daySet } from '@/domain/training-days/training-day.fixture'
import type { WeightUnit } from '@/domain/units/load-value'
import type { LoadTarget } from '@/planning/prescription/prescription-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import {
  onStep,
  testDraft,
  testLoggerContext,
  testLoggerPrescription,
  testLoggerState,
  testStepLoad,
} from '../core/logger.fixture'
import type { SetLoggerState } from '../drafts/draft-types'
import { catalogWithPresets } from '../equipment/equipment.fixture'
import { equipmentCountLabel } from './item-counts'
import { lastLoggedLoad } from './last-logged-load'
import { buildSetLoggerRows, isSuggestedPlanComplete, type SetLoggerRowsRequest } from './logger-rows'
import { buildPlannedOverviewRows, type PlannedRowWording } from './overview-rows'
import { describeValueRange, projectRepsAfterLoadChange, stepLoadRange } from './step-guidance'

const logged = (fields: Partial<LoggedSet>) => daySet({ sourceExerciseInstanceId: 'press', ...fields })

function rowsOf(state: Partial<SetLoggerState>, request: Partial<SetLoggerRowsRequest> = {}) {
  const localState = testLoggerState({ suggestionsEnabled: true, ...state })
  return buildSetLoggerRows({
    context: testLoggerContext,
    prescription: testLoggerPrescription(),
    exercises: [],
    localState,
    warmupSkipped: false,
    ...request,
  })
}

const warmupDraft = testDraft('a', { weight: 40 }, onStep('warmup', 1))
const oneSet = { workSetCountOverride: 1 }

test.each<[string, Partial<SetLoggerState>, Partial<SetLoggerRowsRequest>, string[]]>([
  [
    'manual sets stand in for the first suggested ones',
    { drafts: [testDraft('a', { repetitions: 5 }), testDraft('b', { weight: 0 }), testDraft('c', { note: 'x' })] },
    {},
    ['draft a', 'draft b', 'draft c', 'suggestion warmup:1', 'suggestion work:3'],
  ],
  [
    'a row keeps its key when suggestions go',
    { suggestionsEnabled: false, drafts: [testDraft('a', {}, onStep('work', 2))] },
    {},
    ['draft work:2'],
  ],
  [
    'a hidden warm-up leaves its draft',
    { ...oneSet, hiddenWarmupSuggestionIds: ['warmup:1'], drafts: [warmupDraft] },
    {},
    ['draft warmup:1', 'suggestion work:1'],
  ],
  [
    'skipping hides warm-up drafts too',
    { ...oneSet, drafts: [warmupDraft] },
    { warmupSkipped: true },
    ['suggestion work:1'],
  ],
  ['no work sets asked for', { workSetCountOverride: 0 }, {}, ['suggestion warmup:1']],
  [
    'logged drafts, editor drafts and other instances show no row',
    { drafts: [testDraft('a'), testDraft('b'), testDraft('c', {}, { editorOnly: true })] },
    {
      prescription: null,
      exercises: [
        logged({ id: '7', optimisticClientId: 'b', setNumber: 2 }),
        logged({ id: 'a', setNumber: 1 }),
        daySet(),
      ],
    },
    ['logged a', 'logged 7'],
  ],
])('%s', (_, state, request, expected) => {
  expect(
    rowsOf(state, request).map(({ rowType, key }) => `${rowType} ${key.replace(/^(suggestion:\w+|\w+):/, '')}`),
  ).toEqual(expected)
})

test('the state or prescription of another context is refused', () => {
  expect(() => rowsOf({ contextKey: 'other' })).toThrow('state belongs to another context')
  expect(() => rowsOf({}, { prescription: testLoggerPrescription({ sourceRevision: 'r2' }) })).toThrow(
    'another set logger context',
  )
})

test.each([
  ['all logged', {}, true],
  [
    'with an untouched card left',
    { state: testLoggerState({ drafts: [testDraft('a', {}, onStep('work', 3))] }) },
    true,
  ],
  ['in free training', { guidanceMode: 'free' as const }, false],
  ['with a refused set', { exercises: [logged({ optimisticSyncStatus: 'failed' })] }, false],
  ['with one more asked for', { state: testLoggerState({ workSetCountOverride: 4 }) }, false],
])('the plan is complete: %s', (_, fields, isComplete) => {
  const prescription = testLoggerPrescription({ completedWorkSetCount: 3, remainingWorkSteps: [] })
  const request = {
    dayId: 'day-1',
    prescription,
    state: testLoggerState(),
    exercises: [logged({})],
    warmupSkipped: true,
  }
  expect(isSuggestedPlanComplete({ ...request, guidanceMode: 'suggested', ...fields })).toBe(isComplete)
})

test('ranges are put in order, and loads are per item', () => {
  expect(describeValueRange(8, 6, 7)).toEqual({ kind: 'range', min: 6, max: 8, concreteValue: 7 })
  expect(describeValueRange(8, 6, 9).concreteValue).toBeNull()
  expect(describeValueRange(null, 5)).toEqual({ kind: 'exact', min: 5, max: 5, concreteValue: 5 })
  expect(stepLoadRange(testStepLoad(40, { weightDisplayMode: 'per_item', equipmentCount: 2 }))?.max).toBe(20)
})

test('more weight means fewer repetitions, and more assistance means more', () => {
  const input = {
    loadConfirmed: true,
    suggestedLoadKg: 20,
    selectedLoadKg: 22.5,
    repetitionMin: 8,
    repetitionMax: 10,
    kind: 'work',
    targetRir: 2,
  } as const
  expect(projectRepsAfterLoadChange(input).max).toBeLessThan(10)
  expect(projectRepsAfterLoadChange({ ...input, loadMode: 'assisted', assistanceBaseLoadKg: 60 }).max).toBeGreaterThan(
    10,
  )
  expect(projectRepsAfterLoadChange({ ...input, loadMode: 'assisted' })).toEqual({ min: 8, max: 10, state: 'original' })
})

test('a load that was suggested has a range, also when its end is too heavy for the fewest repetitions', () => {
  const input = {
    loadConfirmed: true,
    suggestedLoadKg: 65,
    selectedLoadKg: 72.5,
    repetitionMin: 3,
    repetitionMax: 5,
    kind: 'work',
    targetRir: 3,
  } as const
  expect(projectRepsAfterLoadChange(input).state).toBe('unavailable')
  const window = { suggestedLoadMinKg: 62.5, suggestedLoadMaxKg: 72.5 }
  expect(projectRepsAfterLoadChange({ ...input, ...window })).toEqual({ min: 3, max: 5, state: 'original' })
})

const inKilograms: PlannedRowWording = {
  inputItemCount: 1,
  displayItemCount: 1,
  weightUnit: 'kg',
  locale: 'en',
  translate,
}

test('the overview words drafts and suggestions per item, without warm-ups or empty drafts', () => {
  const rows = rowsOf({
    workSetCountOverride: 2,
    drafts: [
      testDraft('empty'),
      testDraft('light', { rir: 10, note: 'x' }),
      testDraft('a', { weight: 50, repetitions: 5 }),
    ],
  })
  expect(buildPlannedOverviewRows(rows, { ...inKilograms, displayItemCount: 2 })).toMatchObject([
    { planned: { setNumber: 0, origin: 'manual', weightLabel: '2×25 kg', detailLabel: '5', targetRirLabel: null } },
    {
      planned: {
        setNumber: 2,
        origin: 'suggestion',
        weightLabel: '2×40 kg',
        detailLabel: '6–8',
        targetRirLabel: '2',
      },
    },
  ])
})

test.each<[string, LoadTarget]>([
  [
    'BW −90–100 lbs',
    {
      mode: 'assistance',
      assistanceMinKg: 40.8,
      assistanceMaxKg: 45.4,
      suggestedAssistanceKg: null,
      weightDisplayMode: 'total',
    },
  ],
  ['134 lbs', testStepLoad(20 + 90 * 0.45359237)],
  ['6.6 lbs', testStepLoad(6.6 * 0.45359237)],
])('a load in pounds reads %s, as on the equipment', (weightLabel, load) => {
  const steps = testLoggerPrescription().remainingWorkSteps.map((step) => ({ ...step, load }))
  const rows = rowsOf(oneSet, {
    prescription: testLoggerPrescription({ plannedWorkSteps: steps, remainingWorkSteps: steps }),
  })
  expect(buildPlannedOverviewRows(rows, { ...inKilograms, weightUnit: 'lb' })).toMatchObject([
    { planned: { weightLabel } },
  ])
})

test.each([
  ['60 kg', 'of last time, also after a warm-up', {}, [logged({ rir: 10, load: kgLoad(20) })]],
  ['65 kg', 'of the latest set', {}, [logged({ rir: null, load: kgLoad(65) })]],
  ['BW −60 kg', 'of the assistance', { loadModifier: 'assisted' }, []],
  [null, 'of no set, as the body alone is load enough', { calisthenics: true }, []],
])('where no load is suggested, a set reads %s: that %s', (weightLabel, _, drill, exercises) => {
  const remainingWorkSteps = testLoggerPrescription().remainingWorkSteps.map((step) => ({ ...step, load: null }))
  const rows = rowsOf(oneSet, { exercises, prescription: testLoggerPrescription({ remainingWorkSteps }) })
  const earlier = daySet({ dayId: 'earlier', rir: null, load: kgLoad(60), assistanceLoad: kgLoad(60) })
  const exercise = {
    drill: { id: 1, unitId: 1, ...drill },
    hasOptionalLoad: false,
    setsOfDrill: () => [earlier, ...exercises],
    loadContext: () => ({}),
  }
  expect(buildPlannedOverviewRows(rows, inKilograms, { exercise })).toMatchObject([{ planned: { weightLabel } }])
})

test.each([
  ['the body alone', false, 'bodyweight'],
  ['a weight on the body, to be chosen', true, 'start_weight'],
])('a first set without a suggested load asks for %s', (_, hasOptionalLoad, weightLabelKind) => {
  const remainingWorkSteps = testLoggerPrescription().remainingWorkSteps.map((step) => ({ ...step, load: null }))
  const rows = rowsOf(oneSet, { prescription: testLoggerPrescription({ remainingWorkSteps }) })
  const drill = { id: 1, unitId: 1, calisthenics: true }
  const exercise = { drill, hasOptionalLoad, setsOfDrill: () => [], loadContext: () => ({}) }
  expect(buildPlannedOverviewRows(rows, inKilograms, { exercise })).toMatchObject([{ planned: { weightLabelKind } }])
})

test.each([
  ['1:00', { repMin: 100, repMax: 100, durationSeconds: 60 }],
  ['40 m', { repMin: null, repMax: null, durationSeconds: null, distanceMeters: 40 }],
])('a round that aims at %s says so, and no repetitions', (detailLabel, goal) => {
  const steps = testLoggerPrescription().remainingWorkSteps.map((step) => ({ ...step, ...goal }))
  const rows = rowsOf(oneSet, { prescription: testLoggerPrescription({ remainingWorkSteps: steps }) })
  expect(buildPlannedOverviewRows(rows, inKilograms)).toMatchObject([
    { planned: { weightLabel: '80 kg', detailLabel, repetitionRangeLabel: '' } },
  ])
})

test.each([
  [1, 'en', 'Dumbbells', 'One dumbbell'],
  [2, 'no', 'Manualer', 'To manualer'],
  [3, 'de', 'Dumbbells', '3 dumbbells'],
  [2, 'en', 'Hand weights', 'Hand weights'],
  [1, 'en', 'Hand weights', 'Hand weights'],
] as const)('%i items in %s, labelled %s', (count, language, label, expected) => {
  const load = {
    ...getEquipmentLoadMeta('dumbbell', testEquipmentCatalog),
    itemLabelEn: 'Dumbbell',
    itemLabelNo: 'Manual',
  }
  const catalog = structuredClone(testEquipmentCatalog)
  Object.assign(catalog.equipmentMetaByKey.dumbbell ?? {}, { load })
  expect(
    equipmentCountLabel(
      buildTestDrill({ equipmentDetails: [equipmentRow('dumbbell')], defaultEquipmentCount: count }),
      language,
      catalog,
      label,
    ),
  ).toBe(expected)
})

test('equipment of the lifter’s own is called as the lifter calls it', () => {
  const customEquipment = {
    label: 'Sandbag',
    modalityKey: 'free_weights',
    baseEquipmentKey: 'dumbbell',
    filterKey: 'custom:dumbbell:sandbag',
  } as const
  const drill = buildTestDrill({ equipmentDetails: [equipmentRow('dumbbell')], customEquipment })
  expect(equipmentCountLabel(drill, 'en', testEquipmentCatalog, 'Dumbbells')).toBe('Sandbag')
})

test('a language of its own texts has a word for one item and a word for several', () => {
  setActivePinia(createPinia())
  useCatalogStore().setMetadataLocales({ sv: { equipment: { dumbbell: 'Hantel' } } })
  const labelOf = (defaultEquipmentCount: number) =>
    equipmentCountLabel(
      buildTestDrill({ equipmentDetails: [equipmentRow('dumbbell')], defaultEquipmentCount }),
      'sv',
      testEquipmentCatalog,
      'Hantlar',
    )
  expect([labelOf(1), labelOf(2)]).toEqual(['Hantel', 'Hantlar'])
})

test('the last load is that of the latest work set that counts', () => {
  const registered = '2026-03-11T10:00:00.000Z'
  const sets = [
    daySet({ setNumber: 2, load: kgLoad(44) }),
    daySet({ setNumber: 1, load: kgLoad(40) }),
    daySet({ registered, rir: 10 }),
    daySet({ registered, optimisticSyncStatus: 'failed' }),
    daySet({ registered, drillId: 2 }),
    // Of a past workout that was typed in later.
    daySet({ registered, date: '2025-11-02' }),
  ]
  const loadContext = {
    equipmentKey: 'dumbbell',
    defaultEquipmentCount: 2,
    equipmentLoadSettings: buildTestLoadSettings('lb'),
    equipmentCatalog: testEquipmentCatalog,
  }
  const lastIn = (weightUnit: WeightUnit) =>
    lastLoggedLoad(sets, 1, { inputItemCount: 2, weightUnit, assisted: false, loadField: 'weight', loadContext })
  // Not the 48.5 lb that 22 kg are: the rack goes from 40 to 50.
  expect([lastIn('kg'), lastIn('lb')]).toEqual([22, 50])
})

test.each([
  ['on a step of another machine becomes one of this machine', { index: 5, markings: [kgLoad(15)] }, 4, 16],
  ['far below the lightest of this machine leads to none', { index: 5, markings: [kgLoad(15)] }, 20, null],
  ['between the steps of its machine stays', null, 4, 15],
])('a last weight %s', (_, selectedPosition, minimumKg, expected) => {
  const stack = buildTestStack({ minimum: kgLoad(minimumKg), maximum: kgLoad(60), increment: kgLoad(4) })
  const equipmentLoadSetupSnapshot = { setupKind: 'fixed_increment', selectedPosition } as EquipmentLoadSetupSnapshot
  const loadContext = {
    equipmentKey: 'cable',
    equipmentLoadSettings: buildTestLoadSettings('kg', { setups: [stack] }),
    equipmentCatalog: testEquipmentCatalog,
  }
  const options = { inputItemCount: 1, weightUnit: 'kg', assisted: false, loadField: 'weight', loadContext } as const
  expect(lastLoggedLoad([daySet({ load: kgLoad(15), equipmentLoadSetupSnapshot })], 1, options)).toBe(expected)
})

test('a last weight in pounds is a round number of kilograms until the machine is known', () => {
  const loadContext = { equipmentKey: 'cable', equipmentCatalog: testEquipmentCatalog }
  const options = { inputItemCount: 1, weightUnit: 'kg', assisted: false, loadField: 'weight', loadContext } as const
  expect(lastLoggedLoad([daySet({ load: { value: 240, unit: 'lb' } })], 1, options)).toBe(109)
})

test.each([
  ['dumbbell becomes one of this rack', catalogWithPresets(), null, 20],
  ['sandbag stays as it was typed', catalogWithPresets(), 7, 20.5],
  ['kettlebell, whose rack learns no typed weights, stays too', testEquipmentCatalog, null, 20.5],
])('the last %s', (_, equipmentCatalog, variantFamilyId, expected) => {
  const equipmentLoadSetupSnapshot = {
    setupKind: 'selectable_values',
    equipmentKey: 'dumbbell',
  } as EquipmentLoadSetupSnapshot
  const equipmentLoadSettings = buildTestLoadSettings()
  const loadContext = { equipmentKey: 'dumbbell', variantFamilyId, equipmentLoadSettings, equipmentCatalog }
  const options = { inputItemCount: 1, weightUnit: 'kg', assisted: false, loadField: 'weight', loadContext } as const
  expect(lastLoggedLoad([daySet({ load: kgLoad(20.5), equipmentLoadSetupSnapshot })], 1, options)).toBe(expected)
})
