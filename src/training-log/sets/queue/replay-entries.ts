import { buildLoggedSet } from '@/domain/sets/build-logged-set'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { setOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { numberOfNewSet } from '@/domain/sets/set-order'
import { buildOptimisticSetPatch } from '@/domain/sets/set-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { changesOfHeldSet, followUpOf } from '../../queues/coalescing/coalesce-sets'
import type {
  PendingExerciseAdd,
  PendingExerciseChangeDrill,
  PendingExerciseDelete,
  PendingExerciseMutation,
  PendingExerciseReorder,
  PendingExerciseSave,
} from '../../queues/queue-entries'
import { isRefusedSet } from '../../queues/unsent-changes'
import { setAtOwnWeight } from '../own-weight'
import { pendingMoveOf } from '../pending-move'
import { dismissPossibleRecords } from '../record-notice'

/** A day's draft while its entries are laid over it, and what has to follow once they all are. */
export interface DayReplay {
  /** Its list of sets is in their order, and they are numbered by it once all entries are laid over them. */
  day: TrainingDay
  entries: readonly PendingExerciseMutation[]
  /** The day exists on this device alone, so its queued sets are all that it has. */
  isUnsentDay: boolean
  /** When a set last came or went. */
  activityAtMs: number | null
  rebuiltIds: Set<string>
  movedDrillIds: Set<number>
  /** False while the day is what the backend scored. */
  needsScores: boolean
}

function lastTouchedMs(entry: PendingExerciseMutation): number {
  return entry.lastAttemptAtMs ?? entry.queuedAtMs
}

/** A cached day may still hold the set under the id that it was logged with; it takes the backend's here. */
function setOfEntry({ exercises }: TrainingDay, { exerciseId, loggedUnderId }: PendingExerciseMutation) {
  const set = exercises.find(({ id, optimisticClientId }) => id === exerciseId || optimisticClientId === exerciseId)
  const outdated = set ? undefined : exercises.find(({ id }) => id === loggedUnderId)
  if (outdated) outdated.id = exerciseId
  return set ?? outdated
}

const isEmptyDay = ({ exercises, cardMetrics }: TrainingDay) =>
  exercises.length === 0 && !cardMetrics?.workSetCount && !cardMetrics?.warmupSetCount

/** The revision whose sets the copy shows in full. A summary does when it counts none. */
function revisionOfSets(day: TrainingDay): number {
  if (day.detailLoaded) return day.detailRevision ?? 0
  return isEmptyDay(day) ? day.revision : 0
}

/** When a copy of the day from after a change doesn't show it, the set was deleted or moved back elsewhere. */
function isOutlived({ acknowledgedDayRevision }: PendingExerciseMutation, day: TrainingDay): boolean {
  return acknowledgedDayRevision !== null && revisionOfSets(day) >= acknowledgedDayRevision
}

function rebuildSet(replay: DayReplay, { exerciseId, payload, queuedAtMs }: PendingExerciseAdd): LoggedSet {
  const { day } = replay
  const unitId = payload.unitId ?? useCatalogStore().getDrillById(payload.drillId)?.unitId ?? 1
  const set = buildLoggedSet(exerciseId, payload, day, payload.setNumber ?? 1, unitId, queuedAtMs)
  if (!day.detailLoaded && isEmptyDay(day)) Object.assign(day, { detailLoaded: true, detailRevision: day.revision })
  day.detailLoaded ||= replay.isUnsentDay
  day.exercises.push(set)
  replay.rebuiltIds.add(set.id)
  replay.activityAtMs = queuedAtMs
  return set
}

/** Puts the set where the backend will. */
function placeNewSet(day: TrainingDay, set: LoggedSet): void {
  const others = day.exercises.filter((other) => other !== set)
  const drillSets = others.filter((other) => other.drillId === set.drillId)
  const next = drillSets[numberOfNewSet(drillSets, set) - 1]
  day.exercises = next ? others.toSpliced(others.indexOf(next), 0, set) : [...others, set]
}

function replayWrite(replay: DayReplay, entry: PendingExerciseAdd | PendingExerciseSave): void {
  const { day } = replay
  const held = setOfEntry(day, entry)
  const set = held ?? (entry.kind === 'add' && !isOutlived(entry, day) ? rebuildSet(replay, entry) : null)
  if (!set) return
  // An earlier try has arrived after all. Only the edits behind it are still missing there.
  if (isRefusedSet(entry) && set.revision && !followUpOf(entry)) return
  const clientId = set.optimisticClientId ?? entry.loggedUnderId ?? entry.exerciseId
  const status = { clientId, updatedAtMs: lastTouchedMs(entry) }
  const isUnconfirmed = entry.state !== 'acknowledged_awaiting_projection'
  if (entry.kind === 'add' && isUnconfirmed) replay.activityAtMs = entry.queuedAtMs
  // One that the backend has placed stays there. The orders that follow in the queue are laid over both.
  if (entry.kind === 'add' && (!held || (isUnconfirmed && !set.revision))) placeNewSet(day, set)
  if (!isUnconfirmed && set.revision) {
    // The backend's own copy holds these values, or newer ones.
    setOptimisticSyncStatus(set, 'pending', status)
    return
  }

  // A copy of the day from before the add still lists the drill as waiting for its first set.
  const isToBeDeleted = replay.entries.some(({ kind, exerciseId }) => kind === 'delete' && exerciseId === set.id)
  if (entry.kind === 'add' && !isToBeDeleted)
    day.pendingDrillIds = day.pendingDrillIds.filter((drillId) => drillId !== set.drillId)
  const changes = changesOfHeldSet(entry, set)
  replay.needsScores = true
  Object.assign(set, buildOptimisticSetPatch(set, changes, { ...status, clearPersonalRecord: isUnconfirmed }))
  if (entry.kind === 'add') set.revision ??= entry.confirmedRevision
  if (isRefusedSet(entry)) setOptimisticSyncStatus(set, 'refused', status)
  // The day's own weight may have been changed since the set was queued.
  Object.assign(set, setAtOwnWeight(set, day.ownWeight))
}

/** Where the set's last queued move takes it. */
function lastTargetOf({ entries }: DayReplay, { id }: LoggedSet): number | undefined {
  const moves = entries.filter((entry) => entry.kind === 'changeDrill')
  return moves.findLast(({ payload }) => payload.exerciseIds.includes(id))?.payload.targetDrillId
}

function replayMove(replay: DayReplay, entry: PendingExerciseChangeDrill): void {
  const { exerciseIds, sourceDrillId, targetDrillId } = entry.payload
  const sets = replay.day.exercises.filter((set) => exerciseIds.includes(set.id))
  // A set that a later move has brought back is where it belongs.
  const isToLeave = (set: LoggedSet) => set.drillId === sourceDrillId && lastTargetOf(replay, set) !== sourceDrillId
  const isInCopy = isOutlived(entry, replay.day) || !sets.some(isToLeave)
  if (entry.state !== 'pending' && isInCopy) {
    for (const set of sets) setOptimisticSyncStatus(set, 'pending', { updatedAtMs: lastTouchedMs(entry) })
    return
  }
  const moved = pendingMoveOf(replay.day, entry.payload, lastTouchedMs(entry))
  // Another device may have taken a set to a third drill. Its last move here still decides where it ends.
  const unmoved = sets.filter(
    (set) =>
      set.drillId === sourceDrillId || (set.drillId !== targetDrillId && lastTargetOf(replay, set) === targetDrillId),
  )
  if (!moved && unmoved.length === 0) return
  dismissPossibleRecords(exerciseIds)
  if (moved) Object.assign(replay.day, moved.changes)
  // The day has been finished since, or has other sets by now. The backend will move these all the same.
  else for (const set of unmoved) Object.assign(set, { drillId: targetDrillId, personalRecord: null })
  replay.movedDrillIds.add(sourceDrillId).add(targetDrillId)
  replay.needsScores = true
}

function replayDelete(replay: DayReplay, entry: PendingExerciseDelete): void {
  const { day } = replay
  const deleted = setOfEntry(day, entry)
  replay.needsScores = true
  if (!deleted) return
  dismissPossibleRecords([deleted.id])
  day.exercises = day.exercises.filter((set) => set !== deleted)
  replay.activityAtMs = entry.queuedAtMs
}

function replayReorder(replay: DayReplay, { exerciseIds }: PendingExerciseReorder): void {
  const { day } = replay
  // A later move may have taken them to another drill already, here or on another device.
  const listed = exerciseIds.flatMap((id) => day.exercises.filter((set) => set.id === id))
  day.exercises = [...listed, ...day.exercises.filter((set) => !listed.includes(set))]
  replay.needsScores = true
}

/** Applies one entry to the draft. On a day that shows the change already, it changes no value. */
export function replayEntry(replay: DayReplay, entry: PendingExerciseMutation): void {
  if (entry.kind === 'add' || entry.kind === 'save') replayWrite(replay, entry)
  else if (entry.kind === 'changeDrill') replayMove(replay, entry)
  else if (entry.kind === 'delete') replayDelete(replay, entry)
  else replayReorder(replay, entry)
}
