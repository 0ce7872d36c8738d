import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { FreeSessionSegment, PlannedExerciseIdentity } from '@/domain/plans/planned-exercise-types'
import { replaceSupersetDrill } from '@/domain/plans/supersets'
import type { TrainingDay } from '@/domain/training-days/training-day'
import {
  type ReplaceDrillInput,
  replaceFreeSegmentDrill,
  replaceProgramSessionDrill,
  replaceTemplateSessionDrill,
} from './drill-replacement'
import { openFreeSegment } from './open-free-segment'
import type { PlannedExerciseSwapResult } from './planned-exercise-edits'

export interface DrillMove
  extends Pick<ChangeDrillRequest, 'sourceExerciseInstanceId' | 'sourceDrillId' | 'targetDrillLabel'> {
  targetDrill: DrillRecord
}

type DayPlan = Partial<
  Pick<TrainingDay, 'activeProgramSession' | 'activeTemplateSession' | 'freeSessionExerciseSegments'>
>

function findInstance<Exercise extends PlannedExerciseIdentity>(exercises: Exercise[], move: DrillMove) {
  return exercises.find((exercise) => exercise.sourceExerciseInstanceId === move.sourceExerciseInstanceId)
}

function retargeted<Exercise extends PlannedExerciseIdentity>(
  exercises: Exercise[],
  move: DrillMove,
  replace: (input: ReplaceDrillInput<Exercise>) => PlannedExerciseSwapResult<Exercise>,
): Exercise[] | null {
  if (findInstance(exercises, move)?.drillId === move.targetDrill.id) return exercises
  const result = replace({
    ...move,
    exercises,
    replacementDrill: move.targetDrill,
    replacementLabel: move.targetDrillLabel,
  })
  return result.ok ? result.exercises : null
}

/** A drill that was logged freely has no segment until its sets move. */
function firstSegmentOf(day: TrainingDay, move: DrillMove): FreeSessionSegment {
  return openFreeSegment(day, {
    sourceExerciseInstanceId: move.sourceExerciseInstanceId,
    plannedDrillId: move.sourceDrillId,
    drillId: move.targetDrill.id,
    drillLabel: move.targetDrillLabel,
    unitId: move.targetDrill.unitId,
  })
}

function movedSegments(day: TrainingDay, move: DrillMove): FreeSessionSegment[] | null {
  const segments = day.freeSessionExerciseSegments
  if (findInstance(segments, move)) return retargeted(segments, move, replaceFreeSegmentDrill)
  const isTaken = segments.some((segment) => segment.drillId === move.targetDrill.id)
  return isTaken ? null : [...segments, firstSegmentOf(day, move)]
}

function movedPlan(day: TrainingDay, move: DrillMove): DayPlan | null {
  const { sessionMode, activeProgramSession, activeTemplateSession } = day
  const planned = [...(activeProgramSession?.exercises ?? []), ...(activeTemplateSession?.exercises ?? [])]
  const isBesidePlan = sessionMode !== 'free' && !findInstance(planned, move)
  if (isBesidePlan) return planned.some(({ drillId }) => drillId === move.targetDrill.id) ? null : {}
  if (sessionMode === 'program' && activeProgramSession) {
    const exercises = retargeted(activeProgramSession.exercises, move, replaceProgramSessionDrill)
    return exercises && { activeProgramSession: { ...activeProgramSession, exercises } }
  }
  if (sessionMode === 'template' && activeTemplateSession) {
    const exercises = retargeted(activeTemplateSession.exercises, move, replaceTemplateSessionDrill)
    return exercises && { activeTemplateSession: { ...activeTemplateSession, exercises } }
  }
  const segments = sessionMode === 'free' ? movedSegments(day, move) : null
  return segments && { freeSessionExerciseSegments: segments }
}

/**
 * The fields of a day that follow when the sets of one planned exercise turn out to belong to another drill.
 * `day` holds the sets as they are after the move. Null when the plan can't follow; a repeated move changes nothing.
 * Throws when a program's exercise would get a drill without a strength prescription.
 */
export function planAfterDrillMove(
  day: TrainingDay,
  move: DrillMove,
): (DayPlan & Pick<TrainingDay, 'pendingDrillIds' | 'supersets'>) | null {
  const plan = movedPlan(day, move)
  if (!plan) return null
  const { sourceDrillId, targetDrill } = move
  const after = { ...day, ...plan }
  const isSourceUsed = [
    ...after.exercises,
    ...(after.activeProgramSession?.exercises ?? []),
    ...(after.activeTemplateSession?.exercises ?? []),
    ...after.freeSessionExerciseSegments,
  ].some((row) => row.drillId === sourceDrillId)
  return {
    ...plan,
    pendingDrillIds: day.pendingDrillIds.filter(
      (id) => id !== targetDrill.id && (isSourceUsed || id !== sourceDrillId),
    ),
    supersets: isSourceUsed ? day.supersets : replaceSupersetDrill(day.supersets, sourceDrillId, targetDrill.id),
  }
}
