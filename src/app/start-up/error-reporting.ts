import { clientUpgradeRequiredEvent } from '@/services/api/transport'
import { useAuthStore } from '@/services/auth/auth-store'
import { scheduleErrorUpload } from '@/services/errors/error-upload'
import { configureErrorReporter } from '@/services/errors/reporter-hooks'
import { startErrorReporter } from '@/services/errors/start-error-reporter'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { isMissingOffline } from '@/shell/routes/route-import-recovery'

const unexpectedErrorNoticeMs = 8000
const uploadAfterSignInMs = 100

/** These notices tell of something that is known already; a report of the notice would only repeat it. */
const unreported = { reportDiagnostic: false }

/** Ties the error reporter to the session and to the notices. A notice waits until there are texts to show it in. */
export function startErrorReporting(textsReady: Promise<boolean>): void {
  const auth = useAuthStore()
  const notices = useNotificationStore()
  const withTexts = (show: () => unknown) => void textsReady.then((hasTexts) => hasTexts && show())

  // Every later request is refused as well. Told each time, the notice would lie over the workout again and again.
  window.addEventListener(
    clientUpgradeRequiredEvent,
    () => withTexts(() => notices.show(translate('errors.clientUpgradeRequired'), 'warning', 0, unreported)),
    { once: true },
  )
  configureErrorReporter({
    getCredential: () => auth.credential,
    notifyUnexpectedError(errorId, error) {
      const text = isMissingOffline(error) ? 'sync.serverUnreachable' : 'errors.unexpectedWithCode'
      withTexts(() => notices.show(translate(text, { errorId }), 'error', unexpectedErrorNoticeMs, unreported))
    },
  })
  startErrorReporter()
  auth.$subscribe(() => {
    if (auth.credential) scheduleErrorUpload(uploadAfterSignInMs)
  })
}
