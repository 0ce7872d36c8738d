import { computed, shallowRef } from 'vue'
import { type AppLocale, fallbackLocale } from '@/locales/manifest'
import { formatMessage } from '@/locales/message-format'
import type { MessageValues, Translate, TranslateOptions, Wording } from '@/locales/message-types'
import { findMessage, loadLocale } from './message-loading'

const chosenLocale = shallowRef<AppLocale>(fallbackLocale)

/** The interface language. */
export const currentLocale = computed(() => chosenLocale.value)

/** Changes the language at once. Until its texts have arrived, those at hand are shown. */
export function setCurrentLocale(code: AppLocale): Promise<void> {
  chosenLocale.value = code
  return loadLocale(code)
}

export const translate: Translate = (key: string, values?: MessageValues, options?: TranslateOptions) => {
  const isCount = typeof options === 'number'
  const message = findMessage((isCount ? undefined : options?.locale) ?? chosenLocale.value, key)
  if (message !== undefined) return formatMessage(message, values, isCount ? options : undefined)
  console.warn(`[i18n] Missing message key ${key}`)
  return key
}

/** Reactive: a computed value that asks follows the interface language. */
export function currentWording(): Wording {
  return { locale: currentLocale.value, translate }
}
