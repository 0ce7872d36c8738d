import { type Router, useRouter } from 'vue-router'
import { namedRoute } from '../routes/route-names'

/** Changes a key that the address already has; `undefined` takes it out. The page stays, and so does its history state. */
export async function rewriteQueryKey(router: Router, key: string, value: string | undefined): Promise<void> {
  const { path, query, hash } = router.currentRoute.value
  if (key in query) await router.replace({ path, query: { ...query, [key]: value }, hash })
}

/** The moves of those who are signed out. Without the ways through the training, a visitor's start is smaller. */
export function usePublicNavigation() {
  const router = useRouter()
  return {
    pushRouteToAccountDeletion: () => router.push(namedRoute('account-deletion-help')),
    replaceRouteLanguage: (language: string) => rewriteQueryKey(router, 'lang', language),
    consumeWelcomeEntryIntent: () => rewriteQueryKey(router, 'entry', undefined),
  }
}
