import { watch } from 'vue'
import { useAppTheme } from '../appearance/app-theme'
import { setNativeStatusBarTone } from '../appearance/status-bar-tone'

/** "surface": the header has the page's colours; "app": the dark app header in both themes. */
export type HeaderTone = 'surface' | 'app'

/** Keeps the status bar readable over a layout's header. */
export function useHeaderStatusBarTone(headerTone: () => HeaderTone): void {
  watch(
    [headerTone, useAppTheme().isDark],
    ([tone, isDark]) => setNativeStatusBarTone(tone === 'surface' && !isDark ? 'light' : 'dark'),
    { immediate: true },
  )
}
