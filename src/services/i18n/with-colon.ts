import { currentLocale } from './translate'

/** A label before its value, as in "Bar: 20 kg". French sets a no-break space before the colon. */
export const withColon = (label: string): string => `${label}${currentLocale.value === 'fr' ? '\u00a0' : ''}:`
