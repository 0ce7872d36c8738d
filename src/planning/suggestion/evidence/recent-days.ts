/*
 * Builds the list of recent training days by laying the device's days over the server's, keyed by
 * day id. Server days are filtered to the window first, then local days replace or join them, and
 * the result is sorted at the end.
 */
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { compareText } from '@/domain/basics/lists'
import type { SessionMuscleLoad } from '@/domain/muscles/weekly/weekly-summary'
import type { RecentDayEvidence } from '@/domain/plans/snapshot-types'
import type { ReplicaDay } from './replica-day'

export const recentWindowDays = 28

/** The days that drive recovery and weekly volume, latest first. The device's copy of a day holds over the server's. */
export function overlayRecentDays(
  serverDays: readonly RecentDayEvidence[],
  localDays: readonly ReplicaDay[],
  deletedDayIds: ReadonlySet<string>,
  referenceDate: string,
): RecentDayEvidence[] {
  const windowStart = shiftIsoDate(referenceDate, -recentWindowDays)
  // Plain text comparison works because ISO dates sort as text. Both ends count, so the window
  // spans 29 dates.
  const isRecent = ({ dayId, date }: { dayId: string; date: string }) =>
    date >= windowStart && date <= referenceDate && !deletedDayIds.has(dayId)

  const recent = new Map(serverDays.filter(isRecent).map((day) => [day.dayId, day]))
  for (const day of localDays) {
    const serverDay = recent.get(day.dayId)
    // A day already in the map is replaced even by a copy without scores, so scores removed on the
    // device do not linger; a day new to the map needs scores to enter.
    if (serverDay || (isRecent(day) && Object.keys(day.muscleScoresV2).length > 0)) {
      recent.set(day.dayId, toRecentDay(day, serverDay))
    }
  }
  return [...recent.values()].sort(
    (first, second) => compareText(second.date, first.date) || compareText(first.dayId, second.dayId),
  )
}

function toRecentDay(day: ReplicaDay, serverDay: RecentDayEvidence | undefined): RecentDayEvidence {
  const { dayId, date, muscleScoresV2 } = day
  return {
    dayId,
    date,
    sourceDayRevision: Math.max(0, day.revision ?? serverDay?.sourceDayRevision ?? 0),
    muscleScoresV2,
    sessionMuscles: Object.fromEntries(
      Object.entries(muscleScoresV2).map(([muscle, score]) => [muscle, sessionLoadOf(score)]),
    ),
  }
}

/** Stored scores may lack a figure. */
function sessionLoadOf(score: Partial<SessionMuscleLoad>): SessionMuscleLoad {
  // A stored 0 is kept, since only null and undefined take the default.
  return {
    sessionStimulus: score.sessionStimulus ?? 0,
    sessionHardSetEquivalent: score.sessionHardSetEquivalent ?? 0,
    sessionConfidence: score.sessionConfidence ?? 0.5,
  }
}
