import { afterEach, describe, expect, test, vi } from 'vitest'
import {
  activeProgramExerciseFixture,
  programExerciseFixture,
  programSessionFixture,
} from '@/domain/plans/plans.fixture'
import { withProgressionContext } from '@/domain/plans/program-slots'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { initialProgramExerciseStates } from '@/planning/programs/program-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { dayQueueOf, startWithEmptyQueues } from '@/training-log/days/day-queue.fixture'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { inTestScope, openDayScreen } from './day.fixture'
import { useDayDrillGroups } from './drills/use-day-drill-groups'
import { usePresentLoads } from './drills/use-present-loads'
import { useEntryModeSheets } from './entry-mode/use-entry-mode-sheets'
import { useDaySupersets } from './supersets/use-day-supersets'
import { useDayCompletion } from './use-day-completion'

startWithEmptyQueues()
afterEach(() => {
  vi.restoreAllMocks()
})

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString()
const started = (minutes: number, fields: Record<string, unknown> = {}) =>
  detailedDay({ startedAt: minutesAgo(minutes), endedAt: minutesAgo(1), ...fields })

describe('finishing a program day of two sets', () => {
  function openProgramDay(setCount: number, ...otherDays: TrainingDay[]) {
    const activeProgramSession = runningSession('day-1', { exercises: [activeProgramExerciseFixture({ sets: 2 })] })
    const exercises = Array.from({ length: setCount }, (_, index) =>
      daySet({ id: `set-${index}`, sourceExerciseInstanceId: 'program:p1:p1_A:0' }),
    )
    const day = started(30, { sessionMode: 'program', activeProgramSession, exercises })
    const screen = openDayScreen(day, ...otherDays)
    const seen: string[] = []
    const completion = inTestScope(() =>
      useDayCompletion({
        ...screen,
        onNothingLogged: () => seen.push('delete?'),
        onDecision: () => seen.push('decide'),
        openSummary: async () => seen.push('summary'),
      }),
    )
    const outcome = () => ({
      seen,
      isClosed: screen.state.isDayClosed.value,
      program: useProgramsStore().getProgramById('p1')?.status,
      announced: useNotificationStore().notifications.filter(({ type }) => type === 'program').length,
    })
    return { ...completion, outcome }
  }

  test('with every set logged, the program moves on without a question, and once', async () => {
    const { requestFinishDay, outcome } = openProgramDay(2)
    await Promise.all([requestFinishDay(), requestFinishDay()])
    expect(outcome()).toEqual({ seen: ['summary'], isClosed: true, program: 'deload_pending', announced: 1 })
  })

  test.each([
    ['every set logged', 2],
    ['a set left', 1],
  ])('with %s, a program that is gone neither keeps the day open nor raises a question', async (_, setCount) => {
    const { requestFinishDay, outcome } = openProgramDay(setCount)
    useProgramsStore().removeProgram('p1')
    await requestFinishDay()
    expect(outcome()).toMatchObject({ seen: ['summary'], isClosed: true, announced: 0 })
  })

  test.each([
    [false, 'active', 0],
    [true, 'deload_pending', 1],
  ])('with a set left the lifter is asked, and advancing is %s', async (advanceProgram, program, announced) => {
    const { requestFinishDay, completeWorkoutDay, outcome } = openProgramDay(1)
    await requestFinishDay()
    expect(outcome()).toMatchObject({ seen: ['decide'], isClosed: false })
    await completeWorkoutDay({ advanceProgram })
    expect(outcome()).toMatchObject({ isClosed: true, program, announced })
  })

  test('a program whose workout another device has changed keeps the day open, and says so', async () => {
    const { completeWorkoutDay, outcome } = openProgramDay(1)
    useProgramsStore().setProgramSessions('p1', [])
    await completeWorkoutDay({ advanceProgram: true })
    expect(outcome()).toMatchObject({ seen: [], isClosed: false })
    expect(useNotificationStore().notifications).toMatchObject([{ message: 'Could not end the active workout.' }])
  })

  test('with a set left, no question is asked once the program has gone on to its next day', async () => {
    const activeProgramSession = runningSession('next', { programDayNumber: 2 })
    const { requestFinishDay, outcome } = openProgramDay(1, detailedDay({ dayId: 'next', activeProgramSession }))
    await requestFinishDay()
    expect(outcome()).toMatchObject({ seen: ['summary'], isClosed: true })
  })

  test('without a set there is nothing to finish', async () => {
    const { requestFinishDay, outcome } = openProgramDay(0)
    await requestFinishDay()
    expect(outcome()).toMatchObject({ seen: ['delete?'], isClosed: false })
  })
})

test('a workout that holds only a note is ended like any other, but has no summary', async () => {
  const { state, guided } = openDayScreen(started(30, { note: 'Sick, no training' }))
  const [onNothingLogged, onDecision, openSummary] = [vi.fn(), vi.fn(), vi.fn()]
  const completion = inTestScope(() => useDayCompletion({ state, guided, onNothingLogged, onDecision, openSummary }))
  expect(state.secondaryAction.value).toBe('finish')
  await completion.requestFinishDay()
  expect(state.isDayClosed.value).toBe(true)
  expect(openSummary).not.toHaveBeenCalled()
})

test('an open program workout follows a correction of the last one, but for the exercise that is begun', async () => {
  const programs = useProgramsStore()
  const session = programSessionFixture({ exercises: [1, 2].map((drillId) => programExerciseFixture({ drillId })) })
  const corrected = initialProgramExerciseStates('p1', [session]).map((slot) =>
    withProgressionContext({ ...slot, nextSuggestedWeight: 60 }, programExerciseFixture(), minutesAgo(3 * 24 * 60)),
  )
  programs.setProgramSessions('p1', [session])
  programs.setProgramExerciseStates('p1', corrected)
  const planned = corrected.map(({ id, drillId }) =>
    activeProgramExerciseFixture({ sourceExerciseInstanceId: id, drillId }),
  )
  const { log, state } = openDayScreen(
    started(30, {
      registered: minutesAgo(30),
      sessionMode: 'program',
      activeProgramSession: runningSession('day-1', { exercises: planned }),
      exercises: [daySet({ drillId: 2 })],
    }),
  )
  inTestScope(() => [usePresentLoads(state.currentDay)])
  const loads = () => log.days[0]?.activeProgramSession?.exercises.map((exercise) => exercise.nextSuggestedWeight)
  await expect.poll(loads).toEqual([60, 100])
})

test('scoring a day for the screen leaves the stored day alone', () => {
  const day = detailedDay({ exercises: [daySet()] })
  const stored = JSON.stringify(day)
  expect(openDayScreen(day).state.overviewDay.value?.v2Sets).toHaveLength(1)
  expect(JSON.stringify(day)).toBe(stored)
})

describe('the entry mode', () => {
  function openSheets(day: TrainingDay) {
    const { log } = openDayScreen(day)
    return { log, sheets: inTestScope(() => useEntryModeSheets({ day, nowMs: Date.now() })) }
  }

  test.each([
    [18 * 60 - 1, 'live'],
    [18 * 60, 'historical'],
  ])('a registration begun %i minutes ago ends as %s when live is chosen', async (minutes, entryMode) => {
    const { log, sheets } = openSheets(started(minutes, { entryMode: 'historical' }))
    await sheets.chooseMode('live')
    expect(log.days[0]?.entryMode).toBe(entryMode)
  })

  test.each([
    ['2025-03-30', '02:30', null],
    ['2999-01-01', '10:00', null],
    ['2025-07-01', '00:30', '2025-06-30T22:30:00.000Z'],
  ])('a start on %s at %s in Oslo is saved as %s', async (date, time, startedAt) => {
    const { log, sheets } = openSheets(started(60, { entryMode: 'historical' }))
    sheets.openStartEditor()
    sheets.startDate.value = date
    sheets.startTime.value = time
    await sheets.saveStart()
    if (startedAt) expect([log.days[0]?.startedAt, sheets.openSheet.value]).toEqual([startedAt, null])
    else expect([dayQueueOf(log), sheets.error.value]).toEqual([[], expect.stringContaining('valid start time')])
  })
})

test('a moved workout keeps the length of the run that it begins with', async () => {
  const endedAt = '2026-03-10T10:30:00.000Z'
  const run = daySet({ registered: endedAt, repetitions: null, load: null, minute: 25 })
  const day = detailedDay({ startedAt: endedAt, endedAt, entryMode: 'historical', exercises: [run] })
  const { log } = openDayScreen(day)
  const sheets = inTestScope(() => useEntryModeSheets({ day, nowMs: Date.now() }))
  sheets.openStartEditor()
  expect(sheets.startTime.value).toBe('11:05')
  sheets.startTime.value = '09:00'
  await sheets.saveStart()
  expect(log.days[0]).toMatchObject({ startedAt: '2026-03-10T08:00:00.000Z', endedAt: '2026-03-10T08:25:00.000Z' })
})

test('a superset that cannot be stored keeps the picker and the choice', async () => {
  const day = detailedDay({ pendingDrillIds: [1, 2] })
  const { log, state, guided } = openDayScreen(day)
  const drills = useDayDrillGroups({ ...state, ...guided }).getExercisesGroupedByDrill.value
  const list = inTestScope(() => useDaySupersets({ day, drills, closed: false }))
  list.openPicker()
  for (const drillId of [2, 1]) list.toggleDrill(drillId)
  failLargeCache('put')
  await list.create()
  expect([list.pickerOpen.value, list.selection.value, list.error.value]).toEqual([
    true,
    [2, 1],
    'Could not save the superset. Try again.',
  ])
  expect(log.days[0]?.supersets).toEqual([])
})
