import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SetChanges } from '@/domain/sets/set-change'
import { followUpOf } from './coalescing/coalesce-sets'
import type { PendingExerciseSave } from './queue-entries'

const enteredFields = ['repetitions', 'load', 'rir', 'second', 'meter', 'note'] as const

/** Whether the backend's copy differs in a value that the waiting edits leave alone. */
function wasEditedElsewhere(held: LoggedSet, copy: LoggedSet, edits: SetChanges): boolean {
  const textOf = (value: unknown) => JSON.stringify(value || null)
  return enteredFields.some((field) => !(field in edits) && textOf(held[field]) !== textOf(copy[field]))
}

/**
 * This device itself has made the backend raise the set's revision, and its waiting edit must not look outdated for that.
 * One that another device has overtaken stays as it is.
 */
export function rebaseSave(
  save: PendingExerciseSave,
  held: LoggedSet | undefined,
  copy: LoggedSet,
): PendingExerciseSave {
  const { payload } = save
  const edits = { ...payload, ...followUpOf(save)?.payload }
  const isOutdated = held && (payload.expectedRevision !== held.revision || wasEditedElsewhere(held, copy, edits))
  return isOutdated ? save : { ...save, payload: { ...payload, expectedRevision: copy.revision } }
}
