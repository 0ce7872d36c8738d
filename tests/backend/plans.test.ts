/*
 * Follows training plans through whole stories, from starting a session over its sets to
 * completing, reopening or deleting its day, and checks what that does to the plan's progression.
 * Most tests begin with startProgram and use its helpers in that order: a session is started and
 * trained first, then completed, and readPlan fetches the result by a sync. The typical check
 * compares a plan read earlier with one read after a step was undone or repeated. Saved workouts
 * and the reset of a profile are covered at the end.
 */
import { describe, expect, test } from 'vitest'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import { ApiClient } from '@/services/api/api-client'
import { onboardingPayload } from './account.fixture'
import { startLifter } from './backend-lifter.fixture'
import {
  at,
  bench,
  dumbbellBench,
  programPayload,
  programStart,
  savedWorkout,
  slotOf,
  templateStart,
} from './training.fixture'

/**
 * Sets up a lifter whose program p1 has a session A and a session B, with nothing trained yet, and
 * adds helpers for sessions to the lifter's own. Each session has one exercise of two sets. The
 * states come back in the order of the sessions, so states[0] belongs to A and states[1] to B.
 */
async function startProgram() {
  const lifter = await startLifter()
  const { credential, addSet, sync } = lifter
  // Only the location that the days name has weights, so loads can progress by no other.
  const gym = {
    id: 'gym',
    name: 'Gym',
    selectedEquipmentKeys: ['barbell'],
    equipmentLoadSettings: buildTestLoadSettings(),
  }
  const equipmentProfiles = [{ id: 'home', name: 'Home' }, gym].map(normalizeEquipmentProfile)
  await ApiClient.saveUserProfile(credential, {
    ...onboardingPayload,
    equipmentProfiles,
    defaultEquipmentProfileId: 'home',
  })
  await ApiClient.createProgram(credential, programPayload)
  return {
    ...lifter,
    /** Starts a session and does some of its two sets, at the top of their range. */
    async trainSession(day: number, sessionKey: string, setCount = 2, fields: Partial<ActiveProgramSession> = {}) {
      const reply = await ApiClient.startProgramSession(credential, programStart(day, sessionKey, fields))
      // A set names the planned exercise it belongs to by the slot of its session. With a setCount
      // of 0 the session is only started.
      for (let number = 1; number <= setCount; number++) {
        await addSet(day, number, { sourceExerciseInstanceId: slotOf(sessionKey), repetitions: 12 })
      }
      return reply
    },
    // The time follows from the day, so completing the same day again sends the same request.
    complete: (day: number, sessionKey: string) =>
      ApiClient.completeProgramSession(credential, {
        dayId: `d${day}`,
        programId: 'p1',
        sessionId: `p1_${sessionKey}`,
        completedAt: at(day, 30),
      }),
    reopen: (day: number) => ApiClient.reopenDay(credential, { dayId: `d${day}` }),
    // States and history are those of p1, whereas program is whichever comes first in the list.
    async readPlan() {
      const { programs } = (await sync()).bundle ?? {}
      return {
        program: programs?.programs[0],
        states: programs?.exerciseStatesByProgramId.p1,
        history: programs?.startHistoryByProgramId.p1,
      }
    },
  }
}

test('a program runs through training, its easier week and a restart', async () => {
  const { credential, trainSession, complete, reopen, readPlan } = await startProgram()
  await trainSession(1, 'A')
  const { updatedStates } = await complete(1, 'A')
  // Both sets reached 12 repetitions, the top of the range, so the suggestion rises above 100.
  expect(updatedStates?.[0]?.nextSuggestedWeight).toBeGreaterThan(100)
  await trainSession(3, 'B')
  // A and B are all the training that the program has, so finishing B ends that part and leaves
  // the easier week to come.
  expect((await complete(3, 'B')).program).toMatchObject({ status: 'deload_pending', trainingCompletedAt: at(3, 30) })
  const { states } = await readPlan()

  await ApiClient.updateProgramDeload(credential, { programId: 'p1', action: 'start' })
  for (const [day, sessionKey] of [
    [8, 'A'],
    [10, 'B'],
  ] as const) {
    // One set is enough in the easier week. These sessions count for the deload but not for the
    // progression, so the states below have to equal those read before it.
    await trainSession(day, sessionKey, 1, { phase: 'deload', programDayNumber: day })
    await complete(day, sessionKey)
  }
  expect(await readPlan()).toMatchObject({ states, program: { status: 'completed', deload: { completedSessions: 2 } } })

  const restarted = await ApiClient.restartProgram(credential, {
    programId: 'p1',
    newProgramId: 'p2',
    clientMutationId: 'restart',
  })
  expect(restarted.program).toMatchObject({ id: 'p2', status: 'active' })
  // The new program takes over the load that p1 had reached, while its counts start from zero.
  expect(restarted.exerciseStates[0]).toMatchObject({
    nextSuggestedWeight: states?.[0]?.nextSuggestedWeight,
    completedSets: 0,
  })
  // Else it would run again beside the new one.
  for (const change of [() => reopen(10), () => ApiClient.deleteDay(credential, 'd10')]) {
    await change()
    expect((await readPlan()).program).toMatchObject({ id: 'p1', status: 'completed' })
  }
})

describe('completing a session', () => {
  test('counts once however often it is sent, also when an update of the day says so first', async () => {
    const { credential, trainSession, complete, readPlan } = await startProgram()
    await trainSession(1, 'A')
    // The update carries the completion time, so the day already says that it is finished when
    // complete runs. The progress still has to be counted, and only once: two sets in one session.
    const { activeProgramSession } = programStart(1, 'A', { completedAt: at(1, 30) })
    await ApiClient.updateDay(credential, { dayId: 'd1', activeProgramSession })
    await complete(1, 'A')
    const once = await readPlan()
    expect(once.states?.[0]).toMatchObject({ completedSets: 2, completedSessions: 1 })
    expect(await complete(1, 'A')).toMatchObject({ success: true, completedAt: at(1, 30) })
    expect(await readPlan()).toEqual(once)
  })

  test('is undone by reopening the day', async () => {
    const { backend, trainSession, complete, reopen, readPlan } = await startProgram()
    backend.setNow(at(3, 40))
    await trainSession(1, 'A')
    await complete(1, 'A')
    await trainSession(3, 'B')
    // B is trained but not completed here. This is what reopening has to give back.
    const before = await readPlan()
    await complete(3, 'B')
    const after = await readPlan()
    // Completing B had also ended the training, so the program has to return from deload_pending
    // to active and lose its trainingCompletedAt.
    expect(await reopen(3)).toMatchObject({
      program: { status: 'active', trainingCompletedAt: null },
      programExerciseStates: before.states,
      activeProgramSession: { completedAt: null },
    })
    // Completing again has to lead to the same plan as the first time, so nothing of the undone
    // completion may linger.
    await complete(3, 'B')
    expect(await readPlan()).toEqual(after)
  })

  test.each([
    ['the latest', ['d3'], 1],
    ['all, the earlier first', ['d1', 'd3'], 0],
  ])('leaves no load that is worked out from a deleted day: %s', async (_, deletedIds, daysLeft) => {
    const { credential, trainSession, complete, readPlan } = await startProgram()
    // Here plans[n] is the plan with n sessions completed. Deleting d3 has to lead back to
    // plans[1], the state after A, and deleting d1 and d3 to plans[0], before any training.
    const plans = [await readPlan()]
    await trainSession(1, 'A')
    await complete(1, 'A')
    plans.push(await readPlan())
    await trainSession(3, 'B')
    await complete(3, 'B')
    // When d1 goes first, the load from B must no longer rest on A, and removing d3 afterwards
    // must not bring A's load back.
    for (const id of deletedIds) await ApiClient.deleteDay(credential, id)
    expect((await readPlan()).states).toEqual(plans[daysLeft]?.states)
    expect((await readPlan()).program?.status).toBe('active')
  })

  test.each([
    ['d1', 'd2'],
    ['d2', 'd1'],
  ])(
    'of a session spread over two days leaves it finished with the sets of the other when %s is deleted',
    async (deletedId, dayId) => {
      const { credential, trainSession, complete, readPlan } = await startProgram()
      await trainSession(1, 'A', 1)
      // Each day holds one of the two sets. The link to d1 makes them one session, which is
      // completed once, on d2.
      await trainSession(2, 'A', 1, { continuedFromDayId: 'd1' })
      await complete(2, 'A')
      await ApiClient.deleteDay(credential, deletedId)
      // Whichever day remains has one set and counts as the last to adjust the load. It keeps the
      // completion time at(2, 30), even when d2 is the day that was deleted.
      expect(await readPlan()).toMatchObject({
        states: [{ completedSets: 1, lastAdjustedDayId: dayId }, {}],
        history: [{ dayId, activeProgramSession: { completedAt: at(2, 30) } }],
      })
    },
  )

  test('and reopening its day are no edits of the program, which would outrank one that a device gives back', async () => {
    const { backend, trainSession, complete, reopen, readPlan } = await startProgram()
    await trainSession(1, 'A')
    const { program } = await readPlan()
    // The clock moves well past the session, so a new time of change on the program would show in
    // the comparison.
    backend.setNow(at(21))
    await complete(1, 'A')
    await reopen(1)
    expect((await readPlan()).program).toEqual(program)
  })

  // Only B's rows get another top. The sets of 12 repetitions that trainSession adds are then
  // above it.
  const withOtherTargetsInB = programPayload.sessions.map((session) => ({
    ...session,
    exercises: session.exercises.map((row) => (session.sessionKey === 'B' ? { ...row, repMax: 10 } : row)),
  }))

  test.each([
    ['an older day', programPayload.sessions, 1, 'A'],
    ['an older day, with other targets in the later session since', withOtherTargetsInB, 1, 'A'],
    ['a day whose session has other targets since', withOtherTargetsInB, 3, 'B'],
  ])('reopening %s and finishing it again neither takes back nor doubles anything', async (_, sessions, day, key) => {
    const { credential, trainSession, complete, reopen, readPlan } = await startProgram()
    // One set of A against two of B gives the sessions different counts, so a mix-up would show as
    // well as a doubling.
    await trainSession(1, 'A', 1)
    await complete(1, 'A')
    await trainSession(3, 'B')
    await complete(3, 'B')
    await ApiClient.updateProgram(credential, { programId: 'p1', sessions })
    // The second completion is sent with at(20) instead of at(day, 30), so its time can't match
    // and is left out, as is the context. The remaining fields, with the counts and loads, have to
    // be equal.
    const progress = async () =>
      (await readPlan()).states?.map(({ lastCompletedAt: _at, progressionContext: _context, ...state }) => state)
    const before = await progress()
    await reopen(day)
    await ApiClient.completeProgramSession(credential, {
      dayId: `d${day}`,
      programId: 'p1',
      sessionId: `p1_${key}`,
      completedAt: at(20),
    })
    expect(await progress()).toEqual(before)
  })

  test('takes its load along when its day is deleted, also when a later session has lost the exercise', async () => {
    const { credential, trainSession, complete, readPlan } = await startProgram()
    await ApiClient.updateProgram(credential, { programId: 'p1', sessions: withOtherTargetsInB })
    await trainSession(1, 'A')
    await complete(1, 'A')
    // Fits the edited program: the slot of B with the bench drill and a top of 10. It is passed to
    // the start, so d3 holds this exercise whatever the program says later.
    const planned = { sourceExerciseInstanceId: slotOf('B'), drillId: bench, sets: 2, repMax: 10 }
    await trainSession(3, 'B', 2, { exercises: [activeProgramExerciseFixture(planned)] })
    await complete(3, 'B')
    // The slot of B stays but now names another drill, so what d3 trained is no longer what the
    // program plans there.
    const sessions = withOtherTargetsInB.map((session) => ({
      ...session,
      exercises: session.exercises.map((row) =>
        session.sessionKey === 'B' ? { ...row, drillId: dumbbellBench } : row,
      ),
    }))
    await ApiClient.updateProgram(credential, { programId: 'p1', sessions })
    await ApiClient.deleteDay(credential, 'd1')
    // d1 had raised the load above 100. With that day gone the suggestion is 100 again, although
    // d3 still holds bench sets from a session that has moved on to another drill.
    expect((await readPlan()).states?.[0]?.nextSuggestedWeight).toBe(100)
  })

  test('of a continuation completes the day that began it, until it is reopened', async () => {
    const { trainSession, complete, reopen, readPlan } = await startProgram()
    await trainSession(1, 'A', 1)
    await trainSession(2, 'A', 1, { continuedFromDayId: 'd1' })
    const completions = async () => (await readPlan()).history?.map((day) => day.activeProgramSession.completedAt)
    await complete(2, 'A')
    // Only d2 was completed, yet d1, where the session began, gets the same time. Reopening d2
    // therefore has to clear both.
    expect(await completions()).toEqual([at(2, 30), at(2, 30)])
    await reopen(2)
    expect(await completions()).toEqual([null, null])
  })

  test('counts the sets of a continued day once, also where an earlier release had noted that it was reopened', async () => {
    const { account, credential, trainSession, complete, readPlan } = await startProgram()
    await trainSession(1, 'B')
    await complete(1, 'B')
    await trainSession(2, 'A', 1)
    await trainSession(3, 'A', 1, { continuedFromDayId: 'd2' })
    await complete(3, 'A')
    const nothing = { progress: {}, states: [] }
    // The note knows of no continued day and of no progress before or after. It is put straight
    // into the table for d2, the day that began the session which d3 continues.
    const note = JSON.stringify({ continuedDayIds: [], before: nothing, after: nothing, settledDrillIds: [] })
    account.db.run("insert into program_completions values (?, 'd2', ?)", account.userId, note)
    // d1 lies before both days of A, so removing it bears on what was completed later. B loses its
    // only sets and goes to 0, and the note on d2 must not add to the count of A.
    await ApiClient.deleteDay(credential, 'd1')
    expect((await readPlan()).states).toMatchObject([{ completedSets: 1 }, { completedSets: 0 }])
  })

  test('happens at the next start for a day on which every set was done', async () => {
    const { trainSession, readPlan } = await startProgram()
    await trainSession(1, 'A')
    // The test never completes d1 itself. Starting B does so, and dates it at(1, 2), within the
    // day it belongs to, not at the time of the new start.
    expect(await trainSession(3, 'B', 0)).toMatchObject({ completedSourceDayId: 'd1', sourceCompletedAt: at(1, 2) })
    // The slot of A stands in the history twice, once for each completed set. B has been started
    // without sets, so its count is still 0.
    expect(await readPlan()).toMatchObject({
      states: [{ completedSessions: 1 }, { completedSessions: 0 }],
      history: [{ completedWorkSetSourceExerciseInstanceIds: [slotOf('A'), slotOf('A')] }, { dayId: 'd3' }],
    })
  })
})

test('a create of a known program replaces it, and an edit keeps its progression', async () => {
  const { credential, trainSession, complete } = await startProgram()
  // The payload is the one that startProgram has already sent, with another name, so this create
  // meets a program that exists.
  const replaced = await ApiClient.createProgram(credential, {
    ...programPayload,
    program: { ...programPayload.program, name: 'Mended' },
  })
  await trainSession(1, 'A')
  await complete(1, 'A')
  // The edit leaves the name out, and it stays 'Mended'. The sessions go back as the server
  // returned them, and the two sets counted for A have to survive.
  const edited = await ApiClient.updateProgram(credential, {
    programId: 'p1',
    durationWeeks: 6,
    sessions: replaced.sessions,
  })
  expect(edited).toMatchObject({
    program: { name: 'Mended', durationWeeks: 6 },
    exerciseStates: [{ completedSets: 2 }, {}],
  })
})

test('workouts outlive their plans', async () => {
  const { credential, trainSession, complete, readDay } = await startProgram()
  await ApiClient.deleteProgram(credential, { programId: 'p1' })
  await expect(ApiClient.updateProgram(credential, { programId: 'p1', name: 'Back' })).rejects.toMatchObject({
    status: 404,
  })
  // The session names p1, which is gone. The day is written all the same, and there is just no
  // program to report back.
  expect((await trainSession(1, 'A')).program).toBeNull()
  expect(await complete(1, 'A')).toMatchObject({ success: true, program: null })
  expect(await readDay(1)).toMatchObject({ sessionMode: 'program', daySummary: { heroKind: 'program_completed' } })

  // Neither this test nor startProgram saves a workout t1, yet starting from it works and the day
  // has its label.
  const { day } = await ApiClient.startSessionTemplate(credential, templateStart(2))
  expect(day).toMatchObject({ sessionMode: 'template', activeTemplateSession: { templateId: 't1', label: 'Push' } })
})

test('an archived saved workout stays archived', async () => {
  const { credential, sync } = await startLifter()
  await ApiClient.createSessionTemplate(credential, { ...savedWorkout, templateId: 't1' })
  await ApiClient.updateSessionTemplate(credential, { templateId: 't1', name: ' Pull ' })
  // The name is stored without the spaces around it.
  expect((await sync()).bundle?.templates?.templates).toMatchObject([{ id: 't1', name: 'Pull', totalSets: 3 }])
  await ApiClient.updateSessionTemplate(credential, { templateId: 't1', archivedAt: at(20) })
  // The late edit isn't refused, but it must not put the workout back into the list, as a device
  // that missed the archiving could otherwise do.
  await ApiClient.updateSessionTemplate(credential, { templateId: 't1', name: 'Late edit' })
  expect((await sync()).bundle?.templates?.templates).toEqual([])
})

test('a reset removes the profile and the plans, and keeps the workouts', async () => {
  const { credential, trainSession, sync, readDay } = await startProgram()
  await ApiClient.createSessionTemplate(credential, { ...savedWorkout, templateId: 't1' })
  await trainSession(1, 'A')
  const before = await sync()
  await ApiClient.resetUserProfile(credential, { clearPlanning: true })
  // Continues from the earlier sync, so this also checks that emptied parts are sent: a device
  // that still holds the old plans has to learn that they are gone.
  const { bundle, manifest } = await sync(before)
  expect(bundle).toMatchObject({
    core: { userProfile: null },
    programs: { programs: [] },
    templates: { templates: [] },
  })
  expect(manifest).toMatchObject({ recommendationProfileReady: false, recommendationSnapshotKey: null })
  expect((await readDay(1)).exercises).toHaveLength(2)
})
