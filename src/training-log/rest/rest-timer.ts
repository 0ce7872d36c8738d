import type { DrillRecord } from '@/domain/catalog/drill-record'
import { supersetPartnerDrill } from '@/domain/plans/supersets'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { completedRestSeconds, registeredMsOf, restSecondsForSet, setTypeOf } from '@/domain/sets/rest-after-set'
import { closesSupersetRound, findDaySuperset, isRestAnchorSet, shouldRestAfterSet } from '@/domain/sets/superset-rest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { presentDayId } from '@/services/day-ids'
import { bindToState } from '../store/bind-to-state'
import { type DayIdInput, getDayById } from '../store/day-lookups'
import { getGuidedDrillPreloadEntry } from '../store/day-sessions'
import { persistLastSetTimestamp } from '../store/last-set-timestamp'
import { findSet, getExercisesByDayId } from '../store/set-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { reportRestAlertError } from './report-rest-alert-error'
import { localizedDrillName, nextGuidedDrillLabel } from './rest-alert-label'
import { clearDeliveredRestNotice } from './rest-alert-platform'
import { cancelRestAlert, scheduleRestAlert } from './rest-alerts'

/** Another device's clock may run this far ahead of ours. */
const clockSkewMs = 10_000

/** The rest begins when a set is stored, a moment after it was done. */
const storingMs = 10_000

function setLastSet(state: TrainingLogState, set: LoggedSet | null, atMs: number): void {
  state.lastSetTimestamp = atMs
  state.lastSetDayId = set?.dayId ?? null
  state.lastSetDrillId = set?.drillId ?? null
  state.lastSetType = set && setTypeOf(set)
  persistLastSetTimestamp(atMs)
}

function setCompletedRest(state: TrainingLogState, seconds: number | null, atMs: number): void {
  state.elapsedSeconds = 0
  state.lastCompletedRestSeconds = seconds
  state.lastCompletedRestRecordedAt = seconds === null ? 0 : atMs
}

interface RestStart {
  set: LoggedSet
  drill: DrillRecord
  dayBefore: TrainingDay
  atMs: number
}

/** Within a superset's round there is no alert. */
function scheduleAlertAfterSet(state: TrainingLogState, { set, drill, dayBefore, atMs }: RestStart): void {
  const day = getDayById(state, set.dayId)
  if (day && !shouldRestAfterSet(day, set)) {
    void cancelRestAlert()
    return
  }
  const setType = setTypeOf(set)
  // The next round of a superset begins with the other drill.
  const nextId =
    day && closesSupersetRound(day, set) ? supersetPartnerDrill(findDaySuperset(day, drill.id), drill.id) : null
  void scheduleRestAlert({
    startedAtMs: atMs,
    restSeconds: restSecondsForSet(drill, dayBefore.guidedDrillPreload[drill.id], setType),
    drillName: nextGuidedDrillLabel({
      day: dayBefore,
      drill: nextId === null ? drill : useCatalogStore().getDrillById(nextId),
      drillId: nextId ?? drill.id,
      upcomingSetType: nextId === null ? setType : null,
    }),
  })
}

/** Ends the running rest and starts the next. A past workout has none. */
export function startRestAfterSet(state: TrainingLogState, start: RestStart): void {
  const { set, dayBefore, atMs } = start
  if (dayBefore.entryMode === 'historical') return
  setCompletedRest(state, completedRestSeconds(atMs, state.lastSetTimestamp), atMs)
  setLastSet(state, set, atMs)
  scheduleAlertAfterSet(state, start)
}

/** The alert that a live day's latest set would get if it were logged now. */
function renewAlertAfterSet(state: TrainingLogState, set: LoggedSet): void {
  const day = getDayById(state, set.dayId)
  const drill = useCatalogStore().getDrillById(set.drillId)
  if (!day || !drill || day.entryMode === 'historical') return
  const dayBefore = { ...day, exercises: day.exercises.filter(({ id }) => id !== set.id) }
  scheduleAlertAfterSet(state, { set, drill, dayBefore, atMs: state.lastSetTimestamp })
}

/** A last set that turns out to have been a warm-up, or none, has the other rest after it. */
export function correctRestAfterSet(state: TrainingLogState, set: LoggedSet): void {
  const isLastSet = state.lastSetDayId === set.dayId && state.lastSetDrillId === set.drillId
  if (!isLastSet || state.lastSetType === setTypeOf(set)) return
  if (getExercisesByDayId(state, set.dayId).some((other) => registeredMsOf(other) > registeredMsOf(set))) return
  state.lastSetType = setTypeOf(set)
  renewAlertAfterSet(state, set)
}

/** Raises the alert for the rest after a live day's latest work set; false for any other set. */
export function resumeRestAfterExercise(state: TrainingLogState, exerciseId: string): boolean {
  const held = findSet(state, exerciseId)
  if (!held || !isRestAnchorSet(held.set, held.set.id)) return false
  const { day, set } = held
  const startedAtMs = registeredMsOf(set)
  if (day.closedAt || day.entryMode !== 'live' || !startedAtMs) return false
  if (day.exercises.some((other) => !isFailedSet(other) && registeredMsOf(other) > startedAtMs)) return false

  const drill = useCatalogStore().getDrillById(set.drillId)
  const restSeconds = restSecondsForSet(drill, getGuidedDrillPreloadEntry(state, day.dayId, set.drillId), 'work')
  void scheduleRestAlert({ startedAtMs, restSeconds, drillName: localizedDrillName(drill) })
  return true
}

/** Lets the timer run from a live day's latest set, when that is later than the last one it knows. */
export function updateTimerFromDayExercises(state: TrainingLogState, dayId: DayIdInput): void {
  if (getDayById(state, dayId)?.entryMode === 'historical') return
  const [latest] = getExercisesByDayId(state, dayId)
    .filter((set) => registeredMsOf(set) <= Date.now() + clockSkewMs)
    .sort((first, second) => registeredMsOf(second) - registeredMsOf(first))
  if (latest && registeredMsOf(latest) > state.lastSetTimestamp) setLastSet(state, latest, registeredMsOf(latest))
}

export function resetTimer(state: TrainingLogState): void {
  void cancelRestAlert()
  clearDeliveredRestNotice().catch(reportRestAlertError)
  setCompletedRest(state, null, 0)
  setLastSet(state, null, 0)
}

/** Of the last set, a restart has kept only the time. */
function restsFrom(state: TrainingLogState, set: LoggedSet): boolean {
  if (state.lastSetDayId !== null) return state.lastSetDayId === set.dayId
  return Math.abs(state.lastSetTimestamp - registeredMsOf(set)) <= storingMs
}

/** Ends the rest of this workout. In the middle of one, the lifter may delete or write down another. */
export function endRestOf(state: TrainingLogState, dayId: string): void {
  const restingDay = state.days.find((day) => day.exercises.some((set) => restsFrom(state, set)))
  if (!restingDay || restingDay.dayId === presentDayId(dayId)) resetTimer(state)
}

/** The rest after the latest set ends with its deletion, and the one after the set before it goes on. */
export function endRestAfterDeleted(state: TrainingLogState, deleted: LoggedSet): void {
  const [latest] = getExercisesByDayId(state, deleted.dayId).toSorted((a, b) => registeredMsOf(b) - registeredMsOf(a))
  const wasLatest = !latest || registeredMsOf(latest) <= registeredMsOf(deleted)
  if (!restsFrom(state, deleted) || !wasLatest) return
  resetTimer(state)
  if (!latest) return
  setLastSet(state, latest, registeredMsOf(latest))
  renewAlertAfterSet(state, latest)
}

export function createRestActions(state: TrainingLogState) {
  return bindToState(state, { resumeRestAfterExercise, updateTimerFromDayExercises, resetTimer, endRestOf })
}
