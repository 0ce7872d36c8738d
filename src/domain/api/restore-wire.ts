import type { BodyMetricEntry } from '../health/body-metric'
import type { ProgramCreatePayload, TemplateCreatePayload } from '../plans/plan-request-types'
import type { LastChanges } from '../profile/last-changes'
import type { UserProfilePayload } from '../profile/user-profile'
import type { PartRevisions } from '../training-days/day-parts'
import type { TrainingDay } from '../training-days/training-day'
import type { DayUpdatePayload } from './day-wire'
import type { CustomDrillDraft } from './drill-wire'
import type { SaveBodyMetricRequest, SaveInjuryRequest } from './health-wire'
import type { ChangeDrillRequest, ReorderSetsRequest } from './set-wire'
import type { ClientMutation, SuccessReply } from './shared-wire'

/** A workout as a device holds it, for a backend that has lost some of its data. Its figures may be left out. */
export interface RestoreDayRequest extends ClientMutation {
  day: Partial<TrainingDay>
  /** Without its own, a part of the day counts as changed when the device last read it. */
  partRevisions?: Partial<PartRevisions>
  /**
   * All sets that the device shows, also unsent ones. Any other that the day had when the device last read its sets was
   * deleted. Null for a summary.
   */
  setIds: string[] | null
  /** More than its notes and the like has been changed since its revision, and the backend has yet to hear so. */
  isChanged: boolean
  /** When its program's session was completed. Null for a summary: the program goes on by the workout's sets. */
  programSessionCompletedAt: string | null
  /**
   * The ids that its unsent end and reopening would be sent by themselves under, and those of what they replace. The day
   * shows them already: later, they would undo what another device has made of it since.
   */
  closingIds?: string[]
  /** The unsent changes of its notes and the like, oldest first. They are made with it, as the arrangements are. */
  updates?: (DayUpdatePayload & Identified)[]
  /**
   * The unsent moves and orders of these sets, oldest first. The day shows them already, so they are made with it: later,
   * they would undo what another device has made of it since.
   */
  arrangements?: SetArrangement[]
}

/** By the id that it would be sent by itself under. */
type Identified = Required<Pick<ClientMutation, 'clientMutationId'>>

export type SetArrangement = Identified & (ChangeDrillRequest | ReorderSetsRequest)

export interface RestoreDayReply extends SuccessReply {
  /** Null for one that was deleted. */
  day: TrainingDay | null
  /** Of the closings, updates and arrangements that are made, now or before. Earlier backends wait for each by itself. */
  arrangedIds?: string[]
  /** The workout's weighing, when one of the updates brought it. */
  bodyweightEntry?: BodyMetricEntry | null
}

/** What a device has deleted, each for good. */
export interface DeletedRecord {
  kind: 'day' | 'set' | 'program' | 'template' | 'bodyMetric'
  id: string
}

type Edited<Request> = Request & { updatedAt?: string }

/**
 * With the ids that its unsent edits, or its own creation, would be sent by themselves under. If the record is lost, it is
 * made with them: later, they would undo what another device has made of it since.
 */
type WithUnsentEdits<Request> = Edited<Request> & { editIds?: string[] }

/** What a device holds beside the workouts, each as the request that would make it, and with the time of its last edit. */
export interface RestoreRecordsRequest extends ClientMutation {
  /** The last revision that the backend still had by its latest refusal. It refuses again if it has lost that too since. */
  lostSince: number
  deletions: DeletedRecord[]
  settings: {
    /** The one that they were last synchronised at. It counts for each of them where `lastChanges` are missing. */
    revision: number
    lastChanges?: LastChanges
    profile: UserProfilePayload
    favoriteDrillIds: readonly number[]
    hiddenDrillIds: readonly number[]
    neverSuggestDrillIds: readonly number[]
    drillNotes: Readonly<Record<number, string>>
  } | null
  drills: WithUnsentEdits<CustomDrillDraft>[]
  bodyMetrics: WithUnsentEdits<SaveBodyMetricRequest>[]
  injuries: Edited<SaveInjuryRequest>[]
  programs: WithUnsentEdits<ProgramCreatePayload>[]
  templates: (WithUnsentEdits<TemplateCreatePayload> & { archivedAt: string | null })[]
}
