import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isFiniteNumber, isRecord } from '@/domain/basics/unknown-values'
import { loadLocalCacheJson, saveLocalCacheJson } from './cache/local-cache'

/** How far this device's clock ran ahead of the server's, and when that was, by the same clock. */
interface ClockLead {
  notedAtMs: number
  aheadMs: number
}

const cacheKey = 'clock-ahead'
/** Somebody may have put the clock right since. If not, the server says so again. */
const longestTrustMs = millisecondsPerDay

/** What this tab has heard: local storage may be full. */
let heard: ClockLead | null = null

export function noteServerTime(serverNow: string): void {
  const notedAtMs = Date.now()
  heard = { notedAtMs, aheadMs: notedAtMs - Date.parse(serverNow) }
  saveLocalCacheJson(cacheKey, heard)
}

/** What another tab has heard, or this one before a restart. */
function storedLead(): ClockLead | null {
  const stored = loadLocalCacheJson(cacheKey)
  if (!isRecord(stored) || !isFiniteNumber(stored.notedAtMs) || !isFiniteNumber(stored.aheadMs)) return null
  return { notedAtMs: stored.notedAtMs, aheadMs: stored.aheadMs }
}

/** The time for what depends on other devices' clocks too. */
export function serverNowMs(): number {
  const nowMs = Date.now()
  const isTrusted = (lead: ClockLead | null) =>
    lead !== null && nowMs >= lead.notedAtMs && nowMs - lead.notedAtMs < longestTrustMs
  // The stored one first: another tab may have heard of a change of the clock since.
  const lead = [storedLead(), heard].find(isTrusted)
  return nowMs - (lead?.aheadMs ?? 0)
}
