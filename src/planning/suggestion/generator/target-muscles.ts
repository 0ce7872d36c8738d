/*
 * Names the muscles and muscle groups that the picked drills aim at. Priorities win outright, even
 * if no drill trains them and both lists stay empty. Without priorities, the recovery targets that
 * the drills train are used; without recovery data either, only the drills' main groups are given
 * and the muscle list is empty.
 */
import { toAscendingIds } from '@/domain/basics/id-lists'
import { distinct } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleModelMap } from '@/domain/muscles/muscle-model'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import type { SuggestionCriteria } from './candidates'
import { primaryMuscleGroupIds, significantMuscles } from './trained-muscles'

export type TargetMuscles = Pick<FreeSessionSuggestion, 'targetMuscles' | 'targetMuscleGroups'>

/** What the picked drills aim at: the user's priorities, else the recovery targets, else their own main groups. */
export function chooseTargetMuscles(
  drills: readonly DrillRecord[],
  recoveryTargets: readonly string[],
  { prioritizedIds, recoveryMap, muscleModel }: SuggestionCriteria,
): TargetMuscles {
  if (prioritizedIds.length === 0) {
    return recoveryMap.size > 0 ? trainedAmong(recoveryTargets, drills, muscleModel) : ownMainGroups(drills)
  }
  const rows = drills
    .flatMap((drill) => significantMuscles(drill, muscleModel))
    .filter((row) => prioritizedIds.includes(row.muscleGroupId))
  return {
    targetMuscles: distinct(rows.map((row) => row.muscle)),
    targetMuscleGroups: toAscendingIds(rows.map((row) => row.muscleGroupId)),
  }
}

function ownMainGroups(drills: readonly DrillRecord[]): TargetMuscles {
  return { targetMuscles: [], targetMuscleGroups: primaryMuscleGroupIds(drills) }
}

/** Those of the muscles that the drills train, each measured in the group through which it is trained hardest. */
function trainedAmong(
  muscles: readonly string[],
  drills: readonly DrillRecord[],
  muscleModel: MuscleModelMap,
): TargetMuscles {
  const strongestFirst = drills
    .flatMap((drill) => significantMuscles(drill, muscleModel))
    .sort((first, second) => second.stimulusFactor - first.stimulusFactor || first.muscleGroupId - second.muscleGroupId)
  // The rows are sorted by falling stimulus, so the first match is the strongest: a muscle with
  // 0.6 in group 3 and 0.9 in group 5 counts towards 5, and equal factors go to the lower id. A
  // target that no drill trains drops out; the others keep their order.
  const rows = muscles.flatMap((muscle) => strongestFirst.find((row) => row.muscle === muscle) ?? [])
  return {
    targetMuscles: rows.map((row) => row.muscle),
    targetMuscleGroups: toAscendingIds(rows.map((row) => row.muscleGroupId)),
  }
}
