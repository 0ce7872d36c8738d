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
  const lead = heard ?? storedLead()
  const ageMs = lead ? nowMs - lead.notedAtMs : -1
  return lead && ageMs >= 0 && ageMs < longestTrustMs ? nowMs - lead.aheadMs : nowMs
}
