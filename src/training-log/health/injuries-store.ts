/*
 * Offers the interface of an injury store while its getters derive from a list that is always
 * empty. Hydrating, synchronising and retrying all run the same wipe, which empties the stored
 * list and queue, and remembers its success until `$reset`.
 */
import { defineStore } from 'pinia'
import { computed, shallowRef } from 'vue'
import type { Injury } from '@/domain/health/injury'
import type { ClientSyncInjuries } from '@/domain/sync/sync-client'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { updateLargeCacheEntry } from '@/services/cache/large-cache'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { injuredMuscleGroupIds, sortInjuries } from './injury-list'

/**
 * The annotation keeps the type at `boolean`; without it the type would be the literal `false`,
 * and code behind a check would be narrowed accordingly.
 */
export const injuryTrackingEnabled: boolean = false

const listKey = 'injuries-v1'
const queueKey = 'training-pending-injuries'

/** A record that is empty already is left alone. */
function emptyRecord(key: string): Promise<boolean> {
  return updateLargeCacheEntry(key, (stored) => {
    // Anything but a found, empty list is overwritten with `[]`, a missing record included.
    const isEmpty = stored.status === 'found' && JSON.stringify(stored.value) === '[]'
    return new Map(isEmpty ? [] : [[key, '[]']])
  })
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
    restMuscleGroupIds,
    reloadMuscleGroupIds: computed(() => injuredMuscleGroupIds(reloadInjuries.value)),
    /** What no suggestion may train. */
    blockedMuscleGroupIds: restMuscleGroupIds,
    activeMuscleGroupIds: computed(() => injuredMuscleGroupIds(activeInjuries.value)),
  }
}

/** The user's injuries. Tracking is switched off: the store stays empty, sends nothing and wipes what older builds kept. */
export const useInjuriesStore = defineStore('injuries', () => {
  const hasLoaded = shallowRef(true)

  /** Every flush wipes, also that of an idle app, which shouldn't wake the storage for it. */
  let isWiped = false

  async function wipe(): Promise<boolean> {
    if (isWiped) return true
    const isSameAccount = captureAccountGeneration()
    const isEmpty = (await Promise.all([emptyRecord(listKey), emptyRecord(queueKey)])).every(Boolean)
    // Remembered only when both records are empty and the account is still the same. Otherwise a
    // wipe that ends after a `$reset` would mark the next account's records as done.
    isWiped = isEmpty && isSameAccount()
    return isEmpty
  }

  return {
    injuries: shallowRef<readonly Injury[]>([]),
    hasLoaded,
    hasLoadedFromBackend: shallowRef(true),
    errorMessage: shallowRef<string | null>(null),
    pendingMutations: shallowRef<never[]>([]),
    ...createInjuryGetters(),
    // `hasLoaded` starts as true, so this resolves without touching the storage as long as nobody
    // clears it.
    ensureLoaded: async () => void (hasLoaded.value || (await wipe())),
    hydrateOfflineState: wipe,
    applyClientSync: (_part?: ClientSyncInjuries) => wipe(),
    retryPendingMutations: (_credential?: string | null, _options?: RetryOptions) => wipe(),
    $reset() {
      isWiped = false
    },
  }
})
