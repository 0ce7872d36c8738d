/*
 * Keeps the state of the one body weight being corrected or deleted. `begin` opens it, `stop`
 * closes it, and `save` and `remove` send the change to the store under the id the entry has by
 * then. Both hold on to the weighing they started with, because `edited` can change while they
 * wait. `save` closes after success, whereas `remove` closes first and opens again on failure.
 */
import { ref, shallowRef } from 'vue'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { weighingOf } from '@/domain/units/body-weight'
import { loadValueToKg } from '@/domain/units/load-value'
import { noteFailure } from '@/services/i18n/note-failure'
import { translate } from '@/services/i18n/translate'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import type { Weighing } from './use-weighings'

export const heaviestKg = 500

/** The correction or deletion of one weighing at a time. */
export function useWeighingEdit() {
  const metrics = useBodyMetricsStore()

  const edited = shallowRef<Weighing | null>(null)
  /** In the unit of `edited`: another phone may choose a new one for the lifter meanwhile. */
  const weight = ref<number | null>(null)
  const error = ref<string | null>(null)
  const isSaving = ref(false)

  function begin(weighing: Weighing): void {
    edited.value = weighing
    weight.value = weighing.weight
    error.value = null
  }

  function stop(): void {
    edited.value = null
    error.value = null
  }

  /** A workout's weighing gets another id once it has been sent, maybe while it is being edited. */
  function presentIdOf({ id, contextDayId }: BodyMetricEntry): string {
    const weighings = metrics.entriesForMetric('bodyweight')
    if (!contextDayId || weighings.some((entry) => entry.id === id)) return id
    // The id has gone from the list, so the entry of the same workout stands in for it. If there
    // is none, the old id is passed on and the store decides.
    return weighings.find((entry) => entry.contextDayId === contextDayId)?.id ?? id
  }

  async function save(): Promise<void> {
    const weighing = edited.value
    if (!weighing || isSaving.value) return
    // Read in the weighing's own unit, not in the profile's present one.
    const value = weighingOf(weight.value, weighing.unit)
    // Exactly 500 kg still passes. In pounds, 1102 (about 499.9 kg) is accepted and 1103 (about
    // 500.3 kg) is not.
    const isAccepted = value !== null && (loadValueToKg(value) ?? 0) <= heaviestKg
    error.value = isAccepted ? null : translate('bodyMetrics.bodyweightGraph.invalidEdit')
    if (!isAccepted) return

    isSaving.value = true
    try {
      // The other fields go back as they were, so that only the value changes.
      const { measuredAt, side, contextDayId, note, source } = weighing.entry
      const id = presentIdOf(weighing.entry)
      await metrics.updateMetric({ id, metricKey: 'bodyweight', value, measuredAt, side, contextDayId, note, source })
      // If another weighing was opened during the wait, it must be neither closed here nor given
      // this one's error below.
      if (edited.value === weighing) stop()
    } catch (failure) {
      const text = noteFailure(
        '[BodyweightGraphScreen] Failed to update bodyweight entry:',
        failure,
        'bodyMetrics.bodyweightGraph.saveFailed',
      )
      if (edited.value === weighing) error.value = text
    } finally {
      isSaving.value = false
    }
  }

  async function remove(): Promise<void> {
    const weighing = edited.value
    if (!weighing) return
    stop()
    try {
      await metrics.deleteMetric({ id: presentIdOf(weighing.entry) })
    } catch (failure) {
      // Has to come before the error is set, since `begin` clears it. It also puts the original
      // weight back in the field.
      begin(weighing)
      error.value = noteFailure(
        '[BodyweightGraphScreen] Failed to delete bodyweight entry:',
        failure,
        'bodyMetrics.bodyweightGraph.deleteFailed',
      )
    }
  }

  return { edited, weight, error, isSaving, begin, stop, save, remove }
}
