import { computed, shallowReactive, shallowRef } from 'vue'
import { type AppLocale, fallbackLocale } from '@/locales/manifest'
import { flattenMessages, formatMessage, type PreparedMessage, prepareMessage } from '@/locales/message-format'
import type { MessageValues, Translate, TranslateOptions } from '@/locales/message-types'
import { isOfferedLocale, localeMessageRegistry } from '@/locales/registry'

const localeMessages = shallowReactive(new Map<string, Map<string, PreparedMessage>>())
const chosenLocale = shallowRef<AppLocale>(fallbackLocale)

/** The interface language. */
export const currentLocale = computed(() => chosenLocale.value)

const withTexts = (code: string): AppLocale => (isOfferedLocale(code) ? code : fallbackLocale)

/** Fetches the texts of a language, or the English ones for a language that has none yet. */
export async function loadLocale(code: AppLocale): Promise<void> {
  const source = withTexts(code)
  if (localeMessages.has(source)) return
  const catalogue = await localeMessageRegistry[source]?.()
  if (!catalogue) throw new Error(`Missing locale messages for ${source}`)
  localeMessages.set(source, new Map([...flattenMessages(catalogue)].map(([key, text]) => [key, prepareMessage(text)])))
}

/** Changes the language at once. Until its texts have arrived, those at hand are shown. */
export function setCurrentLocale(code: AppLocale): Promise<void> {
  chosenLocale.value = code
  return loadLocale(code)
}

/** Every language has every key, so any catalogue at hand can stand in for one that is on its way. */
function messagesOf(code: string) {
  return localeMessages.get(code) ?? localeMessages.get(fallbackLocale) ?? localeMessages.values().next().value
}

export const translate: Translate = (key: string, values?: MessageValues, options?: TranslateOptions) => {
  const isCount = typeof options === 'number'
  const message = messagesOf((isCount ? undefined : options?.locale) ?? chosenLocale.value)?.get(key)
  if (message !== undefined) return formatMessage(message, values, isCount ? options : undefined)
  console.warn(`[i18n] Missing message key ${key}`)
  return key
}

export function useAppI18n() {
  return { t: translate, locale: currentLocale }
}
