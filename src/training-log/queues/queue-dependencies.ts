import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { findDayMutation } from './coalescing/coalesce-days'
import {
  type PendingDayCreate,
  type PendingDayMutation,
  type PendingDrillMutation,
  type PendingExerciseMutation,
  type PendingSettingsMutation,
  targetDayIdOf,
} from './queue-entries'
import { setIdsOf } from './queued-set-ids'

type ExerciseQueue = readonly PendingExerciseMutation[]
type DayQueue = readonly PendingDayMutation[]

/** Whether a change of sets has still to reach the backend, or was refused and is not undone yet. */
export function isUnprojectedExerciseMutation(entry: PendingExerciseMutation): boolean {
  return entry.state !== 'acknowledged_awaiting_projection'
}

export function hasUnprojectedExerciseMutationForDay(queue: ExerciseQueue, dayId: string): boolean {
  return queue.some((entry) => isUnprojectedExerciseMutation(entry) && targetDayIdOf(entry) === dayId)
}

/** Whether the entry changes which sets a drill has, or their order. */
function arrangesDrill(entry: PendingExerciseMutation, drillId: number): boolean {
  if (entry.kind === 'save') return false
  if (entry.kind === 'changeDrill') return [entry.payload.sourceDrillId, entry.payload.targetDrillId].includes(drillId)
  return (entry.kind === 'add' ? entry.payload.drillId : entry.drillId) === drillId
}

function mustFollow(entry: PendingExerciseMutation, earlier: PendingExerciseMutation): boolean {
  const isSameDay = targetDayIdOf(earlier) === targetDayIdOf(entry)
  if (earlier.state !== 'pending') return earlier.state === 'rejected_awaiting_refresh' && isSameDay
  if (earlier.kind === 'changeDrill' && setIdsOf(entry).some((id) => setIdsOf(earlier).includes(id))) return true
  // A new set's number counts on all that was done to its drill before it.
  if (entry.kind === 'add') return isSameDay && arrangesDrill(earlier, entry.payload.drillId)
  const writesSet = earlier.kind === 'add' || earlier.kind === 'save'
  if (entry.kind === 'delete') return writesSet && earlier.exerciseId === entry.exerciseId
  if (entry.kind === 'reorder') {
    if (earlier.kind === 'reorder') return isSameDay && earlier.drillId === entry.drillId
    return writesSet && entry.exerciseIds.includes(earlier.exerciseId)
  }
  if (entry.kind !== 'changeDrill') return false
  if (earlier.kind === 'reorder') return isSameDay
  if (earlier.kind !== 'changeDrill') return entry.payload.exerciseIds.includes(earlier.exerciseId)
  return isSameDay && earlier.payload.sourceExerciseInstanceId === entry.payload.sourceExerciseInstanceId
}

/** A change of sets waits for its day to exist on the backend, and for the earlier changes that it builds on. */
export function isExerciseMutationHeld(
  entry: PendingExerciseMutation,
  queue: ExerciseQueue,
  dayQueue: DayQueue,
): boolean {
  if (findDayMutation(dayQueue, targetDayIdOf(entry), 'create')) return true
  return queue.slice(0, queue.indexOf(entry)).some((earlier) => mustFollow(entry, earlier))
}

/** A program session starts on the backend only after every earlier change of the program's days has arrived. */
function isProgramDayCreateBlocked(
  create: PendingDayCreate,
  dayQueue: DayQueue,
  exerciseQueue: ExerciseQueue,
  days: readonly TrainingDay[],
): boolean {
  const programId = create.transport === 'program' ? create.programStartPayload?.programId : undefined
  if (!programId) return false
  const position = dayQueue.indexOf(create)
  const isQueuedLater = ({ queuedAtMs }: PendingDayMutation, index: number) =>
    queuedAtMs === create.queuedAtMs ? index >= position : queuedAtMs > create.queuedAtMs
  const laterCreates = dayQueue.filter((entry, index) => entry.kind === 'create' && isQueuedLater(entry, index))
  const earlierDayIds = new Set(
    days.filter((day) => day.activeProgramSession?.programId === programId).map((day) => day.dayId),
  )
  for (const { dayId } of [create, ...laterCreates]) earlierDayIds.delete(dayId)

  const goesFirst = (entry: PendingDayMutation) =>
    earlierDayIds.has(entry.dayId) || (entry.kind === 'delete' && entry.queuedAtMs <= create.queuedAtMs)
  return (
    dayQueue.some((entry) => entry.dayId !== create.dayId && goesFirst(entry)) ||
    exerciseQueue.some((entry) => isUnprojectedExerciseMutation(entry) && earlierDayIds.has(targetDayIdOf(entry)))
  )
}

/** Whether the backend has yet to hear of something that was done to the day on this device. */
export function hasUnsentChangesOfDay(dayId: string, dayQueue: DayQueue, exerciseQueue: ExerciseQueue): boolean {
  return dayQueue.some((entry) => entry.dayId === dayId) || hasUnprojectedExerciseMutationForDay(exerciseQueue, dayId)
}

/**
 * Live days start on the backend in the order in which they did here. A later one that went first would be
 * the backend's one draft, and the earlier workout would push it out, under the lifter's hands.
 */
function followsLiveCreate(create: PendingDayCreate, dayQueue: DayQueue): boolean {
  const isLiveCreate = (entry: PendingDayMutation) =>
    entry.kind === 'create' && entry.payload.entryMode !== 'historical' && entry.awaitedDraftDayId !== create.dayId
  return isLiveCreate(create) && dayQueue.slice(0, dayQueue.indexOf(create)).some(isLiveCreate)
}

/** What a day entry waits for within the log's own queues. */
export function isDayMutationHeld(
  entry: PendingDayMutation,
  dayQueue: DayQueue,
  exerciseQueue: ExerciseQueue,
  days: readonly TrainingDay[],
): boolean {
  const awaitsDraftDelete = (draftIds: string[] = []) => draftIds.some((id) => findDayMutation(dayQueue, id, 'delete'))
  if (entry.kind !== 'create' && findDayMutation(dayQueue, entry.dayId, 'create')) return true
  switch (entry.kind) {
    case 'create':
      return (
        awaitsDraftDelete(entry.replacedDraftDayIds) ||
        followsLiveCreate(entry, dayQueue) ||
        (entry.awaitedDraftDayId !== undefined &&
          hasUnsentChangesOfDay(entry.awaitedDraftDayId, dayQueue, exerciseQueue)) ||
        isProgramDayCreateBlocked(entry, dayQueue, exerciseQueue, days)
      )
    case 'reopenDay':
      return awaitsDraftDelete(entry.replacedDraftDayIds)
    case 'completeDay':
    case 'completeProgramSession':
      return (
        findDayMutation(dayQueue, entry.dayId, 'reopenDay') !== undefined ||
        hasUnprojectedExerciseMutationForDay(exerciseQueue, entry.dayId)
      )
    case 'delete':
      // The day is empty on the backend only once the deletes of its last sets have arrived.
      return entry.onlyIfEmpty === true && hasUnprojectedExerciseMutationForDay(exerciseQueue, entry.dayId)
    case 'update':
      return findDayMutation(dayQueue, entry.dayId, 'update') !== entry
  }
}

/** The profile waits while a training location offers the variants of an own drill that the backend doesn't know. */
export function isSettingsMutationHeld(
  entry: PendingSettingsMutation,
  drillQueue: readonly PendingDrillMutation[],
  findDrill: (drillId: number) => Pick<DrillRecord, 'variantFamilyId'> | null | undefined,
): boolean {
  if (entry.kind !== 'userProfile') return false
  const offered = (entry.payload.equipmentProfiles ?? []).flatMap((location) => location.availableVariantFamilyIds)
  return drillQueue.some((queued) => {
    const familyId = queued.kind === 'create' ? findDrill(queued.drillId)?.variantFamilyId : null
    return offered.some((id) => id === familyId)
  })
}
