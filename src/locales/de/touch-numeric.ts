import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Für dieses Feld übernehmen',
  useOnAllFieldsBelow: 'Für alle Felder darunter übernehmen',
} as const satisfies Translation<typeof english>
