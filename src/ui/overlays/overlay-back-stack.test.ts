import { afterEach, expect, test, vi } from 'vitest'
import { createApp, effectScope, h, nextTick, ref } from 'vue'
import { closeTopOverlay, hasOpenOverlay, pushOverlayBackHandler, useOverlayBackClose } from './overlay-back-stack'
import UiPopupDialog from './ui-popup-dialog.vue'

let unmount = () => {}
afterEach(() => unmount())

function showDialog(options: Partial<InstanceType<typeof UiPopupDialog>['$props']>) {
  const events: string[] = []
  const app = createApp(() =>
    h(UiPopupDialog, {
      title: 'Dialog',
      ...options,
      onClose: () => events.push('close'),
      onBack: () => events.push('back'),
    }),
  )
  app.mount(document.createElement('div'))
  unmount = () => {
    app.unmount()
    unmount = () => {}
  }
  return { events }
}

test('a back press passes an overlay that closes nothing and stops at the next', () => {
  const [bottom, middle] = [vi.fn(), vi.fn()]
  const removeBottom = pushOverlayBackHandler(bottom)
  const removeMiddle = pushOverlayBackHandler(middle)
  pushOverlayBackHandler(() => false)

  expect(closeTopOverlay()).toBe(true)
  expect([bottom.mock.calls.length, middle.mock.calls.length]).toEqual([0, 1])
  removeMiddle()
  expect(hasOpenOverlay.value).toBe(true)
  removeBottom()
  expect([hasOpenOverlay.value, closeTopOverlay()]).toEqual([false, false])
})

test('a component is on the stack only while it is open and alive', async () => {
  const open = ref(false)
  const scope = effectScope()
  scope.run(() => useOverlayBackClose(open, () => false))
  for (const isOpen of [true, false, true]) {
    open.value = isOpen
    await nextTick()
    expect(hasOpenOverlay.value).toBe(isOpen)
  }
  scope.stop()
  expect(hasOpenOverlay.value).toBe(false)
})

test('an overlay takes every back press while it is busy, also when a press has made it so', () => {
  const scope = effectScope()
  const close = vi.fn(() => {
    isBusy = true
  })
  let isBusy = false
  scope.run(() => useOverlayBackClose(true, close, () => isBusy))
  expect([closeTopOverlay(), closeTopOverlay(), closeTopOverlay()]).toEqual([true, true, true])
  expect(close).toHaveBeenCalledTimes(1)
  isBusy = false
  closeTopOverlay()
  expect(close).toHaveBeenCalledTimes(2)
  scope.stop()
  expect(hasOpenOverlay.value).toBe(false)
})

test.each([
  ['steps back and stays', { backBehavior: 'back' }, true, ['back', 'back']],
  ['swallows a disabled step back', { backBehavior: 'back', backDisabled: true }, true, []],
  ['swallows a refused close', { closeDisabled: true }, true, []],
  ['is asked again while its owner keeps it open', {}, true, ['close', 'close']],
  ['lets the press pass when it cannot be dismissed', { showClose: false, closeOnBackdrop: false }, false, []],
  ['lets the press pass as a fixed sheet', { placement: 'bottom', closeOnBackdrop: false }, false, []],
] as const)('on back a dialog %s', async (_, options, isConsumed, expected) => {
  const { events } = showDialog(options)
  for (const _press of [1, 2]) {
    expect(closeTopOverlay()).toBe(isConsumed)
    await nextTick()
  }
  expect(events).toEqual(expected)
})

test('a dialog that goes right after a back press leaves nothing on the stack', async () => {
  showDialog({ backBehavior: 'back' })
  closeTopOverlay()
  unmount()
  await nextTick()
  expect(hasOpenOverlay.value).toBe(false)
})
