import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SetChanges } from '@/domain/sets/set-change'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { normalizeIsoTimestamp } from '@/domain/time/timestamps'
import { createClientMutationId } from '@/services/api/client-ids'
import { newExerciseMutationHeader } from '../entry-fields'
import type {
  ExerciseSavePayload,
  FollowUpSave,
  PendingExerciseAdd,
  PendingExerciseMutation,
  PendingExerciseReorder,
  PendingExerciseSave,
} from '../queue-entries'
import { withoutUnsentSet } from '../queued-set-ids'

type ExerciseQueue = readonly PendingExerciseMutation[]

/** Gives `merged` the named fields exactly as `first` has them, absent ones included. */
function withFieldsOf<Payload extends object>(first: Payload, fields: (keyof Payload)[], merged: Payload): Payload {
  const result = { ...merged }
  for (const field of fields) {
    if (field in first) result[field] = first[field]
    else Reflect.deleteProperty(result, field)
  }
  return result
}

/** The add's payload with an edit folded in. What says which set it is, and when it was logged, stays the add's. */
function mergeSaveIntoUnsentAdd(
  add: PendingExerciseAdd,
  edit: ExerciseSavePayload & { registeredAt?: string },
): PendingExerciseAdd['payload'] {
  return withFieldsOf(
    add.payload,
    ['dayId', 'drillId', 'clientExerciseId', 'expectedRevision', 'sourceExerciseInstanceId', 'prescriptionSnapshot'],
    {
      ...add.payload,
      ...edit,
      clientMutationId: add.clientMutationId,
      registeredAt: normalizeIsoTimestamp(add.payload.registeredAt) ?? edit.registeredAt,
    },
  )
}

function foldFollowUpSave(save: PendingExerciseSave, earlier?: FollowUpSave): FollowUpSave {
  const { clientMutationId, queuedAtMs, localSequence } = save
  return { payload: { ...earlier?.payload, ...save.payload }, clientMutationId, queuedAtMs, localSequence }
}

/** The edits that wait behind a sent add or save. */
export function followUpOf(entry: PendingExerciseAdd | PendingExerciseSave): FollowUpSave | undefined {
  return entry.kind === 'add' ? entry.postCreateSave : entry.followUpSave
}

/**
 * What the entry changes of the held set. One with a revision already has what it was logged with, or what another device
 * has made of that since. The number that it was logged with is outdated by any later delete or reorder.
 */
export function changesOfHeldSet(entry: PendingExerciseAdd | PendingExerciseSave, { revision }: LoggedSet): SetChanges {
  const isLogged = entry.kind === 'add' && Boolean(revision)
  return { ...(!isLogged && entry.payload), ...followUpOf(entry)?.payload, setNumber: undefined }
}

/** The save that takes a confirmed entry's place, based on the confirmed revision; null when no edit waits. */
export function promoteFollowUpSave(
  entry: PendingExerciseAdd | PendingExerciseSave,
  revision: number,
): PendingExerciseSave | null {
  const followUp = followUpOf(entry)
  if (!followUp) return null
  const { payload, clientMutationId, queuedAtMs, localSequence } = followUp
  return {
    ...newExerciseMutationHeader(clientMutationId),
    kind: 'save',
    exerciseId: entry.exerciseId,
    payload: { ...payload, expectedRevision: revision, clientMutationId },
    queuedAtMs,
    localSequence,
  }
}

const isUnsentAdd = (add: PendingExerciseAdd) => isNeverAttempted(add) && !add.postCreateSave

function foldIntoAdd(add: PendingExerciseAdd, save: PendingExerciseSave): PendingExerciseAdd {
  return isUnsentAdd(add)
    ? { ...add, payload: mergeSaveIntoUnsentAdd(add, save.payload), localSequence: save.localSequence }
    : { ...add, postCreateSave: foldFollowUpSave(save, add.postCreateSave) }
}

/**
 * A refused set as it is to be sent again. Its edits become part of it, as they may be what the backend asks for. They also
 * follow it: an earlier try may have arrived, and then the backend knows the set by its id, and reads no more of it.
 */
export function renewRefusedAdd(refused: PendingExerciseAdd): PendingExerciseAdd {
  const { queuedAtMs, payload, postCreateSave } = refused
  const header = { ...newExerciseMutationHeader(createClientMutationId()), queuedAtMs, attemptCount: 1 }
  const add = { ...refused, ...header }
  return { ...add, payload: mergeSaveIntoUnsentAdd(add, postCreateSave?.payload ?? payload) }
}

function foldIntoSave(queued: PendingExerciseSave, save: PendingExerciseSave): PendingExerciseSave {
  if (!isNeverAttempted(queued)) return { ...queued, followUpSave: foldFollowUpSave(save, queued.followUpSave) }
  const merged = { ...queued.payload, ...save.payload, clientMutationId: save.clientMutationId }
  // Left open where another tab may have sent the queued edit.
  const isRevisionKnown = save.payload.expectedRevision !== undefined
  return { ...save, payload: isRevisionKnown ? withFieldsOf(queued.payload, ['expectedRevision'], merged) : merged }
}

function isReplacedBy(queued: PendingExerciseMutation, entry: PendingExerciseMutation): boolean {
  return queued.exerciseId === entry.exerciseId && (entry.kind === 'delete' || queued.kind !== 'delete')
}

/** What stays queued before a new order of a drill's sets: all but an unsent order of the same sets. */
function beforeReorder(queue: ExerciseQueue, { dayId, drillId }: PendingExerciseReorder): PendingExerciseMutation[] {
  // Sets that have been moved away since keep the order that they had here.
  const lastMove = queue.findLastIndex((queued) => queued.kind === 'changeDrill' && queued.payload.dayId === dayId)
  const isReplaced = (queued: PendingExerciseMutation) =>
    queued.kind === 'reorder' && queued.dayId === dayId && queued.drillId === drillId && isNeverAttempted(queued)
  return queue.filter((queued, index) => index < lastMove || !isReplaced(queued))
}

/** Merges a change into the queue. An entry that has been sent is never altered: its edits wait behind it. */
export function coalesceExerciseMutation(
  queue: ExerciseQueue,
  entry: PendingExerciseMutation,
): PendingExerciseMutation[] {
  const ofSet = queue.filter((queued) => queued.exerciseId === entry.exerciseId)
  const add = ofSet.find((queued) => queued.kind === 'add')
  // Another tab may have queued one before it, which must not have the last word.
  const save = ofSet.findLast((queued) => queued.kind === 'save')

  if (entry.kind === 'delete' && add && add.state !== 'refused') {
    if (isUnsentAdd(add)) return withoutUnsentSet(queue, add)
    return [...queue.filter((queued) => queued === add || !ofSet.includes(queued)), entry]
  }
  if (entry.kind === 'save') {
    if (add?.state === 'refused') return queue.with(queue.indexOf(add), renewRefusedAdd(foldIntoAdd(add, entry)))
    if (save) return queue.with(queue.indexOf(save), foldIntoSave(save, entry))
    if (add?.state === 'pending') return queue.with(queue.indexOf(add), foldIntoAdd(add, entry))
    // An acknowledged add stays. Until the diary is stored with the set, a start has that from there alone.
    return [...queue, entry]
  }
  if (entry.kind === 'reorder') return [...beforeReorder(queue, entry), entry]
  return [...queue.filter((queued) => !isReplacedBy(queued, entry)), entry]
}
