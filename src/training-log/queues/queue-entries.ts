import type { DayCompletionPayload, DayReopenPayload, DayUpdatePayload, DeleteDayOptions } from '@/domain/api/day-wire'
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { AddExerciseRequest, ChangeDrillRequest, SetEntryFields } from '@/domain/api/set-wire'
import type { ClientMutation } from '@/domain/api/shared-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type {
  ProgramSessionCompletionPayload,
  ProgramStartPayload,
  TemplateStartPayload,
} from '@/domain/plans/plan-request-types'
import type { ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { MutationAttempts } from '@/domain/time/retry-backoff'
import type { DayCreatePayload } from '@/domain/training-days/training-day'

export interface QueueEntry extends MutationAttempts {
  /** When the change was first queued; folding a later edit into the entry keeps it. */
  queuedAtMs: number
}

/** A queued request always carries its id, so that a resend is applied once. */
export type Identified<Payload> = Payload & { clientMutationId: string }

// Logged sets

/**
 * An acknowledged entry is no longer sent, but overlays the replica until a synchronisation holds it.
 * A rejected one is not overlaid, and holds back its day until that has been read again. A new set that was refused stays, as
 * another release of the backend may take it: it shows as failed, is sent again when the lifter asks for that, and holds
 * nothing up.
 */
export type ExerciseMutationState =
  'pending' | 'acknowledged_awaiting_projection' | 'rejected_awaiting_refresh' | 'refused'

export interface ExerciseMutationHeader extends QueueEntry {
  /** The queue's key: the set's id, or a "reorder:…" or "change-drill:…" key. */
  exerciseId: string
  /** The id that the set had on the device, when the backend has given it another. */
  loggedUnderId?: string
  clientMutationId: string
  state: ExerciseMutationState
  /** When the latest local edit was folded in. */
  localSequence: number
  acknowledgedSourceMutationRevision: number | null
  acknowledgedDayRevision: number | null
}

/** The changed fields of a set. */
export interface ExerciseSavePayload extends SetEntryFields, ClientMutation {
  dayId: string
  /** The set's revision that the edit was based on. */
  expectedRevision?: number
}

/** Edits that wait behind an entry which has already been sent. */
export interface FollowUpSave {
  payload: ExerciseSavePayload
  clientMutationId: string
  queuedAtMs: number
  localSequence: number
}

/** Enough to start a day again, wherever its plan has gone. */
export type DayOutline = Pick<DayCreatePayload, 'date' | 'entryMode' | 'registeredAt' | 'startedAt' | 'ownWeight'>

export interface PendingExerciseAdd extends ExerciseMutationHeader {
  kind: 'add'
  payload: AddExerciseRequest
  /** The set's day, in case the backend never hears of it: another tab may clear it away as empty, with its create. */
  dayOutline?: DayOutline
  postCreateSave?: FollowUpSave
  /** The set's revision as the backend confirmed it: after a kill, the cached day may not have it. */
  confirmedRevision?: number
}

export interface PendingExerciseSave extends ExerciseMutationHeader {
  kind: 'save'
  payload: ExerciseSavePayload
  followUpSave?: FollowUpSave
}

export interface PendingExerciseDelete extends ExerciseMutationHeader {
  kind: 'delete'
  dayId: string
  drillId: number
}

export interface PendingExerciseReorder extends ExerciseMutationHeader {
  kind: 'reorder'
  dayId: string
  drillId: number
  /** All of the drill's sets on the day, in their new order. */
  exerciseIds: string[]
}

export interface PendingExerciseChangeDrill extends ExerciseMutationHeader {
  kind: 'changeDrill'
  payload: ChangeDrillRequest
}

export type PendingExerciseMutation =
  PendingExerciseAdd | PendingExerciseSave | PendingExerciseDelete | PendingExerciseReorder | PendingExerciseChangeDrill

/** The day that a queued change of sets belongs to. */
export function targetDayIdOf(entry: PendingExerciseMutation): string {
  return String(entry.kind === 'delete' || entry.kind === 'reorder' ? entry.dayId : entry.payload.dayId)
}

// Days

interface DayEntry extends QueueEntry {
  dayId: string
}

type StartRequest<Payload> = Identified<Payload> & { registeredAt: string }

export interface PendingDayCreate extends DayEntry {
  kind: 'create'
  payload: Identified<DayCreatePayload>
  /** Which endpoint starts the day. */
  transport: 'day' | 'program' | 'template'
  programStartPayload?: StartRequest<ProgramStartPayload>
  templateStartPayload?: StartRequest<TemplateStartPayload>
  /** Live drafts that this day replaced; their deletes go first. */
  replacedDraftDayIds?: string[]
  /** A day that the backend takes for a draft only because its changes are still queued here; they go first. */
  awaitedDraftDayId?: string
}

export interface PendingDayUpdate extends DayEntry {
  kind: 'update'
  payload: Identified<DayUpdatePayload>
}

/** What completing a session did to its program on the device, and what was there before. */
export interface ProgramCompletionProjection {
  program: ProgramRecord
  previousProgram: ProgramRecord
  exerciseStates: ProgramExerciseState[]
  previousExerciseStates: ProgramExerciseState[]
}

export interface PendingProgramSessionCompletion extends DayEntry {
  kind: 'completeProgramSession'
  payload: Identified<ProgramSessionCompletionPayload>
  projection: ProgramCompletionProjection
  /** The stored projection was read back with exercise states that don't fit their slots. */
  projectionStale?: boolean
}

export interface PendingDayCompletion extends DayEntry {
  kind: 'completeDay'
  payload: Identified<DayCompletionPayload>
}

export interface PendingDayReopen extends DayEntry {
  kind: 'reopenDay'
  payload: Identified<DayReopenPayload>
  replacedDraftDayIds?: string[]
}

export interface PendingDayDelete extends DayEntry, DeleteDayOptions {
  kind: 'delete'
  clientMutationId: string
}

export type PendingDayMutation =
  | PendingDayCreate
  | PendingDayUpdate
  | PendingProgramSessionCompletion
  | PendingDayCompletion
  | PendingDayReopen
  | PendingDayDelete

// Preferences and the profile

export type DrillListKind = 'favoriteDrills' | 'hiddenDrills' | 'neverSuggestDrills'

export interface PendingDrillList extends QueueEntry {
  kind: DrillListKind
  /** The complete list: favourites in the user's order, the others ascending. */
  drillIds: number[]
  /** The list before the device's first unsent change, as for the profile. */
  basedOn?: number[]
  clientMutationId: string
}

interface PendingDrillNote extends QueueEntry {
  kind: 'drillNote'
  drillId: number
  /** The empty text removes the note. */
  note: string
  /** The note before the device's first unsent change, as for the profile. */
  noteBefore?: string
  clientMutationId: string
}

interface PendingUserProfile extends QueueEntry {
  kind: 'userProfile'
  payload: Identified<UserProfilePayload>
}

export type PendingSettingsMutation = PendingDrillList | PendingDrillNote | PendingUserProfile

// The user's own drills

export interface PendingDrillCreate extends QueueEntry {
  kind: 'create'
  drillId: number
  /** The id that the device gave a new group. */
  groupId: number | null
  payload: CustomDrillDraft
  clientMutationId: string
}

export interface PendingDrillUpdate extends QueueEntry {
  kind: 'update'
  drillId: number
  drill: DrillRecord
  clientMutationId: string
}

export type PendingDrillMutation = PendingDrillCreate | PendingDrillUpdate
