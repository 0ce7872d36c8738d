/*
 * Works out what a number field shows after each key, without state of its own: a key takes the
 * shown text and returns the next. Text uses a decimal comma, and numbers are made from it only
 * for stepping and reading.
 */
import { roundLoadValue } from '@/domain/equipment/edits/machine-range'
import type { NumericCaret } from '@/ui/numbers/numeric-display'

/** What the number field shows. While it is fresh, the next digit replaces the text. */
export interface TypedNumber {
  text: string
  isFresh: boolean
}

const clearedNumber: TypedNumber = { text: '', isFresh: true }

const textOf = (value: number) => (value > 0 ? String(value).replace('.', ',') : '')
const keptText = ({ text, isFresh }: TypedNumber) => (isFresh ? '' : text)
const typed = (text: string): TypedNumber => ({ text, isFresh: false })

export function freshNumber(value: number): TypedNumber {
  return { text: textOf(value), isFresh: true }
}

export function caretOfTyped({ text, isFresh }: TypedNumber): NumericCaret {
  return text === '' || isFresh ? 'leading' : 'trailing'
}

/** To two decimals; 0 for an empty field. */
export function valueOfTyped({ text }: TypedNumber): number {
  const value = Number(text.replace(',', '.'))
  return Number.isFinite(value) ? roundLoadValue(value) : 0
}

export const entryKeys = {
  // A fresh text counts as empty and a lone 0 is replaced, so 0 and then 7 gives 7, not 07.
  digit: (shown: TypedNumber, digit: string) => typed(keptText(shown) === '0' ? digit : keptText(shown) + digit),
  decimal: (shown: TypedNumber) => typed(keptText(shown).includes(',') ? shown.text : `${keptText(shown) || '0'},`),
  backspace: (shown: TypedNumber) => (shown.isFresh ? clearedNumber : typed(shown.text.slice(0, -1))),
  clear: () => clearedNumber,
  // Zero or less becomes an empty text: 0,5 with a step of -1 shows nothing.
  step: (shown: TypedNumber, step: number) => typed(textOf(roundLoadValue(valueOfTyped(shown) + step))),
}
