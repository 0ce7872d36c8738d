import { afterEach, expect, test } from 'vitest'
import { createApp, nextTick, ref } from 'vue'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import UiNoteEditorRow from './ui-note-editor-row.vue'

const labels = { title: 'Note', saveLabel: 'Save', savingLabel: '…', cancelLabel: 'Cancel' }
const dialog = () => document.querySelector('[role="dialog"]')
const buttons = () => [...(dialog()?.querySelectorAll('button') ?? [])]

let leave = () => {}
afterEach(() => {
  leave()
  localStorage.clear()
})

function openPage(note: { value: string }) {
  const app = createApp({
    components: { UiNoteEditorRow },
    setup: () => ({ labels, note, save: (text: string) => (note.value = text) }),
    template: '<UiNoteEditorRow v-bind="labels" note-id="a" :value="note.value" :store="save" />',
  })
  const host = document.createElement('div')
  app.mount(host)
  leave = () => app.unmount()
  return host
}

test.each([
  ['the back button', () => closeTopOverlay(), 'New'],
  ['a tap beside', () => buttons()[0]?.click(), 'New'],
  ['Escape', () => dialog()?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true })), 'New'],
  [
    '"Cancel"',
    () =>
      buttons()
        .find((button) => button.textContent?.trim() === 'Cancel')
        ?.click(),
    'Old',
  ],
  ['the death of the app', () => leave(), 'New'],
])('what is typed after %s', async (_, leaveBy, expected) => {
  const note = ref('Old')
  openPage(note).querySelector('button')?.click()
  await nextTick()
  const field = dialog()?.querySelector('textarea')
  if (!field) throw new Error('There is no field')
  field.value = 'New'
  field.dispatchEvent(new Event('input'))
  leaveBy()
  await expect.poll(dialog).toBeNull()
  expect(closeTopOverlay()).toBe(false)

  leave()
  openPage(note)
  await expect.poll(() => [note.value, localStorage.length]).toEqual([expected, 0])
})
