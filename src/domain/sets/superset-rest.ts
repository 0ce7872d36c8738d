import type { DaySuperset } from '../plans/day-plan-types'
import { findSupersetForDrill, isSupersetRoundComplete } from '../plans/supersets'
import type { LoggedSet } from './logged-set'
import { isFailedSet } from './optimistic-sync'
import { isWarmupSet } from './rir-scale'

type RoundSet = Pick<LoggedSet, 'id' | 'drillId' | 'registered' | 'rir' | 'repetitions' | 'optimisticSyncStatus'>
type PlannedDrills = readonly { drillId: number }[]

/** The fields of a day that tell which drills are on it and which of them are paired. */
export interface SupersetDay {
  supersets?: DaySuperset[]
  exercises: readonly RoundSet[]
  pendingDrillIds?: readonly number[]
  activeProgramSession?: { exercises: PlannedDrills } | null
  activeTemplateSession?: { exercises: PlannedDrills } | null
  freeSessionExerciseSegments?: PlannedDrills
}

function drillIdsOnDay(day: SupersetDay): Set<number> {
  const entries = [
    ...day.exercises.filter((set) => !isFailedSet(set)),
    ...(day.activeProgramSession?.exercises ?? []),
    ...(day.activeTemplateSession?.exercises ?? []),
    ...(day.freeSessionExerciseSegments ?? []),
  ]
  return new Set([...(day.pendingDrillIds ?? []), ...entries.map((entry) => entry.drillId)])
}

/** The drill's superset, as long as both of its drills are still on the day. */
export function findDaySuperset(day: SupersetDay | null | undefined, drillId: number): DaySuperset | null {
  const superset = day && findSupersetForDrill(day.supersets, drillId)
  if (!superset) return null
  const onDay = drillIdsOnDay(day)
  return superset.drillIds.every((id) => onDay.has(id)) ? superset : null
}

/** False only in the middle of a superset round, where the partner drill comes first. */
export function shouldRestAfterSet(day: SupersetDay, set: RoundSet): boolean {
  const superset = findDaySuperset(day, set.drillId)
  if (!superset) return true
  const sets = day.exercises.map((each) => ({
    id: each.id,
    drillId: each.drillId,
    registered: each.registered ?? '',
    warmup: isWarmupSet(each),
    failed: isFailedSet(each),
  }))
  return isSupersetRoundComplete(superset, sets, set.id)
}

export function isPerformedWorkSet(set: RoundSet): boolean {
  return !isWarmupSet(set) && !isFailedSet(set)
}

/** Whether a rest that was started for `setId` can still count from this set. */
export function isRestAnchorSet(set: RoundSet | null | undefined, setId: string | null | undefined): boolean {
  return !!set && set.id === setId && isPerformedWorkSet(set)
}

/** Whether the rest after this set is one between the rounds of a running superset. */
export function closesSupersetRound(day: SupersetDay, set: RoundSet): boolean {
  const superset = findDaySuperset(day, set.drillId)
  if (!superset || superset.finishedDrillIds.length > 0 || !isPerformedWorkSet(set)) return false
  return (set.registered ?? '') >= superset.createdAt && shouldRestAfterSet(day, set)
}
