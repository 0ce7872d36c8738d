import { computed, ref } from 'vue'
import { normalizeBodyweightKg, weighingOf } from '@/domain/units/body-weight'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { bodyweightInUnit } from '@/domain/units/weight-format'
import { currentLocale } from '@/services/i18n/translate'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useMeasuringDetails } from './use-measuring-details'

export interface BodyweightLogContext {
  contextDayId: string | null
  initialMeasuredAt: string | null
  initialValueKg: number | null
}

/** The form of one weighing, by itself or as the body weight of a workout. `context` is read as it changes. */
export function useBodyweightLog(context: Readonly<BodyweightLogContext>) {
  const log = useTrainingLogStore()
  const metrics = useBodyMetricsStore()

  const weight = ref<number | null>(null)
  /** The lifter's own as the form was opened. Another phone may choose a new one while a weight is typed. */
  const unit = ref<WeightUnit>('kg')
  const { details, measuredAt, isAhead, presetDetails } = useMeasuringDetails()
  const hasFailed = ref(false)
  const isSaving = ref(false)

  const dayId = computed(() => context.contextDayId?.trim() || null)
  const entries = computed(() => metrics.entriesForMetric('bodyweight'))
  const isFirstLog = computed(() => dayId.value === null && entries.value.length === 0)
  /** A workout's weighing is dated by the workout, whose start may lie ahead of this phone's clock. */
  const isDated = computed(() => dayId.value !== null || measuredAt.value !== null)
  const canSave = computed(() => !isSaving.value && (weight.value ?? 0) > 0 && isDated.value)

  const lastKnown = computed(
    () =>
      entries.value[0]?.value ??
      normalizeBodyweightKg(log.userProfile?.ownWeight) ??
      normalizeBodyweightKg(log.currentOwnWeight),
  )
  const placeholder = computed(() => formatNumber(bodyweightInUnit(lastKnown.value, unit.value), currentLocale.value))

  function preset() {
    unit.value = log.userProfile?.preferredWeightUnit ?? 'kg'
    const dayEntry = dayId.value ? entries.value.find(({ contextDayId }) => contextDayId === dayId.value) : undefined
    presetDetails(dayEntry?.measuredAt ?? context.initialMeasuredAt, dayEntry?.note)
    const known = dayEntry?.value ?? normalizeBodyweightKg(context.initialValueKg) ?? lastKnown.value
    weight.value = bodyweightInUnit(known, unit.value)
    hasFailed.value = false
  }

  async function store(value: LoadValue) {
    const note = details.note.trim() || null
    if (dayId.value) {
      const bodyweightRegistration = { registeredAt: new Date().toISOString(), note }
      await log.apiUpdateDay({ dayId: dayId.value, ownWeight: value, bodyweightRegistration })
    } else {
      const time = measuredAt.value ?? undefined
      await metrics.saveMetric({ metricKey: 'bodyweight', value, measuredAt: time, note, source: 'manual' })
    }
  }

  /** The saved weight in kilograms; null when nothing was saved. */
  async function save(): Promise<number | null> {
    if (isSaving.value) return null
    const weighing = weighingOf(weight.value, unit.value)
    hasFailed.value = weighing === null || !isDated.value
    if (weighing === null || hasFailed.value) return null

    isSaving.value = true
    try {
      await store(weighing)
      return normalizeBodyweightKg(weighing)
    } catch (error) {
      console.error('[BodyweightLogPopup] Failed to save bodyweight:', error)
      hasFailed.value = true
      return null
    } finally {
      isSaving.value = false
    }
  }

  return { weight, details, isAhead, unit, dayId, placeholder, isFirstLog, canSave, isSaving, hasFailed, preset, save }
}
