import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type {
  ProgramCreatePayload,
  ProgramDeloadAction,
  ProgramSessionInput,
  ProgramUpdatePayload,
} from '@/domain/plans/plan-request-types'
import type { ProgramDetail } from '@/domain/plans/program-types'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { createClientMutationId } from '@/services/api/client-ids'
import { withProgramEdits } from '../../records/program-records'
import { changedFields, entriesBefore, unsentSince } from '../plan-entries'

type Queue = readonly PendingProgramMutation[]

export function entriesOfProgram(queue: Queue, programId: string): PendingProgramMutation[] {
  return queue.filter((entry) => entry.programId === programId)
}

export function withoutProgram(queue: Queue, programId: string): PendingProgramMutation[] {
  return queue.filter((entry) => entry.programId !== programId)
}

function isRestartOf(entry: PendingProgramMutation, programId: string): boolean {
  return entry.kind === 'restart' && entry.payload.programId === programId
}

function bringsProgram(entry: PendingProgramMutation | undefined): boolean {
  return entry?.kind === 'create' || entry?.kind === 'restart'
}

export function queueProgramCreate(
  queue: Queue,
  input: ProgramCreatePayload & { programId: string },
  now: number,
): PendingProgramMutation[] {
  const { programId } = input
  const [first] = entriesOfProgram(queue, programId)
  const payload = { ...input, clientMutationId: input.clientMutationId ?? createClientMutationId() }
  return [...withoutProgram(queue, programId), { kind: 'create', programId, payload, ...unsentSince(now, first) }]
}

const asChanged = ({ isUnchanged: _, ...session }: ProgramSessionInput): ProgramSessionInput => session

/** What the latest edit left alone may have been changed by one that the backend doesn't have for certain. */
function withEarlierChanges(sessions: ProgramSessionInput[], earlierEdits: readonly ProgramUpdatePayload[]) {
  const changed = earlierEdits.flatMap((edit) => edit.sessions ?? []).filter(({ isUnchanged }) => !isUnchanged)
  const changedIds = new Set(changed.map(({ id }) => id))
  return sessions.map((session) => (changedIds.has(session.id) ? asChanged(session) : session))
}

/**
 * `update` is JSON data: a field that it leaves alone is absent, not undefined. It takes unsent edits along, and waits
 * behind a sent one: sent together under a new id, the older might arrive last.
 */
export function queueProgramUpdate(queue: Queue, update: ProgramUpdatePayload, now: number): PendingProgramMutation[] {
  const { programId } = update
  const own = entriesOfProgram(queue, programId)
  const [first] = own
  if (own.some(({ kind }) => kind === 'delete')) return [...queue]

  const edits = own.filter((entry) => entry.kind === 'update')
  const unsentEdits = edits.filter(isNeverAttempted)
  const merged: ProgramUpdatePayload = Object.assign({}, ...unsentEdits.map(({ payload }) => payload), update)
  if (update.sessions) {
    const earlierEdits = edits.map(({ payload }) => payload)
    merged.sessions = withEarlierChanges(update.sessions, earlierEdits)
  }
  if (first?.kind === 'create' && isNeverAttempted(first)) {
    const program = withProgramEdits(first.payload.program, merged)
    const sessions = merged.sessions?.map(asChanged) ?? first.payload.sessions
    const create = { ...first.payload, program, sessions }
    return [...queueProgramCreate(queue, create, now), ...own.filter(({ kind }) => kind === 'deload')]
  }

  const payload = { ...merged, clientMutationId: update.clientMutationId ?? createClientMutationId() }
  return [
    ...queue.filter((entry) => !unsentEdits.some((edit) => edit === entry)),
    { kind: 'update', programId, payload, ...unsentSince(now, bringsProgram(first) ? undefined : first) },
  ]
}

/** The edits of an unsent program that another tab has sent without them. */
export function programEditsSince(
  stored: PendingProgramMutation,
  edited: PendingProgramMutation,
): PendingProgramMutation | null {
  if (stored.kind !== 'create' || edited.kind !== 'create' || !isNeverAttempted(edited)) return null
  const { program: _, ...changes } = changedFields(stored.payload, edited.payload)
  const settings = changedFields(stored.payload.program, edited.payload.program)
  const update = { ...changes, ...settings, programId: edited.programId }
  return queueProgramUpdate([], update, edited.queuedAtMs)[0] ?? null
}

export function queueProgramDelete(queue: Queue, programId: string, now: number): PendingProgramMutation[] {
  const [first] = entriesOfProgram(queue, programId)
  const deletion = { kind: 'delete', programId, clientMutationId: createClientMutationId() } as const
  // A queued restart is made from this program, so the backend must first get it as it stands.
  if (queue.some((entry) => isRestartOf(entry, programId))) return [...queue, { ...deletion, ...unsentSince(now) }]
  if (!first || !bringsProgram(first)) {
    return [...withoutProgram(queue, programId), { ...deletion, ...unsentSince(now, first) }]
  }
  if (isNeverAttempted(first)) return withoutProgram(queue, programId)
  // The backend may have the program though its answer never came.
  const kept = queue.filter((entry) => entry.programId !== programId || entry.kind === first.kind)
  return [...kept, { ...deletion, ...unsentSince(now) }]
}

export function queueProgramDeload(
  queue: Queue,
  programId: string,
  action: ProgramDeloadAction,
  now: number,
): PendingProgramMutation[] {
  const isChoice = (entry: PendingProgramMutation) => entry.programId === programId && entry.kind === 'deload'
  const clientMutationId = createClientMutationId()
  return [
    ...queue.filter((entry) => !isChoice(entry)),
    { kind: 'deload', programId, action, clientMutationId, ...unsentSince(now, queue.find(isChoice)) },
  ]
}

export function queueProgramRestart(
  queue: Queue,
  completedProgramId: string,
  optimistic: ProgramDetail,
  now: number,
): PendingProgramMutation[] {
  const programId = optimistic.program.id
  const payload = { programId: completedProgramId, newProgramId: programId, clientMutationId: createClientMutationId() }
  return [...queue, { kind: 'restart', programId, payload, optimistic, ...unsentSince(now) }]
}

/**
 * A program's changes go out in order. A restart comes after the old program's changes, and before its deletion. What
 * another tab has queued behind the deletion changes nothing any more, and must not hold up what that waits for.
 */
export function isProgramMutationHeld(entry: PendingProgramMutation, queue: Queue): boolean {
  if (entriesBefore(entry, queue).some(({ programId }) => programId === entry.programId)) return true
  if (entry.kind === 'delete') return queue.some((other) => isRestartOf(other, entry.programId))
  return (
    entry.kind === 'restart' &&
    ![undefined, 'delete'].includes(entriesOfProgram(queue, entry.payload.programId)[0]?.kind)
  )
}
