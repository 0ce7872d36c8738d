import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { DayMuscleScores } from '@/domain/muscles/muscle-scores'
import { muscleKeyById } from '@/domain/muscles/muscle-visibility'
import { repsOnly, weightReps } from '@/domain/units/unit-ids'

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

/**
 * The muscle that an exercise is mainly for, with the day's work on it. Only counted sets have one. Once the drill has
 * been worked, a main muscle that takes no score gives way to one that does.
 */
export function focusMuscleOf(
  drill: DrillRecord | null | undefined,
  muscleGroups: readonly MuscleGroupRecord[],
  scores: DayMuscleScores,
  isWorkedToday: boolean,
): FocusMuscle | null {
  if (drill?.unitId !== weightReps && drill?.unitId !== repsOnly) return null
  const shares = muscleSharesOf(drill, muscleGroups)
  const scored = Object.keys(scores).filter((key) => shares.size === 0 || shares.has(key))
  const candidates = (isWorkedToday && scored.length > 0) || shares.size === 0 ? scored : [...shares.keys()]
  const percentageOf = (key: string) => scores[key]?.normalizedScore ?? 0
  const [key] = candidates.sort(
    (a, b) => (shares.get(b) ?? 0) - (shares.get(a) ?? 0) || percentageOf(b) - percentageOf(a),
  )
  if (key === undefined || (shares.size === 0 && percentageOf(key) === 0)) return null
  return { key, percentage: percentageOf(key), threshold: scores[key]?.adequacyThresholdNormalizedScore ?? null }
}
