import { distinct } from '@/domain/basics/lists'
import { textOrNull } from '@/domain/basics/unknown-values'
import { isDraftWithoutSets, isEmptyDay } from '@/domain/training-days/active-workout-policy'
import { fieldsRevisionOf } from '@/domain/training-days/day-parts'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { errorDataOf, errorStatusOf } from '@/services/api/api-error'
import { abandonLocalDay, removeUnlessRefused } from '../days/day-removal'
import { apiUpdateDay } from '../days/day-update'
import { type LiveDayDraftConflictDetail, liveDayDraftConflictEvent } from '../days/draft-conflict-event'
import { coalesceDayDelete } from '../queues/coalescing/coalesce-days'
import { neverAttempted } from '../queues/entry-fields'
import { type PendingDayCreate, type PendingDayMutation, targetDayIdOf } from '../queues/queue-entries'
import { hasUnsentChangesOfDay } from '../queues/unsent-changes'
import { isDayReadBlocked } from '../reads/day-load-errors'
import { holdsRefusedSet } from '../store/day-lookups'
import { persistPendingDayMutations, queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { isWorkoutBegun } from '../store/typed-sets'
import { type DayAttempt, rereadDay, storeAndClear } from './day-attempt'
import { showSaveRefusedNotice } from './save-refused-notice'

/** The live draft that stands in the way of a create; null for any other failure. */
export function conflictingDraftIdOf(error: unknown): string | null {
  const { code, draftDayId } = errorDataOf(error)
  return errorStatusOf(error) === 409 && code === 'live_day_draft_exists' ? textOrNull(draftDayId) : null
}

function amendCreate(queue: readonly PendingDayMutation[], dayId: string, fields: Partial<PendingDayCreate>) {
  return queue.map((entry) => (entry.kind === 'create' && entry.dayId === dayId ? { ...entry, ...fields } : entry))
}

/** The lifter may be in the middle of the first set. */
function isBegun(state: TrainingLogState, dayId: string): boolean {
  const day = state.dayById.get(dayId)
  return (
    (day !== undefined && isWorkoutBegun(day)) ||
    state.pendingExerciseMutations.some((entry) => entry.kind === 'add' && targetDayIdOf(entry) === dayId)
  )
}

/** After two workouts offline, the first is a draft on the backend until its sets arrive. The second just waits. */
function waitForDraft(state: TrainingLogState, create: PendingDayCreate, awaitedDraftDayId: string): Promise<boolean> {
  const fields = { ...neverAttempted, awaitedDraftDayId }
  state.pendingDayMutations = amendCreate(state.pendingDayMutations, create.dayId, fields)
  return persistPendingDayMutations(state)
}

/**
 * The workout that stays takes the notes of the one that gives way, also those on exercises that it may lack. After a kill they
 * may have arrived already.
 */
function noteBoth(state: TrainingLogState, kept: TrainingDay, gone: TrainingDay): Promise<unknown> | null {
  const notes = [gone.note, ...Object.values(gone.drillNotes)].filter((note) => note && !kept.note?.includes(note))
  if (gone.dayId === kept.dayId || notes.length === 0) return null
  return apiUpdateDay(state, { dayId: kept.dayId, note: [kept.note, ...notes].filter(Boolean).join('\n') })
}

/**
 * A draft that has stood in the way before doesn't restart the backoff, or the two requests would chase each other. What `seen`
 * holds is kept elsewhere. With a later note or plan the draft stays, and is read again at the next try.
 */
function displaceDraft(
  state: TrainingLogState,
  create: PendingDayCreate,
  draftId: string,
  seen: TrainingDay | null,
): Promise<boolean> {
  const earlierIds = create.replacedDraftDayIds ?? []
  const isNew = !earlierIds.includes(draftId)
  const queue = amendCreate(
    coalesceDayDelete(state.pendingDayMutations, draftId, {
      onlyIfEmpty: true,
      expectedRevision: seen ? fieldsRevisionOf(seen) : undefined,
    }),
    create.dayId,
    {
      ...(isNew && neverAttempted),
      replacedDraftDayIds: distinct([...earlierIds, draftId]),
    },
  )
  state.pendingDayMutations = queue
  removeUnlessRefused(state, draftId)
  return isNew ? queuesOf(state).days.enqueue(queue) : persistPendingDayMutations(state)
}

/**
 * The draft goes once its notes are stored with the workout that stays: nothing else would show them after a kill. So while it
 * can't be read, the create waits for its next try, unless no other try can help.
 */
async function displaceNotedDraft(attempt: DayAttempt, create: PendingDayCreate, draftId: string): Promise<void> {
  const { state } = attempt
  const failureWarning = '[trainingLogStore] Failed to read a live draft that gives way:'
  const draft = await rereadDay(attempt, draftId, { force: true, failureWarning })
  if (!attempt.isLive() || (!draft && !isDayReadBlocked(state, draftId))) return
  const day = state.dayById.get(create.dayId)
  if (day && draft && isDraftWithoutSets(draft)) await noteBoth(state, day, draft)
  if (attempt.isLive()) await displaceDraft(state, create, draftId, draft)
}

/** A past workout is no draft on the backend, and so has nothing to give way to. */
function startAsPast(state: TrainingLogState, create: PendingDayCreate): Promise<boolean> {
  const { payload, programStartPayload, templateStartPayload } = create
  const past = { entryMode: 'historical' } as const
  const queue = amendCreate(state.pendingDayMutations, create.dayId, {
    ...neverAttempted,
    payload: { ...payload, ...past },
    programStartPayload: programStartPayload && { ...programStartPayload, ...past },
    templateStartPayload: templateStartPayload && { ...templateStartPayload, ...past },
  })
  return queuesOf(state).days.enqueue(queue)
}

/** Keeps the create when giving way to the draft would lose something; null when it wouldn't. */
function keepCreate(attempt: DayAttempt, create: PendingDayCreate, draftId: string): Promise<unknown> | null {
  const { state } = attempt
  if (draftId === create.dayId) return null
  if (hasUnsentChangesOfDay(draftId, state.pendingDayMutations, state.pendingExerciseMutations)) {
    return waitForDraft(state, create, draftId)
  }
  // An earlier workout whose sets were refused is a draft there, and would push out each new one.
  if (holdsRefusedSet(state, draftId)) return displaceDraft(state, create, draftId, null)
  if (isBegun(state, create.dayId)) return displaceNotedDraft(attempt, create, draftId)
  // It was begun as a live one, and its sets are gone again.
  return state.dayById.get(create.dayId)?.entryMode === 'historical' ? startAsPast(state, create) : null
}

async function adoptDraft(attempt: DayAttempt, create: PendingDayCreate, draftDayId: string): Promise<unknown> {
  const { state } = attempt
  const failureWarning = '[trainingLogStore] Failed to adopt existing live draft:'
  const draft = await rereadDay(attempt, draftDayId, { force: true, failureWarning })
  if (!attempt.isLive()) return
  // A note or a plan gives way only to another. While the draft can't be read, the create waits for its next try.
  const day = state.dayById.get(create.dayId)
  const isFilled = day && !isEmptyDay(day)
  if (isFilled && !draft) return
  const isFuller = isFilled && draft && isEmptyDay(draft)
  // The lifter may have logged a first set while the draft was read.
  const kept = isFuller ? displaceDraft(state, create, draftDayId, draft) : keepCreate(attempt, create, draftDayId)
  if (kept !== null) return kept
  const noted = day && draft && noteBoth(state, draft, day)

  const stored = draftDayId === create.dayId ? storeAndClear(attempt, create) : abandonLocalDay(state, create.dayId)
  const detail: LiveDayDraftConflictDetail = { draftDayId, rejectedDayId: create.dayId }
  if (draft) window.dispatchEvent(new CustomEvent(liveDayDraftConflictEvent, { detail }))
  else showSaveRefusedNotice()
  return Promise.all([stored, noted])
}

/** The backend allows one live draft. A day that nobody trains in gives way to it unless it holds more; a workout never does. */
export async function resolveDraftConflict(
  attempt: DayAttempt,
  create: PendingDayCreate,
  draftId: string,
): Promise<void> {
  await (keepCreate(attempt, create, draftId) ?? adoptDraft(attempt, create, draftId))
}
