/*
 * Drives useRowEditor with the real store and back stack, and with a ref in place of the page's
 * open row. The editor runs in an effect scope of its own, since its watcher and clean-up need an
 * owner outside a component. Where a test keeps the promise of save and awaits it later, the
 * checks in between see the editor while the save runs.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { effectScope, ref } from 'vue'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache, occupyLargeCache } from '@/services/queues/queue-journal.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import type { ProfileRowKey } from './profile-groups'
import { useRowEditor } from './use-row-editor'

beforeEach(() => {
  setActivePinia(createPinia())
  // The level and the body variant must be there, or payloadOf would refuse a change of height.
  useTrainingLogStore().applyUserProfilePayload({
    bodyVariant: 'female_dark',
    birthYear: 1990,
    experienceLevel: 'beginner',
  })
})

function openEditor(row: ProfileRowKey) {
  const editRow = ref<ProfileRowKey | null>(row)
  const scope = effectScope()
  // Stopping the scope takes the editor's handler off the back stack, which the tests share.
  onTestFinished(() => scope.stop())
  const editor = scope.run(() =>
    useRowEditor(
      () => editRow.value,
      () => (editRow.value = null),
    ),
  )
  if (!editor) throw new Error('The scope has ended')
  return { ...editor, editRow, leavePage: () => scope.stop() }
}

test('back waits for the save, which then closes the editor and leaves the other values alone', async () => {
  const { editRow, save, saveStatus } = openEditor('height')
  const saving = save({ height: 181 })
  // The handler counts the press as handled and joins the stack again, so the editor stays.
  expect(closeTopOverlay()).toBe(true)
  expect([editRow.value, saveStatus.value]).toEqual(['height', 'saving'])

  await saving
  expect([editRow.value, saveStatus.value]).toEqual([null, null])
  expect(closeTopOverlay()).toBe(false)
  expect(useTrainingLogStore().userProfile).toMatchObject({ height: 181, birthYear: 1990, bodyVariant: 'female_dark' })
})

test('a save that ends after its editor was opened anew leaves that one open', async () => {
  const { editRow, save, saveStatus } = openEditor('height')
  const saving = save({ height: 181 })
  // The watcher flushes synchronously and sees both assignments. Batched, they would look like no
  // change, and the old save would close the new editor.
  editRow.value = null
  editRow.value = 'height'
  await saving
  expect([editRow.value, saveStatus.value]).toEqual(['height', null])
})

test('an entry that gives no value is refused, and back closes the editor then', async () => {
  const { editRow, save, saveStatus } = openEditor('height')
  await save(null)
  expect(saveStatus.value).toBe('error')
  closeTopOverlay()
  expect(editRow.value).toBeNull()
  expect(useTrainingLogStore().pendingSettingsMutations).toEqual([])
})

test('a slow disk does not hold a choice up, and its failure is told afterwards', async () => {
  await occupyLargeCache(300)
  failLargeCache('put')
  const { editRow, save } = openEditor('preferredWeightUnit')

  const saving = save({ preferredWeightUnit: 'lb' }, { isChoice: true })
  // The patience timer closes the sheet after 50 ms, while the save still runs. Closing counts as
  // a new opening, so the failure goes to a notification and not to saveStatus.
  await expect.poll(() => editRow.value).toBeNull()
  expect(useNotificationStore().notifications).toEqual([])
  await saving
  expect(useNotificationStore().notifications).toMatchObject([{ type: 'error', message: 'Could not save changes.' }])
})
