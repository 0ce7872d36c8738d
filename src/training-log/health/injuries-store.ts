import { defineStore } from 'pinia'
import { computed, shallowRef } from 'vue'
import type { DeleteByIdRequest, SaveInjuryRequest, UpdateInjuryRequest } from '@/domain/api/health-wire'
import type { Injury } from '@/domain/health/injury'
import type { ClientSyncInjuries } from '@/domain/sync/sync-client'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { saveLargeCacheEntry, updateLargeCacheEntry } from '@/services/cache/large-cache'
import { createQueueJournal } from '@/services/queues/queue-journal'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { identified } from '../queues/entry-fields'
import { clearHealthVersion } from './health-queue'
import {
  injuredMuscleGroupIds,
  type PendingInjuryMutation,
  sortInjuries,
  withInjuryDelete,
  withInjuryMutation,
} from './injury-list'

export const injuryTrackingEnabled: boolean = false

const listKey = 'injuries-v1'
const queueKey = 'training-pending-injuries'

/** A record that is empty already is left alone. */
function emptyRecord(key: string): Promise<boolean> {
  return updateLargeCacheEntry(key, (stored) => {
    const isEmpty = stored.status === 'found' && JSON.stringify(stored.value) === '[]'
    return new Map(isEmpty ? [] : [[key, '[]']])
  })
}

function refuse(_input: SaveInjuryRequest | UpdateInjuryRequest): Promise<never> {
  return Promise.reject(new Error('Pain and injury tracking is unavailable'))
}

function createInjuryGetters() {
  const activeInjuries = computed((): readonly Injury[] => [])
  const withStatus = (status: Injury['status']) =>
    computed(() => sortInjuries(activeInjuries.value.filter((injury) => injury.status === status)))
  const restInjuries = withStatus('rest')
  const reloadInjuries = withStatus('reload')
  const restMuscleGroupIds = computed(() => injuredMuscleGroupIds(restInjuries.value))
  return {
    activeInjuries,
    restInjuries,
    reloadInjuries,
    restMuscleGroupIds,
    reloadMuscleGroupIds: computed(() => injuredMuscleGroupIds(reloadInjuries.value)),
    /** What no suggestion may train. */
    blockedMuscleGroupIds: restMuscleGroupIds,
    activeMuscleGroupIds: computed(() => injuredMuscleGroupIds(activeInjuries.value)),
    activeForMuscleGroup: (muscleGroupId: number): Injury[] =>
      activeInjuries.value.filter((injury) => injury.muscleGroupIds.includes(muscleGroupId)),
  }
}

/** The user's injuries. Tracking is switched off: the store stays empty, sends nothing and wipes what older builds kept. */
export const useInjuriesStore = defineStore('injuries', () => {
  const injuries = shallowRef<Injury[]>([])
  const hasLoaded = shallowRef(true)
  const hasLoadedFromBackend = shallowRef(true)
  const errorMessage = shallowRef<string | null>(null)
  const pendingMutations = shallowRef<PendingInjuryMutation[]>([])
  const journal = createQueueJournal({ key: queueKey, entries: pendingMutations })

  /** Every flush wipes, also that of an idle app, which shouldn't wake the storage for it. */
  let isWiped = false

  function forget(): void {
    journal.reset()
    injuries.value = []
    hasLoaded.value = true
    hasLoadedFromBackend.value = true
    errorMessage.value = null
  }

  function $reset(): void {
    forget()
    isWiped = false
  }

  async function wipe(): Promise<boolean> {
    forget()
    if (isWiped) return true
    const isSameAccount = captureAccountGeneration()
    const isEmpty = (await Promise.all([emptyRecord(listKey), emptyRecord(queueKey)])).every(Boolean)
    isWiped = isEmpty && isSameAccount()
    return isEmpty
  }

  const persistInjuriesCache = () => saveLargeCacheEntry(listKey, injuries.value)

  async function deleteInjury(input: DeleteByIdRequest): Promise<void> {
    const previousInjury = injuries.value.find(({ id }) => id === input.id)
    injuries.value = injuries.value.filter((injury) => injury !== previousInjury)
    errorMessage.value = null
    void persistInjuriesCache()
    await journal.enqueue(withInjuryDelete(pendingMutations.value, identified(input), previousInjury))
  }

  function applyPendingMutationsOverlay(): void {
    for (const queued of pendingMutations.value) {
      injuries.value = withInjuryMutation(injuries.value, queued, new Date().toISOString())
    }
  }

  return {
    injuries,
    hasLoaded,
    hasLoadedFromBackend,
    errorMessage,
    pendingMutations,
    retryingPendingMutations: shallowRef(false),
    ...createInjuryGetters(),
    ensureLoaded: async () => void (hasLoaded.value || (await wipe())),
    hydrateOfflineState: wipe,
    applyClientSync: (_part?: ClientSyncInjuries) => wipe(),
    retryPendingMutations: (_credential?: string | null, _options?: RetryOptions) => wipe(),
    saveFromPain: refuse,
    updateInjury: refuse,
    deleteInjury,
    applyPendingMutationsOverlay,
    clearPendingMutation: (entry: PendingInjuryMutation) => clearHealthVersion(journal, entry),
    persistInjuriesCache,
    persistPendingMutations: journal.persist,
    persistOfflineState: async () => (await Promise.all([persistInjuriesCache(), journal.persist()])).every(Boolean),
    $reset,
  }
})
