import { hasLocalDayContent } from '@/domain/training-days/day-content'
import { isClientDayId } from '@/domain/training-days/day-fields'
import { readContentRevision } from '@/domain/training-days/record-revisions'
import { type DayRevisionIndex, listStaleDayIds } from '@/domain/training-days/stale-days'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { presentDayId } from '@/services/day-ids'
import { targetDayIdOf } from '../queues/queue-entries'
import { isRefusedSet } from '../queues/unsent-changes'
import type { TrainingLogState } from './training-log-state'

/** A day id as a route or an older record may hold it: ids are compared as text. */
export type DayIdInput = string | number | null | undefined

export function getDayById(state: TrainingLogState, dayId: DayIdInput): TrainingDay | null {
  if (dayId === null || dayId === undefined) return null
  const id = String(dayId)
  // Work that began before the backend renamed the day still knows it by its first id.
  const day = state.dayById.get(id) ?? state.dayById.get(presentDayId(id))
  if (!day) return null
  // Read, so that the caller also hears of a change made in place.
  readContentRevision(day)
  return day
}

/** The days of the account, but for those that wait for their deletion; null while the backend has not listed them. */
function listAccountDays({ offlineDayRevisions, pendingDayMutations }: TrainingLogState): DayRevisionIndex | null {
  const deletedIds = dayIdsWithQueuedDelete({ pendingDayMutations })
  if (!offlineDayRevisions || deletedIds.size === 0) return offlineDayRevisions
  return Object.fromEntries(Object.entries(offlineDayRevisions).filter(([dayId]) => !deletedIds.has(dayId)))
}

/** Whether the device holds every day of the account, be it without its sets. */
export function hasFullHistoryLoaded(state: TrainingLogState): boolean {
  const days = listAccountDays(state)
  return days !== null && Object.keys(days).every((dayId) => state.dayById.has(dayId))
}

/** Whether the device holds every day of the account with its sets. */
export function isHistoryComplete(state: TrainingLogState): boolean {
  const days = listAccountDays(state)
  return days !== null && listStaleDayIds(days, (dayId) => state.dayById.get(dayId)).length === 0
}

/** The day that the route names. */
export function routedDay(state: TrainingLogState): TrainingDay | null {
  return getDayById(state, state.routeContext.dayId)
}

function dayAtOffset(state: TrainingLogState, dayId: DayIdInput, offset: number): TrainingDay | null {
  const day = getDayById(state, dayId)
  return day && (state.days[state.days.indexOf(day) + offset] ?? null)
}

/** The next older day. */
export function getPrevDayById(state: TrainingLogState, dayId: DayIdInput): TrainingDay | null {
  return dayAtOffset(state, dayId, 1)
}

/** The next newer day. */
export function getNextDayById(state: TrainingLogState, dayId: DayIdInput): TrainingDay | null {
  return dayAtOffset(state, dayId, -1)
}

/** The day was made on this device and the backend has not accepted it yet: no read may drop it. */
export function isProtectedDayId(state: TrainingLogState, dayId: DayIdInput): boolean {
  return state.pendingDayMutations.some((entry) => entry.kind === 'create' && entry.dayId === String(dayId))
}

/** Another device may have taken the day for empty, or the backend may have refused it. */
export function holdsRefusedSet(state: TrainingLogState, dayId: string): boolean {
  return state.pendingExerciseMutations.some((entry) => isRefusedSet(entry) && targetDayIdOf(entry) === dayId)
}

/** Whether a day stays although a read does not list it: it is protected, or the device's own day on screen. */
export function outlivesRefresh(state: TrainingLogState, day: TrainingDay): boolean {
  if (isProtectedDayId(state, day.dayId) || holdsRefusedSet(state, day.dayId)) return true
  return day.dayId === state.routeContext.dayId && isClientDayId(day.dayId) && hasLocalDayContent(day)
}

export function dayIdsWithQueuedDelete(state: Pick<TrainingLogState, 'pendingDayMutations'>): Set<string> {
  return new Set(state.pendingDayMutations.filter((entry) => entry.kind === 'delete').map((entry) => entry.dayId))
}
