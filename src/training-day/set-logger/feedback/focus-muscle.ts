import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { MuscleScores } from '@/domain/muscles/muscle-scores'
import { muscleKeyById } from '@/domain/muscles/muscle-visibility'

export interface FocusMuscle {
  key: string
  percentage: number
  /** Null for a muscle that the day has no threshold for. */
  threshold: number | null
}

function muscleSharesOf(drill: DrillRecord, muscleGroups: readonly MuscleGroupRecord[]): Map<string, number> {
  const shares = new Map<string, number>()
  for (const group of drill.muscleGroups) {
    const key = muscleKeyById(muscleGroups, group.muscleGroupId)
    if (key) shares.set(key, group.percentage)
  }
  return shares
}

/** The muscle that an exercise is mainly for, with the day's work on it. Only counted sets have one. */
export function focusMuscleOf(
  drill: DrillRecord | null | undefined,
  muscleGroups: readonly MuscleGroupRecord[],
  scores: MuscleScores,
): FocusMuscle | null {
  if (drill?.unitId !== 1 && drill?.unitId !== 4) return null
  const shares = muscleSharesOf(drill, muscleGroups)
  const scored = Object.entries(scores)
    .filter(([key, score]) => (shares.size > 0 ? shares.has(key) : score.normalizedScore > 0))
    .map(([key, score]) => ({
      key,
      percentage: score.normalizedScore,
      threshold: score.adequacyThresholdNormalizedScore,
    }))
  const candidates =
    scored.length > 0 ? scored : [...shares.keys()].map((key) => ({ key, percentage: 0, threshold: null }))

  const shareOf = ({ key }: FocusMuscle) => shares.get(key) ?? 0
  return candidates.sort((a, b) => shareOf(b) - shareOf(a) || b.percentage - a.percentage)[0] ?? null
}
