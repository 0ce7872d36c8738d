import type { RouteLocationNormalized, Router } from 'vue-router'

export const loadTrainingRoot = () => import('../training-root/training-root.vue')

const entersTraining = (to: RouteLocationNormalized, from: RouteLocationNormalized) =>
  to.meta.training && !from.meta.training

/** Fetches the root side by side with the first training screen. A failure fails the navigation, which can recover. */
export function installTrainingRootLoading(router: Router): void {
  let loading: Promise<unknown> | undefined
  router.beforeEach((to, from) => {
    if (!entersTraining(to, from)) return
    loading = loadTrainingRoot()
    loading.catch(() => {}) // it is awaited below, unless the navigation ends before that
  })
  router.beforeResolve(async (to, from) => {
    if (entersTraining(to, from)) await loading
  })
}
