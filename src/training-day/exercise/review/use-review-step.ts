import { reactive } from 'vue'
import type { LoadRange } from '@/domain/equipment/load-settings'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { useTrainingLogStore } from '@/training-log/training-log-store'

interface ReviewStepState {
  page: 'unit' | 'weights'
  unit: WeightUnit
  selectedValues: number[]
  isAddingWeight: boolean
  // By unit, so that a look at the other unit loses nothing.
  addedValues: Partial<Record<WeightUnit, number[]>>
  rememberedValues: Partial<Record<WeightUnit, number[]>>
  rememberedDrafts: Partial<Record<WeightUnit, LoadRange>>
}

export type ReviewStep = ReturnType<typeof useReviewStep>

/** What the lifter has entered for one piece of equipment, until it is saved. */
export function useReviewStep() {
  const log = useTrainingLogStore()
  const freshState = (): ReviewStepState => ({
    page: 'unit',
    unit: log.userProfile?.preferredWeightUnit ?? 'kg',
    selectedValues: [],
    isAddingWeight: false,
    addedValues: {},
    rememberedValues: {},
    rememberedDrafts: {},
  })
  const state = reactive(freshState())

  function showWeights(heldValues: number[]): void {
    state.selectedValues = state.rememberedValues[state.unit] ?? heldValues
    state.page = 'weights'
  }

  function showUnits(draft?: LoadRange | null): void {
    state.rememberedValues[state.unit] = state.selectedValues
    if (draft) state.rememberedDrafts[state.unit] = draft
    state.isAddingWeight = false
    state.page = 'unit'
  }

  function toggleValue(value: number): void {
    const others = state.selectedValues.filter((selected) => selected !== value)
    state.selectedValues = others.length < state.selectedValues.length ? others : [...others, value]
  }

  function addWeight({ value, unit }: LoadValue): void {
    state.addedValues[unit] = [...(state.addedValues[unit] ?? []), value]
    // A weight in the other unit waits there: 45 lb must not be saved as 45 kg.
    if (unit === state.unit && !state.selectedValues.includes(value)) toggleValue(value)
    state.isAddingWeight = false
  }

  return { state, reset: () => void Object.assign(state, freshState()), showWeights, showUnits, toggleValue, addWeight }
}
