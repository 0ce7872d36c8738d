import { defineStore } from 'pinia'
import { computed, ref } from 'vue'
import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { ClientSyncPrograms } from '@/domain/sync/sync-client'
import { unansweredOf } from '@/services/queues/answered-changes'
import { programSettingsOf } from '../records/program-records'
import { createPlanQueue } from './plan-queue'
import { createProgramChanges } from './programs/program-changes'
import { overlayProgramMutations } from './programs/program-overlay'
import {
  entriesOfProgram,
  isProgramMutationHeld,
  programEditsSince,
  queueProgramCreate,
} from './programs/program-queue-rules'
import { createProgramReplica } from './programs/program-replica'
import { sendProgramMutation } from './programs/program-requests'

/** The user's programs: what the backend last sent, with the changes that wait for it laid on top. */
export const useProgramsStore = defineStore('programs', () => {
  const replica = createProgramReplica()
  const recoveringProgramLabels = ref(false)
  const queue = createPlanQueue<PendingProgramMutation>({
    key: 'training-pending-program-mutations',
    failureWarning: '[programStore] Pending program mutation failed:',
    planIdOf: (entry) => entry.programId,
    isHeld: isProgramMutationHeld,
    editsSince: programEditsSince,
    isPaused: () => recoveringProgramLabels.value,
    send: (entry, credential) => sendProgramMutation(entry, credential, replica),
    overlay: (entries) => overlayProgramMutations(replica, entries),
    removePlan: replica.removeProgram,
    creationOf(programId) {
      const held = replica.reads.getProgramById(programId)
      if (!held) return []
      const program = { ...programSettingsOf(held), status: held.status }
      const sessions = replica.reads.getProgramSessions(programId)
      return queueProgramCreate([], { programId, program, sessions }, Date.now())
    },
  })
  const { pendingMutations, applyPendingMutationsOverlay } = queue.exposed

  function hasPendingProgramMutation(programId: string): boolean {
    return entriesOfProgram(unansweredOf(pendingMutations.value), programId).length > 0
  }

  function setPrograms(programs: readonly ProgramRecord[]) {
    replica.setPrograms(programs)
    applyPendingMutationsOverlay()
  }

  function upsertProgram(program: ProgramRecord) {
    replica.putProgram(program)
    applyPendingMutationsOverlay()
  }

  function applyClientSync(synced: ClientSyncPrograms) {
    replica.replaceAll(synced)
    applyPendingMutationsOverlay()
  }

  function reset() {
    replica.clear()
    queue.reset()
    recoveringProgramLabels.value = false
  }

  return {
    programs: replica.programs,
    sessionsByProgramId: replica.sessions.byId,
    exerciseStatesByProgramId: replica.states.byId,
    startHistoryByProgramId: replica.startHistory.byId,
    hasFetched: replica.hasFetched,
    recoveringProgramLabels,
    getPrograms: computed(() => replica.programs.value),
    getHasFetched: computed(() => replica.hasFetched.value),
    ...replica.reads,
    ...queue.exposed,
    ...createProgramChanges(replica, queue),
    hasPendingProgramMutation,
    setPrograms,
    upsertProgram,
    removeProgram: replica.removeProgram,
    setProgramSessions: replica.sessions.set,
    setProgramExerciseStates: replica.states.set,
    setProgramStartHistory: replica.startHistory.set,
    applyClientSync,
    reset,
  }
})
