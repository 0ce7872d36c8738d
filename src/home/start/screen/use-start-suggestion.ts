/*
 * Works out a suggested workout on the device from the training log's evidence, the planning
 * inputs and the choices made on the start screen. The computed values form a chain: freshness and
 * inputs feed the suggestion, the plan is taken from the suggestion, and focus and preview target
 * are taken from the plan. Beside that chain, a watcher starts as soon as the composable is used
 * and can remove the evidence, which turns the suggestion null.
 */
import { computed, watch } from 'vue'
import type { SourceFreshness } from '@/domain/plans/suggestion-types'
import { toLoadValue } from '@/domain/units/load-value'
import { suggestedPlanOf } from '@/home/cards/suggested-plan'
import { buildLocalSuggestion } from '@/planning/suggestion/local-suggestion'
import { isOffline } from '@/services/api/network-status'
import { clearLargeCacheEntry } from '@/services/cache/large-cache'
import { recommendationEvidenceCacheKey } from '@/training-log/cache/training-cache-record'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { hasQueuedTraining, useSuggestionInputs } from '@/training-log/recommendation/suggestion-inputs'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { SuggestionPreviewTarget } from '../preview/start-preview-types'
import type { StartSelection } from './use-start-selection'

/** The workout of the day for the chosen location. Nothing is computed until it is read. */
export function useStartSuggestion({
  isPastWorkout,
  location,
  routeProgram,
  ownWeightKg,
  sessionDate,
}: StartSelection) {
  const log = useTrainingLogStore()
  const homeRecommendation = useHomeRecommendationStore()
  const inputs = useSuggestionInputs()

  // Queued training outranks the other checks, so the answer is 'partial' even when offline.
  // 'fresh' needs both current evidence and a connection.
  const freshness = computed((): SourceFreshness => {
    if (hasQueuedTraining()) return 'partial'
    return homeRecommendation.evidenceIsCurrent && !isOffline() ? 'fresh' : 'cached'
  })

  const suggestion = computed(() => {
    if (isPastWorkout.value || !location.value || routeProgram.value || !log.homeRecommendationEvidence) return null
    if (!inputs.value) return null
    const request = {
      ...inputs.value,
      ownWeight: toLoadValue(ownWeightKg.value),
      referenceDate: sessionDate.value,
      equipmentProfileId: location.value.id,
      freshness: freshness.value,
      currentRecovery: log.getRecoverySummary(),
    }
    // The clock is not reactive: passing time alone leaves the cached suggestion as it is until
    // one of the reactive sources changes.
    return buildLocalSuggestion(request, Date.now())?.suggestion ?? null
  })
  const plan = computed(() => suggestedPlanOf(suggestion.value))

  watch(
    () => log.recommendationStartupManifest?.recommendationProfileReady,
    (isReady) => {
      // While no manifest is loaded the value is undefined, and the evidence stays. Just an
      // explicit false removes it, first from the store and then from the large cache, without
      // waiting for the latter.
      if (isReady !== false) return
      log.homeRecommendationEvidence = null
      void clearLargeCacheEntry(recommendationEvidenceCacheKey)
    },
    { immediate: true },
  )

  return {
    focus: computed(() => plan.value.focus),
    /** Null while there is nothing to start. */
    previewTarget: computed((): SuggestionPreviewTarget | null => {
      const exercises = [...plan.value.sessionExercises]
      // A suggestion whose plan has no exercises also counts as nothing to start.
      return suggestion.value && exercises.length > 0
        ? { kind: 'suggestion', suggestion: suggestion.value, exercises }
        : null
    }),
  }
}

export type StartSuggestion = ReturnType<typeof useStartSuggestion>
