import { type ComputedRef, computed } from 'vue'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { LocalSuggestionRequest } from '@/planning/suggestion/local-suggestion'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '../health/injuries-store'
import { useTrainingLogStore } from '../training-log-store'
import { listLocalDayChanges } from './local-day-changes'

/** The part of a request that is the same wherever a suggestion is shown. */
export type SharedSuggestionInputs = Omit<
  LocalSuggestionRequest,
  'ownWeight' | 'equipmentProfileId' | 'freshness' | 'referenceDate' | 'generatedAt' | 'currentRecovery'
>

/** The held snapshot when it is intact. */
export function readValidSnapshot(): RecommendationSnapshot | null {
  const snapshot = useTrainingLogStore().homeRecommendationEvidence
  return isValidRecommendationSnapshot(snapshot) ? snapshot : null
}

/** Whether a change of a day or a set waits to be sent, so that the server's evidence can't be the whole truth. */
export function hasQueuedTraining(): boolean {
  const log = useTrainingLogStore()
  return log.pendingDayMutations.length > 0 || log.pendingExerciseMutations.length > 0
}

/**
 * Depends on every day, and is null until a start has read them. Read it only from a screen that shows the suggestion, or
 * each logged set runs the generator.
 */
export function useSuggestionInputs(): ComputedRef<SharedSuggestionInputs | null> {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const shownDrills = computed(() => {
    const hiddenIds = new Set(log.hiddenDrillIds)
    return catalog.drills.filter((drill) => !hiddenIds.has(drill.id))
  })
  return computed(() => {
    const days = log.allDays
    if (!days) return null
    return {
      snapshot: readValidSnapshot(),
      profile: log.userProfile,
      drills: shownDrills.value,
      muscleGroups: catalog.muscleGroups,
      equipmentCatalog: catalog.equipmentCatalog,
      favoriteDrillIds: log.pinnedFavoriteDrillIds,
      neverSuggestDrillIds: log.neverSuggestDrillIds,
      restInjuryMuscleGroupIds: [...injuries.restMuscleGroupIds],
      reloadInjuryMuscleGroupIds: [...injuries.reloadMuscleGroupIds],
      days,
      offlineDayRevisions: log.offlineDayRevisions,
      ...listLocalDayChanges(log.pendingDayMutations, log.pendingExerciseMutations),
    }
  })
}
