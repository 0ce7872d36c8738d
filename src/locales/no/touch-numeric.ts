import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Bruk i dette feltet',
  useOnAllFieldsBelow: 'Bruk i alle felt under',
} as const satisfies Translation<typeof english>
