/*
 * Starts workouts from a program and from a saved workout on a phone without network, and checks
 * which day, exercises and loads come out. A shared set-up stores the plans on the backend,
 * synchronises a phone, cuts the network and returns functions to start, train and close. Time
 * moves only when a test sets the clock, so a test walks through days by setting the date,
 * starting, and closing the day. The first test goes online again at its end, to show that the
 * backend accepts what the phone decided alone.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { computed, createApp, effectScope } from 'vue'
import { buildTestLoadSettings, inKg } from '@/domain/equipment/equipment.fixture'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { programFixture, templateFixture } from '@/domain/plans/plans.fixture'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useNextProgramWorkout } from '@/home/cards/use-next-program-workout'
import { useHomeState } from '@/home/screen/use-home-state'
import { useWorkoutSlot } from '@/home/screen/use-workout-slot'
import type { PlannedStartOptions } from '@/home/start/planned-start'
import { buildWorkoutStartPreview } from '@/home/start/preview/start-preview-model'
import { useProgramSessionStart } from '@/home/start/use-program-session-start'
import { useTemplateSessionStart } from '@/home/start/use-template-session-start'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { ApiClient } from '@/services/api/api-client'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { dayPlanName } from '@/training-log/programs/day-plan-name'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { presetLocation } from '../../server/history/preset-location'
import { onboardingPayload } from '../backend/account.fixture'
import { at, setPayload } from '../backend/training.fixture'
import { startGym } from '../sync/device.fixture'
import { pushWorkout, springProgram } from './plans.fixture'

/**
 * Names a planned exercise by program, session and its place in the session from zero: slot(1,
 * 'B') is "program:p1:p1_B:1".
 */
const slot = (index: number, sessionKey = 'A') => `program:p1:p1_${sessionKey}:${index}`
const atGym: PlannedStartOptions = { ownWeight: 70, equipmentProfileId: 'gym' }

/** An offline phone that holds a program and a saved workout for the gym and for a bare room. */
async function openWithPlans() {
  // Fake timers are not switched on, so only the date is changed. Timeouts and polls still run in
  // real time.
  vi.setSystemTime(at(10))
  onTestFinished(() => void vi.useRealTimers())
  vi.stubGlobal('innerWidth', 390)
  const gym = await startGym()
  const { credential } = gym.lifter
  // Three locations for three outcomes: both plans list the gym and the room, but the room has no
  // equipment, and neither plan lists the hotel.
  const equipmentProfiles = [
    { ...presetLocation('full_gym'), id: 'gym' },
    { ...presetLocation('no_equipment'), id: 'room' },
    { ...presetLocation('full_gym'), id: 'hotel' },
  ]
  await ApiClient.saveUserProfile(credential, {
    ...onboardingPayload,
    equipmentProfiles,
    defaultEquipmentProfileId: 'gym',
  })
  await ApiClient.createProgram(credential, springProgram(['gym', 'room']))
  await ApiClient.createSessionTemplate(credential, pushWorkout(['gym', 'room']))
  const phone = await gym.openSynced()
  // Cut off only after the phone has synchronised, since it must already hold the profile and both
  // plans.
  gym.setOnline(false)
  // The start functions need a router from the app around them, so a bare app is made to lend them
  // its context.
  const { router } = await openAt('/training')
  const starts = createApp({})
    .use(router)
    .runWithContext(() => ({ ...useProgramSessionStart(), ...useTemplateSessionStart() }))

  return {
    ...phone,
    gym,
    router,
    workoutOnHome() {
      // Each call builds the card afresh from the stores as they stand. The scope gathers the
      // computed values, so that they can be stopped when the test ends.
      const scope = effectScope()
      onTestFinished(() => scope.stop())
      return scope.run(() =>
        createApp({})
          .use(router)
          .runWithContext(
            () =>
              useWorkoutSlot(useHomeState(), { suggestion: computed(() => null), isAwaited: computed(() => false) })
                .value,
          ),
      )
    },
    startProgram: (options?: Partial<PlannedStartOptions>, programId = 'p1') =>
      starts.startRecommendedProgramSession(programId, { ...atGym, ...options }),
    startTemplate: (options?: Partial<PlannedStartOptions>) =>
      starts.startTemplateSession(useSessionTemplatesStore().getTemplateDetail('t1') ?? templateFixture(), {
        ...atGym,
        ...options,
      }),
    /** One set of the day's first exercise, and then the lifter leaves. */
    async trainAndClose({ dayId, activeProgramSession }: TrainingDay) {
      // The set carries the planned exercise's own source id, which ties it to that place in the
      // program. Only the first exercise is trained, so a session begun with two stays unfinished.
      const { drillId, sourceExerciseInstanceId } = activeProgramSession?.exercises[0] ?? {}
      const registeredAt = new Date().toISOString()
      await phone.log.addExercise(
        setPayload(1, 1, { dayId, clientExerciseId: `${dayId}-set`, drillId, sourceExerciseInstanceId, registeredAt }),
      )
      await phone.log.apiCompleteDay({ dayId })
    },
  }
}

const slotsOf = (day: TrainingDay) =>
  day.activeProgramSession?.exercises.map((row) => row.plannedSourceExerciseInstanceId)

/** The exercises that the program's next start offers at the gym. */
function offeredOn(date: string) {
  // The default location is the gym until a test changes the profile.
  const location = useTrainingLogStore().defaultEquipmentProfile
  const preview = buildWorkoutStartPreview({ kind: 'program', id: 'p1' }, { location, date, ownWeightKg: 70 })
  return preview?.exercises.map(({ sourceId }) => sourceId)
}

const progressOn = (date: string) =>
  useNextProgramWorkout()(useProgramsStore().requireProgramDetail('p1').program, date)?.progress

test('a program runs for three days without network, and the backend then takes every day', async () => {
  const { log, gym, router, sync, startProgram, trainAndClose } = await openWithPlans()
  // Session A begins with both exercises. Only slot 0 gets a set, so slot 1 is what remains to be
  // offered.
  const first = await startProgram()
  expect(router.currentRoute.value.params.dayId).toBe(first.day.dayId)
  await trainAndClose(first.day)
  expect(offeredOn('2026-03-10')).toEqual([slot(1)])

  // On the same day a new start reopens the workout, which keeps the exercises and the location it
  // began with.
  await expect(startProgram({ excludedSourceExerciseInstanceIds: [slot(1)] })).rejects.toThrow(
    'cannot be changed when reopened',
  )
  await expect(startProgram({ equipmentProfileId: 'room' })).rejects.toThrow('equipmentProfileRequired')
  expect(await startProgram()).toMatchObject({
    action: 'reopened_existing_day',
    day: { dayId: first.day.dayId, closedAt: null },
  })
  // The start above opened the day again, so it has to be closed before the clock moves on.
  await log.apiCompleteDay({ dayId: first.day.dayId })

  vi.setSystemTime(at(11))
  const second = await startProgram()
  // The next day a new workout takes over the rest of session A, without the exercise already
  // done.
  expect([second.action, slotsOf(second.day)]).toEqual(['continued_in_new_day', [slot(1)]])
  await trainAndClose(second.day)

  vi.setSystemTime(at(12))
  // Session A is finished now, so session B is next. Leaving out its first exercise starts the day
  // with the second alone.
  const third = await startProgram({ excludedSourceExerciseInstanceIds: [slot(0, 'B')] })
  expect([third.action, slotsOf(third.day)]).toEqual(['started_next_session', [slot(1, 'B')]])
  expect(log.getDayById(second.day.dayId)?.activeProgramSession?.completedAt).toBe(at(11))
  // Two sessions a week for four weeks make 8. A is completed and B has begun, which leaves 8 - 1
  // - 1 = 6.
  expect(progressOn('2026-03-12')).toMatchObject({ completedSessions: 1, partialSessions: 1, remainingSessions: 6 })

  gym.setOnline(true)
  // The figures after this must match those from before: synchronising may not renumber, merge or
  // drop a day.
  await expect.poll(sync, { timeout: 20_000 }).toBe('synced')
  const history = useProgramsStore().getProgramStartHistory('p1')
  expect(history.map((day) => `${day.date} ${day.activeProgramSession.sessionId}`).sort()).toEqual([
    '2026-03-10 p1_A',
    '2026-03-11 p1_A',
    '2026-03-12 p1_B',
  ])
  // The newest day comes first, and it has no sets because the third workout was started but not
  // trained.
  expect(log.days.map((day) => day.exercises.length)).toEqual([0, 1, 1])
  expect(progressOn('2026-03-12')).toMatchObject({ completedSessions: 1, partialSessions: 1, remainingSessions: 6 })
})

test('the preview names no repetitions where the location lacks the planned load', async () => {
  await openWithPlans()
  const gym = useTrainingLogStore().defaultEquipmentProfile
  // The same gym, but with a limited stock of plates: only 20 kg ones, in a quantity of 2.
  const lightGym = gym && {
    ...gym,
    equipmentLoadSettings: buildTestLoadSettings('kg', {
      plateLoadingModeByUnit: { kg: 'limited', lb: 'limited' },
      plateInventory: [{ weight: inKg(20), quantity: 2 }],
    }),
  }
  const askedAt = (location: EquipmentProfile | null) =>
    buildWorkoutStartPreview({ kind: 'program', id: 'p1' }, { location, date: '2026-03-10', ownWeightKg: 70 })
      ?.exercises[0]?.prescription
  // Where the planned load cannot be put together, the preview gives the number of sets alone, as
  // a repetition range belongs to a load.
  expect([gym, lightGym].map(askedAt)).toEqual(['1 set · 8–12 reps', '1 set'])
})

test('a program goes on when the exercises that its last workout lacked were taken out of it', async () => {
  const { log, startProgram, trainAndClose } = await openWithPlans()
  const first = (await startProgram()).day
  await trainAndClose(first)
  const programs = useProgramsStore()
  const [trained, ...others] = programs.getProgramSessions('p1')
  // Session A keeps only the exercise that was already trained, so nothing of it is left to go on
  // with.
  const edited = trained && { ...trained, exercises: trained.exercises.slice(0, 1) }
  programs.updateProgram({ programId: 'p1', sessions: edited ? [edited, ...others] : [] })
  // Today's workout keeps the two that it began with.
  expect(progressOn('2026-03-10')?.exercises).toHaveLength(2)

  vi.setSystemTime(at(11))
  // Without the edit this start would continue session A with its second exercise.
  expect((await startProgram()).action).toBe('started_next_session')
  // The earlier day is completed as of the 10th, when it was trained, not as of the 11th, when the
  // next start found it finished.
  expect(log.getDayById(first.dayId)?.activeProgramSession?.completedAt).toBe(at(10))
  // What was done of it decides the next loads.
  expect(programs.getProgramExerciseStates('p1')[0]).toMatchObject({ lastReps: 8, lastAdjustedDayId: first.dayId })
})

test('a program is taken up at its own loads after weeks in which another one trained its exercises', async () => {
  const { startProgram, trainAndClose } = await openWithPlans()
  // Leaving out slot 1 makes this one set the whole workout, so session A is done and the next
  // start of p1 is session B.
  await trainAndClose((await startProgram({ excludedSourceExerciseInstanceIds: [slot(1)] })).day)
  // The second program has the same two exercises under ids of its own, so its training could be
  // mistaken for progress in p1.
  useProgramsStore().createProgram(springProgram(['gym'], 'p2'))
  vi.setSystemTime('2026-04-12T16:00:00.000Z')
  await trainAndClose((await startProgram({}, 'p2')).day)

  vi.setSystemTime('2026-04-14T16:00:00.000Z')
  const { day } = await startProgram()
  // Five weeks after its last workout p1 still suggests 100 kg.
  expect(day.activeProgramSession?.exercises[0]?.nextSuggestedWeight).toBe(100)
})

test('a workout is numbered on its own page as on home, also after another was deleted without network', async () => {
  const { log, startProgram, trainAndClose } = await openWithPlans()
  // Both sessions are finished in a single workout each, because the exercise that would stay
  // undone is left out at the start.
  const first = (await startProgram({ excludedSourceExerciseInstanceIds: [slot(1)] })).day
  await trainAndClose(first)
  vi.setSystemTime(at(11))
  await trainAndClose((await startProgram({ excludedSourceExerciseInstanceIds: [slot(1, 'B')] })).day)
  // With the first workout deleted, one is left, so the next is the second.
  await log.apiDeleteDay(first.dayId)

  vi.setSystemTime(at(12))
  // Read before the start, because the start itself changes the program's progress.
  const nameOnHome = progressOn('2026-03-12')?.workoutName
  expect(nameOnHome).toMatch(/^Day 2\b/)
  expect(dayPlanName((await startProgram()).day)).toBe(nameOnHome)
})

test('home gives another day for the next workout, and none for one that can go on today', async () => {
  const { startProgram, trainAndClose, workoutOnHome } = await openWithPlans()
  await trainAndClose((await startProgram({ excludedSourceExerciseInstanceIds: [slot(1)] })).day)
  vi.setSystemTime(at(11))
  // The 11th is a Wednesday. With two workouts a week and one done on Tuesday, the next is
  // suggested for Saturday.
  expect(workoutOnHome()).toMatchObject({ kind: 'program', scheduleLabel: 'Suggested next workout: Saturday' })
  // Session B starts with both exercises and only one is trained, so the same workout can go on
  // today and the card names no day.
  await trainAndClose((await startProgram()).day)
  expect(workoutOnHome()).toMatchObject({ kind: 'program', scheduleLabel: '' })
})

test("today's workout can go on although its training location was archived since", async () => {
  const { log, startProgram, trainAndClose } = await openWithPlans()
  const { day } = await startProgram()
  await trainAndClose(day)
  const profile = log.userProfile
  // The default moves to the room as well, so the start asks for a location other than the one
  // that the workout began in. While the gym was not archived, the same request was refused.
  if (profile)
    log.userProfile = {
      ...profile,
      defaultEquipmentProfileId: 'room',
      equipmentProfiles: profile.equipmentProfiles.map((place) =>
        place.id === 'gym' ? { ...place, archivedAt: at(10) } : place,
      ),
    }
  expect((await startProgram({ equipmentProfileId: 'room' })).day.dayId).toBe(day.dayId)
})

test('a start that is refused says why and leaves no day', async () => {
  const { log, startProgram, startTemplate } = await openWithPlans()
  const without = (...ids: string[]) => ({ excludedSourceExerciseInstanceIds: ids })
  // Each case changes one option of a start that would otherwise succeed. The room is listed by
  // the plans but cannot serve their exercises, slot(0, 'B') belongs to a session that is not
  // next, and template:t1:2 lies past the two exercises, which are numbered 0 and 1.
  for (const [start, options, message] of [
    [startProgram, { ownWeight: null }, 'bodyWeightRequired'],
    [startProgram, { equipmentProfileId: 'hotel' }, 'equipmentProfileRequired'],
    [startProgram, { equipmentProfileId: 'builtin_no_equipment' }, 'equipmentProfileRequired'],
    [startProgram, { equipmentProfileId: 'room' }, 'equipmentProfileIncompatible'],
    [startProgram, without(slot(0), slot(1)), 'startPreviewKeepAtLeastOneExercise'],
    [startProgram, without(slot(0, 'B')), 'no longer matches'],
    [startTemplate, { equipmentProfileId: 'hotel' }, 'equipmentProfileRequired'],
    [startTemplate, { equipmentProfileId: 'builtin_no_equipment' }, 'templateLocationUnknown'],
    [startTemplate, { equipmentProfileId: 'room' }, 'equipmentProfileIncompatible'],
    [startTemplate, without('template:t1:0', 'template:t1:1'), 'startPreviewKeepAtLeastOneExercise'],
    [startTemplate, without('template:t1:2'), 'no longer matches'],
  ] as const) {
    // One after another, because all the starts share the same phone and log.
    await expect(start(options)).rejects.toThrow(message)
  }
  // Changed only after the loop, so that the cases above meet the program in its usual state.
  useProgramsStore().upsertProgram(programFixture({ status: 'deload_pending' }))
  await expect(startProgram()).rejects.toThrow('deloadChoiceRequired')
  // No day may be left on the phone, and no change may be waiting to be sent.
  expect([log.days, log.pendingDayMutations]).toEqual([[], []])
})

test('a program without its sessions gets no card', async () => {
  await openWithPlans()
  const programs = useProgramsStore()
  // The program is handed in unchanged both times. Its sessions come from the store, so clearing
  // them there is enough to take the card away.
  const nextWorkout = () => useNextProgramWorkout()(programFixture(), '2026-03-10')
  expect(nextWorkout()?.progress.workoutName).toBe('Day 1 · Full body')
  programs.setProgramSessions('p1', [])
  expect(nextWorkout()).toBeNull()
})
