import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Use on this field',
  useOnAllFieldsBelow: 'Use on all fields below',
} as const satisfies Translation<typeof english>
