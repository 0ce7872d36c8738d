import { expect, onTestFinished, test } from 'vitest'
import { createApp, nextTick } from 'vue'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import UiNoteEditorRow from './ui-note-editor-row.vue'

test('the back button closes the editor and not the page under it', async () => {
  const host = document.createElement('div')
  const app = createApp(UiNoteEditorRow, { title: 'Note', saveLabel: 'Save', savingLabel: '…', cancelLabel: 'Cancel' })
  app.mount(host)
  onTestFinished(() => app.unmount())
  host.querySelector('button')?.click()
  await nextTick()

  expect(closeTopOverlay()).toBe(true)
  await nextTick()
  expect([document.querySelector('[role="dialog"]'), closeTopOverlay()]).toEqual([null, false])
})
