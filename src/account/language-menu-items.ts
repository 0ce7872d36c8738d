/*
 * Turns the app's locales into menu items whose ids carry a prefix, and reads the locale back from
 * such an id, with null when no known locale is left.
 */
import { type AppLocale, appLocales, isAppLocale, nativeNameOf } from '@/locales/manifest'
import type { BottomSheetMenuItem } from '@/ui/sheets/bottom-sheet-menu-items'

const idPrefix = 'language-'

/** Every language under its own name, the current one ticked. */
export function languageMenuItems(current: AppLocale): BottomSheetMenuItem[] {
  return appLocales.map((code) => ({ id: idPrefix + code, label: nativeNameOf(code), selected: code === current }))
}

export function localeOfMenuItem(id: string): AppLocale | null {
  const code = id.replace(idPrefix, '')
  return isAppLocale(code) ? code : null
}
