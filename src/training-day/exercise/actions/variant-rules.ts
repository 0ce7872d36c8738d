import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet, wasSetRefused } from '@/domain/sets/optimistic-sync'
import { canBePlannedFor, canGiveWayTo } from '@/planning/day-plans/day-drill-switch'
import type { PlannedDay } from '@/planning/day-plans/day-plan'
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

/** Those that an exercise can go on with. One with sets keeps its place, so it also leads on to those of the day. */
export function variantsToSwitchTo(
  variants: readonly DrillRecord[],
  { day, drill, hasSets }: { day: PlannedDay | null; drill: DrillRecord; hasSets: boolean },
): DrillRecord[] {
  return variants.filter(
    (variant) =>
      canBePlannedFor(day, drill.id, variant) && (hasSets || !day || canGiveWayTo(day, drill.id, variant.id)),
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
