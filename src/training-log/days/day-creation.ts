import type { ProgramStartPayload, TemplateStartPayload } from '@/domain/plans/plan-request-types'
import { defaultTrainingGuidance } from '@/domain/plans/training-guidance'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import { isDraftWithoutSets } from '@/domain/training-days/active-workout-policy'
import { createLocalTrainingDay } from '@/domain/training-days/create-local-training-day'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { DayCreatePayload, TrainingDay } from '@/domain/training-days/training-day'
import { roundedOwnWeight } from '@/domain/units/body-weight'
import { readLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'
import { firstDayId } from '@/services/day-ids'
import { buildEquipmentProfileSnapshot } from '../getters/equipment-getters'
import { coalesceDayCreateReplacingDrafts, type DayStart, findDayMutation } from '../queues/coalescing/coalesce-days'
import { putDay } from '../store/day-list'
import type { TrainingLogState } from '../store/training-log-state'
import { removeDayLocally } from './day-removal'
import { replaceDayQueue } from './queue-day-changes'

/** Null when the payload describes no day. Throws for impossible times or an impossible weight. */
function buildLocalDay(state: TrainingLogState, payload: DayCreatePayload): TrainingDay | null {
  const snapshot = buildEquipmentProfileSnapshot(state, payload.equipmentProfileId, payload.registeredAt)
  const day = createLocalTrainingDay(payload, snapshot, timeZoneOrDefault(state.userProfile?.timeZone))
  return day && normalizeTrainingDay(day)
}

const lastMadeKey = 'last-day-made-here'

/** Also after the death of the app. */
export const isLastDayMadeHere = (dayId: string): boolean => readLocalCacheValue(lastMadeKey) === firstDayId(dayId)

function installLocalDay(state: TrainingLogState, day: TrainingDay): TrainingDay {
  writeLocalCacheValue(lastMadeKey, firstDayId(day.dayId))
  if (!state.dayById.has(day.dayId)) putDay(state, day)
  return day
}

/** Builds the day of a queued create and puts it into the replica, unless that holds it already. */
export function materializePendingDayCreate(state: TrainingLogState, payload: DayCreatePayload): TrainingDay | null {
  const day = buildLocalDay(state, payload)
  return day && installLocalDay(state, day)
}

/** A day with sets is never replaced. */
function draftsReplacedBy(state: TrainingLogState, { dayId, entryMode }: DayCreatePayload): TrainingDay[] {
  if (entryMode === 'historical') return []
  return state.days.filter((day) => day.dayId !== dayId && isDraftWithoutSets(day))
}

/**
 * Starts a day on the device; a live one takes the place of the open live drafts. The day is made and
 * checked first: when this gives null or throws, nothing is queued and the drafts are still there.
 */
function queuePendingDayCreateReplacingLiveDraft(
  state: TrainingLogState,
  request: DayCreatePayload,
  start?: DayStart,
): TrainingDay | null {
  const ownWeight = roundedOwnWeight(request.ownWeight)
  if (!ownWeight) return null
  const trainingGuidance =
    request.trainingGuidance ?? defaultTrainingGuidance(request, state.userProfile?.defaultFreeTrainingMode)
  const payload = { ...request, ownWeight, trainingGuidance }

  const drafts = draftsReplacedBy(state, payload)
  const queue = coalesceDayCreateReplacingDrafts(state.pendingDayMutations, payload, drafts, start)
  const create = findDayMutation(queue, payload.dayId, 'create')
  const day = create && buildLocalDay(state, create.payload)
  if (!day) return null

  replaceDayQueue(state, queue)
  for (const draft of drafts) removeDayLocally(state, draft.dayId)
  return installLocalDay(state, day)
}

export function queuePendingDayCreate(state: TrainingLogState, payload: DayCreatePayload): TrainingDay | null {
  return queuePendingDayCreateReplacingLiveDraft(state, payload)
}

export function queuePendingProgramDayCreate(
  state: TrainingLogState,
  payload: DayCreatePayload,
  start: ProgramStartPayload,
): TrainingDay | null {
  return queuePendingDayCreateReplacingLiveDraft(state, payload, { kind: 'program', payload: start })
}

export function queuePendingTemplateDayCreate(
  state: TrainingLogState,
  payload: DayCreatePayload,
  start: TemplateStartPayload,
): TrainingDay | null {
  return queuePendingDayCreateReplacingLiveDraft(state, payload, { kind: 'template', payload: start })
}
