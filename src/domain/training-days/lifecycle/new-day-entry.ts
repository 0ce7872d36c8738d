import type { ClientPlatform } from '../../api/client-error-report'
import { calendarDateInZone } from '../../time/time-zones'
import { type Instant, instantToMs } from '../../time/timestamps'
import type { EntryMode } from './day-lifecycle'

const wideScreenPx = 1024

export interface NewDayEntry {
  entryMode: EntryMode
  startedAt?: string
  registeredAt: string
  date: string
}

/** Who sits at a wide browser window is not in the gym, and registers workouts afterwards. */
export function isWideNonNativeScreen(screenWidthPx: number | null | undefined, platform: ClientPlatform): boolean {
  return platform === 'web' && (screenWidthPx ?? 0) >= wideScreenPx
}

/** The entry fields of a day that is created at `now`. A historical one also starts then. */
export function newDayEntryDefaults(timeZone: string, now: Instant, historical: boolean): NewDayEntry {
  const registeredAt = new Date(instantToMs(now)).toISOString()
  const date = calendarDateInZone(now, timeZone)
  return historical
    ? { entryMode: 'historical', startedAt: registeredAt, registeredAt, date }
    : { entryMode: 'live', registeredAt, date }
}
