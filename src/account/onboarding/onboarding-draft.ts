import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import {
  kgToUnitValue,
  roundToHundredths,
  toLoadValue,
  unitValueToKg,
  type WeightUnit,
} from '@/domain/units/load-value'

export type OnboardingFigure = 'male' | 'female'

/** The answers so far. They live in memory only. */
export interface OnboardingDraft {
  /** The weight unit has had its starting value. */
  initialized: boolean
  bodyVariant: OnboardingFigure | null
  birthYear: number | null
  /** In the preferred unit, not in kilograms. */
  ownWeight: number | null
  experienceLevel: ExperienceLevel | null
  preferredWeightUnit: WeightUnit
  equipmentProfileName: string
  selectedSignalIds: string[]
  /** Null for equipment picked by hand. */
  selectedEquipmentPresetKey: string | null
}

export function emptyOnboardingDraft(): OnboardingDraft {
  return {
    initialized: false,
    bodyVariant: null,
    birthYear: null,
    ownWeight: null,
    experienceLevel: null,
    preferredWeightUnit: 'kg',
    equipmentProfileName: '',
    selectedSignalIds: [],
    selectedEquipmentPresetKey: null,
  }
}

/** The kilograms of an entered weight, to 0.1; null when no body weighs that. */
export function enteredBodyweightKg(weight: number | null, unit: WeightUnit): number | null {
  return normalizeBodyweightKg(toLoadValue(weight, unit))
}

export function convertEnteredWeight(weight: number | null, from: WeightUnit, to: WeightUnit): number | null {
  return roundToHundredths(kgToUnitValue(unitValueToKg(weight, from), to))
}
