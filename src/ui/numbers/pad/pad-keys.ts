import { isOneOf } from '@/domain/basics/unknown-values'
import type { TouchNumericPadProps } from './pad-props'

const digitKeys = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9'] as const

export type DigitKey = (typeof digitKeys)[number]

/** Every key but a digit is named after the event that it sends. */
export type CommandKey =
  | 'decimal'
  | 'backspace'
  | 'clear'
  | 'step-down'
  | 'step-up'
  | 'secondary-step-down'
  | 'secondary-step-up'
  | 'advance'
  | 'advance-all'

export type PadKey = DigitKey | CommandKey

export const lastPadRow = 4

export const isDigitKey = (key: string): key is DigitKey => isOneOf(digitKeys, key)

const keyFlags: Record<CommandKey, keyof TouchNumericPadProps | null> = {
  decimal: 'decimalEnabled',
  backspace: 'canBackspace',
  clear: 'canClear',
  'step-down': 'canStepDown',
  'step-up': 'canStepUp',
  'secondary-step-down': 'canSecondaryStepDown',
  'secondary-step-up': null,
  advance: 'canAdvance',
  'advance-all': 'canAdvanceAll',
}

/** Whether the key's own flag lets it act, leaving aside a pad that is disabled as a whole. */
export function isKeyAllowed(key: PadKey, pad: TouchNumericPadProps): boolean {
  const flag = isDigitKey(key) ? null : keyFlags[key]
  return flag === null || Boolean(pad[flag])
}

/** A pad that is part of a page, or can't be closed, leaves Tab, Escape and other dialogs alone. */
export const isModalPad = (pad: TouchNumericPadProps) => Boolean(pad.dismissible) && pad.appearance !== 'page'

/** The pad key that a key of a hardware keyboard stands for. */
export function padKeyOfKeyboard({ key, code, shiftKey }: KeyboardEvent, pad: TouchNumericPadProps): PadKey | null {
  if (isDigitKey(key)) return key
  if (key === '.' || key === ',' || code === 'NumpadDecimal') return pad.decimalEnabled ? 'decimal' : null
  if (key === 'Backspace') return 'backspace'
  if (key === 'Delete') return 'clear'
  return key === 'Enter' || (key === 'Tab' && !shiftKey && isModalPad(pad)) ? 'advance' : null
}

/** The row in which the advance keys begin. They reach down to the last, and so into the place of hidden step keys. */
export function firstAdvanceRowOf(pad: TouchNumericPadProps): number {
  if (!pad.showStepButtons) return 2
  return pad.showSecondaryStepButtons || pad.plateGuide ? lastPadRow : 3
}
