/*
 * Gathers the functions that read days from the cache and the backend, and those that track load
 * errors, into one set of actions over a single log state. The functions keep no state here; what
 * they share is the `state` handed to `bindToState`.
 */
import { bindToState } from '../store/bind-to-state'
import { distrustDay } from '../store/day-edits'
import type { TrainingLogState } from '../store/training-log-state'
import { addOlderCachedDays, hydrateCachedDays, replaceByStoredDays, untilHistoryIsRead } from './cached-days'
import { ingest, mergeFetchedDay, mergeFetchedDays } from './day-copies'
import { clearDayLoadError, getDayLoadError, isDayReadBlocked, recordDayLoadError } from './day-load-errors'
import { fetchDayById } from './day-reads'

/** How copies from the cache and the backend get into the replica. */
export function createReadActions(state: TrainingLogState) {
  return bindToState(state, {
    hydrateCachedDays,
    addOlderCachedDays,
    replaceByStoredDays,
    untilHistoryIsRead,
    ingest,
    mergeFetchedDay,
    mergeFetchedDays,
    fetchDayById,
    distrustDay,
    getDayLoadError,
    isDayReadBlocked,
    recordDayLoadError,
    clearDayLoadError,
  })
}
