import type { ClientMutation } from '../api/shared-wire'
import type { EntryMode } from '../training-days/lifecycle/day-lifecycle'
import type { LoadValue } from '../units/load-value'
import type { ActiveProgramSession, ActiveTemplateSession } from './planned-exercise-types'
import type {
  GeneratedProgramSession,
  ProgramExerciseState,
  ProgramRecord,
  ProgramSessionRecord,
  ProgramSettings,
  ProgramStatus,
} from './program-types'
import type { SessionTemplateExercise } from './template-types'

/** A session plan as the generator returns it, or as an edited program already holds it. */
export type ProgramSessionInput = GeneratedProgramSession &
  Partial<Pick<ProgramSessionRecord, 'id' | 'weekIndex' | 'equipmentProfileId' | 'createdAt'>>

export interface ProgramCreatePayload {
  programId?: string
  program: ProgramSettings & { status?: ProgramStatus }
  sessions: ProgramSessionInput[]
  clientMutationId?: string
}

type EditableProgramFields = Pick<
  ProgramRecord,
  | 'name'
  | 'status'
  | 'exercisePreference'
  | 'minutesPerSession'
  | 'durationWeeks'
  | 'focusMuscleGroupId'
  | 'equipmentProfileIds'
>

/** An absent field stays as it is; a null `focusMuscleGroupId` clears the focus. */
export interface ProgramUpdatePayload extends Partial<EditableProgramFields> {
  programId: string
  sessions?: ProgramSessionInput[]
  clientMutationId?: string
}

export interface ProgramRestartPayload {
  /** The completed program. */
  programId: string
  newProgramId: string
  /** The new program's states as the device made them: the workouts that they follow from may arrive later. */
  exerciseStates?: ProgramExerciseState[]
  clientMutationId: string
}

export type ProgramDeloadAction = 'start' | 'skip'

export interface ProgramDeloadPayload {
  programId: string
  action: ProgramDeloadAction
  clientMutationId?: string
}

export interface ProgramDeletePayload {
  programId: string
  clientMutationId?: string
}

export interface ProgramSessionCompletionPayload extends ClientMutation {
  dayId: string
  programId: string
  sessionId: string
  completedAt: string
}

export interface TemplateCreatePayload {
  templateId?: string
  name: string
  exercises: SessionTemplateExercise[]
  equipmentProfileIds: string[]
  clientMutationId?: string
}

/** An absent field stays as it is; a set `archivedAt` archives the saved workout. */
export interface TemplateUpdatePayload extends Partial<TemplateCreatePayload> {
  templateId: string
  archivedAt?: string | null
}

interface PlannedDayStart {
  dayId: string
  date: string
  entryMode: EntryMode
  startedAt?: string | null
  ownWeight: LoadValue | null
  equipmentProfileId: string
  /** Only when the user left an exercise out. */
  excludedSourceExerciseInstanceIds?: string[]
  clientMutationId?: string
}

/** The session travels along, so that the workout survives even when its program was deleted meanwhile. */
export interface ProgramStartPayload extends PlannedDayStart {
  programId: string
  activeProgramSession: ActiveProgramSession
}

/** The session travels along, so that the workout survives even when its saved workout was archived meanwhile. */
export interface TemplateStartPayload extends PlannedDayStart {
  templateId: string
  startMode: 'new'
  activeTemplateSession: ActiveTemplateSession
}
