import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import type { SetType } from '@/domain/sets/rest-after-set'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import { deriveSessionMode } from '@/domain/training-days/session-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useLanguageStore } from '@/services/language/language-store'
import { withOwnSetCounts } from '../store/typed-sets'

/** The drill's name in the drill language; null when it has none. */
export function localizedDrillName(drill: DrillRecord | null | undefined): string | null {
  return (drill && groupedDisplayName(drill, useLanguageStore().drillLanguage)) || null
}

/** The drill's name while the plan, or the lifter who wants fewer, has more sets of it to do. `day` is the day before the new set. */
export function nextGuidedDrillLabel(next: {
  day: TrainingDay | null | undefined
  drill: DrillRecord | null | undefined
  drillId: number
  /** Null when the new set is of another drill. */
  upcomingSetType: SetType | null
}): string | null {
  const { day, drill, drillId, upcomingSetType } = next
  if (!day) return null
  const sessions = { program: day.activeProgramSession, template: day.activeTemplateSession, free: null }
  const exercises: PlannedExerciseInstance[] = sessions[deriveSessionMode(day)]?.exercises ?? []
  const planned = withOwnSetCounts(exercises, day).find((exercise) => exercise.drillId === drillId)
  const workSets = listWorkOfPlan(day.exercises).filter((set) => set.drillId === drillId)
  const done = workSets.length + (upcomingSetType === 'work' ? 1 : 0)
  const due = planned ? planned.sets - planned.carriedCompletedWorkSetCount : 0
  return due > done ? localizedDrillName(drill) : null
}
