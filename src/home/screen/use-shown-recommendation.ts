import { computed, ref, watch } from 'vue'
import { useRouter } from 'vue-router'
import { readinessCompletion } from '@/domain/muscles/readiness'
import { afterPaint } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useIsOnTheWay } from '@/shell/navigation/use-is-on-the-way'
import { reloadForMissingPiece } from '@/shell/routes/on-demand-pieces'
import { useTrainingShell } from '@/shell/training-shell'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useAfterPaint } from './use-after-paint'
import type { HomeState } from './use-home-state'

/** The planner's answer as the home screen shows it, and the readiness record while it deserves a card. */
export function useShownRecommendation({ isAvailable, isOnHome, resumableDay }: HomeState) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const recommendation = useHomeRecommendationStore()
  const shell = useTrainingShell()
  const hasPlanner = ref(false)
  function loadPlanner(): void {
    void recommendation
      .loadPlanner()
      .catch(reloadForMissingPiece)
      .finally(() => (hasPlanner.value = true))
  }
  watch(
    () => !resumableDay.value,
    (mayBePlanned) => mayBePlanned && afterPaint(loadPlanner),
    { immediate: true },
  )
  const isLeaving = useIsOnTheWay(useRouter())
  // Reading `output` runs the planner: never before the paint, never for a set logged on another screen, not while a
  // page is being opened, and not beside an open workout, where nothing is suggested.
  const isShown = () => isAvailable.value && isOnHome.value && !isLeaving.value && !resumableDay.value
  // The arrival of the older days counts as a new visit, so that a page which waited for them opens first.
  const mayCompute = useAfterPaint(() => isShown() && !log.isReadingHistory)

  const isPlannable = computed(
    () =>
      log.homeRecommendationEvidence !== null &&
      Boolean(log.userProfile?.onboardingCompletedAt) &&
      log.recommendationStartupManifest?.recommendationProfileReady !== false,
  )
  /** What the planner goes by is on its way: from the storage, or with a newcomer's first synchronisation. */
  const isEvidenceDue = computed(
    () =>
      !log.homeRecommendationEvidence &&
      (log.isReadingHistory || ['idle', 'syncing'].includes(shell.clientReplicaSyncPresentation.value.state)),
  )
  const output = computed(() => {
    if (!isPlannable.value) return null
    const candidate = mayCompute.value ? recommendation.output : recommendation.cachedOutput
    const lacksDrill = candidate?.suggestion?.exercises.some(({ drillId }) => !catalog.getDrillById(drillId))
    return lacksDrill ? null : candidate
  })
  watch(output, (shown) => recommendation.rememberOutput(shown))

  // With no planner run, "Continue workout" would wait for the first pass through the log. A failure shows there.
  watch(
    () => !log.isReadingHistory && resumableDay.value,
    (day) =>
      day &&
      import('@/training-log/recommendation/workout-warming')
        .then(({ warmOpenWorkout }) => warmOpenWorkout(day))
        .catch(() => {}),
    { immediate: true },
  )

  const readiness = computed(() => {
    const planned = resumableDay.value ? null : output.value?.tovrikReadiness
    const record = recommendation.evidenceIsCurrent
      ? (planned ?? log.tovrikReadiness)
      : (log.tovrikReadiness ?? planned)
    if (!record || !log.userProfile) return null
    const isDone = readinessCompletion(record).percent >= 100 && log.userProfile.tovrikReadinessCompletionAcknowledgedAt
    return isDone ? null : record
  })

  return {
    suggestion: computed(() => output.value?.suggestion ?? null),
    /** Right after a start the planner has yet to answer. */
    isAwaited: computed(
      () => isEvidenceDue.value || (isPlannable.value && !output.value && !(hasPlanner.value && mayCompute.value)),
    ),
    readiness,
    /** A newcomer always gets the card; everybody else's record is on the device. */
    isReadinessAwaited: computed(() => isEvidenceDue.value && log.recentDays.length === 0),
  }
}
