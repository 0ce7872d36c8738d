import { sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveSetHss } from '@/domain/muscles/hard-set-score'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { v2SetsByExerciseId } from '@/domain/sets/scores/set-scores'
import { totalHss } from '@/domain/summary/drill-totals'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { bodyweightBaseLoadKg, resolveLoadMode } from '@/domain/units/load-modes'
import type { WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { formatWeight } from '@/domain/units/weight-format'
import { translate } from '@/services/i18n/translate'

export interface SessionTrend {
  direction: 'up' | 'down' | 'equal'
  /** Such as "+12%". */
  label: string
}

const equalWithinPercent = 0.01

/** As the summary of the day has it, but without a look at the whole log after each set. */
function previousHssOf(drillId: number, day: TrainingDay, days: readonly TrainingDay[]): number {
  for (const { exercises } of days.slice(days.indexOf(day) + 1)) {
    const hss = Math.round(totalHss(exercises.filter((set) => set.drillId === drillId)))
    if (hss > 0) return hss
  }
  return 0
}

/** Today's work on a drill against its previous session; null when there is nothing to compare. `days` are latest first. */
export function sessionTrendOf(day: TrainingDay, drillId: number, days: readonly TrainingDay[]): SessionTrend | null {
  const scores = v2SetsByExerciseId(day)
  const sets = day.exercises.filter((set) => set.drillId === drillId && !isFailedSet(set))
  const hss = sumOf(sets, (set) => resolveSetHss(set, scores?.get(set.id)))
  // A warm-up, or a set without RIR, has no score. That is no loss of 100 %.
  const previousHss = hss > 0 ? previousHssOf(drillId, day, days) : 0
  if (previousHss === 0) return null

  const change = ((hss - previousHss) / previousHss) * 100
  const size = Math.abs(change)
  const [sign, direction] = change > 0 ? (['+', 'up'] as const) : (['-', 'down'] as const)
  return {
    direction: size > equalWithinPercent ? direction : 'equal',
    label: `${size > 0 ? sign : ''}${Math.round(size)}%`,
  }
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
    percent: formatNumber(drill.percentOwnWeight, locale),
    bodyweight: formatWeight(ownWeightKg, unit, locale),
  })
}
