import { type Component, shallowRef } from 'vue'
import type { RouteLocationNormalized, Router } from 'vue-router'
import { hasAnyAccountEntry } from '@/services/auth/account-entry'
import { useAuthStore } from '@/services/auth/auth-store'
import { readOwnerMarkAhead } from '@/services/cache/cache-owner'
import { cacheOwnerKey, readLocalCacheValue } from '@/services/cache/local-cache'
import { withMessages } from '@/services/i18n/message-loading'

/** Each is set once it has been fetched. The training root stays from then on, also after a sign-out. */
export const trainingRoot = shallowRef<Component>()
export const visitorRoot = shallowRef<Component>()

export async function loadTrainingRoot(): Promise<void> {
  readOwnerMarkAhead()
  trainingRoot.value = (await withMessages('home', import('../training-root/training-root.vue'))).default
}

async function loadVisitorRoot(): Promise<void> {
  visitorRoot.value = (await withMessages('welcome', import('../visitor-root.vue'))).default
}

/** A credential ends with its tab. Where a diary lies on the device, its owner is likely to get a new one. */
const expectsSession = () =>
  useAuthStore().isAuthenticated || (hasAnyAccountEntry() && readLocalCacheValue(cacheOwnerKey) !== null)

const entersTraining = (to: RouteLocationNormalized, from: RouteLocationNormalized) =>
  to.meta.training && !from.meta.training

/** Fetches a root side by side with the first training screen. A failure fails the navigation, which can recover. */
export function installTrainingRootLoading(router: Router): void {
  let loading: Promise<unknown> | undefined
  router.beforeEach((to, from) => {
    if (!entersTraining(to, from) || trainingRoot.value) return
    loading = expectsSession() ? loadTrainingRoot() : loadVisitorRoot()
    loading.catch(() => {}) // it is awaited below, unless the navigation ends before that
  })
  router.beforeResolve(async (to, from) => {
    if (entersTraining(to, from)) await loading
  })
}
