import { latestText } from '@/domain/basics/lists'
import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type { ProgramDeloadAction, ProgramUpdatePayload } from '@/domain/plans/plan-request-types'
import type { ProgramDetail, ProgramRecord } from '@/domain/plans/program-types'
import {
  buildCreatedProgram,
  buildProgramRecord,
  buildUpdatedProgram,
  withDeloadChoice,
  withProgramEdits,
} from '../../records/program-records'
import type { ProgramReplica } from './program-replica'

type Queue = readonly PendingProgramMutation[]

/**
 * Lays the queued changes over the replica, in their order, each as at the time when it was queued: by that the home screen
 * sees whether another program has been trained since.
 */
export function overlayProgramMutations(replica: ProgramReplica, queue: Queue): void {
  for (const entry of queue) {
    const queuedAt = new Date(entry.queuedAtMs).toISOString()
    const stored = replica.reads.getProgramById(entry.programId)
    // A later edit, made here or on another phone, counts from its own time.
    const editedAt = latestText([stored?.updatedAt, queuedAt]) ?? queuedAt
    switch (entry.kind) {
      case 'create': {
        const created = buildCreatedProgram(entry.programId, entry.payload, queuedAt)
        const program = buildProgramRecord(entry.programId, entry.payload, stored, editedAt)
        overlayNewProgram(replica, { ...created, program }, queue)
        replica.startHistory.set(entry.programId, [])
        break
      }
      case 'restart':
        overlayNewProgram(replica, { ...entry.optimistic, program: stored ?? entry.optimistic.program }, queue)
        break
      case 'update':
        if (stored) overlayUpdate(replica, stored, withoutReplacedSessions(entry, queue), editedAt)
        break
      case 'deload':
        if (stored) replica.putProgram(overlayDeloadChoice(stored, entry.action, queuedAt))
        break
      case 'delete':
        replica.removeProgram(entry.programId)
    }
  }
}

function overlayNewProgram(replica: ProgramReplica, detail: ProgramDetail, queue: Queue) {
  const { id } = detail.program
  const storedStates = replica.states.get(id)
  const isEdited = queue.some((entry) => entry.programId === id && entry.kind === 'update' && entry.payload.sessions)
  // The stored states belong to the edited sessions. Passing through the first plan again would reset them.
  const editedSessions = isEdited ? replica.sessions.get(id) : undefined
  replica.putDetail({
    ...detail,
    sessions: editedSessions ?? detail.sessions,
    exerciseStates: storedStates?.length ? storedStates : detail.exerciseStates,
  })
}

/** The stored states belong to the latest sessions. Passing through earlier ones would reset them. */
function withoutReplacedSessions(update: PendingProgramMutation & { kind: 'update' }, queue: Queue) {
  const replacesSessions = (entry: PendingProgramMutation) =>
    entry.kind === 'update' && entry.programId === update.programId && entry.payload.sessions !== undefined
  const { sessions: _, ...others } = update.payload
  return queue.findLast(replacesSessions) === update ? update.payload : others
}

function overlayUpdate(
  replica: ProgramReplica,
  program: ProgramRecord,
  update: ProgramUpdatePayload,
  editedAt: string,
) {
  // At start-up the programs come a moment before their sessions and states.
  const isComplete = replica.sessions.get(program.id) && replica.states.get(program.id)
  if (update.sessions && isComplete) replica.putDetail(buildUpdatedProgram(replica.detailOf(program), update, editedAt))
  else replica.putProgram({ ...withProgramEdits(program, update), updatedAt: editedAt })
}

function overlayDeloadChoice(program: ProgramRecord, action: ProgramDeloadAction, now: string): ProgramRecord {
  const { status, deload } = program
  // Starting it again would take back the easier sessions that were trained while the choice waited.
  const isUnderWay = (status === 'deload_active' || status === 'completed') && deload.startedAt && !deload.skippedAt
  return action === 'start' && isUnderWay ? { ...program, updatedAt: now } : withDeloadChoice(program, action, now)
}
