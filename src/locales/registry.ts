import { type AppLocale, appLocales } from './manifest'
import type { MessageCatalogue } from './message-types'

/** Each language is one piece of the build, fetched when it is first needed. */
export const localeMessageRegistry: Partial<Record<AppLocale, () => Promise<MessageCatalogue>>> = {
  no: async () => (await import('./no/messages')).noMessages,
  en: async () => (await import('./en/messages')).enMessages,
}

/** The languages whose texts stand: the ones that language menus offer. */
const offeredLocales = appLocales.filter((code) => code in localeMessageRegistry)

export function isOfferedLocale(value: unknown): value is AppLocale {
  return offeredLocales.some((code) => code === value)
}
