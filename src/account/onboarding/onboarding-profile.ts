/*
 * Checks a finished draft and turns it into the profile payload to be saved, with the bodyweight
 * in kilograms. Body variant, weight and equipment are required, and a missing one throws before a
 * location is built; birth year and experience level may be absent. One local helper builds both
 * training locations, with load settings seeded for the preferred unit.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { resolveOnboardingEquipment } from '@/domain/equipment/onboarding-equipment'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { Translate } from '@/locales/message-types'
import type { EquipmentSignalOption } from '@/services/catalog/onboarding/onboarding-options'
import { isValidSignalSelection } from '@/services/catalog/onboarding/signal-selection'
import { enteredBodyweightKg, type OnboardingDraft } from './onboarding-draft'

export interface OnboardingProfileSources {
  catalog: EquipmentCatalog
  options: readonly EquipmentSignalOption[]
  translate: Translate
}

/** The lifter's first profile. Whoever has equipment also gets a location without any, for the days away from it. */
export function buildOnboardingProfile(
  draft: OnboardingDraft,
  { catalog, options, translate }: OnboardingProfileSources,
): UserProfilePayload {
  const { bodyVariant, preferredWeightUnit, selectedSignalIds } = draft
  if (!bodyVariant) throw new Error('Onboarding requires body variant selection before completion.')
  // The draft holds the number as entered, so its unit must go along: 180 in "lb" becomes 81.6 kg.
  const ownWeightKg = enteredBodyweightKg(draft.ownWeight, preferredWeightUnit)
  if (ownWeightKg === null) throw new Error('Onboarding requires bodyweight before completion.')
  if (!isValidSignalSelection(options, selectedSignalIds)) {
    throw new Error('Onboarding requires an explicit equipment selection before completion.')
  }

  // The id is optional because only the second location has a fixed one. The default location's id
  // is therefore read from the normalised result, not from the input.
  const locationOf = (name: string, selectedEquipmentKeys: string[], id?: string) =>
    normalizeEquipmentProfile({
      id,
      name,
      selectedEquipmentKeys,
      equipmentLoadSettings: seedEquipmentLoadDefaults(null, selectedEquipmentKeys, preferredWeightUnit, catalog),
    })
  const first = locationOf(draft.equipmentProfileName, resolveOnboardingEquipment(catalog, selectedSignalIds))
  // Built in either case, but added to the profile only when the chosen preset is not
  // "no_equipment".
  const second = locationOf(translate('onboarding.equipmentProfile.bodyweightName'), [], 'bodyweight')

  return {
    bodyVariant,
    birthYear: draft.birthYear,
    ownWeight: { value: ownWeightKg, unit: 'kg' },
    preferredWeightUnit,
    weightDisplayMode: 'per_item',
    experienceLevel: draft.experienceLevel ?? 'beginner',
    equipmentProfiles: draft.selectedEquipmentPresetKey === 'no_equipment' ? [first] : [first, second],
    defaultEquipmentProfileId: first.id,
  }
}
