/*
 * Checks that a phone and its server agree again after the server's data has been set back to an
 * earlier copy. Each test takes the copy with backUp, lets more training happen, and calls the
 * returned function to go back; what the phone still holds then has to fill the gap. The copy must
 * be taken before the changes it should lack, and the phone must have synced the changes made
 * elsewhere before the server goes back.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { ownDrillDraft, ownDrillId } from '../backend/account.fixture'
import { at, programPayload, programStart, setPayload, slotOf } from '../backend/training.fixture'
import { newPhone, startGym, stopTimers, syncUntilSettled } from './device.fixture'

/** A gym whose server can be set back to a copy of its data. */
async function startGymWithCopies() {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  stopTimers()
  return startGym({ dataFile: join(folder, 'diary.db') })
}

test('workouts that an older copy of the server’s data lacks come back from the phone, but no deleted one', async () => {
  const gym = await startGymWithCopies()
  const { credential } = gym.lifter
  // The arguments after the day are the repetitions of its sets, so the copy holds d1: 1, d2: 2
  // and d3: 3.
  for (const day of [1, 2, 3]) await gym.trainElsewhere(day, day)
  const app = await gym.openSynced()
  const goBack = gym.backend.backUp()
  await gym.trainElsewhere(2, 2, 20)
  await gym.trainElsewhere(4, 4, 40)
  await gym.trainElsewhere(5, 5)
  await ApiClient.updateExercise(credential, { exerciseId: 'd1-1', repetitions: 10 })
  await ApiClient.completeDay(credential, { dayId: 'd4', reason: 'manual', closedAt: at(4, 50) })
  await app.sync()
  goBack()
  // Another phone has been there first.
  await ApiClient.deleteDay(credential, 'd3')
  // d3 is in the copy and d5 is not, so both kinds of deletion must hold against a phone that
  // still has the two workouts.
  await ApiClient.deleteDay(credential, 'd5')

  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d4: 4 40', 'd2: 2 20', 'd1: 10'])
  const repetitions = [1, 2, 4].map((day) => gym.repetitionsOnServer(day))
  expect(await Promise.all(repetitions)).toEqual([[10], [2, 20], [4, 40]])
  const { day } = await ApiClient.fetchDay(credential, 'd4')
  expect(day).toMatchObject({ closedAt: at(4, 50), startedAt: at(4, 1), endedAt: at(4, 2) })

  // Once all is settled, a further sync makes a single request; workouts sent again without need
  // would show up here as more paths.
  gym.backend.requestedPaths.length = 0
  await app.sync()
  expect(gym.backend.requestedPaths).toEqual(['/sync_client'])
})

test('a running workout goes on after its server was set back, with its own exercise and its place in the program', async () => {
  const gym = await startGymWithCopies()
  const { credential } = gym.lifter
  await ApiClient.createProgram(credential, programPayload)
  const phone = newPhone()
  await (await gym.openSynced(phone)).kill()
  const goBack = gym.backend.backUp()
  await ApiClient.addDrill(credential, ownDrillDraft)
  await ApiClient.startProgramSession(credential, programStart(2, 'A'))
  await ApiClient.addExercise(credential, setPayload(2, 1, { sourceExerciseInstanceId: slotOf('A') }))
  await ApiClient.completeProgramSession(credential, {
    dayId: 'd2',
    programId: 'p1',
    sessionId: 'p1_A',
    completedAt: at(2, 30),
  })
  await gym.trainElsewhere(3, 1)

  const app = await gym.openSynced(phone)
  await app.log.addExercise(setPayload(3, 2, { drillId: ownDrillId, repetitions: 2 }))
  await app.flushReplicaMutations()
  await app.log.apiDeleteExercise({ exerciseId: 'd3-1' })
  await app.flushReplicaMutations()
  goBack()
  await app.log.addExercise(setPayload(3, 3, { drillId: ownDrillId, repetitions: 3 }))
  await syncUntilSettled(app)

  // The set d3-1 with 1 repetition was deleted before the server went back, so only those with 2
  // and 3 may return.
  expect(app.diary()).toEqual(['d3: 2 3', 'd2: 8'])
  expect(await gym.repetitionsOnServer(3)).toEqual([2, 3])
  expect(app.stores.catalogStore.getDrillById(ownDrillId)?.desc).toBe('Seal row')
  const session = { activeProgramSession: { completedAt: expect.any(String) } }
  expect([app.log.getDayById('d2'), (await ApiClient.fetchDay(credential, 'd2')).day]).toMatchObject([session, session])
})
