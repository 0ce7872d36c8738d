import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

export const touchNumeric = {
  useOnThisField: 'Use neste campo',
  useOnAllFieldsBelow: 'Use em todos os campos abaixo',
} as const satisfies Translation<typeof english>
