import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isFiniteNumber, listOrEmpty, parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { nextPaint } from '@/services/after-paint'
import { listLocalCacheKeys, readLocalCacheValue, removeLocalCacheValue } from '@/services/cache/local-cache'
import { captureClientError } from '@/services/errors/capture-client-error'
import { draftHasInput } from './draft-values'
import { draftFromStored, isValidSetLoggerDraft } from './state-format'

const sweptKey = /^(set-logger-(state|live-deck|variant-transfer)|day-drill-optional-load):/
const keptForMs = 30 * millisecondsPerDay
const recordsPerSlice = 100

let runningSweep: Promise<void> | null = null

/** Not every record names its day, so its age decides. What a lifter has typed is kept however old it is. */
function isSpent(record: unknown, nowMs: number): boolean {
  const { savedAt, drafts } = recordOrEmpty(record)
  if (!isFiniteNumber(savedAt) || nowMs - savedAt <= keptForMs) return false
  return !listOrEmpty(drafts).filter(isValidSetLoggerDraft).map(draftFromStored).some(draftHasInput)
}

async function sweep(): Promise<void> {
  await nextPaint()
  const keys = listLocalCacheKeys().filter((key) => sweptKey.test(key))
  for (const [index, key] of keys.entries()) {
    if (index % recordsPerSlice === 0) await nextPaint()
    if (isSpent(parseJsonOrNull(readLocalCacheValue(key)), Date.now())) removeLocalCacheValue(key)
  }
}

/** Frees local storage of old records of logged exercises, a slice between two frames. Never rejects. */
export function sweepOldLoggerRecords(): Promise<void> {
  runningSweep ??= sweep()
    .catch((error: unknown) => void captureClientError(error, { source: 'set-logger.sweep', severity: 'warning' }))
    .finally(() => {
      runningSweep = null
    })
  return runningSweep
}
