import type { ClientErrorReport, ErrorSeverity } from '@/domain/api/client-error-report'
import { buildSettings } from '@/services/build-settings'
import { platformName } from '@/services/native/platform'
import { writeReportToConsole } from './console-capture'
import { describeError } from './describe-error'
import { mergeIntoErrorQueue } from './error-queue'
import { scheduleErrorUpload } from './error-upload'
import { redactSensitiveText } from './redaction'
import { errorReporterHooks } from './reporter-hooks'

export interface CaptureOptions {
  /** Where it was caught: an area and an action joined by a dot. */
  source?: string
  severity?: ErrorSeverity
  /** The page's own address when absent. */
  route?: string | null
  /** Shows the user that something went wrong, with the error id. */
  notifyUser?: boolean
}

const uploadDelayMs = 250
/** Without I, O, 0 and 1: people read the id aloud to support. */
const idAlphabet = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'

let nativeRelease = ''

/** The phone app's own version, which says more than the release id of the pages inside it. */
export function setNativeRelease(release: string): void {
  nativeRelease = release
}

function createErrorId(now: Date): string {
  const bytes =
    globalThis.crypto?.getRandomValues(new Uint8Array(5)) ?? Uint8Array.from({ length: 5 }, () => Math.random() * 256)
  const drawn = Array.from(bytes, (byte) => idAlphabet[byte % idAlphabet.length]).join('')
  return `TVK-${now.getTime().toString(36).slice(-5).toUpperCase()}-${drawn}`
}

function currentRoute(): string {
  return typeof location === 'undefined' ? '' : location.pathname + location.search + location.hash
}

function buildReport(error: unknown, { source, severity = 'error', route }: CaptureOptions): ClientErrorReport {
  const now = new Date()
  return {
    schemaVersion: 1,
    errorId: createErrorId(now),
    occurredAt: now.toISOString(),
    lastOccurredAt: now.toISOString(),
    occurrenceCount: 1,
    severity,
    source: redactSensitiveText(source || 'unknown', 80),
    ...describeError(error),
    route: redactSensitiveText(route ?? currentRoute(), 500) || null,
    release: redactSensitiveText(nativeRelease || buildSettings.clientReleaseId || 'mobile-production-unknown', 120),
    platform: platformName(),
    online: globalThis.navigator?.onLine ?? null,
    userAgent: redactSensitiveText(globalThis.navigator?.userAgent ?? '', 500) || null,
  }
}

/** Records a failure for the backend and returns its error id; a repeat returns the id of the first. */
export function captureClientError(error: unknown, options: CaptureOptions = {}): string {
  const report = mergeIntoErrorQueue(buildReport(error, options))
  writeReportToConsole(report)
  if (options.notifyUser) errorReporterHooks.notifyUnexpectedError(report.errorId, error)
  scheduleErrorUpload(uploadDelayMs)
  return report.errorId
}
