/*
 * Holds the state of a form that logs a circumference, or corrects or deletes the one passed as
 * `logged`. Date and note come from `useMeasuringDetails`, preset from the logged entry. `save`
 * and `remove` both run through `settle`, which lets one change run at a time, closes the form on
 * success and keeps it open with an `error` on failure.
 */
import { computed, ref } from 'vue'
import type { BodyMetricKey } from '@/domain/health/body-metric'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { isWithin, type NumberRange } from '@/ui/numbers/number-range'
import { useMeasuringDetails } from '@/widgets/body-weight/use-measuring-details'
import type { Circumference } from '../measured-entry'

export const girthRangeCm: NumberRange = [1, 300]

/** The form of one measurement: a new one, taken now unless the lifter says otherwise, or the correction of a logged one. */
export function useMeasurementForm(metricKey: BodyMetricKey, logged: Circumference | null, close: () => void) {
  const metrics = useBodyMetricsStore()
  const entered = ref(logged?.cm ?? null)
  const isSaving = ref(false)
  const error = ref<'saveFailed' | 'deleteFailed' | null>(null)
  const { details, measuredAt, isAhead, presetDetails } = useMeasuringDetails()
  presetDetails(logged?.entry.measuredAt, logged?.entry.note)

  // Tells only that a number and a time are there; the range is checked in `save`.
  const canSave = computed(() => entered.value !== null && measuredAt.value !== null)

  /** Closes the form once the change is stored. */
  async function settle(change: () => Promise<unknown>, failure: 'saveFailed' | 'deleteFailed'): Promise<void> {
    if (isSaving.value) return
    isSaving.value = true
    error.value = null
    try {
      await change()
      // Inside the `try`, after the wait, so a rejected change skips it and what was entered stays
      // on screen.
      close()
    } catch (reason) {
      console.error('[BodyMetricsScreen] Failed to change a measurement:', reason)
      error.value = failure
    } finally {
      isSaving.value = false
    }
  }

  async function save(): Promise<void> {
    // An unusable value or time ends here without setting `error`.
    const [value, time] = [entered.value, measuredAt.value]
    if (value === null || time === null || !isWithin(girthRangeCm, value)) return
    // A note of nothing but spaces is stored as null.
    const fields = { metricKey, value, measuredAt: time, note: details.note.trim() || null }
    await settle(
      () =>
        logged
          ? metrics.updateMetric({ ...fields, id: logged.id })
          : metrics.saveMetric({ ...fields, source: 'manual' }),
      'saveFailed',
    )
  }

  async function remove(): Promise<void> {
    // A new measurement has no id yet, so there is nothing to delete.
    if (logged) await settle(() => metrics.deleteMetric({ id: logged.id }), 'deleteFailed')
  }

  return { entered, details, isAhead, canSave, isSaving, error, save, remove }
}
