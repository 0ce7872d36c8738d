/*
 * Reads and changes the favourite, hidden and never-suggested drills and the drill notes. A change
 * shows in the state at once and goes into the queue on the device; sending it is not done here.
 * Saving favourites, never-suggested drills or a note waits for the storing and, when that fails,
 * puts the former value back and throws. Hiding a drill returns immediately instead, without
 * waiting for the queue.
 */
import { toAscendingIds } from '@/domain/basics/id-lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { normalizeDrillIds, normalizeDrillNote } from '../queues/coalescing/coalesce-settings'
import {
  queuePendingDrillNote,
  queuePendingFavoriteDrills,
  queuePendingHiddenDrills,
  queuePendingNeverSuggestDrills,
} from '../store/queue-preference-changes'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { drillListFields, holdDrillList, holdDrillNote } from './settings-overlay'

/** Ids also come as text, from routes. */
type DrillIdInput = number | string

export interface DrillListSave {
  /**
   * False only for an unusable drill id, with the list left as it was.
   */
  success: boolean
  drillIds: number[]
}

/** The lists whose change is undone when it can't be stored. */
const guardedLists = {
  favoriteDrills: {
    counter: 'favoriteMutationVersion',
    queue: queuePendingFavoriteDrills,
    failure: 'Could not save favorite preference locally',
  },
  neverSuggestDrills: {
    counter: 'neverSuggestDrillMutationVersion',
    queue: queuePendingNeverSuggestDrills,
    failure: 'Could not save daily workout preference locally',
  },
} as const

async function saveListOrUndo(
  state: TrainingLogState,
  kind: keyof typeof guardedLists,
  drillIds: number[],
): Promise<DrillListSave> {
  const { counter, queue, failure } = guardedLists[kind]
  // Captured before the wait: if the log has been replaced by the time storing fails, the former
  // list must not land in the new one.
  const isSameLog = captureLogGeneration(state)
  // `holdDrillList` puts a new array into the state, so this one still has the former ids for the
  // undo. The queue gets it too, as the basis that the change is measured against.
  const idsBefore = state[drillListFields[kind]]
  state[counter] += 1
  holdDrillList(state, kind, drillIds)
  // With favourites [5], adding 3 and then 4 holds [5, 3] and then [5, 3, 4]. If neither can be
  // stored, the second goes back to [5, 3] and then the first to [5].
  if (await queue(state, drillIds, idsBefore)) return { success: true, drillIds }

  // Later changes have been undone before.
  if (isSameLog()) holdDrillList(state, kind, idsBefore)
  throw new Error(failure)
}

/**
 * Appends without looking for duplicates, so callers check first or pass the result through
 * `toAscendingIds`.
 */
function withMembership(drillIds: readonly number[], drillId: number, isMember: boolean): number[] {
  return isMember ? [...drillIds, drillId] : drillIds.filter((id) => id !== drillId)
}

/** Rejects when the list can't be stored on the device. */
export function setPinnedFavorites(state: TrainingLogState, drillIds: readonly DrillIdInput[]): Promise<DrillListSave> {
  return saveListOrUndo(state, 'favoriteDrills', normalizeDrillIds(drillIds))
}

/**
 * The order of favourites counts: taking 8 out of [5, 3, 8] leaves [5, 3], and adding it again
 * puts it last.
 */
export function togglePinnedFavorite(state: TrainingLogState, drillId: DrillIdInput): Promise<DrillListSave> {
  const id = Number(drillId)
  const favorites = state.pinnedFavoriteDrillIds
  return setPinnedFavorites(state, withMembership(favorites, id, !favorites.includes(id)))
}

/** False for what is no drill id. */
export async function ensurePinnedFavorite(state: TrainingLogState, drillId: DrillIdInput): Promise<boolean> {
  const id = positiveWholeOrNull(drillId)
  if (id === null) return false
  const favorites = state.pinnedFavoriteDrillIds
  // A drill that is a favourite already causes no write and no queue entry. Otherwise this rejects
  // when the list can't be stored.
  if (!favorites.includes(id)) await setPinnedFavorites(state, [...favorites, id])
  return true
}

/**
 * `includes` compares strictly, so an id from a route, like '9', must become a number to be found.
 */
export function isDrillHidden(state: TrainingLogState, drillId: DrillIdInput): boolean {
  return state.hiddenDrillIds.includes(Number(drillId))
}

export function setDrillHidden(state: TrainingLogState, drillId: DrillIdInput, isHidden: boolean): DrillListSave {
  const id = positiveWholeOrNull(drillId)
  if (id === null) return { success: false, drillIds: state.hiddenDrillIds }
  // Sorted and without duplicates: hiding 3 when [9] is hidden gives [3, 9], and hiding it again
  // changes nothing.
  const drillIds = toAscendingIds(withMembership(state.hiddenDrillIds, id, isHidden))
  state.hiddenDrillMutationVersion += 1
  // Must come before `holdDrillList`, as it hands over the former list. Afterwards basis and new
  // list would be equal, and the overlay could not tell what was changed.
  queuePendingHiddenDrills(state, drillIds, state.hiddenDrillIds)
  holdDrillList(state, 'hiddenDrills', drillIds)
  return { success: true, drillIds }
}

export function isDrillNeverSuggested(state: TrainingLogState, drillId: DrillIdInput): boolean {
  return state.neverSuggestDrillIds.includes(Number(drillId))
}

/** Rejects when the list can't be stored on the device. */
export async function setDrillNeverSuggested(
  state: TrainingLogState,
  drillId: DrillIdInput,
  isNeverSuggested: boolean,
): Promise<DrillListSave> {
  const id = positiveWholeOrNull(drillId)
  if (id === null) return { success: false, drillIds: state.neverSuggestDrillIds }
  // Setting what already holds still hands the list to the queue, unlike `ensurePinnedFavorite`.
  const drillIds = toAscendingIds(withMembership(state.neverSuggestDrillIds, id, isNeverSuggested))
  return saveListOrUndo(state, 'neverSuggestDrills', drillIds)
}

/**
 * Gives an empty string for a drill without a note, so an undo from that value removes the note
 * again.
 */
export function getDrillNote(state: TrainingLogState, drillId: DrillIdInput): string {
  return state.drillNotes[Number(drillId)] ?? ''
}

/** Rejects when the note can't be stored on the device. */
export async function setDrillNote(
  state: TrainingLogState,
  drillId: DrillIdInput,
  text: string,
): Promise<{ success: boolean; note: string | null }> {
  const id = positiveWholeOrNull(drillId)
  if (id === null) return { success: false, note: null }
  const isSameLog = captureLogGeneration(state)
  const noteBefore = getDrillNote(state, id)
  // Outer blanks go first and the rest is cut to 2000 characters, so a text of blanks only becomes
  // empty and removes the note.
  const note = normalizeDrillNote(text)
  // Not awaited yet, so that the note shows while it is still being stored.
  const queued = queuePendingDrillNote(state, id, note, noteBefore)
  holdDrillNote(state, id, note)
  if (await queued) return { success: true, note: note || null }
  // Later changes have been undone before.
  if (isSameLog()) holdDrillNote(state, id, noteBefore)
  throw new Error('Could not save the note locally')
}
