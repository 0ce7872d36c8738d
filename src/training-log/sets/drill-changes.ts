import { isPositiveSafeInteger, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { plannedSetsLeft } from '@/domain/training-days/program-day-completion'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isUnitId } from '@/domain/units/tracking-types'
import {
  continueWithOtherDrill,
  type DrillContinuationOutcome,
  replaceUnstartedDrill,
} from '@/planning/day-plans/day-drill-switch'
import { type DayPlan, dayWithoutDrill } from '@/planning/day-plans/day-plan'
import { withEarlierTargets } from '@/planning/day-plans/earlier-targets'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { firstDayId } from '@/services/day-ids'
import { useLanguageStore } from '@/services/language/language-store'
import { applyDayPatch } from '../store/day-edits'
import { type DayIdInput, getDayById } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { askedWorkSetCount, forgetOwnWorkSetCounts, withOwnSetCounts } from '../store/typed-sets'
import { recomputeDayMuscleScores } from './day-scores'
import { labelledDrill } from './labelled-drill'
import { presentSessionOf } from './present-session'
import { dismissPossibleRecords } from './record-notice'

// These change the device's copy alone; the caller sends the plan, and the deletes of the sets.

const replacedDrillsKey = 'replaced-drills'

/** The day as it was when a drill gave way before its first set, by the drill's id. Kept for one day at a time. */
function copiesBeforeReplacement({ dayId }: TrainingDay): Record<string, unknown> {
  const stored = recordOrEmpty(loadLocalCacheJson(replacedDrillsKey))
  return stored.dayId === firstDayId(dayId) ? recordOrEmpty(stored.copies) : {}
}

/**
 * The plan with what it asked of a drill that has lost its place, and now takes its sets up again. Another phone has no copy of
 * that, and neither has one whose sets were moved to another drill, but the program still knows its load.
 */
function withFormerTargets(
  { days }: TrainingLogState,
  day: TrainingDay,
  plan: Partial<DayPlan>,
  drillId: number,
): Partial<DayPlan> {
  const changed = { ...day, ...plan }
  const earlier = copiesBeforeReplacement(day)[drillId]
  if (earlier) return { ...plan, ...withEarlierTargets(changed, drillId, normalizeTrainingDay(earlier)) }
  const activeProgramSession = presentSessionOf(changed, days)
  return activeProgramSession ? { ...plan, activeProgramSession } : plan
}

function areTwoDrills(oldId: number, newId: number): boolean {
  return isPositiveSafeInteger(oldId) && isPositiveSafeInteger(newId) && oldId !== newId
}

/**
 * True when the day changed. A drill that gave way and now comes back is planned as before. Throws when a program's
 * exercise would get a drill without a strength prescription.
 */
export function replaceUnstartedDayDrillLocally(
  state: TrainingLogState,
  dayId: DayIdInput,
  oldDrillId: number,
  newDrillId: number,
): boolean {
  const day = getDayById(state, dayId)
  if (!day || !areTwoDrills(oldDrillId, newDrillId)) return false
  const plan = replaceUnstartedDrill(day, oldDrillId, labelledDrill(newDrillId, useLanguageStore().drillLanguage))
  if (!plan) return false
  applyDayPatch(state, dayId, withFormerTargets(state, day, plan, newDrillId))
  const ownCopies = { ...copiesBeforeReplacement(day), [oldDrillId]: { ...day, exercises: [] } }
  saveLocalCacheJson(replacedDrillsKey, { dayId: firstDayId(day.dayId), copies: ownCopies })
  return true
}

/** Planned sets that the lifter has taken away don't come back with the next drill. */
function withoutSetsTakenAway(day: TrainingDay, drillId: number): TrainingDay {
  const { activeProgramSession: program, activeTemplateSession: template } = day
  const withOwnCount = <Exercise extends PlannedExerciseInstance>(exercise: Exercise): Exercise => {
    if (exercise.drillId !== drillId) return exercise
    const [own = exercise] = withOwnSetCounts([exercise], day)
    return plannedSetsLeft(own, day.exercises) > 0 ? own : exercise
  }
  return {
    ...day,
    activeProgramSession: program && { ...program, exercises: program.exercises.map(withOwnCount) },
    activeTemplateSession: template && { ...template, exercises: template.exercises.map(withOwnCount) },
  }
}

export function continueDayDrillLocally(
  state: TrainingLogState,
  dayId: DayIdInput,
  oldDrillId: number,
  newDrillId: number,
): DrillContinuationOutcome | null {
  const day = getDayById(state, dayId)
  const { drill, ...next } = labelledDrill(newDrillId)
  if (!day || day.closedAt || !areTwoDrills(oldDrillId, newDrillId) || !drill || !isUnitId(drill.unitId)) return null
  const now = new Date().toISOString()
  const old = { ...labelledDrill(oldDrillId), askedSetCount: askedWorkSetCount(day, oldDrillId) }
  const continuation = continueWithOtherDrill(withoutSetsTakenAway(day, oldDrillId), old, { ...next, drill }, now)
  if (continuation) applyDayPatch(state, dayId, withFormerTargets(state, day, continuation.plan, newDrillId))
  if (continuation?.outcome === 'continued') forgetOwnWorkSetCounts(day, [oldDrillId, newDrillId])
  return continuation?.outcome ?? null
}

export function removeDrillLocally(
  state: TrainingLogState,
  dayId: DayIdInput,
  drillId: number,
): { removedExerciseIds: string[]; nextDay: TrainingDay | null } {
  const day = getDayById(state, dayId)
  const patch = day && dayWithoutDrill(day, drillId)
  if (!day || !patch) return { removedExerciseIds: [], nextDay: day }
  const removedExerciseIds = day.exercises.filter((set) => set.drillId === drillId).map((set) => set.id)
  dismissPossibleRecords(removedExerciseIds)
  applyDayPatch(state, dayId, patch)
  return { removedExerciseIds, nextDay: recomputeDayMuscleScores(state, day.dayId) }
}
