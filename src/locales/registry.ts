import { type AppLocale, appLocales } from './manifest'
import type { MessageCatalogue } from './message-types'

/** Each language is one piece of the build, fetched when it is first needed. */
export const localeMessageRegistry: Partial<Record<AppLocale, () => Promise<MessageCatalogue>>> = {
  no: async () => (await import('./no/messages')).noMessages,
  en: async () => (await import('./en/messages')).enMessages,
  sv: async () => (await import('./sv/messages')).svMessages,
  da: async () => (await import('./da/messages')).daMessages,
  de: async () => (await import('./de/messages')).deMessages,
  fi: async () => (await import('./fi/messages')).fiMessages,
  pl: async () => (await import('./pl/messages')).plMessages,
}

/** The languages whose texts stand: the ones that language menus offer. */
const offeredLocales = appLocales.filter((code) => code in localeMessageRegistry)

export function isOfferedLocale(value: unknown): value is AppLocale {
  return offeredLocales.some((code) => code === value)
}
