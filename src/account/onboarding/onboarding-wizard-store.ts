import { defineStore } from 'pinia'
import { reactive, toRefs } from 'vue'
import type { WeightUnit } from '@/domain/units/load-value'
import { onAccountBoundary } from '@/services/account/account-generation'
import { convertEnteredWeight, emptyOnboardingDraft } from './onboarding-draft'

export const useOnboardingWizardStore = defineStore('onboardingWizard', () => {
  const draft = reactive(emptyOnboardingDraft())

  function initializePreferredWeightUnit(unit: WeightUnit): void {
    if (draft.initialized) return
    draft.preferredWeightUnit = unit
    draft.initialized = true
  }

  /** A weight that was entered already stays the same weight. */
  function changeWeightUnit(unit: WeightUnit): void {
    if (unit === draft.preferredWeightUnit) return
    draft.ownWeight = convertEnteredWeight(draft.ownWeight, draft.preferredWeightUnit, unit)
    draft.preferredWeightUnit = unit
  }

  function reset(): void {
    Object.assign(draft, emptyOnboardingDraft())
  }

  onAccountBoundary(reset)
  return { ...toRefs(draft), initializePreferredWeightUnit, changeWeightUnit, reset }
})
