import { sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isScorableSet, resolveSetHss } from '@/domain/muscles/hard-set-score'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { v2SetsByExerciseId } from '@/domain/sets/scores/set-scores'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { isEasierWorkout } from '@/domain/summary/score-change'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { bodyweightBaseLoadKg, resolveLoadMode } from '@/domain/units/load-modes'
import type { WeightUnit } from '@/domain/units/load-value'
import { formatPercent, formatPercentChange } from '@/domain/units/percent-format'
import { formatWeight } from '@/domain/units/weight-format'
import { currentLocale, translate } from '@/services/i18n/translate'

export interface SessionTrend {
  direction: 'up' | 'down' | 'equal'
  /** Such as "+12%". */
  label: string
}

/** A warm-up has no score. */
function scoreOf(sets: readonly LoggedSet[], dayScores?: ReadonlyMap<string, { hss?: number | null }> | null): number {
  return sumOf(sets, (set) => resolveSetHss(set, dayScores?.get(set.id)))
}

/** What the first `setCount` work sets of last time scored. It is found without a look at the whole log after each set. */
function previousScoreOf(drillId: number, setCount: number, day: TrainingDay, days: readonly TrainingDay[]): number {
  for (const earlier of days.slice(days.indexOf(day) + 1)) {
    if (isEasierWorkout(earlier)) continue
    const sets = earlier.exercises.filter((set) => set.drillId === drillId && isScorableSet(set))
    const score = scoreOf(sortLoggedSets(sets).slice(0, setCount))
    if (score > 0) return score
  }
  return 0
}

/**
 * Today's work on a drill against as many sets of its previous session, so that two sets of four are no decline. Once the
 * workout has ended, none follows, and it is compared with all of them, as in its summary. Null when there is nothing to
 * compare. `days` are latest first.
 */
export function sessionTrendOf(day: TrainingDay, drillId: number, days: readonly TrainingDay[]): SessionTrend | null {
  if (isEasierWorkout(day)) return null
  const sets = day.exercises.filter((set) => set.drillId === drillId && !isFailedSet(set))
  const score = scoreOf(sets, v2SetsByExerciseId(day))
  // Without a score, as after a warm-up or a set without RIR, nothing is lost yet.
  const setCount = day.closedAt ? Infinity : sets.filter(isScorableSet).length
  const previousScore = score > 0 ? previousScoreOf(drillId, setCount, day, days) : 0
  if (previousScore === 0) return null

  const percent = Math.round(((score - previousScore) / previousScore) * 100)
  const label = formatPercentChange(percent, currentLocale.value, 0)
  if (percent === 0) return { direction: 'equal', label }
  return { direction: percent > 0 ? 'up' : 'down', label }
}

/** How much of the lifter's own weight counts as load; empty for a drill where none does. */
export function bodyweightShareSummaryOf(
  drill: DrillRecord | null,
  ownWeightKg: number | null,
  unit: WeightUnit,
  locale: string,
): string {
  if (!drill || !(drill.calisthenics || resolveLoadMode(drill) === 'assisted')) return ''
  const shareKg = bodyweightBaseLoadKg(ownWeightKg, drill.percentOwnWeight)
  if (shareKg === null || drill.percentOwnWeight === null) return ''
  return translate('drill.bodyweightShareSummary', {
    load: formatWeight(shareKg, unit, locale),
    percent: formatPercent(drill.percentOwnWeight, locale),
    bodyweight: formatWeight(ownWeightKg, unit, locale),
  })
}
