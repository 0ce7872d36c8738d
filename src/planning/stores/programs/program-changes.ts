import { plainCopy, textOrNull } from '@/domain/basics/unknown-values'
import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type { ProgramCreatePayload, ProgramDeloadAction, ProgramUpdatePayload } from '@/domain/plans/plan-request-types'
import type { ProgramDetail, ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import { createClientProgramId } from '@/services/api/client-ids'
import { buildCreatedProgram, buildRestartedProgram, buildUpdatedProgram } from '../../records/program-records'
import type { PlanQueue } from '../plan-queue'
import {
  queueProgramCreate,
  queueProgramDelete,
  queueProgramDeload,
  queueProgramRestart,
  queueProgramUpdate,
} from './program-queue-rules'
import type { ProgramReplica } from './program-replica'

/** What the user does to programs. Each change shows at once, and stays even when its queue can't be written. */
export function createProgramChanges(replica: ProgramReplica, planQueue: PlanQueue<PendingProgramMutation>) {
  const { journal, exposed } = planQueue
  const { entries: queue } = journal
  const { getProgramById, getCachedProgramDetail } = replica.reads

  function requireProgram(id: string): ProgramRecord {
    const program = getProgramById(id)
    if (!program) throw new Error(`Program ${id} is not loaded`)
    return program
  }

  function createProgram(input: ProgramCreatePayload): ProgramDetail {
    const payload = { ...plainCopy(input), programId: textOrNull(input.programId) ?? createClientProgramId() }
    const detail = buildCreatedProgram(payload.programId, payload, new Date().toISOString())
    replica.putDetail(detail)
    replica.startHistory.set(payload.programId, [])
    void journal.enqueue(queueProgramCreate(queue.value, payload, Date.now()))
    return detail
  }

  function updateProgram(input: ProgramUpdatePayload): ProgramDetail {
    const update = plainCopy(input)
    const detail = buildUpdatedProgram(
      replica.detailOf(requireProgram(update.programId)),
      update,
      new Date().toISOString(),
    )
    if (update.sessions) replica.putDetail(detail)
    else replica.putProgram(detail.program)
    void journal.enqueue(queueProgramUpdate(queue.value, update, Date.now()))
    return detail
  }

  function deleteProgram(id: string): { success: true } {
    replica.removeProgram(requireProgram(id).id)
    void journal.enqueue(queueProgramDelete(planQueue.queueForDeletion(id), id, Date.now()))
    return { success: true }
  }

  /** A copy that an earlier restart made from the same progress, and of which no workout is done yet. */
  function findNewCopy({ program, exerciseStates }: ProgramDetail): ProgramRecord | undefined {
    const targetsOf = (states: readonly ProgramExerciseState[] = []) =>
      states
        .map(({ sourceIndex, drillId, nextSuggestedWeight, nextRepMin, nextRepMax }) =>
          [sourceIndex, drillId, nextSuggestedWeight, nextRepMin, nextRepMax].join(),
        )
        .sort()
        .join(';')
    return replica.programs.value.find(
      ({ id, status, name }) =>
        status === 'active' &&
        name === program.name &&
        targetsOf(replica.states.get(id)) === targetsOf(exerciseStates) &&
        replica.startHistory.get(id)?.every(({ activeProgramSession }) => !activeProgramSession.completedAt),
    )
  }

  /** Who comes back from the first workout and restarts once more means the same copy. */
  function restartProgram(id: string): ProgramDetail {
    const completed = getCachedProgramDetail(id)
    if (completed?.program.status !== 'completed') throw new Error('Completed program is not available locally')
    const detail = buildRestartedProgram(createClientProgramId(), completed, new Date().toISOString())
    const newCopy = findNewCopy(detail)
    // An edit that only renews its time, so that home offers it before a program that was trained in the meantime.
    if (newCopy) return updateProgram({ programId: newCopy.id })
    void journal.enqueue(queueProgramRestart(queue.value, id, detail, Date.now()))
    exposed.applyPendingMutationsOverlay()
    return detail
  }

  function updateProgramDeload(id: string, action: ProgramDeloadAction): ProgramRecord {
    const before = requireProgram(id)
    void journal.enqueue(queueProgramDeload(queue.value, id, action, Date.now()))
    exposed.applyPendingMutationsOverlay()
    return getProgramById(id) ?? before
  }

  return { createProgram, updateProgram, deleteProgram, restartProgram, updateProgramDeload }
}
