/*
 * These tests turn a training day into the exercises of a new workout. Logged sets come first, and
 * only a day without them falls back to its program or saved workout, so the cases are grouped by
 * that source. They check repetition ranges, loads, times and what is left out. The last table
 * checks which location the new workout starts with.
 */
import { expect, test } from 'vitest'
import { isPresent } from '@/domain/basics/lists'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { activeProgramExerciseFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { exercisesFromDay } from './exercises-from-day'
import { locationsOfDay } from './use-day-draft'

const kg = (value: number) => ({ value, unit: 'kg' }) as const
/**
 * The drills differ in what decides the targets: the first has an ordinary load, the second is
 * assisted, the third uses the body's weight, and the last two have units without a repetition
 * range.
 */
const drills = [
  buildTestDrill({ id: 1, restProfileKey: 'compound' }),
  buildTestDrill({ id: 2, loadModifier: 'assisted', calisthenics: true, percentOwnWeight: 100 }),
  buildTestDrill({ id: 3, calisthenics: true, percentOwnWeight: 100 }),
  buildTestDrill({ id: 4, unitId: 5 }),
  buildTestDrill({ id: 5, unitId: 4 }),
]
const lookup = {
  drillOf: (drillId: number) => drills.find(({ id }) => id === drillId) ?? null,
  nameOf: (drillId: number) => `Drill ${drillId}`,
}
const day = detailedDay()
/**
 * Sets are numbered in the order given, so the last one passed is also the latest of its drill.
 */
const logged = (...sets: Partial<LoggedSet>[]) =>
  exercisesFromDay(
    { ...day, exercises: sets.map((set, index) => daySet({ id: `set-${index}`, setNumber: index + 1, ...set })) },
    lookup,
  )

// Three sets of 8 are no range, and 8 lies within the usual 6 to 12, which is taken. Sets of 10, 6
// and 8 give their own 6 to 10. Sets of 5 lie below the usual range and get one repetition either
// way, 4 to 6.
test.each([
  ['the same repetitions each time', [8, 8, 8], { repMin: 6, repMax: 12, sets: 3 }],
  ['a range', [10, 6, 8], { repMin: 6, repMax: 10, sets: 3 }],
  ['fewer repetitions than usual, whose load allows no more', [5, 5, 5], { repMin: 4, repMax: 6, sets: 3 }],
])('work sets of %s', (_, repetitions, expected) => {
  // If this set counted, there would be four sets and a range that goes up to 15.
  const warmup = { rir: 10, repetitions: 15 }
  expect(logged(warmup, ...repetitions.map((count) => ({ repetitions: count })))).toMatchObject([expected])
})

test('the latest RIR counts, and an exercise that was only warmed up for is left out', () => {
  // The last set has no RIR, so the search goes back to the 3 before it. Drill 3 has only a
  // warm-up set and must yield no row at all.
  const sets = [{ rir: 2 }, { rir: null }, { rir: 3 }, { rir: null }, { drillId: 3, rir: 10 }]
  expect(logged(...sets)).toMatchObject([{ drillId: 1, targetRir: 3 }])
})

const belt = { equipmentKey: 'dip_belt' } as LoggedSet['equipmentLoadSetupSnapshot']
// The load saved depends on the drill: the help of 20 kg and not the 60 kg moved, but 80 and 10 kg
// together for the belt. The 44 kg already hold both dumbbells and are not doubled.
test.each<[string, Partial<LoggedSet>, object]>([
  ['20 kg of help', { drillId: 2, load: kg(60), assistanceLoad: kg(20) }, { suggestedWeight: 20 }],
  [
    '10 kg on a belt',
    { drillId: 3, load: kg(80), addonLoad: kg(10), equipmentLoadSetupSnapshot: belt },
    { suggestedWeight: 90, optionalLoadEquipmentKey: 'dip_belt' },
  ],
  ['the body alone', { drillId: 3, load: kg(80), addonLoad: null }, { suggestedWeight: null }],
  ['two dumbbells of 22 kg', { load: kg(44), dumbbellCount: 2 }, { suggestedWeight: 44 }],
  [
    '75 seconds, as the device holds them',
    { drillId: 4, unitId: 5, load: null, repetitions: null, second: 75 },
    { suggestedMinute: 1, suggestedSecond: 15, suggestedWeight: null, repMin: null },
  ],
  [
    'a round of 9',
    { drillId: 5, unitId: 4, load: null, repetitions: 9 },
    { suggestedRepetitions: 9, repMin: null, repMax: null },
  ],
])('%s', (_, set, expected) => {
  expect(logged(set)).toMatchObject([expected])
})

const plan = { dayId: 'day-1', label: '', equipmentProfileId: 'gym', completedAt: null }

// A program holds the load added to the body, a saved workout the total, so 10 kg at a body weight
// of 80 kg becomes 90. Without a body weight there is no total to give.
test.each([
  ['of 10 kg with the weight that it is added to', 10, kg(80), 90],
  ['of 10 kg without one', 10, kg(0), null],
  ['of nothing as none', 0, kg(80), null],
])('a day without sets repeats its program, an added load %s', (_, nextSuggestedWeight, ownWeight, suggestedWeight) => {
  // The next range of 7 to 9 takes the place of the exercise's own and, being a real range, is not
  // replaced by the usual one.
  const exercise = activeProgramExerciseFixture({ drillId: 3, nextSuggestedWeight, nextRepMin: 7, nextRepMax: 9 })
  const activeProgramSession = { ...plan, exercises: [exercise] } as unknown as typeof day.activeProgramSession
  expect(exercisesFromDay({ ...day, ownWeight, activeProgramSession }, lookup)).toMatchObject([
    { drillId: 3, repMin: 7, repMax: 9, suggestedWeight },
  ])
})

test('a day without sets repeats its saved workout, and nothing of that day, nor what was given up on it', () => {
  const saved = templateExerciseFixture({ suggestedWeight: 60, optionalLoadEquipmentKey: null })
  const planned = { ...saved, sourceExerciseInstanceId: 't:0', plannedSets: 3, loadTargetState: 'authoritative' }
  // The row with zero sets stands for the exercise that was given up and has to disappear.
  const exercises = [{ ...planned, sets: 0 }, planned]
  const activeTemplateSession = { ...plan, exercises } as unknown as typeof day.activeTemplateSession
  // Strict equality matters here: a field of the day that was left on the exercise, such as its
  // planned sets, would fail the test.
  expect(exercisesFromDay({ ...day, activeTemplateSession }, lookup)).toEqual([saved])
})

test('a carry that was planned for its distance keeps that, although a stopwatch ran along', () => {
  const carry = buildTestDrill({ id: 6, unitId: 3 })
  const planned = { ...templateExerciseFixture({ drillId: 6, unitId: 3, suggestedMeter: 40 }), sets: 3 }
  const activeTemplateSession = { ...plan, exercises: [planned] } as unknown as typeof day.activeTemplateSession
  // The 60 meters that were done replace the 40 planned. As distance was the goal, the 30 seconds
  // are dropped.
  const exercises = [daySet({ drillId: 6, unitId: 3, repetitions: null, meter: 60, second: 30 })]
  const saved = exercisesFromDay({ ...day, exercises, activeTemplateSession }, { ...lookup, drillOf: () => carry })
  expect(saved).toMatchObject([{ suggestedMeter: 60, suggestedMinute: null, suggestedSecond: null }])
})

const [gym, home] = ['gym', 'home'].map((id) => normalizeEquipmentProfile({ id, name: id }))
const closed = { ...normalizeEquipmentProfile({ id: 'closed', name: 'closed' }), archivedAt: '2026-01-01T00:00:00Z' }
const usedPlace = {
  selectedEquipmentKeys: [],
  availableVariantFamilyIds: [],
  sourceProfileName: '',
  equipmentLoadSettings: emptyEquipmentLoadSettings,
  capturedAt: '',
}

// A location that is still open is used again. If it is archived, a single open one takes its
// place, but with two open ones none is chosen.
test.each([
  ['its own', [gym, home], 'home', ['home']],
  ['the only one that is left', [gym, closed], 'closed', ['gym']],
  ['none, so that the lifter chooses', [gym, home, closed], 'closed', []],
])('a day comes back with %s as its location', (_, profiles, sourceProfileId, expected) => {
  const equipmentProfiles = profiles.filter(isPresent)
  const equipmentProfileSnapshot = { ...usedPlace, sourceProfileId }
  expect(locationsOfDay({ equipmentProfiles }, { equipmentProfileSnapshot })).toEqual(expected)
})
