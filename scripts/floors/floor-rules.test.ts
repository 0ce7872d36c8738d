import { expect, test } from 'vitest'
import { earlyReadViolation, importViolation } from './floor-rules'

test.each([
  ['src/domain/sets/order.ts', '../../services/api/client', /rules and the server/],
  ['src/domain/sets/order.ts', 'vue', /no package/],
  ['src/services/api/client.ts', '@/training-log/store', /Move the thing down to services/],
  ['src/home/card.vue', '@/stats/chart.vue', /belongs in widgets/],
  ['src/ui/button.vue', '@/planning/programs/status', /knows nothing of training/],
  ['server/plans.ts', '../src/planning/stores/programs-store', /rules and the server/],
  ['src/app/main.ts', '../../server/local-server', /outside src/],
  ['src/training-day/set-logger/rows/rows.ts', '../../live-deck/deck.vue', /live-deck builds on set-logger/],
  ['src/training-log/days/overlay.ts', '../training-log-store', /training-log builds on days/],
])('%s may not import %s', (file, specifier, reason) => {
  expect(importViolation(file, specifier)).toMatch(reason)
})

test.each([
  ['src/planning/stores/programs-store.ts', '@/services/api/client'],
  ['src/training-day/day/drills/rows.ts', '../drills/groups'],
  ['src/home/card.vue', '@/drills/selector.vue'],
  ['src/training-day/live-deck/deck.vue', '@/training-day/set-logger/rows/rows'],
  ['src/training-log/training-log-store.ts', './days/overlay'],
  ['server/plans.ts', '@/planning/programs/status'],
])('%s may import %s', (file, specifier) => {
  expect(importViolation(file, specifier)).toBeNull()
})

test.each([
  ['src/home/status/status-overview-screen.vue', ':days="log.days"', true],
  ['src/home/status/status-overview-screen.vue', ':days="log.recentDays"', false],
  ['src/stats/overview/lifted-volume-card.vue', 'recentVolume(log.days, today)', false],
])('in %s, %s reads a part of the diary: %s', (file, line, isPart) => {
  expect(earlyReadViolation(file, line) !== null).toBe(isPart)
})
