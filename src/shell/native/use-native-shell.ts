/*
 * Connects app-wide phone events to the router and the theme for as long as the calling component
 * lives. Outside a native runtime it does nothing. Listeners are registered during setup or on
 * mounting, the first state is applied on mounting, and disposal undoes it all.
 */
import { App } from '@capacitor/app'
import { StatusBar, Style } from '@capacitor/status-bar'
import { onMounted, onScopeDispose, watch } from 'vue'
import type { Router } from 'vue-router'
import { isNativeRuntime } from '@/services/native/platform'
import { nativeResumeEvent } from '@/services/native/resume-event'
import { darkSchemeQuery, useAppTheme } from '@/ui/appearance/app-theme'
import { nativeStatusBarToneEvent, readNativeStatusBarTone } from '@/ui/appearance/status-bar-tone'
import { type AppRouteName, isRouteNamed } from '../routes/route-names'
import { handleHardwareBack } from './hardware-back'
import { keepAwake } from './keep-awake'

const keepAwakeRouteNames: readonly AppRouteName[] = ['training-day', 'training-day-drill']

/** A status bar that can't be styled is only a little harder to read. */
function applyStatusBar(): void {
  // In Capacitor, Style.Dark means light text for a dark background, so the tone maps straight
  // across.
  StatusBar.setStyle({ style: readNativeStatusBarTone() === 'dark' ? Style.Dark : Style.Light }).catch(() => {})
}

/**
 * The event also fires when the app goes to the background, which is ignored here.
 */
function announceResume({ isActive }: { isActive: boolean }): void {
  if (!isActive) return
  applyStatusBar()
  window.dispatchEvent(new Event(nativeResumeEvent))
}

/** Ties the training area to the phone: back key, status bar, resuming, and a screen that stays on in a workout. */
export function useNativeShell(router: Router): void {
  if (!isNativeRuntime()) return
  // Reads the route when called, so the same function serves navigation and mounting.
  const applyKeepAwake = () => void keepAwake(isRouteNamed(router.currentRoute.value, ...keepAwakeRouteNames))
  const systemScheme = window.matchMedia(darkSchemeQuery)
  const appListeners = [
    App.addListener('backButton', () => void handleHardwareBack(router, () => App.exitApp())),
    App.addListener('appStateChange', announceResume),
  ]
  const removeNavigationHook = router.afterEach(applyKeepAwake)
  watch(useAppTheme().theme, applyStatusBar)

  onMounted(() => {
    window.addEventListener(nativeStatusBarToneEvent, applyStatusBar)
    systemScheme.addEventListener('change', applyStatusBar)
    applyStatusBar()
    // The navigation hook reports later navigations, so the page already open needs this call.
    applyKeepAwake()
  })

  onScopeDispose(() => {
    removeNavigationHook()
    window.removeEventListener(nativeStatusBarToneEvent, applyStatusBar)
    systemScheme.removeEventListener('change', applyStatusBar)
    // Each listener is still a promise of a handle; waiting for it also removes one whose
    // registration hasn't finished yet.
    for (const listener of appListeners) void listener.then((handle) => handle.remove())
    // Otherwise the screen could stay on after leaving from a workout page.
    void keepAwake(false)
  })
}
