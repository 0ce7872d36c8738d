import { describe, expect, test, vi } from 'vitest'
import { nextTick, ref } from 'vue'
import { gymLifter } from '@/planning/suggestion/daily-suggestion.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { closeTopOverlay, hasOpenOverlay } from '@/ui/overlays/overlay-back-stack'
import { openAt } from '../navigation/navigation.fixture'
import type { ReplicaRefreshResult } from '../training-shell'
import { profileInitialOf } from './profile-initial'
import { useMenuFigures } from './use-menu-figures'
import { usePrimaryPullRefresh } from './use-primary-pull-refresh'
import { useProfileMenu } from './use-profile-menu'

describe('pulling a tab down', () => {
  async function pull(result: ReplicaRefreshResult, { down = 200, across = 0, scrollTop = 0, on = 'p' } = {}) {
    const container = document.createElement('div')
    const target = container.appendChild(document.createElement(on))
    const synchronize = vi.fn(async () => result)
    const gesture = (await openAt('/training')).setUp(() => usePrimaryPullRefresh(ref(container), synchronize))
    container.addEventListener('touchstart', gesture.handleTouchStart)
    container.addEventListener('touchmove', gesture.handleTouchMove)
    const touch = (type: string, clientX: number, clientY: number) =>
      target.dispatchEvent(
        new TouchEvent(type, { bubbles: true, touches: [new Touch({ identifier: 0, target, clientX, clientY })] }),
      )
    container.scrollTop = 300
    touch('touchstart', 0, 0)
    container.scrollTop = scrollTop
    touch('touchmove', across, down)
    gesture.handleTouchEnd()
    return { gesture, synchronize }
  }

  test.each([
    ['131 px, once the list has reached its top', { down: 131 }, 1],
    ['130 px', { down: 130 }, 0],
    ['a slanted pull', { across: 250 }, 1],
    ['a sideways swipe', { across: 251 }, 0],
    ['a list that is still scrolled', { scrollTop: 1 }, 0],
    ['a pull in a field', { on: 'input' }, 0],
  ])('%s', async (_, finger, refreshes) => {
    const { synchronize } = await pull({ status: 'updated', recommendationRefreshPending: false }, finger)
    expect(synchronize).toHaveBeenCalledTimes(refreshes)
  })

  test.each([
    ['updated', false, 'success: Your data is up to date'],
    ['updated', true, 'pending: Data synced – suggestions are updating'],
    ['deferred', true, 'pending: Changes pending sync'],
    ['offline', false, 'offline: Offline – showing saved data'],
    ['failed', true, 'failed: Could not update your data.'],
  ] as const)('tells how it went: %s, %s', async (status, recommendationRefreshPending, banner) => {
    const { gesture } = await pull({ status, recommendationRefreshPending })
    await expect.poll(() => `${gesture.indicatorState.value}: ${gesture.label.value}`).toBe(banner)
  })
})

describe('the profile menu', () => {
  async function openMenu() {
    const app = await openAt('/training/records')
    await app.router.push('/training/all?month=2026-01')
    const menu = app.setUp(useProfileMenu)
    await menu.toggle()
    await expect.poll(app.place).toBe('2 /training/all?month=2026-01&overlay=menu')
    await nextTick()
    expect([menu.isOpen.value, hasOpenOverlay.value]).toEqual([true, true])
    return { ...app, menu }
  }

  test.each<[string, (app: Awaited<ReturnType<typeof openMenu>>) => unknown]>([
    ['two quick taps on the backdrop', ({ menu }) => [menu.close(), menu.close()]],
    ['a choice, whose page then follows', ({ menu }) => menu.closeInPlace()],
    ['the back key', () => expect(closeTopOverlay()).toBe(true)],
    [
      'a move back through the history, which overlays may refuse',
      ({ router }) => {
        router.beforeEach(() => !closeTopOverlay())
        router.back()
      },
    ],
  ])('leaves the address and takes exactly one step back with %s', async (_, close) => {
    const app = await openMenu()
    close(app)
    await expect.poll(app.place).toBe('1 /training/all?month=2026-01')
    expect([app.menu.isOpen.value, hasOpenOverlay.value]).toEqual([false, false])
  })
})

test('the menu counts no deleted training location, which old workouts still name, and no archived favorite', () => {
  const deleted = gymLifter.equipmentProfiles.map((gym) => ({ ...gym, archivedAt: '2026-03-01T10:00:00.000Z' }))
  const userProfile = { ...gymLifter, equipmentProfiles: deleted }
  useTrainingLogStore().$patch({ userProfile, pinnedFavoriteDrillIds: [1, 2], hiddenDrillIds: [2] })
  expect(useMenuFigures().value).toMatchObject({ locations: { count: 0 }, favorites: { count: 1 } })
})

test.each([
  [' åse', 'Kari Berg', 'ola@example.com', 'Å'],
  ['', ' kari berg', 'ola@example.com', 'K'],
  ['', '', '_ola.n@example.com', 'O'],
  ['', '', '', 'U'],
])('the profile button shows an initial: %j %j %j', (firstName, displayName, email, initial) => {
  expect(profileInitialOf({ firstName, displayName, email })).toBe(initial)
})
