import { expect, test, vi } from 'vitest'
import { watch } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, dayCopy, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useAuthStore } from '@/services/auth/auth-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { refuseWrites, startWithTwoDrills, syncedSet } from '@/training-log/sets/sets.fixture'
import { openExercise } from '../exercise-page.fixture'
import { useDrillRemoval } from './use-drill-removal'

startWithTwoDrills()

async function openOffline(fields: Partial<TrainingDay> = {}) {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  window.dispatchEvent(new Event('offline'))
  useAuthStore().credential = 'token'
  const page = await openExercise(
    detailedDay({ exercises: [syncedSet('a', 1), syncedSet('b', 2)], pendingDrillIds: [2], ...fields }),
  )
  return {
    ...page,
    removal: page.app.setUp(() => useDrillRemoval(page.context)),
    queued: () => [...page.log.pendingExerciseMutations, ...page.log.pendingDayMutations].map(({ kind }) => kind),
    notices: () => useNotificationStore().notifications.map(({ message }) => message),
  }
}

test('all is queued before the page is left', async () => {
  const { app, log, removal, queued, notices } = await openOffline()
  const back = vi
    .spyOn(app.router, 'back')
    .mockImplementation(() => expect(queued()).toEqual(['delete', 'delete', 'update']))
  await removal.confirmDrillRemoval()
  expect(back).toHaveReturnedTimes(1)
  expect([log.getExercisesByDayId('day-1'), notices()]).toEqual([[], []])
})

test('the superset of a removed exercise ends, and not before its end is stored', async () => {
  const createdAt = '2026-03-10T10:00:00.000Z'
  const { log, removal, notices } = await openOffline({
    supersets: [{ id: 'pair', drillIds: [1, 2], finishedDrillIds: [], createdAt }],
  })
  const pairCount = () => log.getDayById('day-1')?.supersets.length
  const storing = vi.spyOn(IDBObjectStore.prototype, 'put')
  const isEndStored = () => storing.mock.calls.some(([text]) => String(text).includes('"supersets":[]'))
  const storedAtEnd: boolean[] = []
  watch(pairCount, () => storedAtEnd.push(isEndStored()), { flush: 'sync' })
  await removal.confirmDrillRemoval()
  expect([pairCount(), storedAtEnd, notices()]).toEqual([0, [true], []])
})

test('a set that arrives from another device during the removal is not deleted unseen', async () => {
  const { log, removal, queued } = await openOffline()
  const removing = removal.confirmDrillRemoval()
  log.applyDayPatch('day-1', { exercises: [syncedSet('a', 1), syncedSet('b', 2), syncedSet('c', 3)] })
  await removing
  expect([log.getDayById('day-1')?.exercises.map(({ id }) => id), queued()]).toEqual([['c'], ['delete', 'delete']])
})

test('a removal that waits to be sent leaves the date and the body weight that another device has corrected', async () => {
  const { log, removal } = await openOffline()
  await removal.confirmDrillRemoval()
  const corrected = { date: '2026-03-09', ownWeight: { value: 82, unit: 'kg' } }
  log.mergeFetchedDay(dayCopy({ revision: 2, pendingDrillIds: [1, 2], ...corrected }))
  expect(log.getDayById('day-1')).toMatchObject({ pendingDrillIds: [2], ...corrected })
})

test('the note on the drill goes too, and those on others stay', async () => {
  const { log, removal } = await openOffline({ drillNotes: { 1: 'Shoulder hurts', 2: 'Easy' } })
  await removal.confirmDrillRemoval()
  expect(log.getDayById('day-1')?.drillNotes).toEqual({ 2: 'Easy' })
})

test('a closed day is left as it is', async () => {
  const { log, removal, queued } = await openOffline({ ...closedTiming(), closedReason: 'manual' })
  await removal.confirmDrillRemoval()
  expect([removal.isRemovable.value, log.getExercisesByDayId('day-1').length, queued()]).toEqual([false, 2, []])
})

test.each<[string, Partial<TrainingDay>]>([
  ['with sets', {}],
  ['that is only planned', { exercises: [], pendingDrillIds: [1, 2] }],
])('when the removal of an exercise %s cannot be stored, it says so and the exercise stays', async (_, fields) => {
  const { log, removal, notices } = await openOffline(fields)
  const shown = () => [log.getExercisesByDayId('day-1').length, log.getDayById('day-1')?.pendingDrillIds]
  const before = shown()
  refuseWrites()
  await removal.confirmDrillRemoval()
  expect(notices()).toContain('Could not remove the exercise from the workout.')
  expect(shown()).toEqual(before)
})
