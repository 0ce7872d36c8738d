import { toDisplayString as toPlainText } from 'vue'

export * from 'vue'

/** Templates write every text through this. A dot or slash between two texts ends a line, and never begins one. */
export const toDisplayString = (value: unknown): string => toPlainText(value).replace(/ (?=[·/])/g, '\u00a0')
