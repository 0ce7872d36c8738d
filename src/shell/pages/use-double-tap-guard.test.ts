import { expect, onTestFinished, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { useDoubleTapGuard } from './use-double-tap-guard'

const app = document.createElement('div')

function addLayer(kind: 'dialog' | 'deck' | 'detail' | 'primary') {
  const layer = document.createElement('div')
  if (kind === 'deck') layer.dataset.liveStart = ''
  else if (kind !== 'dialog') layer.dataset.tovrikPage = kind
  document.body.append(app)
  return (kind === 'dialog' ? document.body : app).appendChild(layer)
}

function tap(layer: HTMLElement, { atMs = 0, clientX = 100, pointerType = 'touch' }) {
  const onClick = vi.fn()
  const button = layer.appendChild(document.createElement('button'))
  button.addEventListener('click', onClick)
  const click = new PointerEvent('click', { bubbles: true, detail: 1, pointerType, clientX })
  Object.defineProperty(click, 'timeStamp', { value: atMs })
  button.dispatchEvent(click)
  return onClick.mock.calls.length
}

test.each([
  ['in its place', 'dialog', { atMs: 200 }, false, 0],
  ['in its place on the same page', 'deck', { atMs: 200 }, false, 0],
  ['beside it', 'dialog', { atMs: 200, clientX: 130 }, false, 1],
  ['in its place, but later', 'dialog', { atMs: 400 }, false, 1],
  ['in its place, later, on a page that still moves', 'detail', { atMs: 400 }, true, 0],
  ['with a mouse', 'dialog', { atMs: 200, pointerType: 'mouse' }, false, 1],
  ['on a tab', 'primary', { atMs: 200 }, false, 1],
] as const)('a second tap on what the first one has opened, %s', (_, opened, secondTap, isPageMoving, clicks) => {
  const scope = effectScope()
  scope.run(() => useDoubleTapGuard(() => isPageMoving))
  onTestFinished(() => scope.stop())
  const page = addLayer('primary')
  expect([tap(page, {}), tap(page, { atMs: 100 })]).toEqual([1, 1])
  expect(tap(addLayer(opened), { ...secondTap, atMs: secondTap.atMs + 100 })).toBe(clicks)
})

test.each<[string, 'dialog' | 'detail', (layer: HTMLElement) => void]>([
  ['the next question of a dialog', 'dialog', ({ dataset }) => (dataset.dialogStep = 'name')],
  ['another entry that the same page shows', 'detail', () => history.pushState({ position: 7 }, '')],
])('a second tap does not reach %s', (_, kind, showNext) => {
  const scope = effectScope()
  scope.run(() => useDoubleTapGuard(() => false))
  onTestFinished(() => scope.stop())
  const layer = addLayer(kind)
  tap(layer, {})
  showNext(layer)
  expect([tap(layer, { atMs: 100 }), tap(layer, { atMs: 500 })]).toEqual([0, 1])
})
