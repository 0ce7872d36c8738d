import type { Ref } from 'vue'
import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type { ProgramCreatePayload } from '@/domain/plans/plan-request-types'
import { signalQueuedMutation } from '@/services/queues/client-mutation'
import type { QueueJournal } from '@/services/queues/queue-journal'
import { queueEntryContent } from '@/services/queues/queue-merge'
import { buildProgramLabelRecovery, type DrillLookup } from '../records/program-labels'
import { entriesOfProgram, queueProgramCreate, withoutProgram } from './programs/program-queue-rules'
import type { ProgramReplica } from './programs/program-replica'

export function createLabelRecovery(
  replica: ProgramReplica,
  journal: QueueJournal<PendingProgramMutation>,
  isRecovering: Ref<boolean>,
) {
  const { entries: queue } = journal
  const { getCachedProgramDetail, getProgramSessions, getProgramStartHistory } = replica.reads

  async function replaceCreate(payload: ProgramCreatePayload & { programId: string }) {
    const { programId } = payload
    const detailText = () => JSON.stringify(getCachedProgramDetail(programId))
    const queuedText = () => entriesOfProgram(queue.value, programId).map(queueEntryContent).join()
    const earlierEntries = entriesOfProgram(queue.value, programId)
    const detailBefore = detailText()
    queue.value = queueProgramCreate(queue.value, payload, Date.now())
    const recoveryEntry = queuedText()

    const isStored = await journal.persist()
    const isStillQueued = queuedText() === recoveryEntry
    if (!isStored) {
      if (isStillQueued) queue.value = [...withoutProgram(queue.value, programId), ...earlierEntries]
      throw new Error(`Program ${programId} recovery could not be saved on this device`)
    }
    if (!isStillQueued || detailText() !== detailBefore) {
      throw new Error(`Program ${programId} changed during recovery; retry with its current state`)
    }
    const labelled = getProgramSessions(programId).map((session, index) => ({
      ...session,
      exercises: payload.sessions[index]?.exercises ?? session.exercises,
    }))
    replica.sessions.set(programId, labelled)
  }

  /** Fills the blank exercise labels of a program that was made on this device and never started. */
  async function recoverUnstartedProgramLabels(
    programId: string,
    hasLinkedDays: boolean,
    findDrill: DrillLookup,
    language: string,
  ): Promise<void> {
    const detail = getCachedProgramDetail(programId)
    if (!detail) throw new Error(`Program ${programId} is not loaded`)
    const stored = { ...detail, exerciseStates: replica.states.get(programId) ?? [] }
    const isStarted = hasLinkedDays || getProgramStartHistory(programId).length > 0
    const payload = buildProgramLabelRecovery(stored, isStarted, findDrill, language)
    if (!payload) return
    if (isRecovering.value || entriesOfProgram(queue.value, programId).some(({ kind }) => kind !== 'create')) {
      throw new Error(`Program ${programId} has another pending change; recovery cannot replace it`)
    }

    const isSameOwner = journal.captureOwner()
    isRecovering.value = true
    try {
      await replaceCreate(payload)
    } finally {
      if (isSameOwner()) isRecovering.value = false
    }
    await signalQueuedMutation(true)
  }

  return { recoverUnstartedProgramLabels }
}
