import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Usar en este campo',
  useOnAllFieldsBelow: 'Usar en todos los de abajo',
} as const satisfies Translation<typeof english>
