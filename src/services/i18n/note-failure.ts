import { MessageError } from '@/locales/message-error'
import type { MessageKey } from '@/locales/message-types'
import { translate } from './translate'
import { withColon } from './with-colon'

/** Logs the failure, and gives the text to show for it: its own where it was made for lifters, else the screen's. */
export function noteFailure(logLine: string, error: unknown, fallbackKey: MessageKey): string {
  console.error(logLine, error)
  if (!(error instanceof MessageError)) return translate(fallbackKey)
  const text = translate(error.messageKey)
  return error.subject ? `${withColon(error.subject)} ${text}` : text
}
