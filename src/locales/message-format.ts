import type { MessageValues } from './message-types'

export interface MessageTree {
  readonly [key: string]: string | MessageTree
}

/** Every text of a catalogue under its dotted key. */
export function flattenMessages(
  tree: MessageTree,
  prefix = '',
  texts = new Map<string, string>(),
): Map<string, string> {
  for (const [key, branch] of Object.entries(tree)) {
    if (typeof branch === 'string') texts.set(prefix + key, branch)
    else flattenMessages(branch, `${prefix}${key}.`, texts)
  }
  return texts
}

/** A plain text, or its alternatives, each cut so that every second piece is what stood in braces. */
export type PreparedMessage = string | readonly (readonly string[])[]

export function prepareMessage(text: string): PreparedMessage {
  if (!/\{| \| /.test(text)) return text
  return text.split(' | ').map((alternative) => alternative.split(/\{('[^']*'|\w+)\}/))
}

/** Two alternatives are "one" and "other"; three are "none", "one" and "other". */
function alternativeIndex(alternatives: number, count: number): number {
  if (alternatives < 3) return Math.min(alternatives - 1, Number(count !== 1))
  return count === 0 || count === 1 ? count : 2
}

function fill(name: string, values: MessageValues): string | number {
  // A placeholder without a value stays: the native rest timer fills its own.
  return name.startsWith("'") ? name.slice(1, -1) : (values[name] ?? `{${name}}`)
}

export function formatMessage(message: PreparedMessage, values: MessageValues = {}, count?: number): string {
  if (typeof message === 'string') return message
  const pieces = message[alternativeIndex(message.length, Math.abs(count ?? Number(values.count ?? 1)))] ?? []
  return pieces.map((piece, index) => (index % 2 === 0 ? piece : fill(piece, values))).join('')
}
