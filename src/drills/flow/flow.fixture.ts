import { onTestFinished, vi } from 'vitest'
import { createApp, reactive } from 'vue'
import { buildTestDrill, buildTestDrillGroup } from '@/domain/catalog/catalog.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { openAt } from '@/shell/navigation/navigation.fixture'
import type { TrainingShellContext } from '@/shell/training-shell'

/** The flow opened at `path` with no history behind it. Drills 1 and 2 are presses, 3 is conditioning. */
export async function openFlowAt(path: string) {
  const catalog = useCatalogStore()
  catalog.drills = [
    buildTestDrill(),
    buildTestDrill({ id: 2, label: 'Floor press' }),
    buildTestDrill({ id: 3, categoryId: 7, groupId: 30 }),
  ]
  catalog.drillGroups = [buildTestDrillGroup(), buildTestDrillGroup({ id: 30, categoryId: 7 })]
  catalog.detailedDrillIds = [1, 2, 3]
  catalog.isLoaded = true

  const app = await openAt(`/training/${path}`)
  const route = reactive({ ...app.route() })
  app.router.afterEach((to) => void Object.assign(route, to))
  const actions = {
    setDrillId: vi.fn(async () => {}),
    addNewDrill: vi.fn(async () => true),
    updateDrills: vi.fn(async () => true),
  } satisfies Partial<TrainingShellContext>
  const shell = actions as typeof actions & TrainingShellContext
  return { ...app, services: { route, shell, nav: app.go, t: translate } }
}

/** Runs a composable as the set-up of a mounted component. */
export function mounted<Result>(composable: () => Result): Result {
  let result: Result | undefined
  const app = createApp({
    setup() {
      result = composable()
      return () => null
    },
  })
  app.mount(document.createElement('div'))
  onTestFinished(() => app.unmount())
  if (!result) throw new Error('The set-up gave nothing')
  return result
}
