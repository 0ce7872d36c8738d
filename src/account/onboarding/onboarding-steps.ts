import type { EquipmentSignalOption } from '@/services/catalog/onboarding/onboarding-options'
import { isValidSignalSelection } from '@/services/catalog/onboarding/signal-selection'
import { enteredBodyweightKg, type OnboardingDraft } from './onboarding-draft'

/** The steps by their number, which the address shows. */
export const onboardingSteps = {
  welcome: 1,
  experience: 2,
  equipment: 3,
  locationName: 4,
  weightUnit: 5,
  bodyVariant: 6,
  bodyweight: 7,
  done: 8,
} as const

export const onboardingStepCount = 8

/** How long a tapped card stays in view before the next step opens by itself. */
export const autoAdvanceMs = 280

type Options = readonly EquipmentSignalOption[]

export function parseOnboardingStep(value: unknown): number {
  return typeof value === 'string' && /^[1-8]$/.test(value.trim()) ? Number(value) : onboardingSteps.welcome
}

export function isStepAnswered(step: number, draft: OnboardingDraft, options: Options): boolean {
  switch (step) {
    case onboardingSteps.experience:
      return draft.experienceLevel !== null
    case onboardingSteps.equipment:
      return isValidSignalSelection(options, draft.selectedSignalIds)
    case onboardingSteps.locationName:
      return draft.equipmentProfileName.trim() !== ''
    case onboardingSteps.bodyVariant:
      return draft.bodyVariant !== null
    case onboardingSteps.bodyweight:
      return enteredBodyweightKg(draft.ownWeight, draft.preferredWeightUnit) !== null
    default:
      return true
  }
}

/** The first step before `step` that still lacks its answer, as after a reload or through a typed address. */
export function firstSkippedStep(step: number, draft: OnboardingDraft, options: Options): number | null {
  const isSkipped = (earlier: number) => earlier < step && !isStepAnswered(earlier, draft, options)
  return Object.values(onboardingSteps).find(isSkipped) ?? null
}
