import { computed, ref } from 'vue'
import type { BodyMetricKey } from '@/domain/health/body-metric'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useMeasuringDetails } from '@/widgets/body-weight/use-measuring-details'

const shortestCm = 1
const longestCm = 300

/** The form of one new measurement, taken now unless the lifter says otherwise. */
export function useMeasurementForm(metricKey: () => BodyMetricKey, close: () => void) {
  const metrics = useBodyMetricsStore()
  const entered = ref<number | null>(null)
  const isSaving = ref(false)
  const hasFailed = ref(false)
  const { details, measuredAt, presetDetails } = useMeasuringDetails()
  presetDetails()

  const canSave = computed(() => {
    const cm = entered.value ?? 0
    return cm >= shortestCm && cm <= longestCm && measuredAt.value !== null
  })

  async function save(): Promise<void> {
    const [value, time] = [entered.value, measuredAt.value]
    if (isSaving.value || !canSave.value || value === null || time === null) return
    isSaving.value = true
    try {
      const note = details.note.trim() || null
      await metrics.saveMetric({ metricKey: metricKey(), value, measuredAt: time, note, source: 'manual' })
      close()
    } catch (error) {
      console.error('[BodyMetricsScreen] Failed to save measurement:', error)
      hasFailed.value = true
    } finally {
      isSaving.value = false
    }
  }

  return { entered, details, canSave, isSaving, hasFailed, save }
}
