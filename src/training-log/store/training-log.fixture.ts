/*
 * Builds training log states and queue entries from plain days and sets. A state starts with its
 * days installed and indexed, can then be given a route, and can be asked which days it holds. The
 * queue entries are only returned: none is put into a state here, so the caller has to do that.
 */
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { PendingDayCreate, PendingDrillList, PendingExerciseDelete } from '../queues/queue-entries'
import { installDays } from './day-list'
import { createTrainingLogState, type TrainingLogState } from './training-log-state'

/** A log that holds the days, in the given order, with its indexes built. */
export function logWith(...days: TrainingDay[]): TrainingLogState {
  const state = createTrainingLogState()
  installDays(state, days, 'build')
  return state
}

/**
 * Replaces the whole route object, because the state is only shallowly reactive and a change
 * inside it would go unnoticed. Leaving out the drill clears the earlier one.
 */
export function routeTo(state: TrainingLogState, dayId: string | null, drillId: number | null = null): void {
  state.routeContext = { ...state.routeContext, dayId, drillId }
}

const unsent = { queuedAtMs: 1, lastAttemptAtMs: null, attemptCount: 0 }

/** The queue entry that makes a day a protected one. */
export function queuedCreateOf({ dayId, date, entryMode, registered, ownWeight }: TrainingDay): PendingDayCreate {
  // The mutation id follows from the day id, so day d1 gives create-d1, and the same day gives the
  // same id again.
  const payload = { dayId, date, entryMode, registeredAt: registered, ownWeight, clientMutationId: `create-${dayId}` }
  return { ...unsent, kind: 'create', transport: 'day', dayId, payload }
}

export function queuedDeleteOf({ id, dayId, drillId }: LoggedSet): PendingExerciseDelete {
  return {
    ...unsent,
    kind: 'delete',
    exerciseId: id,
    dayId,
    drillId,
    clientMutationId: `delete-${id}`,
    state: 'pending',
    localSequence: 1,
    acknowledgedSourceMutationRevision: null,
    acknowledgedDayRevision: null,
  }
}

export function queuedFavorites(drillIds: number[]): PendingDrillList {
  return { ...unsent, kind: 'favoriteDrills', drillIds, clientMutationId: 'favorites' }
}

export function heldDayIds(state: TrainingLogState): string[] {
  return state.days.map((day) => day.dayId)
}
