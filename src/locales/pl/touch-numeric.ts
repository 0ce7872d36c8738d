/*
 * Supplies the Polish choices for how widely an entered number applies.
 */
import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

/**
 * The second choice covers only the fields below, not those above.
 */
export const touchNumeric = {
  useOnThisField: 'Użyj w tym polu',
  useOnAllFieldsBelow: 'Użyj we wszystkich polach poniżej',
} as const satisfies Translation<typeof english>
