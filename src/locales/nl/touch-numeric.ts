import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Gebruiken op dit veld',
  useOnAllFieldsBelow: 'Gebruiken op alle onderstaande velden',
} as const satisfies Translation<typeof english>
