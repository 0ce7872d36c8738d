import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet, wasSetRefused } from '@/domain/sets/optimistic-sync'
import { type PlannedListDay, plannedListOf, setsOfInstance } from '../exercise-instance'
import { isSameVariantTarget } from './same-variant'

/** The other drills of the same family that are done with the same equipment. */
export function siblingVariantsOf(
  drill: DrillRecord,
  drills: readonly DrillRecord[],
  isHidden: (drillId: number) => boolean,
): DrillRecord[] {
  if (!drill.groupId) return []
  const equipmentKey = primaryEquipmentKey(drill)
  return drills.filter(
    (other) =>
      other.id !== drill.id &&
      other.groupId === drill.groupId &&
      primaryEquipmentKey(other) === equipmentKey &&
      !isHidden(other.id),
  )
}

export interface SetMove {
  day: (PlannedListDay & { exercises: readonly LoggedSet[] }) | null
  drill: DrillRecord | null
  target: DrillRecord | null
  instanceId: string | null
}

export type SetMoveVerdict = 'allowed' | 'target_used' | 'unavailable'

/** Whether the logged sets of an exercise may be recorded under another variant instead. */
export function judgeSetMove({ day, drill, target, instanceId }: SetMove): SetMoveVerdict {
  if (!day || !drill || !target || instanceId === null) return 'unavailable'
  const onDay = [...day.exercises.filter((set) => !isFailedSet(set)), ...plannedListOf(day)]
  if (onDay.some((entry) => entry.drillId === target.id && entry.sourceExerciseInstanceId !== instanceId))
    return 'target_used'
  const sets = setsOfInstance(day.exercises, instanceId).filter((set) => set.drillId === drill.id)
  return sets.length > 0 && !sets.some(wasSetRefused) && isSameVariantTarget(drill, target) ? 'allowed' : 'unavailable'
}
