/*
 * Compares each muscle's last seven days with the seven before and derives a status, a confidence
 * label and a sentence of advice. The reference date's sessions are first merged into one load per
 * muscle, then joined with the six days before it. The date ranges for past sessions stop short of
 * the reference date, which is what keeps its sessions from being counted twice. Sums stay
 * unrounded until the summary is built.
 */
import { isIsoDate, shiftIsoDate } from '../../basics/calendar-dates'
import { groupBy, isPresent } from '../../basics/lists'
import { roundTo, sumOf } from '../../basics/numbers'
import type { WeeklyStatus } from '../../catalog/muscle-group-record'
import { type MuscleModelMap, requireMuscleModelByKey } from '../muscle-model'
import type { ConfidenceLabel, MuscleSessionScore } from '../muscle-scores'
import { ageFactor, clampConfidence, confidenceLabelFor, meanConfidence } from '../score-scales'

/** As much of a session score as the weekly summary reads. */
export type SessionMuscleLoad = Pick<
  MuscleSessionScore,
  'sessionStimulus' | 'sessionHardSetEquivalent' | 'sessionConfidence'
>

/**
 * A muscle that a session did not train has no entry, so a lookup can give undefined.
 */
type LoadsByMuscle = Readonly<Record<string, SessionMuscleLoad>>

export interface WeeklyDayInput {
  date: string
  muscles: LoadsByMuscle
}

/** A muscle's last seven days against the seven before. */
export interface WeeklyMuscleSummary {
  muscle: string
  weeklyStimulus: number
  previous7dStimulus: number
  /**
   * In percent with one decimal; null when the previous week had no stimulus.
   */
  trendPct: number | null
  weeklyHardSetEquivalent: number
  /**
   * The plain figure, without the age factor that the status takes into account.
   */
  weeklySetEquivalent: number
  weeklyStatus: WeeklyStatus
  weeklyConfidenceLabel: ConfidenceLabel
  recommendation: string
}

/** The sessions of one date as one. Only stimulus, hard sets and confidence carry meaning. */
type AggregatedMuscleScore = Omit<MuscleSessionScore, 'sessionWork' | 'workGuidance'>

type AgeProfile = { birthYear?: number | null } | null | undefined

/**
 * This much stimulus counts as one set in the set equivalent.
 */
const stimulusPerSet = 70

/**
 * Each text starts with a space because it is appended directly to the muscle key.
 */
const statusTexts: Readonly<Record<WeeklyStatus, string>> = {
  likely_understimulated: ' appears understimulated this week',
  possibly_adequate_but_low: ' volume is low but may be adequate',
  likely_within_practical_hypertrophy_range: ' is within a practical hypertrophy volume range',
  high_volume_possible_diminishing_returns: ' has high volume — possible diminishing returns',
}

const confidenceSuffixes: Readonly<Record<ConfidenceLabel, string>> = {
  high: '',
  moderate: ' (moderate confidence)',
  low: ' (uncertain — low confidence)',
}

function weeklyStatusFor(value: number, muscleKey: string, muscleModel: MuscleModelMap): WeeklyStatus {
  // Throws for a muscle without a model, which stops the whole summary.
  const { weeklyThresholds } = requireMuscleModelByKey(muscleModel, muscleKey)
  // The first band with a maximum above the value wins, so the thresholds must be in ascending
  // order. A value equal to a maximum belongs to the next band, and a null maximum has no upper
  // limit.
  const band = weeklyThresholds.find(({ maxWeeklySetEquivalent: maximum }) => maximum === null || maximum > value)
  return band?.weeklyStatus ?? 'high_volume_possible_diminishing_returns'
}

function weeklyRecommendationText(muscleKey: string, status: WeeklyStatus, confidenceLabel: ConfidenceLabel): string {
  return muscleKey + statusTexts[status] + confidenceSuffixes[confidenceLabel]
}

/** Stored scores may lack a figure, which then counts as 0. */
function addLoads(loads: readonly Partial<SessionMuscleLoad>[]): SessionMuscleLoad {
  // A missing confidence also enters the mean as 0; it is not left out.
  return {
    sessionStimulus: sumOf(loads, (load) => load.sessionStimulus ?? 0),
    sessionHardSetEquivalent: sumOf(loads, (load) => load.sessionHardSetEquivalent ?? 0),
    sessionConfidence: meanConfidence(loads.map((load) => load.sessionConfidence ?? 0)),
  }
}

/**
 * Sessions without the muscle are removed before adding, since their absent confidence would
 * otherwise count as 0 and lower the mean.
 */
function loadOver(sessions: readonly LoadsByMuscle[], muscle: string): SessionMuscleLoad {
  return addLoads(sessions.map((session) => session[muscle]).filter(isPresent))
}

/** The sessions of the seven days that end `daysAgo` days before the reference date, that date itself left out. */
function sessionsOfWeek(days: readonly WeeklyDayInput[], referenceDate: string, daysAgo: number): LoadsByMuscle[] {
  // With an invalid reference date no past session is found, so just the scores passed in for the
  // day itself remain.
  if (!isIsoDate(referenceDate)) return []
  const first = shiftIsoDate(referenceDate, -daysAgo - 6)
  // For `daysAgo` 0 the range is 6 to 1 days back, which makes seven days together with the
  // reference date. For 7 it is 13 to 7 days back, so the two ranges meet without overlapping.
  const last = shiftIsoDate(referenceDate, -Math.max(1, daysAgo))
  // The comparison is by text, which a malformed date could pass, so the format is checked as
  // well.
  return days.filter(({ date }) => date >= first && date <= last && isIsoDate(date)).map(({ muscles }) => muscles)
}

function summarizeMuscle(
  muscle: string,
  week: SessionMuscleLoad,
  previousStimulus: number,
  age: number,
  muscleModel: MuscleModelMap,
): WeeklyMuscleSummary {
  // Hard sets and stimulus weigh the same: 4 hard sets with a stimulus of 350 give 0.5 * 4 + 0.5 *
  // 5 = 4.5.
  const setEquivalent = 0.5 * week.sessionHardSetEquivalent + 0.5 * (week.sessionStimulus / stimulusPerSet)
  // An age factor below 1 raises the value that is held against the thresholds, so the same volume
  // can reach a higher band: 9 sets at a factor of 0.9 are judged as 10.
  const weeklyStatus = weeklyStatusFor(setEquivalent / age, muscle, muscleModel)
  const weeklyConfidenceLabel = confidenceLabelFor(clampConfidence(week.sessionConfidence))
  // The trend uses the unrounded sums, so it can differ slightly from one worked out from the
  // rounded fields.
  return {
    muscle,
    weeklyStimulus: roundTo(week.sessionStimulus, 2),
    previous7dStimulus: roundTo(previousStimulus, 2),
    trendPct:
      previousStimulus > 0 ? roundTo(((week.sessionStimulus - previousStimulus) / previousStimulus) * 100, 1) : null,
    weeklyHardSetEquivalent: roundTo(week.sessionHardSetEquivalent, 2),
    weeklySetEquivalent: roundTo(setEquivalent, 2),
    weeklyStatus,
    weeklyConfidenceLabel,
    recommendation: weeklyRecommendationText(muscle, weeklyStatus, weeklyConfidenceLabel),
  }
}

/** A record for every muscle that was ever trained. Of `days`, only those before the reference date are summed. */
function summarizeWeeklyMuscles(
  referenceDate: string,
  todayScores: LoadsByMuscle,
  days: readonly WeeklyDayInput[],
  profile: AgeProfile,
  muscleModel: MuscleModelMap,
  currentYear: number,
): Record<string, WeeklyMuscleSummary> {
  const muscles = new Set(Object.keys(todayScores))
  // Takes in all days, however old, so a muscle outside both weeks still gets a record with zeros.
  for (const day of days) for (const muscle in day.muscles) muscles.add(muscle)

  // The reference date comes in as a single session, so its merged confidence has the weight of
  // one entry in the mean, however many sessions the day had.
  const thisWeek = [todayScores, ...sessionsOfWeek(days, referenceDate, 0)]
  const lastWeek = sessionsOfWeek(days, referenceDate, 7)
  const age = ageFactor(profile?.birthYear, currentYear)
  return Object.fromEntries(
    [...muscles].map((muscle) => [
      muscle,
      summarizeMuscle(muscle, loadOver(thisWeek, muscle), loadOver(lastWeek, muscle).sessionStimulus, age, muscleModel),
    ]),
  )
}

function aggregateDayMuscleScores(
  days: readonly WeeklyDayInput[],
  date: string,
): Record<string, AggregatedMuscleScore> {
  // Dates must match exactly as text. Several sessions on the date put the same muscle in the list
  // more than once, and the grouping below brings those entries together.
  const entries = days.filter((day) => day.date === date).flatMap((day) => Object.entries(day.muscles))
  const scores: Record<string, AggregatedMuscleScore> = {}
  for (const [muscle, ofMuscle] of groupBy(entries, ([key]) => key)) {
    const total = addLoads(ofMuscle.map(([, load]) => load))
    scores[muscle] = {
      muscle,
      ...total,
      sessionHss: 0,
      sessionHardSetEquivalentByRole: { primary: total.sessionHardSetEquivalent, secondary: 0, stabilizer: 0 },
      adequacyThresholdHardSetEquivalent: 0,
      adequacyThresholdNormalizedScore: 0,
      sessionConfidenceLabel: 'moderate',
      normalizedScore: 0,
      notes: [],
    }
  }
  return scores
}

/** The weekly summary when the reference date's own sessions are among `days`. */
export function summarizeWeeklyMusclesForDate(
  days: readonly WeeklyDayInput[],
  referenceDate: string,
  profile: AgeProfile,
  muscleModel: MuscleModelMap,
  currentYear: number,
): Record<string, WeeklyMuscleSummary> {
  // All days are passed on, those of the reference date included, because their muscles are needed
  // and the week ranges skip that date.
  const todayScores = aggregateDayMuscleScores(days, referenceDate)
  return summarizeWeeklyMuscles(referenceDate, todayScores, days, profile, muscleModel, currentYear)
}
