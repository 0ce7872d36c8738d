import { MessageError } from '@/locales/message-error'
import type { MessageKey } from '@/locales/message-types'
import { translate } from './translate'

/** Logs the failure, and gives the text to show for it: its own where it was made for lifters, else the screen's. */
export function noteFailure(logLine: string, error: unknown, fallbackKey: MessageKey): string {
  console.error(logLine, error)
  return translate(error instanceof MessageError ? error.messageKey : fallbackKey)
}
