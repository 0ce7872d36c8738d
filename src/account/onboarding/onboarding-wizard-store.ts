/*
 * Keeps the onboarding answers in one reactive draft, exposed field by field, and empties it on
 * reset and at an account boundary. A change of unit remembers what it converted, so that changing
 * back can restore the typed number.
 */
import { defineStore } from 'pinia'
import { reactive, toRefs } from 'vue'
import type { WeightUnit } from '@/domain/units/load-value'
import { onAccountBoundary } from '@/services/account/account-generation'
import { convertEnteredWeight, emptyOnboardingDraft } from './onboarding-draft'

export const useOnboardingWizardStore = defineStore('onboardingWizard', () => {
  const draft = reactive(emptyOnboardingDraft())
  /** Converting back would round twice, and turn 180 lb into 180.01. */
  let lastConversion: { from: number | null; to: number | null } | null = null

  function initializePreferredWeightUnit(unit: WeightUnit): void {
    // Only the first call since a reset counts, so a later one cannot replace a unit picked
    // meanwhile.
    if (draft.initialized) return
    draft.preferredWeightUnit = unit
    draft.initialized = true
  }

  /** A weight that was entered already stays the same weight. */
  function changeWeightUnit(unit: WeightUnit): void {
    if (unit === draft.preferredWeightUnit) return
    const from = draft.ownWeight
    // After 180 lb became 81.65 kg, the way back takes the stored 180 as long as 81.65 still
    // stands.
    draft.ownWeight =
      lastConversion?.to === from ? lastConversion.from : convertEnteredWeight(from, draft.preferredWeightUnit, unit)
    lastConversion = { from, to: draft.ownWeight }
    draft.preferredWeightUnit = unit
  }

  function reset(): void {
    // Assigning into the same object keeps the refs from toRefs connected.
    Object.assign(draft, emptyOnboardingDraft())
    lastConversion = null
  }

  onAccountBoundary(reset)
  return { ...toRefs(draft), initializePreferredWeightUnit, changeWeightUnit, reset }
})
