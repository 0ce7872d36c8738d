import { expect, test } from 'vitest'
import { appModeForRoute } from './app-mode'
import { useModeStore } from './mode-store'

test.each([
  ['training-drill-select', 'drillSelect'],
  ['training-day-drill-progress', 'dayDrill'],
  ['somewhere-else', 'start'],
  [null, 'start'],
])('the route %s has the mode %s', (routeName, mode) => {
  expect(appModeForRoute({ routeName })).toBe(mode)
})

test.each([
  ['training-day-drill', 'history', 'history'],
  ['training-day-drill', 'add', 'setup'],
  ['training-day-drill', 'nonsense', 'setup'],
  ['training-day-drill-progress', 'history', 'graph'],
  ['training-day', 'history', 'info'],
])('%s with %s remembered opens on %s', (routeName, remembered, tab) => {
  const store = useModeStore()
  sessionStorage.setItem('dayDrillMode:day-1:12', remembered)
  store.setDayDrillTab('info', 'day-1', 13)
  store.initFromRoute({ routeName, dayId: 'day-1', drillId: 12 })
  expect(store.activeDayDrillTab).toBe(tab)
})

test('an account boundary forgets the tabs and keeps the graph filter', () => {
  const store = useModeStore()
  store.setDayDrillTab('info', 'day-1', 12)
  store.setGraphPerWeight('80')
  store.resetForAccountBoundary()
  expect([sessionStorage.length, store.activeDayDrillTab, store.graphPrefs.perWeight]).toEqual([0, 'setup', '80'])
})
