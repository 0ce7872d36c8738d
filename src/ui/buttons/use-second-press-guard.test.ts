import { expect, test } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { useSecondPressGuard } from './use-second-press-guard'

test('a key that is held down presses no button but the one that it began on', async () => {
  const layer = document.createElement('div')
  const buttons = [1, 2].map(() => layer.appendChild(document.createElement('button')))
  const scope = effectScope()
  scope.run(() => useSecondPressGuard(ref(layer)))
  await nextTick()

  buttons[0]?.click()
  const hold = { key: 'Enter', repeat: true, bubbles: true, cancelable: true }
  expect(buttons.map((button) => button.dispatchEvent(new KeyboardEvent('keydown', hold)))).toEqual([true, false])
  scope.stop()
})

test('the second half of a double press reaches the same button, but not one that took its place', async () => {
  const layer = document.createElement('div')
  const pressed: string[] = []
  const scope = effectScope()
  scope.run(() => useSecondPressGuard(ref(layer)))
  await nextTick()

  const show = (name: string) => {
    const button = document.createElement('button')
    button.addEventListener('click', () => pressed.push(name))
    layer.replaceChildren(button)
    // As on a phone that counts every tap as the first.
    return (atMs: number, pointerType = 'touch') => {
      const click = new PointerEvent('click', { detail: 1, pointerType, bubbles: true })
      Object.defineProperty(click, 'timeStamp', { value: atMs })
      button.dispatchEvent(click)
    }
  }
  const pressStepper = show('one more')
  pressStepper(0)
  pressStepper(150)
  show('log set')(600)
  const pressFinish = show('finish')
  for (const atMs of [800, 1000, 1400]) pressFinish(atMs)
  show('with a mouse')(1500, 'mouse')
  scope.stop()
  expect(pressed).toEqual(['one more', 'one more', 'log set', 'finish', 'with a mouse'])
})
