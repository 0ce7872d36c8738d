/*
 * Opens the app in two tabs of one phone and checks that changes made in either survive the switch
 * between them. `openTab` starts the second on the same stored data, and `takeTurn` brings a tab
 * back into use. Going offline first proves that the tabs learn from each other through the
 * device.
 */
import { expect, test, vi } from 'vitest'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { ApiClient } from '@/services/api/api-client'
import { ownDrillDraft, ownDrillId, ownGroupId } from '../backend/account.fixture'
import { openWithWorkout, syncUntilSettled } from './device.fixture'

test('a saved workout that was deleted in another tab is gone when the lifter comes back, also offline', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const planned = { name: 'Push', exercises: [templateExerciseFixture()], equipmentProfileIds: ['gym'] }
  const { id: templateId } = first.stores.sessionTemplateStore.createTemplate(planned)
  await syncUntilSettled(first)
  const second = await gym.openTab()
  second.stores.sessionTemplateStore.updateTemplate({ templateId, archivedAt: '2026-03-02T20:00:00.000Z' })
  await syncUntilSettled(second)

  // Offline before the first tab takes its turn, so the news of the deletion can come from the
  // device alone.
  gym.setOnline(false)
  await first.takeTurn()
  expect(first.stores.sessionTemplateStore.getTemplateDetail(templateId)).toBeNull()
})

test.each(['first', 'second'])(
  'the last edit of a set counts, also when the %s tab had yet to hear of another’s',
  async (last) => {
    const { gym, app: first } = await openWithWorkout(5)
    const second = await gym.openTab()
    gym.setOnline(false)
    await first.takeTurn()
    // The second tab is the one that syncs in the end. When 'first' edits last, its 7 has to reach
    // the other tab.
    const [earlier, later] = last === 'first' ? [second, first] : [first, second]
    await earlier.log.saveExercise('d1-1', { repetitions: 6 })
    await later.log.saveExercise('d1-1', { repetitions: 7 })
    await second.takeTurn()
    gym.setOnline(true)
    await syncUntilSettled(second)
    // The 7 was typed later and wins over the 6, whichever tab had it.
    expect([second.diary(), await gym.repetitionsOnServer(1)]).toEqual([['d1: 7'], [7]])
  },
)

test('a download that still runs in the tab that the lifter has left costs no exercise made in the next', async () => {
  const { gym, phone, app: first } = await openWithWorkout(1)
  await ApiClient.addDrill(gym.lifter.credential, ownDrillDraft)
  const answer = gym.backend.holdNextAnswer('/fetch_drill')
  const downloading = first.sync()
  await answer.arrived
  const second = await gym.openTab()
  // Ids one higher than those of the drill on the server, so that the two do not clash.
  const ids = { clientDrillId: ownDrillId + 1, clientGroupId: ownGroupId + 1 }
  await second.log.addNewDrill({ ...ownDrillDraft, ...ids, desc: 'Cable row' })
  await syncUntilSettled(second)
  // The old download ends after the new drill was stored, and may not save its older catalogue
  // over it.
  answer.release()
  await downloading
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  await syncUntilSettled(app)
  expect(app.stores.catalogStore.getDrillById(ids.clientDrillId)?.desc).toBe('Cable row')
})

test('a tab that the lifter has left, and that renews its sign-in, does not take the diary from the one in use', async () => {
  const { gym, app: left } = await openWithWorkout(1)
  const inUse = await gym.openTab()
  // A page without focus counts as left, so the sync is deferred and the other tab stays keeper.
  vi.spyOn(document, 'hasFocus').mockReturnValue(false)
  expect(await left.sync()).toBe('deferred')
  expect(inUse.cache.keeper.isKeeper()).toBe(true)
})
