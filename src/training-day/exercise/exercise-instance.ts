import { distinct } from '@/domain/basics/lists'
import type { PlannedExerciseIdentity } from '@/domain/plans/planned-exercise-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'

export type PlannedListDay = Pick<
  TrainingDay,
  'sessionMode' | 'activeProgramSession' | 'activeTemplateSession' | 'freeSessionExerciseSegments'
>

/** The exercises of the one plan that the day follows. */
export function plannedListOf(day: PlannedListDay | null): readonly PlannedExerciseIdentity[] {
  if (day?.sessionMode === 'program') return day.activeProgramSession?.exercises ?? []
  if (day?.sessionMode === 'template') return day.activeTemplateSession?.exercises ?? []
  return day?.freeSessionExerciseSegments ?? []
}

/** The exercise instance that a drill stands for on the day: its plan's, else the only one that its sets name. */
export function variantMoveSource(
  day: PlannedListDay | null,
  drillId: number | null,
  activeSets: readonly LoggedSet[],
): string | null {
  const entries = plannedListOf(day).filter((entry) => entry.drillId === drillId)
  const isGuided = day?.sessionMode === 'program' || day?.sessionMode === 'template'
  const planned = entries.at(isGuided ? 0 : -1)?.sourceExerciseInstanceId.trim()
  if (planned) return planned
  const named = distinct(activeSets.flatMap((set) => set.sourceExerciseInstanceId?.trim() || []))
  return named.length === 1 ? (named[0] ?? null) : null
}

/** Without an instance, all of them. */
export function setsOfInstance(sets: readonly LoggedSet[], instanceId: string | null): LoggedSet[] {
  return sets.filter((set) => instanceId === null || set.sourceExerciseInstanceId === instanceId)
}
