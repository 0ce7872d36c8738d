import { plainCopy, textOrNull } from '@/domain/basics/unknown-values'
import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type { ProgramCreatePayload, ProgramDeloadAction, ProgramUpdatePayload } from '@/domain/plans/plan-request-types'
import type { ProgramDetail, ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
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

  /** A copy that an earlier restart made, and of which no workout is done yet. */
  function findNewCopy({ program, sessions }: ProgramDetail): ProgramRecord | undefined {
    const drillIdsOf = (plans: readonly ProgramSessionRecord[] = []) =>
      plans.map(({ exercises }) => exercises.map(({ drillId }) => drillId).join()).join(';')
    return replica.programs.value.find(
      ({ id, status, name }) =>
        status === 'active' &&
        name === program.name &&
        drillIdsOf(replica.sessions.get(id)) === drillIdsOf(sessions) &&
        replica.startHistory.get(id)?.every(({ activeProgramSession }) => !activeProgramSession.completedAt),
    )
  }

  /** Who comes back from the first workout and restarts once more means the same copy. */
  function restartProgram(id: string): ProgramDetail {
    const completed = getCachedProgramDetail(id)
    if (completed?.program.status !== 'completed') throw new Error('Completed program is not available locally')
    const newCopy = findNewCopy(completed)
    // An edit that only renews its time: home and the start menu leave out what was left for another program.
    if (newCopy) return updateProgram({ programId: newCopy.id })
    const detail = buildRestartedProgram(createClientProgramId(), completed, new Date().toISOString())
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
