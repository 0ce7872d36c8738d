import { type AppLocale, fallbackLocale, isAppLocale, localeFromBrowserLanguage } from '@/locales/manifest'
import { setCurrentLocale } from './translate'

export const languageStorageKey = 'app.language'

/** A link names a language as "?lang=de", or as the whole of its path: "/de/". */
function linkedLocale(): string | null {
  const { search, pathname } = location
  return new URLSearchParams(search).get('lang') ?? /^\/(\w+)\/?$/.exec(pathname)?.[1] ?? null
}

function rememberedLocale(linked: string | null): string | null {
  try {
    if (isAppLocale(linked)) localStorage.setItem(languageStorageKey, linked)
    return localStorage.getItem(languageStorageKey)
  } catch {
    return null // without storage the link or the browser decides
  }
}

/** The language of the link, else the one chosen earlier, else the browser's. */
export function resolveStartLocale(): AppLocale {
  if (typeof window === 'undefined') return fallbackLocale
  const linked = linkedLocale()
  const candidates = [linked, rememberedLocale(linked), localeFromBrowserLanguage(navigator.language ?? '')]
  return candidates.find(isAppLocale) ?? fallbackLocale
}

export function setDocumentLanguage(code: AppLocale): void {
  document.documentElement.lang = code
}

/** Resolves once `translate` can answer in the start language. */
export function startLocalisation(): Promise<void> {
  const code = resolveStartLocale()
  setDocumentLanguage(code)
  return setCurrentLocale(code)
}
