/*
 * Replaces the queued creation of a program with one whose exercise labels are filled in, then
 * shows the same labels in the store. `recoverUnstartedProgramLabels` decides whether this is
 * allowed and holds a flag in the store meanwhile, and `replaceCreate` does the exchange. The
 * queue is saved on the device first, the sessions in the store change next, and the queue is
 * signalled last. A failure on the way throws, so the later steps don't run.
 */
import type { ProgramCreatePayload } from '@/domain/plans/plan-request-types'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { signalQueuedMutation } from '@/services/queues/client-mutation'
import { queueEntryContent } from '@/services/queues/queue-merge'
import { buildProgramLabelRecovery, type DrillLookup } from '../records/program-labels'
import { entriesOfProgram, queueProgramCreate, withoutProgram } from './programs/program-queue-rules'
import type { useProgramsStore } from './programs-store'

type ProgramsStore = ReturnType<typeof useProgramsStore>

async function replaceCreate(store: ProgramsStore, payload: ProgramCreatePayload & { programId: string }) {
  const { programId } = payload
  // Compared as text, which shows a change even where an object was altered in place during the
  // wait.
  const detailText = () => JSON.stringify(store.getCachedProgramDetail(programId))
  const queuedText = () => entriesOfProgram(store.pendingMutations, programId).map(queueEntryContent).join()
  // Taken before the queue changes, as these are the entries to put back if saving fails.
  const earlierEntries = entriesOfProgram(store.pendingMutations, programId)
  const detailBefore = detailText()
  store.pendingMutations = queueProgramCreate(store.pendingMutations, payload, Date.now())
  const recoveryEntry = queuedText()

  const isStored = await store.persistPendingMutations()
  // The queue may change during the save. Equal text means that the program's entries are still
  // the ones queued above.
  const isStillQueued = queuedText() === recoveryEntry
  if (!isStored) {
    // Put back only while the recovery entry is untouched, or a newer change would be lost. The
    // earlier entries return at the end of the queue.
    if (isStillQueued) {
      store.pendingMutations = [...withoutProgram(store.pendingMutations, programId), ...earlierEntries]
    }
    throw new Error(`Program ${programId} recovery could not be saved on this device`)
  }
  // The save went through, but the labels were built from a state that no longer holds, so they
  // are not laid over the sessions.
  if (!isStillQueued || detailText() !== detailBefore) {
    throw new Error(`Program ${programId} changed during recovery; retry with its current state`)
  }
  // Sessions are matched by position, so the payload must keep their order. One without a
  // counterpart keeps its exercises.
  const labelled = store.getProgramSessions(programId).map((session, index) => ({
    ...session,
    exercises: payload.sessions[index]?.exercises ?? session.exercises,
  }))
  store.setProgramSessions(programId, labelled)
}

/** Fills the blank exercise labels of a program that was made on this device and never started. */
export async function recoverUnstartedProgramLabels(
  store: ProgramsStore,
  programId: string,
  hasLinkedDays: boolean,
  findDrill: DrillLookup,
  language: string,
): Promise<void> {
  const detail = store.getCachedProgramDetail(programId)
  if (!detail) throw new Error(`Program ${programId} is not loaded`)
  const stored = { ...detail, exerciseStates: store.exerciseStatesByProgramId[programId] ?? [] }
  // Either sign of a start is enough: days that the caller knows of or an entry in the start
  // history.
  const isStarted = hasLinkedDays || store.getProgramStartHistory(programId).length > 0
  const payload = buildProgramLabelRecovery(stored, isStarted, findDrill, language)
  if (!payload) return
  // A queued creation can be replaced, since the new payload takes its place. Any other kind of
  // entry blocks the recovery.
  const hasOtherChange = entriesOfProgram(store.pendingMutations, programId).some(({ kind }) => kind !== 'create')
  if (store.recoveringProgramLabels || hasOtherChange) {
    throw new Error(`Program ${programId} has another pending change; recovery cannot replace it`)
  }

  // Captured before the wait, so that after a change of account the flag is left alone.
  const isSameAccount = captureAccountGeneration()
  store.recoveringProgramLabels = true
  try {
    await replaceCreate(store, payload)
  } finally {
    if (isSameAccount()) store.recoveringProgramLabels = false
  }
  await signalQueuedMutation(true)
}
