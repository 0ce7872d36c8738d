import type { ThemePreference } from '@/ui/appearance/app-theme'

declare global {
  interface Window {
    setAppTheme?: (preference: ThemePreference) => void
    toggleAppTheme?: () => ThemePreference
  }
}
