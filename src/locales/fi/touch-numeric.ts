import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Käytä tässä kentässä',
  useOnAllFieldsBelow: 'Käytä kaikissa alla olevissa kentissä',
} as const satisfies Translation<typeof english>
