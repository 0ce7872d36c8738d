import { isScorableSet, resolveSetHss } from '../../muscles/hard-set-score'
import type { LoggedSet } from '../logged-set'

/** The score to show beside a set. A set that cannot be scored, such as a warm-up, has none rather than 0. */
export function roundedSetHss(set: LoggedSet, v2Set?: { hss?: number | null } | null): number | null {
  return isScorableSet(set) ? resolveSetHss(set, v2Set) : null
}

/** The day's set scores by the id of their logged set; null when no score belongs to any. */
export function v2SetsByExerciseId<Score extends { sourceExerciseId?: string | null }>(
  day: { exercises?: readonly { id: string }[]; v2Sets?: readonly Score[] } | null | undefined,
): Map<string, Score> | null {
  const setIds = new Set(day?.exercises?.map((set) => set.id))
  const scores = new Map<string, Score>()
  for (const score of day?.v2Sets ?? []) {
    if (score.sourceExerciseId && setIds.has(score.sourceExerciseId)) scores.set(score.sourceExerciseId, score)
  }
  return scores.size > 0 ? scores : null
}
