import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Använd i det här fältet',
  useOnAllFieldsBelow: 'Använd i alla fält nedanför',
} as const satisfies Translation<typeof english>
