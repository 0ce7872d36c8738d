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

function openPage(note: { value: string }, store: (text: string) => unknown = (text) => (note.value = text)) {
  const app = createApp({
    components: { UiNoteEditorRow },
    setup: () => ({ labels, note, store }),
    template: '<UiNoteEditorRow v-bind="labels" note-id="a" :value="note.value" :store="store" />',
  })
  const host = document.createElement('div')
  app.mount(host)
  leave = () => app.unmount()
  return host
}

async function openEditor(host: HTMLElement) {
  host.querySelector('button')?.click()
  await nextTick()
  const field = dialog()?.querySelector('textarea')
  if (!field) throw new Error('There is no field')
  const type = (text: string) => {
    field.value = text
    field.dispatchEvent(new Event('input'))
  }
  return { field, type }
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
  const { type } = await openEditor(openPage(note))
  type('New')
  leaveBy()
  await expect.poll(dialog).toBeNull()
  expect(closeTopOverlay()).toBe(false)

  leave()
  openPage(note)
  await expect.poll(() => [note.value, localStorage.length]).toEqual([expected, 0])
})

test('what is typed during a save stays in the editor, and there again after a refused save and another page', async () => {
  const note = ref('Old')
  let finishSave = () => {}
  const { type } = await openEditor(
    openPage(note, (text) => {
      note.value = text
      return new Promise<void>((resolve) => {
        finishSave = resolve
      })
    }),
  )
  type('New')
  closeTopOverlay()
  type('New and more')
  finishSave()
  await expect.poll(() => dialog()?.textContent ?? '').toContain('Save')

  leave()
  const refuse = () => Promise.reject(new Error('The disk is full'))
  const { field } = await openEditor(openPage(note, refuse))
  expect(field.value).toBe('New and more')
})
