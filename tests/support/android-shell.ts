import type { Page } from 'playwright-core'

interface AndroidPhone {
  /** The rest that the phone counts down, with the texts of its notifications. */
  countdown: object | null
  allowsNotifications: boolean
  pressBack(): void
  comeBack(state: { isActive: boolean }): void
}

declare global {
  interface Window {
    androidPhone: AndroidPhone
  }
}

/** Runs in the page, before the app. A plugin that is not listed is missing from the phone. */
function installShell(): void {
  const phone: AndroidPhone = { countdown: null, allowsNotifications: true, pressBack() {}, comeBack() {} }
  const plugins: Record<string, Record<string, (options: object) => unknown>> = {
    App: {},
    // The lifter who had signed in before the page moved into the phone.
    FirebaseAuthentication: { getCurrentUser: () => ({ user: { uid: localStorage.getItem('tovrik-provider-user') } }) },
    LocalNotifications: {
      checkPermissions: () => ({ display: phone.allowsNotifications ? 'granted' : 'denied' }),
      cancel() {},
      removeDeliveredNotifications() {},
    },
    RestTimer: {
      notificationsEnabled: () => ({ enabled: true }),
      configure() {},
      getTimer: () => ({ timer: phone.countdown }),
      // The lifter allows them there, and comes back.
      openSettings() {
        phone.allowsNotifications = true
        phone.comeBack({ isActive: true })
      },
      start(countdown) {
        phone.countdown = countdown
        return { started: true }
      },
      cancel() {
        phone.countdown = null
      },
    },
  }
  const headers = Object.entries(plugins).map(([name, methods]) => ({
    name,
    methods: [
      { name: 'addListener', rtype: 'callback' },
      ...Object.keys(methods).map((method) => ({ name: method, rtype: 'promise' })),
    ],
  }))

  Object.assign(window, {
    androidPhone: phone,
    androidBridge: {},
    Capacitor: {
      PluginHeaders: headers,
      nativePromise: async (plugin: string, method: string, options: object) => plugins[plugin]?.[method]?.(options),
      nativeCallback(_plugin: string, _method: string, { eventName }: { eventName: string }, callback: () => void) {
        if (eventName === 'backButton') phone.pressBack = callback
        if (eventName === 'appStateChange') phone.comeBack = callback
      },
    },
  })
}

/** From here on the page runs inside the Android app, which starts at `path`. */
export async function openInAndroidApp(page: Page, path: string): Promise<void> {
  await page.addInitScript(installShell)
  await page.goto(path)
}

export const pressAndroidBack = (page: Page) => page.evaluate(() => window.androidPhone.pressBack())

export const androidCountdown = (page: Page) => page.evaluate(() => window.androidPhone.countdown)
