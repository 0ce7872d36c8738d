import { onTestFinished } from 'vitest'
import { createApp, effectScope } from 'vue'
import { createMemoryHistory, createRouter, type HistoryState, type RouterHistory } from 'vue-router'
import type { AppRouteName } from '../routes/route-names'
import { wrapTrainingRoutes } from '../routes/training-routes'
import { type TrainingShellContext, trainingShellKey } from '../training-shell'
import { useTrainingNavigation } from './use-training-navigation'

const pathByName = {
  'training-home': '',
  'training-all': 'all',
  'training-stats': 'stats',
  'training-records': 'records',
  'training-new': 'new',
  'training-historical-session-new': 'day/new',
  'training-templates': 'templates',
  'training-template-create': 'templates/new/:step',
  'training-template-edit': 'templates/:templateId/edit',
  'training-program-list': 'program/list',
  'training-program-new-step': 'program/new/:step',
  'training-equipment': 'equipment',
  'training-equipment-detail': 'equipment/:equipmentProfileId',
  'training-day': 'day/:dayId',
  'training-day-drill': 'day/:dayId/drill/:drillId/log',
  'training-drill-select': 'drill/select',
  'training-drill-search': 'drill/search',
  'training-drill-info': 'drill/:drillId/info',
  'training-drill-new': 'drill/new/:step?',
  'training-drill-edit': 'drill/:drillId/edit',
  'training-exercise-guide': 'exercise-guide',
  'training-onboarding': 'onboarding/:step',
} satisfies Partial<Record<AppRouteName, string>>

/** The router's memory history lacks the positions and neighbours that a browser's entries carry; this adds them. */
function createTabHistory(firstPosition: number): RouterHistory {
  const history = createMemoryHistory()
  const { push, replace, go } = history
  history.replace = (to, data) => replace(to, { position: firstPosition, back: null, ...history.state, ...data })
  history.push = (to, data) => {
    const state: HistoryState = { back: history.location, position: Number(history.state.position) + 1, ...data }
    history.replace(history.location, { forward: to })
    push(to, state)
  }
  history.go = (delta, triggerListeners) => queueMicrotask(() => go.call(history, delta, triggerListeners))
  return history
}

/** The training routes without screens, opened at `path` in a tab that has seen other sites before. */
export async function openAt(path: string, shell?: Partial<TrainingShellContext>) {
  const records = Object.entries(pathByName).map(([name, path]) => ({ name, path, component: {} }))
  const router = createRouter({ history: createTabHistory(5), routes: wrapTrainingRoutes(records) })
  await router.push(path)
  const app = createApp({}).use(router)
  if (shell) app.provide(trainingShellKey, shell as TrainingShellContext)
  const scope = effectScope()
  onTestFinished(() => scope.stop())

  function setUp<Result>(composable: () => Result): Result {
    const result = scope.run(() => app.runWithContext(composable))
    if (!result) throw new Error('The test has ended')
    return result
  }

  return {
    router,
    scope,
    setUp,
    go: setUp(useTrainingNavigation),
    route: () => router.currentRoute.value,
    /** The full path, after the number of entries that lie between it and the first one. */
    place: () => `${Number(router.options.history.state.position) - 5} ${router.currentRoute.value.fullPath}`,
  }
}

export type OpenedApp = Awaited<ReturnType<typeof openAt>>
