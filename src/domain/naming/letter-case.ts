import { toIntlLocale } from '../units/number-format'

/** A name as it stands in the middle of a sentence, where German nouns keep their capital letter. */
export function lowerFirst(text: string, language: string): string {
  const [first = '', ...rest] = text.trim()
  return (language === 'de' ? first : first.toLocaleLowerCase(toIntlLocale(language))) + rest.join('')
}

export function upperFirst(text: string, language: string): string {
  const [first = '', ...rest] = text.trim()
  return first.toLocaleUpperCase(toIntlLocale(language)) + rest.join('')
}
