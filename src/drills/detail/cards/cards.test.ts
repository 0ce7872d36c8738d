/*
 * Checks the rows that tell how a drill is logged, and the loads and repetition counts that follow
 * from the lifter's capacity. The row cases compare displayed values in their order, so a row that
 * is left out shows as a missing entry. Some capacity cases call the plain helpers with literal
 * loads. The others fill the training log and catalogue stores before calling useDrillCapacity,
 * because its results are computed from what those stores hold.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { buildTestDrill, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { type EquipmentLoadSetup, emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import {
  gymCatalog,
  gymLifter,
  lifts,
  sealedSnapshot,
  suggestionNow,
  trainedDay,
} from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildRegistrationRows, type DrillRegistration } from './registration-rows'
import {
  daysSincePreviousSession,
  loadsWithAddedWeight,
  useDrillCapacity,
  withPossibleRepetitions,
} from './use-drill-capacity'

const lb = (value: number) => ({ value, unit: 'lb' as const })
/**
 * There is no maximum, which is why a single stack reads "No limit" and the range of each of two
 * stacks ends in ∞.
 */
const stack = (id: string): EquipmentLoadSetup => ({
  id,
  equipmentKey: 'cable',
  kind: 'fixed_increment',
  revision: 1,
  label: null,
  minimum: lb(10),
  increment: lb(2.5),
})

/**
 * The base key is that of the dumbbells, so this item tells whether a drill with own equipment is
 * kept apart from the dumbbell wording and the dumbbell rack.
 */
const sandbag = { label: 'Sandbag', modalityKey: 'free_weights', baseEquipmentKey: 'dumbbell', filterKey: 's' } as const

// The body as load has no row on what the weight means, since a calisthenics drill of unit 1 takes
// no entered weight. The sandbag has none for the rack either, although a dumbbell setup is
// supplied.
test.each<[string, Partial<DrillRegistration>, EquipmentLoadSetup[], string[]]>([
  ['one stack', {}, [stack('a')], ['Reps + weight', 'Combined weight', '10 lbs', 'No limit', '2.5 lbs']],
  [
    'two stacks',
    { unitId: 4 },
    [stack('a'), stack('b')],
    ['Reps only', '10–∞ lbs · steps of 2.5 lbs', '10–∞ lbs · steps of 2.5 lbs'],
  ],
  [
    'an own sandbag, filed under the dumbbells',
    { equipmentKey: 'dumbbell', customEquipment: sandbag, weightDisplayMode: 'per_item', defaultEquipmentCount: 1 },
    [{ ...stack('a'), equipmentKey: 'dumbbell', kind: 'selectable_values', values: [lb(10)] }],
    ['Reps + weight', 'Per item', '1'],
  ],
  ['the body as load', { calisthenics: true, percentOwnWeight: 65 }, [], ['Reps + weight', '65%']],
  [
    'weighted rounds',
    { unitId: 6, loadModifier: 'weighted', weightDisplayMode: 'per_item', defaultEquipmentCount: 2 },
    [],
    ['Reps + weight + Time', 'Per item', '2', 'Body weight + added weight'],
  ],
])('how a drill is logged: %s', (_, fields, setups, values) => {
  const equipmentLoadSettings = { ...emptyEquipmentLoadSettings, setups }
  // The case's fields are spread last, so they replace the cable defaults.
  const drill: DrillRegistration = {
    unitId: 1,
    equipmentKey: 'cable',
    weightDisplayMode: 'total',
    equipmentLoadSettings,
    ...fields,
  }
  expect(buildRegistrationRows(drill, testEquipmentCatalog).map(({ value }) => value)).toEqual(values)
})

test('neither the reference date nor a day of warm-ups is the previous session', () => {
  const days = [
    { date: '2026-03-20', workSetCount: 3 },
    { date: '2026-03-18', workSetCount: 0 },
    { date: '2026-03-15', workSetCount: 1 },
  ]
  // The 20th is not before itself and the 18th has no work sets, which leaves the 15th: 20 − 15 =
  // 5 days.
  expect(daysSincePreviousSession(days, '2026-03-20')).toBe(5)
  expect(daysSincePreviousSession(days, '2026-03-15')).toBeNull()
})

test('the assistance of a single is one that a machine in pounds has', () => {
  const ownWeight = { value: 80, unit: 'kg' } as const
  // The body is weighed in kilograms but the text is in pounds: 80 − 75.5 = 4.5 kg, about 9.92 lb,
  // which is 10 to the nearest quarter. The exact form of a single is not used for assistance.
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [], ownWeight, preferredWeightUnit: 'lb' }
  const drill = buildTestDrill({ calisthenics: true, loadModifier: 'assisted', percentOwnWeight: 100 })
  // 10 lbs off the body, to a tenth of a kilogram.
  expect(useDrillCapacity(() => drill).loadTextOf({ repetitions: 1, suggestedWeight: 75.5 })).toBe('BW −10 lbs')
})

test('what the lifter can lift follows a workout before the backend has heard of it', () => {
  // Only Date is faked, so real timers keep running. The clock has to stand at the fixture's
  // moment before the evidence is read.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(suggestionNow) })
  onTestFinished(() => void vi.useRealTimers())
  Object.assign(useCatalogStore(), gymCatalog)
  const log = useTrainingLogStore()
  Object.assign(log, { userProfile: gymLifter, homeRecommendationEvidence: sealedSnapshot() })
  // Called before the workout exists, so the later expectations hold only if the computed values
  // follow the store.
  const { isUntrained, summary } = useDrillCapacity(() => lifts.bench)
  expect([isUntrained.value, summary.value]).toEqual([true, null])
  // Only the local days change here; the snapshot in the store stays the one without this workout.
  log.days = [trainedDay(1)]
  expect(isUntrained.value).toBe(false)
  expect(summary.value?.capacityOneRm).toBeGreaterThan(0)
})

test.each([
  [7, 'of no twelve'],
  [15, 'of twelve, and not of eight as well'],
])('who can do %i pull-ups reads %s', (suggestedRepetitions) => {
  // At 80 kg the loads for eight and twelve are both the body alone, so they become one entry. It
  // is made from the last of them: min(12, 7) = 7 in the first case and min(12, 15) = 12 in the
  // second.
  const loads = [
    { repetitions: 1, suggestedWeight: 95, suggestedRepetitions: 1 },
    { repetitions: 8, suggestedWeight: 80, suggestedRepetitions },
    { repetitions: 12, suggestedWeight: 80, suggestedRepetitions },
  ]
  const possible = withPossibleRepetitions(loads, { mode: 'bodyweight', baseLoadKg: 80 })
  expect(possible.map(({ repetitions, suggestedWeight }) => [repetitions, suggestedWeight])).toEqual([
    [1, 95],
    [Math.min(suggestedRepetitions, 12), 80],
  ])
})

test('who hangs weight on the body reads how much', () => {
  const pullUps = { mode: 'bodyweight', baseLoadKg: 80 } as const
  // The single is the capacity itself, 112 − 80 = 32 kg added. A load is not allowed below the
  // body's 80 kg, so the added weight can reach 0 but not go under it.
  const loads = withPossibleRepetitions(loadsWithAddedWeight(112, pullUps), pullUps)
  expect(loads.map(({ repetitions, suggestedWeight }) => [repetitions, Math.round(suggestedWeight - 80)])).toEqual([
    [1, 32],
    [8, 10],
    [12, 0],
  ])
})
