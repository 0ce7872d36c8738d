/*
 * Runs the back key and the keep-awake switch against a real router and a mocked phone plugin. The
 * place strings pair a history position with a path, so they show whether an entry was stepped
 * back from or replaced.
 */
import { Capacitor } from '@capacitor/core'
import { afterEach, expect, test, vi } from 'vitest'
import { KeepAwake } from '@/services/native/keep-awake-plugin'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import { openAt } from '../navigation/navigation.fixture'
import { handleHardwareBack } from './hardware-back'
import { keepAwake } from './keep-awake'

afterEach(() => vi.restoreAllMocks())

// From position 1, stepping back gives 0, while a tab is replaced by home and stays at 1.
test.each([
  ['an inner page steps back', ['/training/all', '/training/records'], '0 /training/all'],
  ['a tab leads home whatever lies behind it', ['/training/records', '/training/stats'], '1 /training'],
  ['a deep link leads home', ['/training/records'], '0 /training'],
])('the back key: %s', async (_, [first = '', ...later], place) => {
  const app = await openAt(first)
  for (const path of later) await app.router.push(path)
  const exitApp = vi.fn()
  await handleHardwareBack(app.router, exitApp)
  // The handler doesn't wait for router.back() to finish, so the place is polled.
  await expect.poll(app.place).toBe(place)
  expect(exitApp).not.toHaveBeenCalled()
})

test('at home the back key closes what is open before it leaves the app', async () => {
  const { router } = await openAt('/training')
  const events: string[] = []
  pushOverlayBackHandler(() => events.push('closed'))
  await handleHardwareBack(router, () => events.push('left'))
  await handleHardwareBack(router, () => events.push('left'))
  expect(events).toEqual(['closed', 'left'])
})

// The first call fails, so no state is recorded and the second asks again. The third finds true
// already accepted and is skipped, and the fourth asks for false: four calls, three requests.
test('the phone is asked only for changes, and again after a failure', async () => {
  vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true)
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const setEnabled = vi.spyOn(KeepAwake, 'setEnabled').mockResolvedValue().mockRejectedValueOnce(new Error('Busy'))
  await Promise.all([true, true, true, false].map(keepAwake))
  expect(setEnabled.mock.calls.map(([{ enabled }]) => enabled)).toEqual([true, true, false])
})
