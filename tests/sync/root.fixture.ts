import { expect, onTestFinished, vi } from 'vitest'
import { createApp } from 'vue'
import { useTrainingRoot } from '@/app/training-root/use-training-root'
import { openAt } from '@/shell/navigation/navigation.fixture'

/** Mounts the training root's logic, without screens. */
export async function mountRoot(path = '/training') {
  const { router, route } = await openAt(path)
  const mounted: ReturnType<typeof useTrainingRoot>[] = []
  const app = createApp({
    setup() {
      mounted.push(useTrainingRoot())
      return () => null
    },
  })
  app.use(router).mount(document.createElement('div'))
  const [root] = mounted
  if (!root) throw new Error('The root was not set up')
  onTestFinished(() => app.unmount())
  return {
    ...root,
    router,
    log: root.replica.stores.trainingLog,
    path: () => route().fullPath,
    started: () => until(() => root.startup.isInProgress.value).toBe(false),
  }
}

/** Starts the app, and keeps it from reading the older days until `readOn` is called. */
export async function mountRootHalfway(path?: string) {
  const root = await mountRoot(path)
  const { cache } = root.replica
  const { loadOlderDays } = cache
  let readOn: (() => void) | undefined
  vi.spyOn(cache, 'loadOlderDays').mockImplementationOnce(async (dayIds) => {
    await new Promise<void>((resolve) => (readOn = resolve))
    return loadOlderDays(dayIds)
  })
  await until(() => readOn).toBeDefined()
  return { root, readOn: () => readOn?.() }
}

export const until = <Value>(read: () => Value) => expect.poll(read, { timeout: 20_000 })
