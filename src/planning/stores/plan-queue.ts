import { ref, shallowRef } from 'vue'
import { asPossiblySent, type MutationAttempts } from '@/domain/time/retry-backoff'
import type { SessionCredential } from '@/services/auth/credentials'
import { isAnswered, noteAnswered, unansweredOf } from '@/services/queues/answered-changes'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { createQueueJournal, unrecordedChangeEvent } from '@/services/queues/queue-journal'
import { type RetryOptions, runRetryPass, storeReplica } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'

type PlanMutation = MutationAttempts & { kind: string }

const bringsPlan = ({ kind }: PlanMutation) => kind === 'create' || kind === 'restart'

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
  /** Takes the plan off the device. */
  removePlan(planId: string): void
  /** The change that makes the plan as the device holds it; none when it doesn't. */
  creationOf(planId: string): Entry[]
}

export type PlanQueue<Entry extends PlanMutation> = ReturnType<typeof createPlanQueue<Entry>>

export function createPlanQueue<Entry extends PlanMutation>(rules: PlanQueueRules<Entry>) {
  const pendingMutations = shallowRef<Entry[]>([])
  const retryingPendingMutations = ref(false)
  /** Whether this tab keeps the stored diary, and so knows the queue as it is stored. The cache hands it in. */
  const isDiaryKeeper = shallowRef(() => true)
  const journal = createQueueJournal<Entry>({
    key: rules.key,
    entries: pendingMutations,
    subjectOf: rules.planIdOf,
    editsSince: rules.editsSince,
    isRequeuedWhenDamaged: true,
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

  /**
   * The queue to which a plan's deletion is added. Where another tab keeps the diary, that may have sent the plan, and the
   * backend must hear of the deletion.
   */
  function queueForDeletion(planId: string): Entry[] {
    const queue = pendingMutations.value
    if (isDiaryKeeper.value()) return queue
    const isCreation = (entry: Entry) => bringsPlan(entry) && rules.planIdOf(entry) === planId
    return queue.map((entry) => (isCreation(entry) ? asPossiblySent(entry) : entry))
  }

  /** The new plans that the backend has yet to confirm. */
  function listUnsentPlanIds(): string[] {
    return unansweredOf(pendingMutations.value).filter(bringsPlan).map(rules.planIdOf)
  }

  /**
   * Call once the plans and the queue are read, with the plans that were stored as unsent. One that is no longer queued was
   * deleted by another tab, or just before the app died, and goes. But a damaged queue has lost it, so it is queued again.
   */
  function settleUnqueuedPlans(unsentIds: readonly string[]): void {
    const queuedIds = new Set(pendingMutations.value.map(rules.planIdOf))
    const unqueuedIds = unsentIds.filter((id) => !queuedIds.has(id))
    if (!journal.lacksEntries()) {
      for (const id of unqueuedIds) rules.removePlan(id)
      return
    }
    // It may have been sent. If it passed for unsent, the backend would never hear of its deletion.
    const creations = unqueuedIds.flatMap(rules.creationOf).map(asPossiblySent)
    void journal.enqueue([...pendingMutations.value, ...creations])
  }

  const clearEntry = (entry: Entry) =>
    clearPendingMutation(rules.planIdOf(entry), entry.kind, getClientMutationId(entry))

  /**
   * The plan is stored with the reply, whose dates tell the backend what is the latest should it lose the plan. Were the entry
   * to go first, a kill would hide the change, and the next start would take a new plan for deleted.
   */
  async function clearAnsweredEntry(entry: Entry, options: RetryOptions) {
    if (await storeReplica(options)) await clearEntry(entry)
  }

  async function sendEntry(
    entry: Entry,
    isStillQueued: () => unknown,
    credential: SessionCredential,
    options: RetryOptions,
  ) {
    try {
      const fileReply = await rules.send(entry, credential)
      if (!fileReply) return
      noteAnswered(entry)
      if (!isStillQueued()) return
      fileReply()
      // The reply knows nothing of the changes that still wait behind it.
      rules.overlay(unansweredOf(pendingMutations.value))
      await clearAnsweredEntry(entry, options)
    } catch (error) {
      console.warn(rules.failureWarning, error)
      if (!isRejectedForGood(error) || !isStillQueued()) return
      // Plans are not rebased: after a conflict, as after a refusal, the next bundle shows the server's state. To the
      // server nothing has changed, so it must be told that the device no longer knows it.
      window.dispatchEvent(new Event(unrecordedChangeEvent))
      await clearEntry(entry)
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
      // Sent again, it would get the same reply, which knows nothing of what has changed since.
      settleUnsent: (entry) => (isAnswered(entry) ? clearAnsweredEntry(entry, options) : undefined),
      isHeld: (entry) => rules.isHeld(entry, unansweredOf(pendingMutations.value)),
      send: (entry, liveEntry) => sendEntry(entry, liveEntry, credential, options),
    })
  }

  return {
    journal,
    queueForDeletion,
    /** The part of a store's interface that is the queue's. */
    exposed: {
      pendingMutations,
      retryingPendingMutations,
      isDiaryKeeper,
      applyPendingMutationsOverlay,
      hydratePendingMutations,
      persistPendingMutations: journal.persist,
      ensureQueueStored: journal.ensureStored,
      clearPendingMutation,
      listUnsentPlanIds,
      settleUnqueuedPlans,
      retryPendingMutations,
    },
    reset() {
      journal.reset()
      retryingPendingMutations.value = false
    },
  }
}
