import { redactSensitiveText } from './redaction'

export interface ErrorDescription {
  name: string
  message: string
  stack: string | null
}

const unknownMessage = 'Unknown client error'
const maxMessageLength = 2000
const secretKey = /token|credential|authorization|password|secret/i

function textFormOf(value: unknown): string {
  try {
    return String(value)
  } catch {
    return ''
  }
}

function jsonOrTextOf(value: unknown): string {
  try {
    return JSON.stringify(value, (key, member) => (secretKey.test(key) ? '[REDACTED]' : member)) ?? textFormOf(value)
  } catch {
    return textFormOf(value)
  }
}

function messageOf(text: string): string {
  return redactSensitiveText(text, maxMessageLength) || unknownMessage
}

/** The redacted name, message and stack of anything that can be thrown. */
export function describeError(value: unknown): ErrorDescription {
  if (value instanceof Error) {
    return {
      name: redactSensitiveText(textFormOf(value.name || 'Error'), 120),
      message: messageOf(textFormOf(value.message || '')),
      stack: value.stack ? redactSensitiveText(textFormOf(value.stack)) : null,
    }
  }
  if (typeof value === 'string') return { name: 'Error', message: messageOf(value), stack: null }
  return { name: 'NonError', message: messageOf(jsonOrTextOf(value)), stack: null }
}

/** A copy that is safe for the console: errors of sign-in carry addresses and tokens in fields of their own. */
export function redactedError(value: unknown): Error {
  const { name, message, stack } = describeError(value)
  return Object.assign(new Error(message), { name, stack: stack ?? undefined })
}
