import { sumOf } from '../basics/numbers'
import { positiveOrZero } from '../basics/unknown-values'
import type { TrainingDay } from '../training-days/training-day'

/** What statistics ask of every day. All else that a day holds is for its own pages. */
export type StatsDay = Pick<TrainingDay, 'date' | 'exercises' | 'cardMetrics' | 'muscleScoresV2'>

/**
 * What a muscle scored on one day. It is a whole number, as screens show it, so that days and muscles add up to the same
 * totals everywhere. A broken score counts 0, so that it cannot spoil a whole total.
 */
export const countedHss = (score: { sessionHss?: number } | undefined) => Math.round(positiveOrZero(score?.sessionHss))

/** The day's muscle score, or that of one muscle. */
export function dayMuscleHss(
  { muscleScoresV2: scores }: Pick<StatsDay, 'muscleScoresV2'>,
  muscleKey: string | null = null,
): number {
  const counted = muscleKey === null ? Object.values(scores) : [scores[muscleKey]]
  return sumOf(counted, countedHss)
}
