import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import {
  type CheckedSetPayload,
  checkSetChange,
  type SetChangeRequest,
  type SetChanges,
} from '@/domain/sets/set-change'
import type { TrainingDay } from '@/domain/training-days/training-day'

interface LocalSetMutation<Payload> extends Omit<SetChangeRequest<Payload>, 'day' | 'drill'> {
  day: TrainingDay | null | undefined
  drill: DrillRecord | null | undefined
}

/** The payload to queue for a new or edited set of an open day; null when the change is refused. */
export function checkLocalSetMutation<Payload extends AddExerciseRequest | SetChanges>(
  mutation: LocalSetMutation<Payload>,
): CheckedSetPayload<Payload> | null {
  const { operation, day, drill } = mutation
  if (!day || day.closedAt || !drill) return null
  const check = checkSetChange({ ...mutation, day, drill })
  if (check.ok) return check.payload
  if (check.errors.length > 0) {
    const details = { operation, dayId: day.dayId, drillId: drill.id, errors: check.errors }
    console.warn('[TrainingLogStore] rejected invalid local exercise mutation', details)
  }
  return null
}
