import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isUnitId } from '@/domain/units/tracking-types'
import {
  continueWithOtherDrill,
  type DrillContinuationOutcome,
  replaceUnstartedDrill,
} from '@/planning/day-plans/day-drill-switch'
import { dayWithoutDrill } from '@/planning/day-plans/day-plan'
import { withEarlierTargets } from '@/planning/day-plans/earlier-targets'
import { firstDayId } from '@/services/day-ids'
import { useLanguageStore } from '@/services/language/language-store'
import { applyDayPatch } from '../store/day-edits'
import { type DayIdInput, getDayById } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { askedWorkSetCount, forgetOwnWorkSetCount } from '../store/typed-sets'
import { recomputeDayMuscleScores } from './day-scores'
import { labelledDrill } from './labelled-drill'
import { dismissPossibleRecords } from './record-notice'

// These change the device's copy alone; the caller sends the plan, and the deletes of the sets.

type LogGeneration = TrainingLogState['dayReadRequests']

/**
 * The days as they were when a drill gave way before its first set, by the ids of the day and the drill. The registry that
 * they are kept for is replaced when the log is reset, so a sign-out forgets them.
 */
const daysBeforeReplacement = new WeakMap<LogGeneration, Map<string, TrainingDay>>()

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
  const earlierDays = daysBeforeReplacement.get(state.dayReadRequests) ?? new Map<string, TrainingDay>()
  const keyOf = (drillId: number) => `${firstDayId(day.dayId)}:${drillId}`
  const earlier = earlierDays.get(keyOf(newDrillId))
  const targets = earlier && withEarlierTargets({ ...day, ...plan }, newDrillId, earlier)
  applyDayPatch(state, dayId, { ...plan, ...targets })
  daysBeforeReplacement.set(state.dayReadRequests, earlierDays.set(keyOf(oldDrillId), day))
  return true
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
  const continuation = continueWithOtherDrill(day, old, { ...next, drill }, now)
  if (continuation) applyDayPatch(state, dayId, continuation.plan)
  if (continuation?.outcome === 'continued') forgetOwnWorkSetCount(day, oldDrillId)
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
