import { toIntlLocale } from '../units/number-format'

/** A name as it stands in the middle of a sentence, where German nouns keep their capital letter. */
export function lowerFirst(text: string, language: string): string {
  const [first = '', ...rest] = text.trim()
  return (language === 'de' ? first : first.toLocaleLowerCase(toIntlLocale(language))) + rest.join('')
}

/** A text around a name, which keeps its capital letter only where the text begins with it. */
export function sentenceWith(name: string, language: string, write: (name: string) => string): string {
  return upperFirst(write(lowerFirst(name, language)), language)
}

export function upperFirst(text: string, language: string): string {
  const [first = '', ...rest] = text.trim()
  return first.toLocaleUpperCase(toIntlLocale(language)) + rest.join('')
}
