import { computed, onMounted, watch } from 'vue'
import { readinessCompletion } from '@/domain/muscles/readiness'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { reloadForMissingPiece } from '@/shell/start-up/on-demand-pieces'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useAfterPaint } from './use-after-paint'
import type { HomeState } from './use-home-state'

/** The planner's answer as the home screen shows it, and the readiness record while it deserves a card. */
export function useShownRecommendation({ isAvailable, isOnHome, resumableDay }: HomeState) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const recommendation = useHomeRecommendationStore()
  onMounted(() => recommendation.loadPlanner().catch(reloadForMissingPiece))
  // Reading `output` runs the planner: never before the paint, and never for a set logged on another screen.
  const isShown = () => isAvailable.value && isOnHome.value
  // The arrival of the older days counts as a new visit, so that a page which waited for them opens first.
  // Beside an open workout nothing is suggested, so the reading is not held up for it.
  const isLeadingPainted = useAfterPaint(() => isShown() && log.isReadingHistory && !resumableDay.value)
  const isWholePainted = useAfterPaint(() => isShown() && !log.isReadingHistory)
  const mayCompute = computed(() => (log.isReadingHistory ? isLeadingPainted : isWholePainted).value)

  const output = computed(() => {
    const isProfileReady =
      log.userProfile?.onboardingCompletedAt && log.recommendationStartupManifest?.recommendationProfileReady !== false
    if (!log.homeRecommendationEvidence || !isProfileReady) return null
    const candidate = mayCompute.value ? recommendation.output : recommendation.cachedOutput
    const lacksDrill = candidate?.suggestion?.exercises.some(({ drillId }) => !catalog.getDrillById(drillId))
    return lacksDrill ? null : candidate
  })
  watch(output, (shown) => recommendation.rememberOutput(shown))

  const readiness = computed(() => {
    const planned = output.value?.tovrikReadiness
    const record = recommendation.evidenceIsCurrent
      ? (planned ?? log.tovrikReadiness)
      : (log.tovrikReadiness ?? planned)
    if (!record || !log.userProfile) return null
    const isDone = readinessCompletion(record).percent >= 100 && log.userProfile.tovrikReadinessCompletionAcknowledgedAt
    return isDone ? null : record
  })

  return { suggestion: computed(() => output.value?.suggestion ?? null), readiness }
}
