import { ref, shallowRef } from 'vue'
import { isNeverAttempted, type MutationAttempts } from '@/domain/time/retry-backoff'
import type { SessionCredential } from '@/services/auth/credentials'
import { isAnswered, noteAnswered, unansweredOf } from '@/services/queues/answered-changes'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { createQueueJournal, unrecordedChangeEvent } from '@/services/queues/queue-journal'
import { type RetryOptions, runRetryPass } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'

type PlanMutation = MutationAttempts & { kind: string }

const bringsPlan = ({ kind }: PlanMutation) => kind === 'create' || kind === 'restart'
const isUnsentCreation = (entry: PlanMutation) => bringsPlan(entry) && isNeverAttempted(entry)

/** What sets the queue of programs apart from that of saved workouts. */
export interface PlanQueueRules<Entry> {
  key: string
  failureWarning: string
  planIdOf(entry: Entry): string
  isHeld(entry: Entry, queue: readonly Entry[]): boolean
  /** What was edited in an unsent plan since it was stored, as an entry of its own; null for any other entry. */
  editsSince(stored: Entry, entry: Entry): Entry | null
  /** No run starts while this holds. */
  isPaused?(): boolean
  /** Gives the step that files the reply, or null when the backend did not confirm the change. */
  send(entry: Entry, credential: SessionCredential): Promise<(() => void) | null>
  overlay(queue: readonly Entry[]): void
}

export type PlanQueue<Entry extends PlanMutation> = ReturnType<typeof createPlanQueue<Entry>>

export function createPlanQueue<Entry extends PlanMutation>(rules: PlanQueueRules<Entry>) {
  const pendingMutations = shallowRef<Entry[]>([])
  const retryingPendingMutations = ref(false)
  const journal = createQueueJournal<Entry>({
    key: rules.key,
    entries: pendingMutations,
    subjectOf: rules.planIdOf,
    editsSince: rules.editsSince,
  })

  function applyPendingMutationsOverlay() {
    rules.overlay(pendingMutations.value)
  }

  /** Rejects when the stored queue can't be read. */
  async function hydratePendingMutations() {
    if (await journal.hydrate()) applyPendingMutationsOverlay()
  }

  async function clearPendingMutation(planId: string, kind?: Entry['kind'], clientMutationId?: string) {
    const matches = (entry: Entry) => rules.planIdOf(entry) === planId && (!kind || entry.kind === kind)
    if (clientMutationId && getClientMutationId(pendingMutations.value.find(matches)) !== clientMutationId) return false
    return journal.clear(matches, kind && clientMutationId)
  }

  /** Deleting one of these leaves no entry behind. */
  function listUnsentPlanIds(): string[] {
    return pendingMutations.value.filter(isUnsentCreation).map(rules.planIdOf)
  }

  async function sendEntry(
    entry: Entry,
    isStillQueued: () => unknown,
    credential: SessionCredential,
    { saveReplica }: RetryOptions,
  ) {
    const clearEntry = () => clearPendingMutation(rules.planIdOf(entry), entry.kind, getClientMutationId(entry))
    try {
      const fileReply = await rules.send(entry, credential)
      // Were the entry to go first, a kill would hide the change, and another tab would take a new plan for deleted.
      if (fileReply && (await saveReplica?.()) === false) return noteAnswered(entry)
      if (!fileReply || !isStillQueued()) return
      fileReply()
      const cleared = clearEntry()
      // The reply knows nothing of the changes that still wait behind it.
      applyPendingMutationsOverlay()
      await cleared
    } catch (error) {
      console.warn(rules.failureWarning, error)
      if (!isRejectedForGood(error) || !isStillQueued()) return
      // Plans are not rebased: after a conflict, as after a refusal, the next bundle shows the server's state. To the
      // server nothing has changed, so it must be told that the device no longer knows it.
      window.dispatchEvent(new Event(unrecordedChangeEvent))
      await clearEntry()
    }
  }

  async function retryPendingMutations(credential: SessionCredential | null | undefined, options: RetryOptions = {}) {
    if (!credential || rules.isPaused?.()) return
    // What another tab has taken back must not be sent from here.
    if (pendingMutations.value.length > 0 && (await journal.catchUp()) === 'changed') applyPendingMutationsOverlay()
    await runRetryPass({
      journal,
      isRunning: retryingPendingMutations,
      ...options,
      isHeld: (entry) => !isAnswered(entry) && rules.isHeld(entry, unansweredOf(pendingMutations.value)),
      send: (entry, liveEntry) => sendEntry(entry, liveEntry, credential, options),
    })
  }

  return {
    journal,
    /** The part of a store's interface that is the queue's. */
    exposed: {
      pendingMutations,
      retryingPendingMutations,
      applyPendingMutationsOverlay,
      hydratePendingMutations,
      persistPendingMutations: journal.persist,
      ensureQueueStored: journal.ensureStored,
      clearPendingMutation,
      listUnsentPlanIds,
      retryPendingMutations,
    },
    reset() {
      journal.reset()
      retryingPendingMutations.value = false
    },
  }
}
