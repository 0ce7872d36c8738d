import { expect, test } from 'vitest'
import { effectScope } from 'vue'
import { openAt } from './navigation.fixture'
import { useIsOnTheWay } from './use-is-on-the-way'

test('a move that is sent back to the page it left is over', async () => {
  const { router } = await openAt('/training')
  const isOnTheWay = effectScope().run(() => useIsOnTheWay(router))
  router.beforeResolve(() => '/training')
  await router.push('/training/all')
  expect(isOnTheWay?.value).toBe(false)
})
