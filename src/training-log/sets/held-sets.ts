import type { SetNumberChange } from '@/domain/api/set-wire'
import { groupBy } from '@/domain/basics/lists'
import type { LoggedSet, OptimisticSyncStatus } from '@/domain/sets/logged-set'
import { isFailedSet, withOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { changesPlace, withSetNumbers } from '@/domain/sets/set-numbering'
import type { SetPatch } from '@/domain/sets/set-patch'
import { advanceDayLifecycle } from '@/domain/training-days/lifecycle/advance-lifecycle'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useModeStore } from '@/services/mode/mode-store'
import { editDay } from '../store/day-edits'
import { findSet } from '../store/set-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { scoreDayDraft } from './day-scores'
import { dismissPossibleRecords } from './record-notice'

// Changes of the device's copy alone: none of them queues anything, and all work on a closed day too.

/** Moves a draft's start, end and last activity with its sets. A closed day keeps its timing. */
export function advanceDraftLifecycle(state: TrainingLogState, draft: TrainingDay, activityAt: string): void {
  const { exercises, detailLoaded: complete } = draft
  const timeZone = state.userProfile?.timeZone
  Object.assign(draft, advanceDayLifecycle({ day: draft, exercises, complete, activityAt, timeZone, replaying: true }))
}

function patchDraftSet(draft: TrainingDay, setId: string, patch: SetPatch): void {
  draft.exercises = draft.exercises.map((set) => (set.id === setId ? { ...set, ...patch } : set))
}

export function updateExercise(state: TrainingLogState, exerciseId: string, patch: SetPatch): void {
  const held = findSet(state, exerciseId)
  if (!held) return
  editDay(state, held.day.dayId, (draft) => {
    patchDraftSet(draft, held.set.id, patch)
    scoreDayDraft(state, draft)
  })
}

export function noteSetRevision(state: TrainingLogState, exerciseId: string, revision: number): void {
  const held = findSet(state, exerciseId)
  if (!held || (held.set.revision ?? 0) >= revision) return
  editDay(state, held.day.dayId, (draft) => patchDraftSet(draft, held.set.id, { revision }), { historyChanged: false })
}

export function markExerciseSyncStatus(
  state: TrainingLogState,
  exerciseId: string,
  status: OptimisticSyncStatus,
  message: string | null = null,
): void {
  const held = findSet(state, exerciseId)
  if (!held) return
  const marked = withOptimisticSyncStatus(held.set, status, { error: message, updatedAtMs: Date.now() })
  // A failed set counts as not performed; any other change of status leaves the training as it was.
  if (isFailedSet(marked) !== isFailedSet(held.set)) updateExercise(state, exerciseId, marked)
  else editDay(state, held.day.dayId, (draft) => patchDraftSet(draft, marked.id, marked), { historyChanged: false })
}

/** Unusable numbers and unknown sets are skipped. */
export function applyReturnedExerciseSetNumbers(state: TrainingLogState, numbers: readonly SetNumberChange[]): void {
  const changes = numbers.flatMap((change) => {
    const setNumber = Number(change.setNumber)
    const held = Number.isFinite(setNumber) && setNumber >= 1 ? findSet(state, change.id) : null
    if (!held || !changesPlace(held.set, { ...change, setNumber })) return []
    return { ...change, dayId: held.day.dayId, id: held.set.id, setNumber }
  })
  for (const [dayId, ofDay] of groupBy(changes, (change) => change.dayId)) {
    editDay(state, dayId, (draft) => {
      draft.exercises = withSetNumbers(draft.exercises, ofDay)
    })
  }
}

/** Takes a set off its day. One that is not held is gone already. */
export function removeExercise(
  state: TrainingLogState,
  exerciseId: string,
  activityAt: string = new Date().toISOString(),
): void {
  dismissPossibleRecords([exerciseId])
  const held = findSet(state, exerciseId)
  if (!held) return
  editDay(state, held.day.dayId, (draft) => {
    draft.exercises = draft.exercises.filter((set) => set.id !== held.set.id)
    advanceDraftLifecycle(state, draft, activityAt)
  })
}

/** Takes over the backend's copy of a set, which may have another id. */
export function replaceExercise(state: TrainingLogState, oldId: string, confirmed: LoggedSet): void {
  const held = findSet(state, oldId)
  if (!held) return
  const formerId = held.set.id
  editDay(state, held.day.dayId, (draft) => {
    // After a lost reply, a read of the day may have brought the backend's copy in beside ours.
    const others = draft.exercises.filter((set) => set.id !== formerId && set.id !== confirmed.id)
    draft.exercises = [...others, { ...held.set, ...confirmed }]
  })
  const mode = useModeStore()
  if (mode.currentExerciseId === formerId) mode.setExerciseId(confirmed.id)
}
