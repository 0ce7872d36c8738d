import { computed, reactive, ref } from 'vue'
import { toEpochMs } from '@/domain/time/timestamps'
import { isoToZonedDateTime, zonedDateTimeToIso } from '@/domain/time/zoned-date-times'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import {
  kgToLoadValue,
  kgToUnitValue,
  type LoadValue,
  roundToHundredths,
  toLoadValue,
  unitValueToKg,
} from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { deviceTimeZone } from '@/services/device-time-zone'
import { currentLocale } from '@/services/i18n/translate'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export interface BodyweightLogContext {
  contextDayId: string | null
  initialMeasuredAt: string | null
  initialValueKg: number | null
}

/** The form of one weighing, by itself or as the body weight of a workout. `context` is read as it changes. */
export function useBodyweightLog(context: Readonly<BodyweightLogContext>) {
  const log = useTrainingLogStore()
  const metrics = useBodyMetricsStore()

  /** In the user's unit. */
  const weight = ref<number | null>(null)
  const details = reactive({ date: '', time: '', note: '' })
  const hasFailed = ref(false)
  const isSaving = ref(false)

  const unit = computed(() => log.userProfile?.preferredWeightUnit ?? 'kg')
  const dayId = computed(() => context.contextDayId?.trim() || null)
  const entries = computed(() => metrics.entriesForMetric('bodyweight'))
  const isFirstLog = computed(() => dayId.value === null && entries.value.length === 0)
  const measuredAt = computed(() => zonedDateTimeToIso(details.date, details.time, deviceTimeZone()))
  const canSave = computed(() => !isSaving.value && (weight.value ?? 0) > 0 && measuredAt.value !== null)

  const lastKnownKg = computed(
    () =>
      normalizeBodyweightKg(entries.value[0]?.value) ??
      normalizeBodyweightKg(log.userProfile?.ownWeight) ??
      normalizeBodyweightKg(log.currentOwnWeight),
  )
  const inUserUnit = (kg: number | null) => roundToHundredths(kgToUnitValue(kg, unit.value))
  const placeholder = computed(() => formatNumber(inUserUnit(lastKnownKg.value), currentLocale.value))

  function preset() {
    const dayEntry = dayId.value ? entries.value.find(({ contextDayId }) => contextDayId === dayId.value) : undefined
    const instant = toEpochMs(dayEntry?.measuredAt ?? context.initialMeasuredAt) ?? Date.now()
    Object.assign(details, isoToZonedDateTime(instant, deviceTimeZone()), { note: dayEntry?.note ?? '' })
    weight.value = inUserUnit(
      normalizeBodyweightKg(dayEntry?.value) ?? normalizeBodyweightKg(context.initialValueKg) ?? lastKnownKg.value,
    )
    hasFailed.value = false
  }

  async function store(value: LoadValue, time: string) {
    const note = details.note.trim() || null
    if (dayId.value) {
      const bodyweightRegistration = { registeredAt: new Date().toISOString(), note }
      await log.apiUpdateDay({ dayId: dayId.value, ownWeight: value, bodyweightRegistration })
    } else {
      await metrics.saveMetric({ metricKey: 'bodyweight', value, measuredAt: time, note, source: 'manual' })
    }
  }

  /** The newest by its time, which a weighing entered afterwards need not be. */
  function giveProfileNewestWeight() {
    const newest = metrics.latestForMetric('bodyweight')?.value
    const ownWeight = typeof newest === 'number' ? toLoadValue(newest) : newest
    if (ownWeight) log.applyLocalProfileOwnWeight(ownWeight)
  }

  /** The saved weight in kilograms; null when nothing was saved. */
  async function save(): Promise<number | null> {
    if (isSaving.value) return null
    const kg = normalizeBodyweightKg(unitValueToKg(weight.value, unit.value))
    const time = measuredAt.value
    hasFailed.value = kg === null || time === null
    if (kg === null || time === null) return null

    isSaving.value = true
    try {
      await store(kgToLoadValue(kg, unit.value) ?? { value: kg, unit: 'kg' }, time)
      giveProfileNewestWeight()
      return kg
    } catch (error) {
      console.error('[BodyweightLogPopup] Failed to save bodyweight:', error)
      hasFailed.value = true
      return null
    } finally {
      isSaving.value = false
    }
  }

  return { weight, details, unit, dayId, placeholder, isFirstLog, canSave, isSaving, hasFailed, preset, save }
}
