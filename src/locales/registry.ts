import type { AppLocale } from './manifest'
import type { MessageCatalogue } from './message-types'

/** Each language is one piece of the build, fetched when it is first needed. */
export const localeMessageRegistry: Record<AppLocale, () => Promise<MessageCatalogue>> = {
  en: async () => (await import('./en/messages')).enMessages,
  no: async () => (await import('./no/messages')).noMessages,
  da: async () => (await import('./da/messages')).daMessages,
  de: async () => (await import('./de/messages')).deMessages,
  es: async () => (await import('./es/messages')).esMessages,
  fi: async () => (await import('./fi/messages')).fiMessages,
  fr: async () => (await import('./fr/messages')).frMessages,
  it: async () => (await import('./it/messages')).itMessages,
  nl: async () => (await import('./nl/messages')).nlMessages,
  pl: async () => (await import('./pl/messages')).plMessages,
  pt: async () => (await import('./pt/messages')).ptMessages,
  sv: async () => (await import('./sv/messages')).svMessages,
}
