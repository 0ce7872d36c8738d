/*
 * Supplies the Italian choices for applying a number to one field or to all fields below.
 */
import type { touchNumeric as english } from '../en/touch-numeric'
import type { Translation } from '../message-types'

/**
 * With no placeholders in either text, the build checks nothing here beyond the two keys.
 */
export const touchNumeric = {
  useOnThisField: 'Utilizza in questo campo',
  useOnAllFieldsBelow: 'Utilizza in tutti i campi sotto',
} as const satisfies Translation<typeof english>
