import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import { textOrNull } from '@/domain/basics/unknown-values'
import { withOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type MovedDay, moveSetsToDrill } from '@/planning/day-plans/move-sets-to-drill'
import { labelledDrill } from './labelled-drill'

/** What a move makes of an open day, with the moved sets waiting for the backend; null when it doesn't fit. */
export function pendingMoveOf(day: TrainingDay | null, move: ChangeDrillRequest, atMs: number): MovedDay | null {
  const { drill, label } = labelledDrill(move.targetDrillId)
  if (!day || day.closedAt || !drill) return null
  const moved = moveSetsToDrill(day, { ...move, targetDrillLabel: textOrNull(move.targetDrillLabel) ?? label }, drill)
  if (!moved) return null
  const exercises = moved.changes.exercises.map((set) =>
    moved.movedIds.includes(set.id)
      ? withOptimisticSyncStatus({ ...set, personalRecord: null }, 'pending', { updatedAtMs: atMs })
      : set,
  )
  return { ...moved, changes: { ...moved.changes, exercises } }
}
