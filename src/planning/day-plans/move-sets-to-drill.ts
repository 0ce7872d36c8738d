import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import { distinct } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { renumberDrillSets } from '@/domain/sets/set-numbering'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isUnitId } from '@/domain/units/tracking-types'
import { planAfterDrillMove } from './drill-move'

type SetMove = Omit<ChangeDrillRequest, 'dayId' | 'clientMutationId'>

export interface MovedDay {
  /** Sorted. */
  movedIds: string[]
  /** The plan that follows, and all of the day's sets with both drills numbered anew. */
  changes: Partial<TrainingDay> & Pick<TrainingDay, 'exercises'>
}

/** A move takes the whole instance to a drill that has no sets yet. One that was made already still matches. */
function namesWholeInstance(day: TrainingDay, move: SetMove): boolean {
  const sets = day.exercises.filter((set) => !isFailedSet(set))
  const isListed = ({ id }: { id: string }) => move.exerciseIds.includes(id)
  const ofInstance = sets.filter((set) => set.sourceExerciseInstanceId === move.sourceExerciseInstanceId)
  const unmoved = ofInstance.filter((set) => set.drillId === move.sourceDrillId)
  const moved = ofInstance.filter((set) => set.drillId === move.targetDrillId && isListed(set))
  if (!unmoved.every(isListed) || unmoved.length + moved.length !== move.exerciseIds.length) return false
  return unmoved.length === 0 || sets.every((set) => set.drillId !== move.targetDrillId || isListed(set))
}

/**
 * Moves the logged sets of one planned exercise to another drill, and lets the plan follow.
 * Null when the day doesn't fit the request. Throws for a program's drill without a strength prescription.
 */
export function moveSetsToDrill(day: TrainingDay, request: SetMove, target: DrillRecord): MovedDay | null {
  const { sourceDrillId, targetDrillId } = request
  const movedIds = distinct(request.exerciseIds.map(String)).sort()
  const move = { ...request, exerciseIds: movedIds, sourceExerciseInstanceId: request.sourceExerciseInstanceId.trim() }
  const areTwoDrills = sourceDrillId > 0 && targetDrillId > 0 && sourceDrillId !== targetDrillId
  if (!areTwoDrills || !isUnitId(target.unitId) || !move.sourceExerciseInstanceId || movedIds.length === 0) return null
  if (!namesWholeInstance(day, move)) return null

  const sets = day.exercises.map((set) => (movedIds.includes(set.id) ? { ...set, drillId: targetDrillId } : set))
  const exercises = renumberDrillSets(renumberDrillSets(sets, sourceDrillId), targetDrillId)
  const plan = planAfterDrillMove({ ...day, exercises }, { ...move, targetDrill: target })
  return plan && { movedIds, changes: { ...plan, exercises } }
}
