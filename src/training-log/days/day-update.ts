import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { fieldsRevisionOf } from '@/domain/training-days/day-parts'
import { buildDayUpdatePatch } from '@/domain/training-days/day-update-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { LoadValue } from '@/domain/units/load-value'
import { endRestOf } from '../rest/rest-timer'
import { recomputeDayMuscleScores } from '../sets/day-scores'
import { applyDayPatch, type DayPatch } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { applyDayUpdatePayload, presentMoment, setsFollowing } from './apply-day-update'
import { followChangedWeighings } from './copied-weights'
import { checkDayUpdate } from './day-update-checks'
import { queuePendingDayUpdate } from './queue-day-changes'
import { reapplyQueuedTraining } from './queue-overlays'

export interface DayUpdateResult {
  success: true
  dayId: string
  ownWeight: LoadValue | null
  /** The revision that the update is based on. */
  revision: number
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
  const expectedRevision = request.expectedRevision ?? (day ? fieldsRevisionOf(day) : 0)
  const update = checkDayUpdate(day, { ...request, dayId, expectedRevision }, presentMoment(state))

  const isSameLog = captureLogGeneration(state)
  if (!(await queuePendingDayUpdate(state, update))) {
    if (day && isSameLog()) undoRefusedUpdate(state, day, update)
    throw new Error('Day update could not be stored locally')
  }
  if (isSameLog()) {
    applyDayUpdatePayload(state, update)
    if (update.bodyweightRegistration) followChangedWeighings(state)
    if (update.entryMode === 'historical') endRestOf(state, dayId)
  }
  const { ownWeight = day?.ownWeight ?? null } = update
  return { success: true, dayId, ownWeight, revision: expectedRevision }
}
