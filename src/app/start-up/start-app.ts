import { createPinia } from 'pinia'
import { createApp } from 'vue'
import { fallbackLocale } from '@/locales/manifest'
import { hasAnyAccountEntry } from '@/services/auth/account-entry'
import { useAuthStore } from '@/services/auth/auth-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { loadLocale } from '@/services/i18n/message-loading'
import { startLocalisation } from '@/services/i18n/start-locale'
import { isNativeRuntime, platformName } from '@/services/native/platform'
import { resumeRouteImportRecovery } from '@/shell/routes/route-import-recovery'
import { brokenStartEvent } from '@/shell/worker/shell-urls'
import { initAppTheme, useAppTheme } from '@/ui/appearance/app-theme'
import { followTextSize } from '@/ui/appearance/text-size'
import { watchPresses } from '@/ui/buttons/hand-presses'
import App from '../app.vue'
import { appRouter } from '../routes/app-router'
import { fetchHomeScreenWithSession } from '../routes/home-screen'
import { redirectProfileOverlay } from '../routes/route-guards'
import { installTrainingRootLoading } from '../routes/training-root-loading'
import { installAndroidBackGesture } from './android-back-gesture'
import { installBackNavigationGuard } from './back-navigation-guard'
import { adoptBootstrapLoader, removeBootstrapLoader, startupLoaderReadyEvent } from './bootstrap-loader'
import { startErrorReporting } from './error-reporting'
import { installFormAutofillSuppression } from './form-autofill-suppression'
import { installGhostClickGuard } from './ghost-click-guard'
import { installGlobalErrorHooks } from './global-error-hooks'
import { installOrientationPolicy } from './orientation-policy'
import { installPageTitles } from './page-titles'
import { cleanupNativeWebCaches, registerServiceWorker } from './service-worker-registration'

const loaderTimeLimitMs = 15_000

function prepareDocument(): void {
  initAppTheme()
  followTextSize()
  const { setTheme, toggleTheme } = useAppTheme()
  window.setAppTheme = setTheme
  window.toggleAppTheme = toggleTheme
  if (isNativeRuntime()) document.documentElement.classList.add(`native-${platformName()}`)
}

/** False when neither the user's language nor English can be fetched. */
async function fetchTexts(): Promise<boolean> {
  try {
    await startLocalisation().catch(() => loadLocale(fallbackLocale))
    return true
  } catch (error) {
    captureClientError(error, { source: 'start-up.texts' })
    return false
  }
}

function prepareOfflineUse(): void {
  cleanupNativeWebCaches().catch((error: unknown) =>
    captureClientError(error, { source: 'service-worker.native-cleanup', severity: 'warning' }),
  )
  if (!isNativeRuntime()) registerServiceWorker()
}

/** The first screen waits for the identity provider only when nothing else can tell who this is. Else the roots ask later. */
function restoreSession(): void {
  const auth = useAuthStore()
  auth.resumeRememberedUser()
  if (!auth.isAuthenticated && hasAnyAccountEntry()) void auth.initialize()
}

/** Waits on where a page's code can't be fetched: with nothing under it, the loader had better stay. */
async function untilFirstPage(): Promise<void> {
  await appRouter.isReady().catch(untilFirstPage)
}

/** The training root takes the loader's place itself, with one that tells how far it has come. */
function finishFirstNavigation(): void {
  void resumeRouteImportRecovery(appRouter)
  if (!appRouter.currentRoute.value.meta.training) removeBootstrapLoader()
}

/** Runs once for each page load. The texts, the first screen and the session are all fetched side by side. */
export async function startApp(): Promise<void> {
  const textsReady = fetchTexts()
  installBackNavigationGuard(appRouter)
  installAndroidBackGesture()
  appRouter.beforeEach(redirectProfileOverlay)
  installTrainingRootLoading(appRouter)
  prepareDocument()
  window.addEventListener(startupLoaderReadyEvent, removeBootstrapLoader, { once: true })

  const application = createApp(App).use(createPinia()).use(appRouter)
  const firstPage = untilFirstPage()
  startErrorReporting(textsReady)
  installGlobalErrorHooks(application, appRouter)
  installOrientationPolicy(appRouter)
  installPageTitles(appRouter)
  prepareOfflineUse()
  installFormAutofillSuppression()
  installGhostClickGuard()
  watchPresses()
  restoreSession()
  fetchHomeScreenWithSession()

  // Without texts the loader stays, and says that the connection is the trouble, until the page begins anew.
  if (!(await textsReady)) return void window.dispatchEvent(new Event(brokenStartEvent))
  adoptBootstrapLoader()
  application.mount('#app')
  await firstPage
  setTimeout(removeBootstrapLoader, loaderTimeLimitMs)
  finishFirstNavigation()
}
