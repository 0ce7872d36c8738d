import { toAscendingIds } from '@/domain/basics/id-lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type MuscleModelMap, resolveScoredMuscles, type ScoredMuscle } from '@/domain/muscles/muscle-model'
import { isMainFeedbackMuscle } from '@/domain/muscles/muscle-visibility'

type MuscledDrill = Pick<DrillRecord, 'muscleGroups'>

/** From this share of a set's stimulus a drill counts as training a muscle. */
export const significantStimulusFactor = 0.3

export function significantMuscles(drill: MuscledDrill, muscleModel: MuscleModelMap): ScoredMuscle[] {
  return resolveScoredMuscles(drill.muscleGroups, muscleModel).filter(
    (row) => row.stimulusFactor >= significantStimulusFactor,
  )
}

/** The keys of the muscles that any of the drills trains. */
export function trainedMuscleKeys(drills: readonly MuscledDrill[], muscleModel: MuscleModelMap): Set<string> {
  return new Set(drills.flatMap((drill) => significantMuscles(drill, muscleModel)).map((row) => row.muscle))
}

/** Of any kind: the lower back holds a weight while the hips bend. */
export function isDeadlift(drill: DrillRecord, muscleModel: MuscleModelMap): boolean {
  if (drill.movementPattern !== 'hinge' || drill.calisthenics) return false
  return significantMuscles(drill, muscleModel).some(({ muscle }) => muscle === 'nedreRygg')
}

/** The drill's primary groups; without any, those that take most of its work. */
export function mainMuscleGroupIds(drill: MuscledDrill): number[] {
  const rows = drill.muscleGroups.filter((row) => isPositiveSafeInteger(row.muscleGroupId) && row.percentage > 0)
  const primary = rows.filter((row) => row.stimulusRole === 'primary')
  const highest = Math.max(...rows.map((row) => row.percentage))
  return (primary.length > 0 ? primary : rows.filter((row) => row.percentage === highest)).map(
    (row) => row.muscleGroupId,
  )
}

/** The main groups of all the drills, ascending. */
export function primaryMuscleGroupIds(drills: readonly MuscledDrill[]): number[] {
  return toAscendingIds(drills.flatMap(mainMuscleGroupIds))
}

/** False for a drill whose main work goes only to muscles that the feedback leaves out, such as the neck. */
export function trainsMainFeedbackMuscle(drill: MuscledDrill, muscleModel: MuscleModelMap | null | undefined): boolean {
  const ids = mainMuscleGroupIds(drill)
  return ids.length === 0 || ids.some((id) => isMainFeedbackMuscle(muscleModel?.[id]))
}
