import { expect, onTestFinished, test, vi } from 'vitest'
import { finishFlow } from '@/shell/navigation/finish-flow'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import { installBackNavigationGuard } from './back-navigation-guard'

async function openWithSheet(closes = true) {
  const app = await openAt('/training')
  installBackNavigationGuard(app.router)
  await app.router.push('/training/records')
  const close = vi.fn(() => closes)
  onTestFinished(pushOverlayBackHandler(close))
  return { ...app, close }
}

test('back closes the sheet and stays; the next press leaves the page', async () => {
  const { router, close, place } = await openWithSheet()
  router.back()
  await expect.poll(() => close).toHaveBeenCalledOnce()
  await expect.poll(place).toBe('1 /training/records')
  router.back()
  await expect.poll(place).toBe('0 /training')
})

test('an overlay that declines lets the move through', async () => {
  const { router, place } = await openWithSheet(false)
  router.back()
  await expect.poll(place).toBe('0 /training')
})

test('a step forward and the end of a flow are no back presses', async () => {
  const { router, close, place } = await openWithSheet()
  await router.push('/training/new')
  await finishFlow(router, '/training/day/7', 1)
  expect(place()).toBe('1 /training/day/7')
  expect(close).not.toHaveBeenCalled()
})

test('an overlay that leaves its page as back closes it goes one step, not two', async () => {
  const { router, go, place } = await openAt('/training')
  installBackNavigationGuard(router)
  await router.push('/training/records')
  await router.push('/training/new')
  onTestFinished(pushOverlayBackHandler(() => void go.goBackOneStep('/training')))
  router.back()
  await expect.poll(place).toBe('1 /training/records')
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(place()).toBe('1 /training/records')
})
