// A visitor lands on the home route too, but sees the welcome there. So this screen's code waits for a session.
import { type Component, defineComponent, h, watch } from 'vue'
import { useAuthStore } from '@/services/auth/auth-store'
import { defineOnDemandComponent } from '@/shell/routes/on-demand-pieces'
import { screens } from './screens'

let fetched: { default: Component } | undefined

async function loadHomeScreen() {
  fetched ??= await screens.SessionStart()
  return fetched
}

export const HomeScreen = defineComponent(() => {
  const screen = fetched?.default ?? defineOnDemandComponent(loadHomeScreen, { texts: 'home' })
  return () => h(screen)
})

/** With a session the route waits for its screen like any other. */
export async function awaitHomeScreen(): Promise<void> {
  if (useAuthStore().isAuthenticated) await loadHomeScreen()
}

export function fetchHomeScreenWithSession(): void {
  const auth = useAuthStore()
  watch(
    () => auth.isAuthenticated,
    (isAuthenticated) => {
      // Whoever needs the screen asks again, and reports a failure then.
      if (isAuthenticated) loadHomeScreen().catch(() => {})
    },
    { immediate: true },
  )
}
