import { expect, test, vi } from 'vitest'
import { computed, createApp, h, nextTick, ref } from 'vue'
import type { FooterActionId } from '../flow/footer-actions'
import { type LiveDeck, provideLiveDeck } from '../use-live-deck'
import LiveSetLoggerFooter from './live-set-logger-footer.vue'

test('the second half of a double press reaches the same action, but not one that took its place', async () => {
  const id = ref<FooterActionId>('confirm-weight')
  const performFooterAction = vi.fn()
  const footerActions = computed(() => [{ id: id.value, label: '', disabled: false, primary: true }])
  const root = document.createElement('div')
  const app = createApp({
    setup() {
      provideLiveDeck({ footer: { footerActions, performFooterAction } } as Partial<LiveDeck> as LiveDeck)
      return () => h(LiveSetLoggerFooter)
    },
  })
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
  expect(performFooterAction.mock.calls.flat()).toEqual(['confirm-weight', 'confirm-weight', 'register-rir'])
})
