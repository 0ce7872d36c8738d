import { computed, shallowRef, watch } from 'vue'
import { distinct } from '@/domain/basics/lists'
import { translate } from '@/services/i18n/translate'
import type { DrillWeightTexts } from '@/widgets/drills/drill-weight-texts'

export interface WeightChoiceSubject {
  repWeights: () => readonly number[]
  /** The weights are only those of the device's days, while the backend's answer is awaited. */
  isProvisional: () => boolean
  /** Whether a graph for one weight is shown. */
  isNeeded: () => boolean
  /** "all", or exact kilograms as text. It is one value for all drills. */
  selection: () => string
  select: (perWeight: string) => void
}

export function weightOptionLabel(kg: number, calisthenics: boolean, weights: DrillWeightTexts): string {
  if (!calisthenics) return weights.roundedOrZero(kg)
  return kg === 0 ? translate('drill.noAddedWeight') : (kg > 0 ? '+' : '−') + weights.rounded(Math.abs(kg))
}

/** The weights that the repetition graph can be drawn for. A choice that this drill never used is replaced. */
export function useWeightChoice({ repWeights, isProvisional, isNeeded, selection, select }: WeightChoiceSubject) {
  const offered = shallowRef<readonly number[]>([])

  watch(
    repWeights,
    (weights) => {
      if (weights.length === 0) return
      // Choosing a weight names a new request. Until that is answered, the chosen weight must stay on offer.
      const kept = isProvisional() ? offered.value : []
      offered.value = distinct([...kept, ...weights]).sort((first, second) => first - second)
    },
    { immediate: true },
  )

  const values = computed(() => offered.value.map(String))
  watch(
    [() => values.value.join(), isNeeded],
    () => {
      if (selection() === 'all' || values.value.includes(selection())) return
      select(isNeeded() ? (values.value.at(-1) ?? 'all') : 'all')
    },
    { immediate: true },
  )

  return offered
}
