import { toDisplayString as toPlainText } from 'vue'

export * from 'vue'

/**
 * Templates write whatever stands in their braces through this. A dot or slash between two texts ends a line, and never
 * begins one. One that stands outside the braces needs a `&nbsp;` before it.
 */
export const toDisplayString = (value: unknown): string => toPlainText(value).replace(/ (?=[·/])/g, '\u00a0')
