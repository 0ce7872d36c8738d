import { expect, test, vi } from 'vitest'
import { useGuardedLogout } from '@/app/training-root/use-guarded-logout'
import { holdBackgroundWork } from '@/services/after-paint'
import { ApiClient } from '@/services/api/api-client'
import { endDataLoss } from '@/services/api/data-position'
import { allEarlierWrites } from '@/services/cache/large-cache-order'
import { ownDrillDraft, ownDrillId } from '../../backend/account.fixture'
import { at, bench, dayPayload, savedWorkout, setPayload } from '../../backend/training.fixture'
import { type App, newPhone, startGymWithFile, syncUntilSettled } from '../device.fixture'

test('after the server has gone back to an older copy, the diary is whole on it and on the phone', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 }, { repetitions: 12 })
  await app.sync()
  const setBack = gym.backend.backUp()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.log.addNewDrill(ownDrillDraft)
  await app.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  await app.log.togglePinnedFavorite(bench)
  await app.train(2, { repetitions: 8 }, { repetitions: 9, drillId: ownDrillId }, { repetitions: 10 })
  await app.log.reorderExerciseSets({ dayId: 'd2', drillId: bench, exerciseIds: ['d2-3', 'd2-1'] })
  app.log.apiUpdateDay({ dayId: 'd2', note: 'Strong' })
  await app.log.addExercise(setPayload(1, 3, { repetitions: 6 }))
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  expect(await app.sync()).toBe('synced')
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd2')
  for (const held of [day, app.log.getDayById('d2')]) {
    const numbers = held?.exercises.map(({ repetitions, setNumber }) => [repetitions, setNumber])
    expect(numbers).toEqual(expect.arrayContaining([[10, 1], [8, 2], [9, 1]])) // biome-ignore format: one line
    expect(held).toMatchObject({ note: 'Strong' })
  }
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
  expect(app.log.days.map((held) => held.exercises.length)).toEqual([3, 2])
  expect(app.stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Seal row')
  expect(app.stores.sessionTemplateStore.templates).toMatchObject([{ id: 't1' }])
  expect(app.log.pinnedFavoriteDrillIds).toEqual([bench])

  gym.backend.requestedPaths.length = 0
  await app.sync()
  expect(gym.backend.requestedPaths).toEqual(['/sync_client'])
})

test('an account that the server has lost gets its diary back, though another phone has opened and used it since', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)
  await app.kill()

  gym.backend.setNow(at(21))
  gym.backend.loseData()
  const anew = gym.backend.createAccount(gym.lifter.email)
  const other = await gym.open(newPhone(), anew)
  await syncUntilSettled(other)
  await other.train(2, ...[6, 7, 8, 9].map((repetitions) => ({ repetitions })))
  await syncUntilSettled(other)
  await other.kill()

  const back = await gym.open(phone, anew)
  await syncUntilSettled(back)
  expect(back.diary()).toEqual(['d2: 6 7 8 9', 'd1: 5'])
  const { day } = await ApiClient.fetchDay(anew.credential, 'd1')
  expect(day.exercises).toMatchObject([{ repetitions: 5 }])
})

test.each(['/restore_records', '/restore_day'])(
  'a running workout goes on, also when %s is lost on its way and the app dies',
  async (path) => {
    const gym = await startGymWithFile()
    const phone = newPhone()
    const app = await gym.openSynced(phone)
    const setBack = gym.backend.backUp()
    await app.train(1, { repetitions: 5 }, { repetitions: 6 })
    await app.sync()

    gym.backend.setNow(at(21))
    setBack()
    await app.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
    gym.backend.loseNextRequest(path)
    expect(await app.sync()).not.toBe('synced')
    await app.kill()

    const restarted = await gym.open(phone)
    await syncUntilSettled(restarted)
    expect(await gym.repetitionsOnServer(1)).toEqual([5, 6, 7])
    expect(restarted.diary()).toEqual(['d1: 5 6 7'])
    expect(restarted.countPendingEntries()).toBe(0)
  },
)

test.each([
  ['synchronised', syncUntilSettled],
  ['only sent', (app: App) => app.flushReplicaMutations()],
])('a phone gives back a workout that was %s before a crash emptied local storage', async (_, send) => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await send(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
  await app.kill()
  phone.settings = {}

  gym.backend.setNow(at(21))
  setBack()
  const restarted = await gym.open(phone)
  await syncUntilSettled(restarted)
  expect(restarted.diary()).toEqual(['d1: 5'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('a deleted workout stays deleted, though a kill left its last set to be sent ahead of its delete', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  await gym.trainElsewhere(1, 5)
  const app = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await app.log.addExercise(setPayload(1, 2))
  await app.log.apiDeleteDay('d1')
  await app.kill()
  const restarted = await gym.open(phone)
  await restarted.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  gym.backend.loseNextRequest('/restore_records')
  expect(await restarted.sync()).not.toBe('synced')
  await restarted.kill()
  expect((await gym.open(phone)).diary()).toEqual([])
})

test('a note that had brought a cleared workout back does so again once the server has lost it', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  await ApiClient.addDay(credential, dayPayload(1))
  const app = await gym.openSynced()
  await ApiClient.deleteDay(credential, 'd1', 'from-another-phone', { onlyIfEmpty: true })
  const setBack = gym.backend.backUp()
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Sore' })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect((await ApiClient.fetchDay(credential, 'd1')).day.note).toBe('Sore')
})

test('a tab that takes over the diary gives back what it has only read from the disk', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const second = await gym.openTab()
  const setBack = gym.backend.backUp()
  await first.train(1, { repetitions: 5 })
  await syncUntilSettled(first)

  gym.backend.setNow(at(21))
  setBack()
  // The tabs share this process, but the second has heard no answer since its start.
  endDataLoss()
  await syncUntilSettled(second)
  expect(second.diary()).toEqual(['d1: 5'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('a tab that the lifter comes back to gives back nothing before it has read what another has stored', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await first.train(1, { repetitions: 5 })
  await syncUntilSettled(first)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  const request = gym.backend.holdNextRequest('/add_exercise')
  const sending = first.flushReplicaMutations()
  await request.arrived

  gym.backend.setNow(at(21))
  setBack()
  const second = await gym.openTab()
  await second.train(2, { repetitions: 7 })
  await syncUntilSettled(second)

  gym.backend.setNow(at(22))
  setBack()
  const endHold = holdBackgroundWork()
  const reading = first.takeTurn()
  const answer = gym.backend.holdNextAnswer('/restore_records')
  request.release()
  await Promise.race([answer.arrived, sending])
  endHold()
  await reading
  answer.release()
  await sending
  await syncUntilSettled(first)
  expect(first.diary()).toEqual(['d2: 7', 'd1: 5 6'])
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[5, 6], [7]])
})

test.each<[string, string, (app: App) => unknown, object]>([
  ['a note', '/update_day', ({ log }) => log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' }), { note: 'Heavy' }],
  ['the end', '/complete_day', ({ log }) => log.apiCompleteDay({ dayId: 'd1' }), { closedReason: 'manual' }],
])(
  '%s of a workout whose answer reached a tab that the lifter had left goes again when the server has lost it',
  async (_, path, change, changed) => {
    const gym = await startGymWithFile()
    await gym.trainElsewhere(1, 5)
    const first = await gym.openSynced()
    const setBack = gym.backend.backUp()
    await change(first)
    const answer = gym.backend.holdNextAnswer(path)
    const sending = first.flushReplicaMutations()
    await answer.arrived
    const second = await gym.openTab()
    await second.takeTurn()
    answer.release()
    await sending.catch(() => {})

    gym.backend.setNow(at(21))
    setBack()
    await syncUntilSettled(second)
    const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
    for (const held of [day, second.log.getDayById('d1')]) expect(held).toMatchObject(changed)
  },
)

test('a workout that was sent from a full disk goes again when the server has lost it meanwhile', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  const saving = vi.spyOn(app.cache, 'saveTrainingCache').mockResolvedValue(false)
  await app.train(1, { repetitions: 5 })
  app.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  for (let run = 0; run < 3; run++) await app.sync()
  const { credential } = gym.lifter
  const sent = { day: { note: 'Strong', exercises: [{ repetitions: 5 }] } }
  expect(await ApiClient.fetchDay(credential, 'd1')).toMatchObject(sent)

  gym.backend.setNow(at(21))
  setBack()
  saving.mockRestore()
  await syncUntilSettled(app)
  expect(await ApiClient.fetchDay(credential, 'd1')).toMatchObject(sent)
})

test('signing out first gives the server back what it has lost, and asks when it can’t', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await app.train(2, { repetitions: 6 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  const { logout, cancelLogout, unsentCount } = useGuardedLogout(app)
  gym.backend.loseNextRequest('/restore_records')
  await logout()
  expect(unsentCount.value).toBe(2)
  cancelLogout()
  await logout()
  expect([unsentCount.value, app.log.days]).toEqual([0, []])
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[5], [6]])
})

test('signing out offline asks about what the server was known to lack when the app was last open', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await app.train(2, { repetitions: 6 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  gym.backend.loseNextRequest('/restore_records')
  expect(await app.sync()).not.toBe('synced')
  await app.kill()
  gym.setOnline(false)
  const restarted = await gym.open(phone)
  const { logout, unsentCount } = useGuardedLogout(restarted)
  await logout()
  expect(unsentCount.value).toBe(2)
  expect(restarted.diary()).toEqual(['d2: 6', 'd1: 5'])

  gym.setOnline(true)
  await restarted.flushReplicaMutations()
  await allEarlierWrites()
  await restarted.kill()
  gym.setOnline(false)
  const settled = await gym.open(phone)
  await useGuardedLogout(settled).logout()
  expect(settled.log.days).toEqual([])
})

test('signing out in one tab gives back what only another has heard that the server has lost', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const setBack = gym.backend.backUp()
  const second = await gym.openTab()
  await second.train(1, { repetitions: 5 })
  await syncUntilSettled(second)

  gym.backend.setNow(at(21))
  setBack()
  await first.takeTurn()
  await useGuardedLogout(first).logout()
  expect(first.log.days).toEqual([])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('a phone goes on with a workout that it gave back, also when the clock had been ahead before', async () => {
  const gym = await startGymWithFile()
  await gym.trainElsewhere(1, 5)
  const setBack = gym.backend.backUp()
  gym.backend.setNow(at(22))
  const restart = gym.backend.backUp()
  restart()
  const app = await gym.openSynced(newPhone())
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Stronger' })
  await syncUntilSettled(app)
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day.note).toBe('Stronger')
})
