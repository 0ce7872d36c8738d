import { computed, readonly, ref } from 'vue'
import { isOneOf } from '@/domain/basics/unknown-values'
import { captureClientError } from '@/services/errors/capture-client-error'

const themePreferences = ['dark', 'light', 'system'] as const
export type ThemePreference = (typeof themePreferences)[number]
type AppTheme = 'dark' | 'light'

export const darkSchemeQuery = '(prefers-color-scheme: dark)'

const storageKey = 'tovrik-app-theme'
const fallbackThemeColors: Record<AppTheme, string> = { light: '#2d3b4b', dark: '#1a2432' }

const themePreference = ref<ThemePreference>('dark')
const theme = ref<AppTheme>('dark')
const isDark = computed(() => theme.value === 'dark')
let systemScheme: MediaQueryList | undefined

function readStoredPreference(): ThemePreference {
  try {
    const stored = localStorage.getItem(storageKey)
    return isOneOf(themePreferences, stored) ? stored : 'dark'
  } catch (error) {
    captureClientError(error, { source: 'theme.storage-read', severity: 'warning' })
    return 'dark'
  }
}

function watchSystemScheme(): MediaQueryList {
  const scheme = window.matchMedia(darkSchemeQuery)
  scheme.addEventListener('change', () => {
    if (themePreference.value === 'system') applyPreference('system')
  })
  return scheme
}

function applyPreference(preference: ThemePreference) {
  systemScheme ??= watchSystemScheme()
  const systemTheme = systemScheme.matches ? 'dark' : 'light'
  themePreference.value = preference
  theme.value = preference === 'system' ? systemTheme : preference

  const root = document.documentElement
  root.classList.toggle('dark', isDark.value)
  root.classList.toggle('light', !isDark.value)
  root.setAttribute('data-theme', theme.value)
  root.setAttribute('data-theme-preference', preference)

  const color = getComputedStyle(root).getPropertyValue('--app-theme-color').trim() || fallbackThemeColors[theme.value]
  for (const meta of document.querySelectorAll('meta[name="theme-color"]')) meta.setAttribute('content', color)
}

function setTheme(preference: ThemePreference): void {
  applyPreference(preference)
  try {
    localStorage.setItem(storageKey, preference)
  } catch (error) {
    captureClientError(error, { source: 'theme.storage-write', severity: 'warning' })
  }
}

function toggleTheme(): ThemePreference {
  const preference = isDark.value ? 'light' : 'dark'
  setTheme(preference)
  return preference
}

/** Applies the stored preference and returns it. Start-up calls this before the app is created. */
export function initAppTheme(): ThemePreference {
  const preference = readStoredPreference()
  applyPreference(preference)
  return preference
}

export function useAppTheme() {
  return {
    theme: readonly(theme),
    themePreference: readonly(themePreference),
    isDark,
    setTheme,
    toggleTheme,
  }
}
