/*
 * Offers the Danish choices for how far an entered number should apply.
 */
import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

/**
 * The two labels differ only in reach, this field or all fields below, so the wording must keep
 * that contrast clear.
 */
export const touchNumeric = {
  useOnThisField: 'Brug i dette felt',
  useOnAllFieldsBelow: 'Brug i alle felter nedenfor',
} as const satisfies Translation<typeof english>
