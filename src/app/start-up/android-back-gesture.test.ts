import { expect, onTestFinished, test, vi } from 'vitest'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import { installAndroidBackGesture } from './android-back-gesture'

test('each back gesture closes one overlay, and the last one leaves the gesture to the browser', () => {
  const active = new Set<EventTarget>()
  class CloseWatcher extends EventTarget {
    constructor() {
      super()
      active.add(this)
    }
    destroy = () => active.delete(this)
  }
  vi.stubGlobal('CloseWatcher', CloseWatcher)
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Mozilla/5.0 (Linux; Android 16)')
  onTestFinished(() => void vi.unstubAllGlobals())
  onTestFinished(() => void vi.restoreAllMocks())
  installAndroidBackGesture()

  const goBack = () => {
    const [watcher] = active
    if (!watcher) return closed.push('app')
    active.delete(watcher)
    watcher.dispatchEvent(new Event('close'))
  }
  const closed: string[] = []
  let refusals = 1
  pushOverlayBackHandler(function closeSheet() {
    if (refusals-- > 0) pushOverlayBackHandler(closeSheet)
    else closed.push('sheet')
  })
  pushOverlayBackHandler(() => closed.push('dialog'))
  for (let press = 0; press < 4; press++) goBack()
  expect(closed).toEqual(['dialog', 'sheet', 'app'])
})
