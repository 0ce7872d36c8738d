import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isFiniteNumber, isRecord } from '@/domain/basics/unknown-values'
import { loadLocalCacheJson, saveLocalCacheJson } from './cache/local-cache'

const cacheKey = 'clock-ahead'
/** Somebody may have put the clock right since. If not, the server says so again. */
const longestTrustMs = millisecondsPerDay

/** How far this device's clock runs ahead of the server's, once this tab has heard of it. */
let aheadMs: number | null = null

export function noteServerTime(serverNow: string): void {
  const notedAtMs = Date.now()
  aheadMs = notedAtMs - Date.parse(serverNow)
  saveLocalCacheJson(cacheKey, { notedAtMs, aheadMs })
}

/** What another tab has heard, or this one before a restart. */
function storedAheadMs(nowMs: number): number {
  const stored = loadLocalCacheJson(cacheKey)
  if (!isRecord(stored) || !isFiniteNumber(stored.notedAtMs) || !isFiniteNumber(stored.aheadMs)) return 0
  const ageMs = nowMs - stored.notedAtMs
  return ageMs >= 0 && ageMs < longestTrustMs ? stored.aheadMs : 0
}

/** The time for what depends on other devices' clocks too. */
export function serverNowMs(): number {
  const nowMs = Date.now()
  return nowMs - (aheadMs ?? storedAheadMs(nowMs))
}
