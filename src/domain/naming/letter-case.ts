import { type AppLocale, dateLocaleOf } from '@/locales/manifest'

/** A name as it stands in the middle of a sentence. */
export function lowerFirst(text: string, language: AppLocale): string {
  const [first = '', ...rest] = text.trim()
  return first.toLocaleLowerCase(dateLocaleOf(language)) + rest.join('')
}

export function upperFirst(text: string, language: AppLocale): string {
  const [first = '', ...rest] = text.trim()
  return first.toLocaleUpperCase(dateLocaleOf(language)) + rest.join('')
}
