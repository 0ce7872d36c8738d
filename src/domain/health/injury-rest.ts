import { millisecondsPerHour } from '../basics/calendar-dates'
import { toEpochMs } from '../time/timestamps'
import type { Injury } from './injury'

const fullRestHours = 48

/** The hours, rounded up, until two days have passed since the injury last hurt; 0 after that. */
export function injuryRestHoursLeft(
  injury: Pick<Injury, 'lastPainAt' | 'startedAt' | 'createdAt'>,
  nowMs: number,
): number {
  const hurtAtMs = toEpochMs(injury.lastPainAt) ?? toEpochMs(injury.startedAt) ?? toEpochMs(injury.createdAt)
  return hurtAtMs === null ? 0 : Math.max(0, Math.ceil(fullRestHours - (nowMs - hurtAtMs) / millisecondsPerHour))
}
