import { createPinia } from 'pinia'
import { computed, createRenderer, h, type RendererOptions, shallowRef } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { appRoutes } from '@/app/routes/route-table'
import { useTrainingRoot } from '@/app/training-root/use-training-root'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { useProgramSessionStart } from '@/home/start/use-program-session-start'
import { useTemplateSessionStart } from '@/home/start/use-template-session-start'
import { hasAnyAccountEntry, recordAccountEntry } from '@/services/auth/account-entry'
import { useAuthStore } from '@/services/auth/auth-store'
import { legalRecord } from '@/services/auth/legal-record'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { startLocalisation } from '@/services/i18n/start-locale'
import { useLanguageStore } from '@/services/language/language-store'
import { useDrillRemoval } from '@/training-day/exercise/actions/use-drill-removal'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type ProviderSession, restoreProviderSession } from './identity-provider'
import { usePlanWizards } from './plan-wizards'

function useDrillRemovalWithoutPage() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const chosen = shallowRef({ dayId: '', drillId: 0 })
  const { confirmDrillRemoval } = useDrillRemoval({
    day: computed(() => log.getDayById(chosen.value.dayId)),
    drill: computed(() => catalog.getDrillById(chosen.value.drillId) ?? null),
    isShowing: () => false,
  })
  return (dayId: string, drillId: number) => {
    chosen.value = { dayId, drillId }
    return confirmDrillRemoval()
  }
}

function useRootWithoutScreens() {
  const log = useTrainingLogStore()
  return {
    ...useTrainingRoot(),
    ...useProgramSessionStart(),
    ...useTemplateSessionStart(),
    removeDrill: useDrillRemovalWithoutPage(),
    saveUserProfile: (payload: UserProfilePayload) => saveUserProfile(log.sharedState(), payload),
    language: useLanguageStore(),
  }
}

export type PlanWizards = ReturnType<typeof usePlanWizards>
export type Root = ReturnType<typeof useRootWithoutScreens> & { wizards: () => PlanWizards }
export type RunningApp = ReturnType<typeof startApp>

/** Draws nothing: whatever it is asked to do gives an empty node. */
const blindRenderer = new Proxy({}, { get: () => () => ({}) }) as RendererOptions

/** Starts the app as its page does, as far as the training root. */
export function startApp(provider: ProviderSession) {
  restoreProviderSession(provider)
  let root: Root | null = null
  const router = createRouter({ history: createMemoryHistory(), routes: appRoutes })
  let wizards: PlanWizards
  const screens = {
    setup() {
      wizards = usePlanWizards()
      return () => null
    },
  }
  const application = createRenderer(blindRenderer).createApp({
    setup() {
      root = { ...useRootWithoutScreens(), wizards: () => wizards }
      return () => h(screens)
    },
  })
  application.config.throwUnhandledErrorInProduction = true
  application.use(createPinia()).use(router)
  const auth = useAuthStore()
  auth.resumeRememberedUser()
  if (!auth.isAuthenticated && hasAnyAccountEntry()) void auth.initialize()
  void Promise.all([startLocalisation(), router.push('/training')]).then(() => application.mount({}))

  return {
    /** Null until the app is mounted. */
    root: () => root,
    signIn(idToken: string): void {
      recordAccountEntry(idToken, legalRecord.minimumAge, legalRecord.accountEntryDisclosureVersion)
      void root?.loggedIn(idToken)
    },
  }
}
