import { expect, test } from 'vitest'
import { effectScope } from 'vue'
import { openAt } from './navigation.fixture'
import { useIsOnTheWay } from './use-is-on-the-way'

test.each([
  ['once', '/training/stats'],
  ['twice', '/training/all'],
])('a move that is redirected %s, to the page it left, is over', async (_, path) => {
  const { router } = await openAt('/training')
  const isOnTheWay = effectScope().run(() => useIsOnTheWay(router))
  router.beforeResolve((to) => (to.path === '/training/all' ? '/training/stats' : '/training'))
  await router.push(path)
  expect(isOnTheWay?.value).toBe(false)
})
