import { sumOf } from '@/domain/basics/numbers'
import { positiveOrZero } from '@/domain/basics/unknown-values'
import type { MuscleSessionScore } from '@/domain/muscles/muscle-scores'
import type { TrainingDay } from '@/domain/training-days/training-day'

/** What statistics ask of every day. All else that a day holds is for its own pages. */
export type StatsDay = Pick<TrainingDay, 'date' | 'exercises' | 'cardMetrics' | 'muscleScoresV2'>

export type ScoredDay = Pick<StatsDay, 'muscleScoresV2'>

export type DayMuscleScore = Pick<
  MuscleSessionScore,
  'sessionHss' | 'sessionStimulus' | 'sessionHardSetEquivalent' | 'normalizedScore'
>

/** By muscle key. Statistics read the scores here and nowhere else. */
export function muscleScoresOf(day: ScoredDay): Readonly<Record<string, DayMuscleScore>> {
  return day.muscleScoresV2
}

/** The day's muscle score, or that of one muscle. A broken score counts 0, so that it cannot spoil a whole total. */
export function dayMuscleHss(day: ScoredDay, muscleKey: string | null = null): number {
  const scores = muscleScoresOf(day)
  const counted = muscleKey === null ? Object.values(scores) : [scores[muscleKey]]
  return sumOf(counted, (score) => positiveOrZero(score?.sessionHss))
}
