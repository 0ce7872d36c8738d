/*
 * Turns a lifter's past days into a suggested range of repetitions and of work sets. Both mix a
 * standard with the habit seen in the history, weighted by each entry's score, and name in
 * `source` what the range rests on. The standard keeps the larger share, so a few odd days move
 * the result only a little.
 */
import { clamp, sumOf } from '../basics/numbers'
import { isPositiveNumber } from '../basics/unknown-values'
import { weightReps } from '../units/unit-ids'
import { type EvidenceDay, hasScoredWorkSets } from './evidence-days'
import { bestEvidenceDayCount, rankEvidenceDays } from './evidence-weights'
import type { RepRange, RepRangeSource, WorkSetRange, WorkSetRangeSource } from './prescription-types'
import { maxSetTargetReps } from './set-target-reps'

export interface RepEvidence {
  reps: number
  score: number
  daysAgo?: number | null
}

export interface DefaultRepRange {
  defaultRepMin?: number | null
  defaultRepMax?: number | null
}

export interface SourcedRepRange extends RepRange {
  source: RepRangeSource
}

export interface SourcedWorkSetRange extends WorkSetRange {
  source: WorkSetRangeSource
}

const clampReps = (reps: number) => clamp(reps, 1, maxSetTargetReps)
/**
 * Rounds to whole sets and holds them between 1 and 6.
 */
const clampWorkSets = (count: number) => clamp(Math.round(count), 1, 6)

/**
 * The repetitions at which the running score first reaches the wanted share of the total. With
 * equal scores for 10, 12, 12 and 12, a quarter is reached at 10 and three quarters at 12. Null
 * when no entry has positive repetitions and score.
 */
function weightedRepQuantile(entries: readonly RepEvidence[], quantile: number): number | null {
  const ordered = entries
    .filter(({ reps, score }) => isPositiveNumber(reps) && isPositiveNumber(score))
    .sort((first, second) => first.reps - second.reps)
  const wanted = clamp(quantile, 0, 1) * sumOf(ordered, ({ score }) => score)
  let reached = 0
  for (const { reps, score } of ordered) {
    reached += score
    if (reached >= wanted) return reps
  }
  // Reached when there are no entries, or when rounding leaves the sum just short of the total.
  return ordered.at(-1)?.reps ?? null
}

function habitualRepRange(entries: readonly RepEvidence[]): RepRange | null {
  const low = weightedRepQuantile(entries, 0.25)
  const high = weightedRepQuantile(entries, 0.75)
  return low === null || high === null ? null : { repMin: clampReps(low), repMax: clampReps(high) }
}

/** The catalogue's range, drawn toward the lifter's habit but never left; without one, the habit alone. */
export function repRangeFromHistory(
  entries: readonly RepEvidence[],
  { defaultRepMin, defaultRepMax }: DefaultRepRange = {},
): SourcedRepRange | null {
  const habit = habitualRepRange(entries)
  if (!isPositiveNumber(defaultRepMin) || !isPositiveNumber(defaultRepMax))
    return habit && { ...habit, source: 'history' }

  // Defaults given the wrong way round are put in order: 10 and 6 become 6 to 10.
  const repMin = clampReps(Math.min(defaultRepMin, defaultRepMax))
  const repMax = clampReps(Math.max(defaultRepMin, defaultRepMax))
  if (!habit) return { repMin, repMax, source: 'catalog' }

  // A habit is steady with four entries or more, one of them at most 21 days old, and quartiles no
  // more than 2 repetitions apart. An entry of unknown age does not count as fresh.
  const isSteadyHabit =
    entries.length >= 4 &&
    entries.some(({ daysAgo }) => (daysAgo ?? Infinity) <= 21) &&
    habit.repMax - habit.repMin <= 2
  const share = isSteadyHabit ? 0.35 : 0.18
  // With a share of 0.35, a standard of 6 and a habit of 10 give 7.4, thus 7. The clamp keeps both
  // ends inside the standard range.
  const blend = (standard: number, habitual: number) =>
    clamp(Math.round(standard * (1 - share) + habitual * share), repMin, repMax)
  return { repMin: blend(repMin, habit.repMin), repMax: blend(repMax, habit.repMax), source: 'catalog_history_blend' }
}

/**
 * The ends are limited one by one, so a centre of 6 gives 5 to 6 and a centre of 1 gives 1 to 2.
 */
function workSetsAround(centre: number, source: WorkSetRangeSource): SourcedWorkSetRange {
  return { workSetMin: clampWorkSets(centre - 1), workSetMax: clampWorkSets(centre + 1), source }
}

export function workSetRangeFromHistory(
  days: readonly EvidenceDay[],
  unitId: number | null | undefined,
  referenceDate: string,
  defaultWorkSets: number | null | undefined,
): SourcedWorkSetRange | null {
  if (unitId !== weightReps || !isPositiveNumber(defaultWorkSets)) return null
  const standard = clampWorkSets(defaultWorkSets)
  // The filter leaves days with positive repetitions, whose scores are above 0, so the division
  // below has no zero divisor.
  const best = rankEvidenceDays(days.filter(hasScoredWorkSets), referenceDate).slice(0, bestEvidenceDayCount)
  if (best.length === 0) return workSetsAround(standard, 'profile_default')

  // The average set count, weighted by score. A habit of 6 against a standard of 3 gives 0.35 * 6
  // + 0.65 * 3 = 4.05, so 4, and a range of 3 to 5.
  const habitual = sumOf(best, ({ day, score }) => day.workSetCount * score) / sumOf(best, ({ score }) => score)
  return workSetsAround(clampWorkSets(0.35 * habitual + 0.65 * standard), 'history_catalog_blend')
}
