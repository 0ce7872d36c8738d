import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'

/** Logs the failure, and gives the text to show for it. */
export function noteWizardFailure(logLine: string, cause: unknown, fallbackKey: MessageKey): string {
  console.error(`[SessionTemplateCreateView] ${logLine}`, cause)
  return (cause instanceof Error && cause.message) || translate(fallbackKey)
}
