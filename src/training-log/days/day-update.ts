import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { latestText } from '@/domain/basics/lists'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import { buildDayUpdatePatch, isContentOnlyUpdate, type UpdateMoment } from '@/domain/training-days/day-update-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { LoadValue } from '@/domain/units/load-value'
import { useBodyMetricsStore } from '../health/body-metrics-store'
import { giveProfileNewestWeight } from '../health/newest-weighing'
import { queuePendingDayUpdate } from '../queues/queue-day-changes'
import { resetTimer } from '../rest/rest-timer'
import { recomputeDayMuscleScores } from '../sets/day-scores'
import { applyDayPatch, type DayPatch, replaceDay } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { reapplyQueuedTraining } from '../store/queue-overlays'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { checkDayUpdate } from './day-update-checks'
import { setAtOwnWeight } from './own-weight'

export interface DayUpdateResult {
  success: true
  dayId: string
  ownWeight: LoadValue | null
  /** The revision that the update is based on. */
  revision: number
}

function presentMoment(state: TrainingLogState): UpdateMoment {
  return { now: new Date().toISOString(), timeZone: timeZoneOrDefault(state.userProfile?.timeZone) }
}

/** Nobody is active in a day because its update still waits: a workout that was left open would never end by itself. */
function replayMoment(state: TrainingLogState, day: TrainingDay, queuedAtMs: number): UpdateMoment {
  const now = latestText([day.lastActivityAt, new Date(queuedAtMs).toISOString()]) ?? day.lastActivityAt
  return { ...presentMoment(state), now, isReplay: true }
}

/** The day's sets at its new date and own weight; null when neither changes. */
function setsFollowing(day: TrainingDay, { date = day.date, ownWeight }: DayPatch): LoggedSet[] | null {
  if (date === day.date && !ownWeight) return null
  return day.exercises.map((set) => {
    const moved = date === day.date ? set : { ...set, date }
    return ownWeight ? setAtOwnWeight(moved, ownWeight) : moved
  })
}

/** A workout's weighing takes its time from the workout, so moving the start can make it the newest, or no longer. */
function followWeighingOf(dayId: string): void {
  const bodyMetrics = useBodyMetricsStore()
  const hasWeighing = bodyMetrics.entriesForMetric('bodyweight').some((entry) => entry.contextDayId === dayId)
  if (hasWeighing) giveProfileNewestWeight(bodyMetrics)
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
  if (isContentOnlyUpdate(update)) return replaceDay(state, day.dayId, patch, { historyChanged: false })

  const exercises = setsFollowing(day, patch)
  applyDayPatch(state, day.dayId, exercises ? { ...patch, exercises } : patch)
  if (update.bodyweightRegistration || patch.startedAt) followWeighingOf(day.dayId)
  if (patch.ownWeight) {
    recomputeDayMuscleScores(state, day.dayId)
    refreshLocalDrillInsights(
      state,
      day.exercises.map((set) => set.drillId),
    )
  }
  return getDayById(state, day.dayId)
}

/**
 * An update that could not be stored was in the queue during its write, and a reply may have laid it over the day then.
 * Its fields get back what they were. The reply may have had news of them, so the day counts as old, to be read again.
 */
function undoRefusedUpdate(state: TrainingLogState, before: TrainingDay, update: DayUpdatePayload): void {
  const day = getDayById(state, before.dayId)
  const { lastActivityAt, ...changed } = buildDayUpdatePatch(before, update, presentMoment(state)) ?? {}
  if (!day || day === before) return
  const fields = Object.keys(changed)
  const former: DayPatch = Object.fromEntries(Object.entries(before).filter(([field]) => fields.includes(field)))
  const exercises = setsFollowing(day, former) ?? day.exercises
  applyDayPatch(state, day.dayId, { ...former, exercises, detailRevision: 0 })
  recomputeDayMuscleScores(state, day.dayId)
  reapplyQueuedTraining(state)
}

/** Checks, queues, and only then changes the day: an update that can't be stored changes nothing. */
export async function apiUpdateDay(state: TrainingLogState, request: DayUpdatePayload): Promise<DayUpdateResult> {
  const day = getDayById(state, request.dayId)
  const dayId = day?.dayId ?? String(request.dayId)
  // The answer about a set may have raised `revision` past changes of the day that this device has yet to read.
  const expectedRevision = request.expectedRevision ?? day?.fieldsRevision ?? day?.revision ?? 0
  const update = checkDayUpdate(day, { ...request, dayId, expectedRevision }, presentMoment(state))

  const isSameLog = captureLogGeneration(state)
  if (!(await queuePendingDayUpdate(state, update))) {
    if (day && isSameLog()) undoRefusedUpdate(state, day, update)
    throw new Error('Day update could not be stored locally')
  }
  if (isSameLog()) {
    applyDayUpdatePayload(state, update)
    if (update.entryMode === 'historical') resetTimer(state)
  }
  const { ownWeight = day?.ownWeight ?? null } = update
  return { success: true, dayId, ownWeight, revision: expectedRevision }
}
