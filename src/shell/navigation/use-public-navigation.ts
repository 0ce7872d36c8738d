import { type Router, useRouter } from 'vue-router'
import { namedRoute } from '../routes/route-names'

/** Changes keys that the address already has; `undefined` takes one out. The page stays, and so does its history state. */
export async function rewriteQuery(router: Router, changes: Record<string, string | undefined>): Promise<void> {
  const { path, query, hash } = router.currentRoute.value
  if (Object.keys(changes).some((key) => key in query)) {
    await router.replace({ path, query: { ...query, ...changes }, hash })
  }
}

/** The moves of those who are signed out. Without the ways through the training, a visitor's start is smaller. */
export function usePublicNavigation() {
  const router = useRouter()
  return {
    pushRouteToAccountDeletion: () => router.push(namedRoute('account-deletion-help')),
    replaceRouteLanguage: (language: string) => rewriteQuery(router, { lang: language }),
    /** The device has noted the language. Whoever is signed in may choose another, and a reload must not undo that. */
    consumeWelcomeEntryIntent: (isSignedIn: boolean) =>
      rewriteQuery(router, { entry: undefined, ...(isSignedIn && { lang: undefined }) }),
  }
}
