/*
 * Describes the changes of programs and saved workouts that wait in a queue, as two unions told
 * apart by `kind`. Each variant has a `clientMutationId`, either beside `kind` or inside its
 * payload. The create payloads make ids required that the plain requests leave optional, so a
 * queued create already names its record.
 */
import type { MutationAttempts } from '../time/retry-backoff'
import type {
  ProgramCreatePayload,
  ProgramDeloadAction,
  ProgramRestartPayload,
  ProgramUpdatePayload,
  TemplateCreatePayload,
  TemplateUpdatePayload,
} from './plan-request-types'
import type { ProgramDetail } from './program-types'

/**
 * Shared by both unions, so these fields can be read before `kind` is narrowed.
 */
interface QueuedPlanChange extends MutationAttempts {
  queuedAtMs: number
}

/** A queued change of a program. For a restart, `programId` is the new program's. */
export type PendingProgramMutation = QueuedPlanChange & { programId: string } & (
    | { kind: 'create'; payload: ProgramCreatePayload & { programId: string; clientMutationId: string } }
    | { kind: 'update'; payload: ProgramUpdatePayload & { clientMutationId: string } }
    | { kind: 'delete'; clientMutationId: string }
    | { kind: 'restart'; payload: ProgramRestartPayload; optimistic: ProgramDetail }
    | { kind: 'deload'; action: ProgramDeloadAction; clientMutationId: string }
  )

/** A queued change of a saved workout. */
export type PendingTemplateMutation = QueuedPlanChange & { templateId: string } & (
    | { kind: 'create'; payload: TemplateCreatePayload & { templateId: string; clientMutationId: string } }
    | { kind: 'update'; payload: TemplateUpdatePayload & { clientMutationId: string } }
    | { kind: 'archive'; archivedAt: string; clientMutationId: string }
  )
