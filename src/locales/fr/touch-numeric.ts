import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Utiliser dans ce champ',
  useOnAllFieldsBelow: 'Utiliser dans tous les champs ci-dessous',
} as const satisfies Translation<typeof english>
