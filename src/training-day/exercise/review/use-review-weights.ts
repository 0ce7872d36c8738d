import { computed, type Ref } from 'vue'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { ascendingWeights } from '@/domain/equipment/edits/weight-lists'
import type { EquipmentLoadSettings, LoadRange } from '@/domain/equipment/load-settings'
import {
  rebuildSetupsFromReviewedValues,
  reviewValueChoices,
  setupValuesInUnit,
} from '@/training-day/set-logger/equipment/setups/review-values'
import { findStackSetup, type StackQuery, settingsWithStack } from './review-rules'
import type { ReviewStep } from './use-review-step'

/** The weights of the equipment under review: those to choose from, and the settings that the choice makes. */
export function useReviewWeights(subject: Readonly<Ref<StackQuery | null>>, step: ReviewStep) {
  const isStack = computed(
    () =>
      getEquipmentLoadMeta(subject.value?.equipmentKey, subject.value?.equipmentCatalog)?.setupKind ===
      'fixed_increment',
  )
  const stackSetup = computed(() =>
    subject.value && isStack.value ? findStackSetup(subject.value, step.state.unit) : null,
  )
  const weightChoices = computed(() => {
    if (!subject.value) return []
    const { unit, addedValues } = step.state
    const { settings, equipmentKey, equipmentCatalog } = subject.value
    const usual = reviewValueChoices(settings, equipmentKey, unit, equipmentCatalog)
    return ascendingWeights([...usual, ...(addedValues[unit] ?? [])])
  })

  function goToWeights(): void {
    if (!subject.value) return
    const { settings, equipmentKey, equipmentCatalog } = subject.value
    step.showWeights(setupValuesInUnit(settings, equipmentKey, step.state.unit, equipmentCatalog))
  }

  function reviewedSettings(settings: EquipmentLoadSettings, draft?: LoadRange): EquipmentLoadSettings | null {
    if (!subject.value) return null
    if (isStack.value) return draft ? settingsWithStack({ ...subject.value, settings }, stackSetup.value, draft) : null
    const { unit, selectedValues: values } = step.state
    if (values.length === 0) return null
    const { equipmentKey, equipmentCatalog: catalog } = subject.value
    return rebuildSetupsFromReviewedValues({ settings, equipmentKey, unit, values, catalog })
  }

  return { isStack, stackSetup, weightChoices, goToWeights, reviewedSettings }
}
