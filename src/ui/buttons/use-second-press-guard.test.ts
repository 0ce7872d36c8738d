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
    return (detail: number) => button.dispatchEvent(new MouseEvent('click', { detail, bubbles: true }))
  }
  const pressStepper = show('one more')
  pressStepper(1)
  pressStepper(2)
  show('log set')(1)
  show('finish')(2)
  show('finish')(1)
  scope.stop()
  expect(pressed).toEqual(['one more', 'one more', 'log set', 'finish'])
})
