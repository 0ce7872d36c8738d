import { computed, type Ref, ref, watch } from 'vue'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { toEpochMs } from '@/domain/time/timestamps'
import { formatBodyweight } from '@/domain/units/weight-format'
import { useAuthStore } from '@/services/auth/auth-store'
import { relativeDateLabel } from '@/services/i18n/date-labels'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useTimer } from '@/services/scoped-effects'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

const bodyweightStaleMs = 7 * millisecondsPerDay
const bodyweightAttentionMs = 3600

const highlightClass = 'bg-brand-tint inset-ring-2 inset-ring-brand'
const attentionClass = 'motion-safe:animate-[pulse_1.2s_ease-in-out_infinite]'

/** The props of the body-weight card. After a week without a weighing its button asks for one. */
export function useBodyweightStatus(clockMs: Readonly<Ref<number>>) {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  const bodyMetrics = useBodyMetricsStore()
  const recommendation = useHomeRecommendationStore()

  const latest = computed(() => bodyMetrics.latestForMetric('bodyweight'))
  const awaitsMetrics = computed(() => !bodyMetrics.hasLoaded && Boolean(auth.credential))
  const isStale = computed(() => {
    const measuredMs = toEpochMs(latest.value?.measuredAt)
    return measuredMs !== null && clockMs.value - measuredMs > bodyweightStaleMs
  })

  const wantsAttention = ref(false)
  const attentionTimer = useTimer()
  watch(
    isStale,
    (stale) => {
      wantsAttention.value = stale
      if (stale) attentionTimer.start(bodyweightAttentionMs, () => (wantsAttention.value = false))
      else attentionTimer.cancel()
    },
    { immediate: true },
  )

  function valueLabel(): string {
    const weight = latest.value?.value ?? recommendation.currentBodyweightKg
    if (weight === null)
      return translate(awaitsMetrics.value ? 'bodyMetrics.fetchingBodyweight' : 'bodyMetrics.noBodyweightLogged')
    return formatBodyweight(weight, log.userProfile?.preferredWeightUnit ?? 'kg', currentLocale.value)
  }

  function dateLabel(): string {
    // As a number it is dated in the device's zone; the text would keep its UTC date, and a weighing after midnight be yesterday's.
    if (latest.value) return relativeDateLabel(toEpochMs(latest.value.measuredAt) ?? latest.value.measuredAt)
    return awaitsMetrics.value ? translate('bodyMetrics.lastLoggedPending') : ''
  }

  return computed(() => ({
    valueLabel: valueLabel(),
    dateLabel: dateLabel(),
    missing: recommendation.currentBodyweightKg === null && !awaitsMetrics.value,
    logButtonClass: [isStale.value && highlightClass, wantsAttention.value && attentionClass].filter(Boolean).join(' '),
  }))
}
