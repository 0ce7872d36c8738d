import type { AppLocale } from '@/locales/manifest'
import { useLanguageStore } from '@/services/language/language-store'
import { usePublicNavigation } from '@/shell/navigation/use-public-navigation'

/** Changes the language of a page that may have been opened with "?lang=", so that a reload keeps the choice. */
export function usePublicLanguage(): (code: AppLocale) => void {
  const languageStore = useLanguageStore()
  const { replaceRouteLanguage } = usePublicNavigation()
  return (code) => {
    void languageStore.setLanguage(code)
    void replaceRouteLanguage(code)
  }
}
