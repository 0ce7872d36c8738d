import { type MaybeRefOrGetter, type Ref, toValue } from 'vue'
import { clamp, roundTo } from '@/domain/basics/numbers'
import { finiteOrNull, isFiniteNumber } from '@/domain/basics/unknown-values'

/** A plain value, a getter or a ref; it is read anew each time it is needed. */
type Resolved<Value> = MaybeRefOrGetter<Value | null | undefined>

/** One number that is entered on the pad. */
export interface NumericField<Id extends string = string> {
  id: Id
  value: Ref<number | null>
  placeholder?: Resolved<string>
  prefix?: Resolved<string>
  suffix?: Resolved<string>
  allowDecimal?: Resolved<boolean>
  min?: Resolved<number>
  max?: Resolved<number>
  /** Replaces `max` for what is entered, when the screen carries the excess over (75 seconds into 1:15). */
  overflowMax?: Resolved<number>
  step?: Resolved<number>
  secondaryStep?: Resolved<number>
  decrementLabel?: Resolved<string>
  incrementLabel?: Resolved<string>
  secondaryDecrementLabel?: Resolved<string>
  secondaryIncrementLabel?: Resolved<string>
  /** For numbers of up to three digits. All others are left to `formatNumericDraft`. */
  format?: (value: number | null) => string
  /** Answering null leaves it to `parseNumericDraft`. */
  parse?: (text: string) => number | null
  placeholderShowsSuffix?: (placeholder: string) => boolean
  /** What an empty field becomes when the user advances from it. */
  emptyAdvanceValue?: Resolved<number>
  previewEmptyAdvanceValue?: Resolved<boolean>
  /** Shows the stored value after every key, in place of what was typed. */
  syncDraftFromModel?: boolean
  /** The screen takes an overflow for the whole number. So after 60, shown as 1:00, another 0 makes 600. */
  overflowIsWhole?: boolean
}

const toFieldPrecision = (value: number, allowDecimal: boolean) => roundTo(Math.max(0, value), allowDecimal ? 2 : 0)

/** The pad writes a decimal comma in every language. */
export function formatNumericDraft(value: number | null, allowDecimal: boolean): string {
  return isFiniteNumber(value) ? String(toFieldPrecision(value, allowDecimal)).replace('.', ',') : ''
}

export function parseNumericDraft(text: string, allowDecimal: boolean): number | null {
  const number = finiteOrNull(text.replace(',', '.').trim())
  return number === null ? null : toFieldPrecision(number, allowDecimal)
}

function clampNumericFieldValue(
  field: Pick<NumericField, 'min' | 'max'>,
  value: number | null | undefined,
  upper?: number | null,
): number | null {
  if (!isFiniteNumber(value)) return null
  const maximum = finiteOrNull(upper) ?? finiteOrNull(toValue(field.max)) ?? Number.POSITIVE_INFINITY
  return clamp(value, finiteOrNull(toValue(field.min)) ?? 0, maximum)
}

export const allowsDecimal = (field: NumericField) => Boolean(toValue(field.allowDecimal))

// From here on a language groups the digits, and the pad would read the group mark back as a decimal mark.
const firstGroupedNumber = 1000

export function formatFieldValue(field: NumericField, value = field.value.value): string {
  const format = (value ?? 0) < firstGroupedNumber ? field.format : null
  return format ? format(value) : formatNumericDraft(value, allowsDecimal(field))
}

/** The value that an entered text gives the field, within its bounds. */
export function readFieldText(field: NumericField, text: string): number | null {
  const parsed = field.parse?.(text) ?? parseNumericDraft(text, allowsDecimal(field))
  return clampNumericFieldValue(field, parsed, toValue(field.overflowMax))
}

/** The text of the field's `emptyAdvanceValue`; empty when it has none. */
export function emptyAdvanceText(field: NumericField): string {
  const value = clampNumericFieldValue(field, toValue(field.emptyAdvanceValue))
  return value === null ? '' : formatFieldValue(field, value)
}

export function isValidKeyboardEntry(field: NumericField, text: string): boolean {
  return (allowsDecimal(field) ? /^\d*([.,]\d*)?$/ : /^\d*$/).test(text.trim())
}

const decimalPlacesOf = (value: number) => String(value).split('.')[1]?.length ?? 0

/** A step lands on as many decimals as the finest of the field's steps is written with. */
export function steppedValue(value: number | null, delta: number, fieldSteps: readonly number[]): number {
  return Math.max(0, roundTo((value ?? 0) + delta, Math.max(...[delta, ...fieldSteps].map(decimalPlacesOf))))
}
