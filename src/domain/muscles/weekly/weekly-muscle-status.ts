/*
 * Builds the weekly muscle overview for a reference date. Training days of the last fourteen days
 * are reduced to plain loads per muscle, summarized into two adjacent weeks, filtered by
 * visibility and turned into sorted rows with totals. The score, the words and the colour of a
 * status share one limit below which a muscle counts as untrained, so they agree with each other.
 * When there is nothing to show, the result is an empty status with null totals.
 */
import type { MessageKey } from '@/locales/message-types'
import { shiftIsoDate } from '../../basics/calendar-dates'
import { compareText } from '../../basics/lists'
import { clamp, roundTo, sumOf } from '../../basics/numbers'
import type { MuscleGroupRecord, WeeklyStatus } from '../../catalog/muscle-group-record'
import type { TrainingDay } from '../../training-days/training-day'
import { weeklyStatusColors } from '../chart-colors'
import { buildMuscleModel, type MuscleModelMap, withKnownMuscles } from '../muscle-model'
import type { ConfidenceLabel, MuscleSessionScore } from '../muscle-scores'
import { isMuscleGroupVisible } from '../muscle-visibility'
import { summarizeWeeklyMusclesForDate, type WeeklyDayInput, type WeeklyMuscleSummary } from './weekly-summary'

/**
 * The limit is inclusive: a set equivalent of exactly 0.05 still counts as not trained.
 */
const untrainedSetEquivalent = 0.05
/**
 * Stands in for a stored score without a confidence, which would otherwise enter the weekly mean
 * as 0.
 */
const unknownConfidence = 0.5

/**
 * `satisfies` demands a key for each status yet keeps the literal strings, from which
 * `WeeklyStatusKey` is derived.
 */
const statusKeys = {
  likely_understimulated: 'hypertrophy.weeklyStatusUnderstimulated',
  possibly_adequate_but_low: 'hypertrophy.weeklyStatusPossiblyAdequate',
  likely_within_practical_hypertrophy_range: 'hypertrophy.weeklyStatusInRange',
  high_volume_possible_diminishing_returns: 'hypertrophy.weeklyStatusHighVolume',
} as const satisfies Record<WeeklyStatus, MessageKey>

type WeeklyStatusKey = (typeof statusKeys)[WeeklyStatus] | 'hypertrophy.weeklyStatusNotTrained'

/**
 * A band is 20 * `slope` points wide. The last one has a smaller slope so that it ends exactly at
 * 85 + 15 = 100.
 */
const scoreBands: Readonly<Record<WeeklyStatus, { floor: number; slope: number }>> = {
  likely_understimulated: { floor: 0, slope: 1 },
  possibly_adequate_but_low: { floor: 42, slope: 1 },
  likely_within_practical_hypertrophy_range: { floor: 68, slope: 1 },
  high_volume_possible_diminishing_returns: { floor: 85, slope: 0.75 },
}

interface WeeklyMuscleRow {
  muscle: string
  weeklyStatus: WeeklyStatus
  /** What the status goes by: the hard sets, adjusted for their stimulus. */
  weeklySetEquivalent: number
  /** The set equivalents that a lifter reads. */
  weeklyHardSetEquivalent: number
  /**
   * Null when the previous week had no stimulus to compare with.
   */
  trendPct: number | null
  recommendation: string
  confidenceLabel: ConfidenceLabel
  /** The class of the row's text. The status shows in `weeklyStatusColor`, never in the words. */
  color: string
  statusKey: WeeklyStatusKey
}

export interface WeeklyMuscleStatus {
  /** Most trained first. */
  weeklyData: WeeklyMuscleRow[]
  computedAtDate: string | null
  /** The days of the last two weeks, newest first. */
  sessionsInWindow: TrainingDay[]
  /**
   * Covers the shown muscles only, so it can be less than the stimulus of all `sessionsInWindow`.
   */
  current7dStimulusTotal: number | null
  previous7dStimulusTotal: number | null
  aggregateTrendPct: number | null
  hasData: boolean
}

export interface WeeklyMuscleStatusOptions {
  /**
   * The birth year feeds the age factor that shifts the status limits.
   */
  userProfile: { birthYear?: number | null } | null | undefined
  muscleGroups: readonly MuscleGroupRecord[]
  /** The last day of the week; for the present week, today in the user's zone. */
  referenceDate: string
}

/** 0 to 100: the status sets the band, and the volume the place in it. */
export function weeklyStatusScore(status: WeeklyStatus, weeklySetEquivalent: number): number {
  // Must come before the band, whose floor would otherwise give an untrained muscle up to 85
  // points.
  if (weeklySetEquivalent <= untrainedSetEquivalent) return 0
  const { floor, slope } = scoreBands[status]
  // Volume above 12 sets earns no further points. For example, 9 sets within the practical range
  // give 68 + 9 / 12 * 20 = 83.
  return Math.min(100, floor + slope * (clamp(weeklySetEquivalent, 0, 12) / 12) * 20)
}

/** The words for the status, the same wherever a muscle's week is told. */
export function weeklyStatusKey(status: WeeklyStatus, weeklySetEquivalent: number): WeeklyStatusKey {
  return weeklySetEquivalent <= untrainedSetEquivalent ? 'hypertrophy.weeklyStatusNotTrained' : statusKeys[status]
}

/** Null for a muscle that was not trained. */
export function weeklyStatusColor(status: WeeklyStatus, weeklySetEquivalent: number): string | null {
  return weeklySetEquivalent <= untrainedSetEquivalent ? null : weeklyStatusColors[status]
}

/**
 * One positive figure is enough. Entries without one are dropped, so they neither create a summary
 * for a muscle nor affect its mean confidence.
 */
function isTrainingScore(score: Partial<MuscleSessionScore>): boolean {
  return [score.sessionStimulus, score.sessionHardSetEquivalent, score.sessionHss].some((amount) => (amount ?? 0) > 0)
}

function trainingLoadsOf({ date, muscleScoresV2 }: TrainingDay, muscleModel: MuscleModelMap): WeeklyDayInput {
  // Muscles outside the model have to go first, because the summary throws when it looks up a
  // muscle that has no model.
  const loads = Object.entries<Partial<MuscleSessionScore>>(withKnownMuscles(muscleScoresV2, muscleModel))
    .filter(([, score]) => isTrainingScore(score))
    .map(
      ([muscle, { sessionStimulus = 0, sessionHardSetEquivalent = 0, sessionConfidence }]) =>
        [
          muscle,
          { sessionStimulus, sessionHardSetEquivalent, sessionConfidence: sessionConfidence ?? unknownConfidence },
        ] as const,
    )
  return { date, muscles: Object.fromEntries(loads) }
}

function isShown(summary: WeeklyMuscleSummary, muscleGroups: readonly MuscleGroupRecord[]): boolean {
  // Activity in either week counts, so a muscle trained only last week can still appear, with its
  // drop visible. The set equivalent also catches hard sets stored without stimulus.
  const isActive = summary.weeklyStimulus > 0 || summary.previous7dStimulus > 0 || summary.weeklySetEquivalent > 0
  return isMuscleGroupVisible(
    muscleGroups.find((group) => group.muscleKey === summary.muscle),
    isActive,
  )
}

/**
 * The status key is chosen from the already rounded set equivalent: 0.054 arrives as 0.05 and
 * therefore reads as not trained.
 */
function toRow(summary: WeeklyMuscleSummary): WeeklyMuscleRow {
  const { muscle, weeklyStatus, weeklySetEquivalent, weeklyHardSetEquivalent, trendPct, recommendation } = summary
  return {
    muscle,
    weeklyStatus,
    weeklySetEquivalent,
    weeklyHardSetEquivalent,
    trendPct,
    recommendation,
    confidenceLabel: summary.weeklyConfidenceLabel,
    color: 'text-text',
    statusKey: weeklyStatusKey(weeklyStatus, weeklySetEquivalent),
  }
}

/**
 * Totals are null, not 0, so that a lack of data differs from a week without training. Each call
 * makes new arrays, so callers do not share them.
 */
function emptyStatus(): WeeklyMuscleStatus {
  return {
    weeklyData: [],
    computedAtDate: null,
    sessionsInWindow: [],
    current7dStimulusTotal: null,
    previous7dStimulusTotal: null,
    aggregateTrendPct: null,
    hasData: false,
  }
}

/** Each visible muscle's last seven days, the reference date among them, against the seven before. */
export function buildWeeklyMuscleStatus(
  days: readonly TrainingDay[],
  { userProfile, muscleGroups, referenceDate }: WeeklyMuscleStatusOptions,
): WeeklyMuscleStatus {
  // Going back 13 days gives a window of 14, because the reference date itself counts.
  const windowStart = shiftIsoDate(referenceDate, -13)
  // ISO dates sort as text in calendar order, so plain comparison works. The filter also makes a
  // new array, which lets the sort further down work in place without reordering the caller's
  // days.
  const sessions = days.filter(({ date }) => date >= windowStart && date <= referenceDate)
  if (sessions.length === 0 || muscleGroups.length === 0) return emptyStatus()

  const muscleModel = buildMuscleModel(muscleGroups)
  // The year for the lifter's age comes from the reference date and not from the clock, so a past
  // week gives the same result whenever it is computed.
  const summaries = summarizeWeeklyMusclesForDate(
    sessions.map((day) => trainingLoadsOf(day, muscleModel)),
    referenceDate,
    userProfile,
    muscleModel,
    Number(referenceDate.slice(0, 4)),
  )
  // Filtering before the sums keeps hidden muscles out of the totals and the trend as well as out
  // of the rows.
  const shown = Object.values(summaries).filter((summary) => isShown(summary, muscleGroups))
  if (shown.length === 0) return emptyStatus()

  // Adds figures that the summaries have already rounded to two decimals, so the total matches the
  // sum of the shown muscles.
  const current = sumOf(shown, (summary) => summary.weeklyStimulus)
  const previous = sumOf(shown, (summary) => summary.previous7dStimulus)
  // Rows with equal hard sets are ordered by their set equivalent. The overall trend is a whole
  // percentage: 500 after 400 gives 25, and a previous total of 0 gives null.
  return {
    weeklyData: shown
      .map(toRow)
      .sort(
        (first, second) =>
          second.weeklyHardSetEquivalent - first.weeklyHardSetEquivalent ||
          second.weeklySetEquivalent - first.weeklySetEquivalent,
      ),
    computedAtDate: referenceDate,
    sessionsInWindow: sessions.sort((first, second) => compareText(second.date, first.date)),
    current7dStimulusTotal: roundTo(current, 2),
    previous7dStimulusTotal: roundTo(previous, 2),
    aggregateTrendPct: previous > 0 ? Math.round(((current - previous) / previous) * 100) : null,
    hasData: true,
  }
}
