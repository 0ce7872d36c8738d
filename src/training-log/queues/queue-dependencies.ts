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
import {
  hasUnprojectedExerciseMutationForDay,
  hasUnsentChangesOfDay,
  isUnprojectedExerciseMutation,
} from './unsent-changes'

type ExerciseQueue = readonly PendingExerciseMutation[]
type DayQueue = readonly PendingDayMutation[]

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
  if (entry.kind === 'save' || entry.kind === 'delete') return writesSet && earlier.exerciseId === entry.exerciseId
  if (entry.kind === 'reorder') {
    if (earlier.kind === 'reorder') return isSameDay && earlier.drillId === entry.drillId
    return writesSet && entry.exerciseIds.includes(earlier.exerciseId)
  }
  if (entry.kind !== 'changeDrill') return false
  if (earlier.kind === 'reorder') return isSameDay
  if (earlier.kind !== 'changeDrill') return entry.payload.exerciseIds.includes(earlier.exerciseId)
  return isSameDay && earlier.payload.sourceExerciseInstanceId === entry.payload.sourceExerciseInstanceId
}

/** The drill that the entry gives to sets. */
function givenDrillIdOf(entry: PendingExerciseMutation): number | null {
  if (entry.kind === 'changeDrill') return entry.payload.targetDrillId
  return entry.kind === 'add' ? entry.payload.drillId : null
}

/** A change of sets waits for its day and its drill to exist on the backend, and for the earlier changes that it builds on. */
export function isExerciseMutationHeld(
  entry: PendingExerciseMutation,
  queue: ExerciseQueue,
  dayQueue: DayQueue,
  drillQueue: readonly PendingDrillMutation[],
): boolean {
  const dayId = targetDayIdOf(entry)
  if (findDayMutation(dayQueue, dayId, 'create')) return true
  // The plan follows a move. One that was changed before and came later would bring back the drill that the sets have left.
  if (entry.kind === 'changeDrill' && findDayMutation(dayQueue, dayId, 'update')) return true
  // The day's scores would lack the sets of a drill that the backend doesn't know, and its plan would not follow a move there.
  const givenDrillId = givenDrillIdOf(entry)
  if (drillQueue.some(({ kind, drillId }) => kind === 'create' && drillId === givenDrillId)) return true
  return queue.slice(0, queue.indexOf(entry)).some((earlier) => mustFollow(entry, earlier))
}

/**
 * The days to be created, in the order of the queue; but first those that stand in the way of another. The one that the backend
 * has refused another for goes before all: until its sets arrive there, it lets none of them in.
 */
function listCreatedDays(dayQueue: DayQueue): string[] {
  const creates = dayQueue.filter((entry) => entry.kind === 'create')
  const draftIds = creates.map((create) => create.awaitedDraftDayId)
  const replacedIds = creates.flatMap((create) => create.replacedDraftDayIds ?? [])
  const placeOf = ({ dayId }: PendingDayCreate) => (draftIds.includes(dayId) ? 0 : replacedIds.includes(dayId) ? 1 : 2)
  return creates.toSorted((first, second) => placeOf(first) - placeOf(second)).map(({ dayId }) => dayId)
}

/**
 * All that an entry may wait for among the changes of other days: those of days that the backend has, and for a create
 * also those of days to be created before its own. Two tabs may have queued anything for the same days, but as no wait
 * leads back in this order, they never wait in a circle.
 */
function changesBefore({ dayId: ownDayId }: PendingDayMutation, dayQueue: DayQueue, exerciseQueue: ExerciseQueue) {
  const createdDays = listCreatedDays(dayQueue)
  const ownPlace = Math.max(0, createdDays.indexOf(ownDayId))
  const isBefore = (dayId: string) => dayId !== ownDayId && createdDays.indexOf(dayId) < ownPlace
  return {
    dayQueue: dayQueue.filter(({ dayId }) => isBefore(dayId)),
    exerciseQueue: exerciseQueue.filter((entry) => isBefore(targetDayIdOf(entry))),
  }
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
  const programDayIds = new Set(
    days.filter((day) => day.activeProgramSession?.programId === programId).map((day) => day.dayId),
  )
  return (
    dayQueue.some(
      (entry) => programDayIds.has(entry.dayId) || (entry.kind === 'delete' && entry.queuedAtMs <= create.queuedAtMs),
    ) || exerciseQueue.some((entry) => isUnprojectedExerciseMutation(entry) && programDayIds.has(targetDayIdOf(entry)))
  )
}

const isLiveCreate = (entry: PendingDayMutation) => entry.kind === 'create' && entry.payload.entryMode !== 'historical'

function isCreateHeld(
  create: PendingDayCreate,
  dayQueue: DayQueue,
  exerciseQueue: ExerciseQueue,
  days: readonly TrainingDay[],
): boolean {
  // A later live day that went first would be the backend's one draft, and the earlier workout would push it out, under
  // the lifter's hands.
  if (isLiveCreate(create) && dayQueue.some(isLiveCreate)) return true
  const { awaitedDraftDayId } = create
  if (awaitedDraftDayId !== undefined && hasUnsentChangesOfDay(awaitedDraftDayId, dayQueue, exerciseQueue)) return true
  return isProgramDayCreateBlocked(create, dayQueue, exerciseQueue, days)
}

/** What a day entry waits for within the log's own queues. In its own day, that is only what comes before it in a workout. */
export function isDayMutationHeld(
  entry: PendingDayMutation,
  dayQueue: DayQueue,
  exerciseQueue: ExerciseQueue,
  days: readonly TrainingDay[],
): boolean {
  if (entry.kind !== 'create' && findDayMutation(dayQueue, entry.dayId, 'create')) return true
  switch (entry.kind) {
    case 'create':
    case 'reopenDay': {
      const before = changesBefore(entry, dayQueue, exerciseQueue)
      return (
        entry.replacedDraftDayIds?.some((id) => findDayMutation(before.dayQueue, id, 'delete')) ||
        (entry.kind === 'create' && isCreateHeld(entry, before.dayQueue, before.exerciseQueue, days))
      )
    }
    case 'completeDay':
    case 'completeProgramSession':
      return (
        findDayMutation(dayQueue, entry.dayId, 'reopenDay') !== undefined ||
        hasUnprojectedExerciseMutationForDay(exerciseQueue, entry.dayId)
      )
    case 'delete':
      // An emptied day is empty on the backend only once the deletes of its last sets have arrived. And a set that another
      // tab has logged in a deleted day would bring that back, were it still queued when the delete no longer is.
      return hasUnprojectedExerciseMutationForDay(exerciseQueue, entry.dayId)
    case 'update':
      // A reopening brings the drills that were planned then, and would undo those that were planned after it.
      return dayQueue
        .slice(0, dayQueue.indexOf(entry))
        .some(({ dayId, kind }) => dayId === entry.dayId && (kind === 'update' || kind === 'reopenDay'))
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
