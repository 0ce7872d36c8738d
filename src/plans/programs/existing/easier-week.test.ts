/*
 * Runs the easier week on stores filled from fixtures, with a program of one exercise at 60 kg.
 * The first test checks the lighter prescription, the numbering of the workouts and the unit of
 * the load at each place. The second feeds altered exercises to the label alone, to cover the load
 * modes.
 */
import { expect, test } from 'vitest'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { type EquipmentProfile, noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { programExerciseFixture, programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import { withProgressionContext } from '@/domain/plans/program-slots'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { gymCatalog, gymLifter } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useEasierWeek } from './use-easier-week'

const home = { ...noEquipmentProfile, id: 'home', equipmentLoadSettings: buildTestLoadSettings('kg') }
/**
 * Differs from home in its id and in having its plates in pounds, so a changed unit can come only
 * from the place.
 */
const club = { ...home, id: 'club', equipmentLoadSettings: buildTestLoadSettings('lb') }

/** A program's only exercise was to be done with 60 kg next. */
async function openWeek(locations: EquipmentProfile[]) {
  Object.assign(useCatalogStore(), gymCatalog)
  useTrainingLogStore().userProfile = {
    ...gymLifter,
    equipmentProfiles: [home, club],
    defaultEquipmentProfileId: 'home',
  }
  const programs = useProgramsStore()
  const exercise = programExerciseFixture({ sets: 5 })
  const { program, exerciseStates } = programs.createProgram({
    programId: 'p1',
    program: programFixture(),
    sessions: [programSessionFixture({ exercises: [exercise] })],
  })
  // The easier week takes the last load from the progression state, so the 60 kg have to be stored
  // there and not in the exercise.
  const trained = exerciseStates.map((state) =>
    withProgressionContext({ ...state, nextSuggestedWeight: 60 }, exercise, null),
  )
  programs.setProgramExerciseStates('p1', trained)
  const { setUp } = await openAt('/training')
  const week = setUp(() =>
    useEasierWeek(
      () => program,
      () => locations,
    ),
  )
  // Should no workout come out, the unaltered exercise stands in, and its 5 sets fail the check
  // for 3.
  return { ...week, easier: week.sessions.value[0]?.exercises[0] ?? exercise }
}

test.each([
  ['at home', [home, club], /^\d[\d.]* kg$/],
  ['at a club with plates in pounds', [club], /^\d[\d.]* lbs$/],
])('half the sets and a lighter load, as it is marked %s', async (_, locations, load) => {
  const { easier, sessions, numbersOf, loadLabelOf } = await openWeek(locations)
  expect(easier).toMatchObject({ sets: 3, targetRirMin: 4, targetRirMax: 4 })
  expect(easier.suggestedLoad).toBeLessThan(60)
  // One workout fills all three planned places, since each index modulo 1 is 0.
  expect(sessions.value.map(numbersOf)).toEqual([
    'Easier workout 1 of 3 · Easier workout 2 of 3 · Easier workout 3 of 3',
  ])
  // The label is a placeholder until the page has painted, hence the polling.
  await expect.poll(() => loadLabelOf(easier)).toMatch(load)
})

// A missing load means no added weight for a bodyweight exercise, but an open choice for one with
// weights.
test.each([
  ['bodyweight', null, 'BW'],
  ['bodyweight', 10, 'BW +10 kg'],
  ['assisted', 20, 'BW −20 kg'],
  ['weight', null, 'Choose load in the workout'],
] as const)('the load of an exercise with %s and %s kg', async (loadMode, suggestedLoad, label) => {
  const { easier, loadLabelOf } = await openWeek([home])
  await expect.poll(() => loadLabelOf({ ...easier, loadMode, suggestedLoad })).toBe(label)
})
