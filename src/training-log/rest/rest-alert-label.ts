import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import type { SetType } from '@/domain/sets/rest-after-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { deriveSessionMode } from '@/domain/training-days/session-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useLanguageStore } from '@/services/language/language-store'

/** The drill's name in the drill language; null when it has none. */
export function localizedDrillName(drill: DrillRecord | null | undefined): string | null {
  return (drill && groupedDisplayName(drill, useLanguageStore().drillLanguage)) || null
}

/** The drill's name while the plan has more sets of it. `day` is the day before the new set. */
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
  const planned = sessions[deriveSessionMode(day)]?.exercises.find((exercise) => exercise.drillId === drillId)
  const workSets = day.exercises.filter((set) => set.drillId === drillId && !isWarmupSet(set))
  const done = workSets.length + (upcomingSetType === 'work' ? 1 : 0)
  const due = planned ? planned.sets - planned.carriedCompletedWorkSetCount : 0
  return due > done ? localizedDrillName(drill) : null
}
