import { expect, onTestFinished, test } from 'vitest'
import { createApp, effectScope, nextTick, ref } from 'vue'
import { savedScrollTopKey } from './route-page-context'
import { firstRowsOf, useGradualCount } from './use-gradual-count'

function openList(savedScrollTop: number) {
  const query = ref('')
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const options = { total: () => 20, first: 4, step: 8, lowestRowHeight: 100, restartOn: [query] }
  const app = createApp({}).provide(savedScrollTopKey, () => savedScrollTop)
  return { query, count: app.runWithContext(() => scope.run(() => useGradualCount(options))) }
}

test('a list begins with one screen, grows to its end, and begins anew for another query', async () => {
  const { count, query } = openList(0)
  expect(count?.value).toBe(4)
  await expect.poll(() => count?.value).toBe(20)
  query.value = 'squat'
  await nextTick()
  expect(count?.value).toBe(4)
  await expect.poll(() => count?.value).toBe(20)
})

test('a list that comes back scrolled reaches its place at once', () => {
  expect(openList(950).count?.value).toBe(14)
})

test.each([
  [0, []],
  [2, ['ab', '']],
  [3, ['ab', '', 'c']],
  [9, ['ab', '', 'cde']],
])('the first %i rows', (count, drawn) => {
  const cut = (rows: string, size: number) => rows.slice(0, size)
  expect(firstRowsOf(['ab', '', 'cde'], count, (rows) => rows.length, cut)).toEqual(drawn)
})
