import { type ClientErrorReport, clientPlatforms, errorSeverities } from '@/domain/api/client-error-report'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isOneOf, isRecord, isWholeNumber } from '@/domain/basics/unknown-values'

const storageKey = 'tovrik_client_error_queue_v1'
const queueLimit = 50
const maxOccurrences = 10_000
const mergeWindowMs = 30_000
const retentionMs = 6 * millisecondsPerDay

let memoryCopy: ClientErrorReport[] = []
/** After a failed write the stored list is older than the memory copy and must not replace it. */
let isStorageBehind = false

function isRecentTime(value: unknown): boolean {
  return typeof value === 'string' && Math.abs(Date.now() - Date.parse(value)) <= retentionMs
}

function isValidReport(entry: unknown): entry is ClientErrorReport {
  if (!isRecord(entry)) return false
  const { errorId, occurrenceCount } = entry
  return (
    entry.schemaVersion === 1 &&
    typeof errorId === 'string' &&
    /^TVK-[A-Z\d-]{6,32}$/.test(errorId) &&
    [entry.occurredAt, entry.lastOccurredAt].every(isRecentTime) &&
    isWholeNumber(occurrenceCount) &&
    occurrenceCount >= 1 &&
    occurrenceCount <= maxOccurrences &&
    isOneOf(errorSeverities, entry.severity) &&
    isOneOf(clientPlatforms, entry.platform) &&
    [entry.source, entry.name, entry.message, entry.release].every((text) => typeof text === 'string' && text !== '') &&
    [entry.stack, entry.route, entry.userAgent].every((text) => typeof (text ?? '') === 'string') &&
    typeof (entry.online ?? false) === 'boolean'
  )
}

function readStoredList(): unknown[] | null {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(storageKey) ?? '[]')
    return Array.isArray(stored) ? stored : null
  } catch {
    return null
  }
}

/** The reports that wait for their upload, oldest first. */
export function readErrorQueue(): ClientErrorReport[] {
  const entries = (isStorageBehind ? null : readStoredList()) ?? memoryCopy
  memoryCopy = entries.filter(isValidReport).slice(-queueLimit)
  return memoryCopy
}

export function saveErrorQueue(reports: ClientErrorReport[]): void {
  memoryCopy = reports.slice(-queueLimit)
  try {
    localStorage.setItem(storageKey, JSON.stringify(memoryCopy))
    isStorageBehind = false
  } catch {
    isStorageBehind = true
  }
}

function fingerprintOf({ name, message, stack }: ClientErrorReport): string {
  const topFrame = stack?.split('\n').find((line) => line.trim().startsWith('at '))
  return `${name}|${message}|${topFrame?.trim() ?? ''}`
}

/** Queues a report, or counts it into a recent one of the same error. Returns the report that is stored. */
export function mergeIntoErrorQueue(report: ClientErrorReport): ClientErrorReport {
  const queue = readErrorQueue()
  const fingerprint = fingerprintOf(report)
  const mergesSince = Date.parse(report.lastOccurredAt) - mergeWindowMs
  const earlier = queue.findLast(
    (entry) => Date.parse(entry.lastOccurredAt) >= mergesSince && fingerprintOf(entry) === fingerprint,
  )
  if (!earlier) {
    saveErrorQueue([...queue, report])
    return report
  }
  const merged: ClientErrorReport = {
    ...earlier,
    lastOccurredAt: report.lastOccurredAt,
    occurrenceCount: Math.min(earlier.occurrenceCount + 1, maxOccurrences),
    severity: report.severity === 'error' ? 'error' : earlier.severity,
  }
  saveErrorQueue(queue.map((entry) => (entry === earlier ? merged : entry)))
  return merged
}
