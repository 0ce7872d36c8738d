import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { latestText } from '@/domain/basics/lists'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import { buildDayUpdatePatch, isContentOnlyUpdate, type UpdateMoment } from '@/domain/training-days/day-update-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { giveProfileNewestWeight } from '../profile/apply-profile'
import { recomputeDayMuscleScores } from '../sets/day-scores'
import { setAtOwnWeight } from '../sets/own-weight'
import { applyDayPatch, type DayPatch } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import type { TrainingLogState } from '../store/training-log-state'
import { overlayTrainingBodyweights } from './training-bodyweights'

export function presentMoment(state: TrainingLogState): UpdateMoment {
  return { now: new Date().toISOString(), timeZone: timeZoneOrDefault(state.userProfile?.timeZone) }
}

/** Nobody is active in a day because its update still waits: a workout that was left open would never end by itself. */
function replayMoment(state: TrainingLogState, day: TrainingDay, queuedAtMs: number): UpdateMoment {
  const now = latestText([day.lastActivityAt, new Date(queuedAtMs).toISOString()]) ?? day.lastActivityAt
  return { ...presentMoment(state), now, isReplay: true }
}

/** The day's sets at its new date and own weight; null when neither changes. */
export function setsFollowing(day: TrainingDay, { date = day.date, ownWeight }: DayPatch): LoggedSet[] | null {
  if (date === day.date && !ownWeight) return null
  return day.exercises.map((set) => {
    const moved = date === day.date ? set : { ...set, date }
    return ownWeight ? setAtOwnWeight(moved, ownWeight) : moved
  })
}

/** Applies the patch, and what the day's sets, scores and statistics make of its date and own weight. */
export function patchWeighedDay(state: TrainingLogState, dayId: string, patch: DayPatch): void {
  const day = getDayById(state, dayId)
  const exercises = day && setsFollowing(day, patch)
  applyDayPatch(state, dayId, exercises ? { ...patch, exercises } : patch)
  if (!day || !patch.ownWeight) return
  recomputeDayMuscleScores(state, dayId)
  refreshLocalDrillInsights(
    state,
    day.exercises.map((set) => set.drillId),
  )
}

/** A workout's weighing takes its time from the workout, so moving the start can make it the newest, or no longer. */
function followWeighingOf(state: TrainingLogState, dayId: string): void {
  const entries = state.bodyMetrics.filter(({ metricKey }) => metricKey === 'bodyweight')
  const bodyweights = overlayTrainingBodyweights(entries, state.pendingDayMutations, state.dayById)
  if (bodyweights.some((entry) => entry.contextDayId === dayId)) giveProfileNewestWeight(state, bodyweights)
}

/**
 * Changes the day on the device alone; null when nothing was applied. With `queuedAtMs` it is the replay of an unsent
 * update, which never reopens a closed day.
 */
export function applyDayUpdatePayload(
  state: TrainingLogState,
  update: DayUpdatePayload,
  queuedAtMs?: number,
): TrainingDay | null {
  const day = getDayById(state, update.dayId)
  if (!day) return null
  const moment = queuedAtMs === undefined ? presentMoment(state) : replayMoment(state, day, queuedAtMs)
  const patch = buildDayUpdatePatch(day, update, moment)
  if (!patch) return null
  if (isContentOnlyUpdate(update)) return applyDayPatch(state, day.dayId, patch, { historyChanged: false })

  patchWeighedDay(state, day.dayId, patch)
  if (update.bodyweightRegistration || patch.startedAt) followWeighingOf(state, day.dayId)
  return getDayById(state, day.dayId)
}
