import type { LoggedSet } from './logged-set'

/** The clock of a round. The time is worked out from these, so that it is right also after the app has slept. */
export interface RoundClock {
  durationTimerStartedAtMs?: number
  /** Counted before the present run, or at the pause. */
  durationTimerElapsedSeconds?: number
  durationTimerPaused?: boolean
  /** Where a countdown ends. */
  durationTimerLimitSeconds?: number
}

/** A set that was begun and is not logged yet. */
export interface TypedSet extends RoundClock {
  draftId: string
  /** The values that count. */
  confirmedFields: Iterable<string>
}

const fieldsOfDoneSet: readonly string[] = ['repetitions', 'meter', 'minute', 'second']

/** Running or paused. */
export function isClockInUse(set: RoundClock | null | undefined): boolean {
  return set?.durationTimerStartedAtMs !== undefined || set?.durationTimerPaused === true
}

/** Whether the lifter has done the set, and not only chosen its weight. */
export function isTypedSetDone(set: TypedSet): boolean {
  return isClockInUse(set) || [...set.confirmedFields].some((field) => fieldsOfDoneSet.includes(field))
}

/**
 * A draft can outlive its set: local storage is far behind when the app dies, and another tab may hold the same draft.
 * The backend takes a known id for a repeat, even once its set is deleted. So an id holds for one opening of the
 * exercise: a press repeated there stays one set, and what is logged after another opening is a set of its own.
 */
export function setIdOf(draftId: string, openingId: string): string {
  return `${draftId}.${openingId}`
}

/** Whether one of the sets came from this draft. A set keeps its first id as client id when the backend renames it. */
export function isDraftLogged({ draftId }: Pick<TypedSet, 'draftId'>, sets: readonly LoggedSet[]): boolean {
  const isOfDraft = (setId?: string | null) => setId === draftId || setId?.startsWith(setIdOf(draftId, ''))
  return sets.some((set) => isOfDraft(set.id) || isOfDraft(set.optimisticClientId))
}
