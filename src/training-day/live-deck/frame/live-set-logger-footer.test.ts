import { expect, test, vi } from 'vitest'
import { createApp, h, nextTick, ref } from 'vue'
import type { FooterActionId } from '../core/deck-types'
import LiveSetLoggerFooter from './live-set-logger-footer.vue'

test('the second half of a double press reaches the same action, but not one that took its place', async () => {
  const id = ref<FooterActionId>('confirm-weight')
  const onAction = vi.fn()
  const root = document.createElement('div')
  const app = createApp(() =>
    h(LiveSetLoggerFooter, { actions: [{ id: id.value, label: '', disabled: false, primary: true }], onAction }),
  )
  app.mount(root)

  const presses = [
    ['confirm-weight', 1],
    ['confirm-weight', 2],
    ['register-rir', 1],
    ['finish', 2],
  ] as const
  for (const [shown, detail] of presses) {
    id.value = shown
    await nextTick()
    root.querySelector('button')?.dispatchEvent(new MouseEvent('click', { detail }))
  }
  app.unmount()
  expect(onAction.mock.calls.flat()).toEqual(['confirm-weight', 'confirm-weight', 'register-rir'])
})
