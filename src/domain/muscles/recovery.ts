import { dateKeyOf, millisecondsPerDay, millisecondsPerHour, parseIsoDateUtcMs } from '../basics/calendar-dates'
import { isNonNegativeNumber } from '../basics/unknown-values'
import { calendarDateInZone, isValidTimeZone } from '../time/time-zones'
import { type Instant, instantToMs, toEpochMs } from '../time/timestamps'
import type { MuscleSessionScore } from './muscle-scores'

/** "not_trained" occurs only in summaries that the backend stored. */
export type RecoveryStatus = 'fresh' | 'possible' | 'recovered' | 'not_trained'

type RecoveryScore = Pick<MuscleSessionScore, 'muscle' | 'sessionHardSetEquivalentByRole' | 'normalizedScore'>

export interface RecoveryDayInput {
  date: string
  muscleScoresV2: Readonly<Record<string, RecoveryScore>>
  /** When the workout ended, else when it started. Not the day's own `lastActivityAt`, which an edit moves. */
  lastActivityAt?: string | null
  hasLoggedActivity: boolean
}

/** For how many hours after a session a muscle is freshly worked, and until when it may still be recovering. */
export interface RecoveryWindow {
  freshHours: number
  possibleHours: number
}

interface MuscleRecoveryEntry {
  muscle: string
  hoursSince: number
  recoveredAtHours: number
  status: RecoveryStatus
  /** The date of the session that decides the status, which need not be the last one. */
  lastTrainedDate: string
  lastNormalizedScore: number | null
}

/** The two day fields are null only in summaries that the backend stored. */
export interface RecoverySummary {
  daysSinceLastSession: number | null
  lastSessionDate: string | null
  muscles: Record<string, MuscleRecoveryEntry>
}

interface RecoveryCandidate extends MuscleRecoveryEntry {
  activityMs: number
}

interface CountedDay {
  day: RecoveryDayInput
  dateMs: number
  activityMs: number
  hoursSince: number
  /** False for whole days between two dates. */
  exact: boolean
}

/** Two devices rarely agree on the time to the minute. */
const clockSlackMs = 300_000
const minimumHardSets = 0.25

const heavyWindow: RecoveryWindow = Object.freeze({ freshHours: 36, possibleHours: 72 })
const moderateWindow: RecoveryWindow = Object.freeze({ freshHours: 24, possibleHours: 48 })
const lightWindow: RecoveryWindow = Object.freeze({ freshHours: 12, possibleHours: 24 })
const stabilizingWindow: RecoveryWindow = Object.freeze({ freshHours: 0, possibleHours: 24 })

/** The higher, the further the muscle is from being recovered. */
export const recoveryStatusRanks: Readonly<Record<RecoveryStatus, number>> = {
  fresh: 3,
  possible: 2,
  recovered: 1,
  not_trained: 0,
}

/** Null when the work was too slight to need recovery, or the stored score is malformed. */
export function recoveryWindowFor(score: Partial<RecoveryScore> | null | undefined): RecoveryWindow | null {
  if (!score?.sessionHardSetEquivalentByRole) return null
  const { primary, secondary, stabilizer } = score.sessionHardSetEquivalentByRole
  if (!isNonNegativeNumber(primary) || !isNonNegativeNumber(secondary) || !isNonNegativeNumber(stabilizer)) return null
  const hardSets = primary + secondary
  if (hardSets + stabilizer < minimumHardSets) return null
  if (hardSets < minimumHardSets) return stabilizingWindow
  if (hardSets >= 3) return heavyWindow
  return hardSets >= 1.5 ? moderateWindow : lightWindow
}

function recoveryStatusForHours(hours: number, { freshHours, possibleHours }: RecoveryWindow): RecoveryStatus {
  if (hours < freshHours) return 'fresh'
  return hours < possibleHours ? 'possible' : 'recovered'
}

/** Whether the candidate keeps the muscle unrecovered longer; of two that don't differ in that, the later. */
function isStrongerRecoveryEntry(current: RecoveryCandidate, candidate: RecoveryCandidate): boolean {
  if (candidate.status !== current.status)
    return recoveryStatusRanks[candidate.status] > recoveryStatusRanks[current.status]
  const extraHours = candidate.recoveredAtHours - candidate.hoursSince - (current.recoveredAtHours - current.hoursSince)
  if (candidate.status !== 'recovered' && extraHours !== 0) return extraHours > 0
  return candidate.activityMs > current.activityMs
}

/** The day's own time when it is asked for and believable; else midnight UTC of its date. */
function dayActivityTime(
  day: Pick<RecoveryDayInput, 'date' | 'lastActivityAt'>,
  nowMs: number,
  exact: boolean,
): { activityMs: number; exact: boolean } {
  const activityMs = exact ? toEpochMs(day.lastActivityAt) : null
  if (activityMs !== null && activityMs <= nowMs + clockSlackMs) return { activityMs, exact: true }
  return { activityMs: parseIsoDateUtcMs(day.date) ?? NaN, exact: false }
}

/** Midnight UTC of the date that the instant has in the zone; without a valid zone, in the device's. */
function calendarDayMs(instant: Instant, timeZone?: string | null): number {
  const date = isValidTimeZone(timeZone)
    ? calendarDateInZone(instant, timeZone)
    : dateKeyOf(new Date(instantToMs(instant)))
  return parseIsoDateUtcMs(date) ?? NaN
}

function countedDaysLatestFirst(
  days: readonly RecoveryDayInput[],
  nowMs: number,
  todayMs: number,
  useExactTimes: boolean,
): CountedDay[] {
  const counted: CountedDay[] = []
  for (const day of days) {
    const dateMs = day.hasLoggedActivity ? parseIsoDateUtcMs(day.date) : null
    if (dateMs === null) continue
    const { activityMs, exact } = dayActivityTime(day, nowMs, useExactTimes)
    const hoursSince = Math.max(0, ((exact ? nowMs : todayMs) - activityMs) / millisecondsPerHour)
    if (exact || dateMs <= todayMs) counted.push({ day, dateMs, activityMs, hoursSince, exact })
  }
  return counted.sort((first, second) => second.dateMs - first.dateMs || second.activityMs - first.activityMs)
}

function toCandidate(
  score: RecoveryScore,
  { day, activityMs, hoursSince, exact }: CountedDay,
): RecoveryCandidate | null {
  const recovery = recoveryWindowFor(score)
  if (!recovery) return null
  // Yesterday's workout is most often less than the whole day ago for which the muscle needs rest.
  const needsRest = !exact && hoursSince > 0 && hoursSince === recovery.freshHours
  return {
    muscle: score.muscle,
    hoursSince,
    recoveredAtHours: recovery.possibleHours,
    status: needsRest ? 'fresh' : recoveryStatusForHours(hoursSince, recovery),
    lastTrainedDate: day.date,
    lastNormalizedScore: isNonNegativeNumber(score.normalizedScore) ? score.normalizedScore : null,
    activityMs,
  }
}

function strongestCandidates(latestFirst: readonly CountedDay[]): Map<string, RecoveryCandidate> {
  const strongest = new Map<string, RecoveryCandidate>()
  for (const counted of latestFirst) {
    const { day, hoursSince, activityMs } = counted
    // Nearly all of a history is long recovered, and then only matters for a muscle not trained since.
    const isTrainedSince = (muscle: string) => (strongest.get(muscle)?.activityMs ?? -Infinity) >= activityMs
    if (hoursSince >= heavyWindow.possibleHours && Object.keys(day.muscleScoresV2).every(isTrainedSince)) continue
    for (const score of Object.values(day.muscleScoresV2)) {
      const candidate = toCandidate(score, counted)
      if (!candidate) continue
      const current = strongest.get(score.muscle)
      if (!current || isStrongerRecoveryEntry(current, candidate)) strongest.set(score.muscle, candidate)
    }
  }
  return strongest
}

/** Each muscle follows the session that keeps it unrecovered longest. Null when no day counts. */
function buildRecoverySummary(
  days: readonly RecoveryDayInput[],
  nowMs: number,
  todayMs: number,
  useExactTimes: boolean,
): RecoverySummary | null {
  const counted = countedDaysLatestFirst(days, nowMs, todayMs, useExactTimes)
  const [latest] = counted
  if (!latest) return null

  const strongest = strongestCandidates(counted)
  return {
    daysSinceLastSession: Math.max(0, Math.floor((todayMs - latest.dateMs) / millisecondsPerDay)),
    lastSessionDate: latest.day.date,
    muscles: Object.fromEntries([...strongest].map(([muscle, { activityMs: _, ...entry }]) => [muscle, entry])),
  }
}

/** Recovery to the hour, with "today" taken in the profile's time zone. */
export function buildCurrentRecoverySummary(
  days: readonly RecoveryDayInput[],
  profile: { timeZone?: string | null } | null | undefined,
  nowMs: number,
): RecoverySummary | null {
  return buildRecoverySummary(days, nowMs, calendarDayMs(nowMs, profile?.timeZone), true)
}

/** Recovery in whole days, the same all through the reference date. */
export function buildRecoverySummaryForDate(
  days: readonly RecoveryDayInput[],
  referenceDate: string,
): RecoverySummary | null {
  const dateMs = parseIsoDateUtcMs(referenceDate)
  return dateMs === null ? null : buildRecoverySummary(days, dateMs, dateMs, false)
}
