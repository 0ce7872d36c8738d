import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import type { TemplateCreateWizardState } from '@/domain/plans/template-draft-types'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'

export interface SuggestionInputs {
  answers: Pick<TemplateCreateWizardState, 'selectedKind' | 'selectedMinutes' | 'equipmentProfileIds'>
  equipment: AvailableEquipment
  favoriteDrillIds: readonly number[]
  lifter: Pick<UserProfile, 'prioritizedMuscleGroupIds' | 'experienceLevel'> | null
  language: AppLocale
}

/** Stands in the place of a signature once the lifter has changed the choices: then only their answers end them. */
export const ownChoicesSignature = 'own choices'
/** The same for choices that they have left for an exercise's page, and are to find again as they were. */
export const keptChoicesSignature = 'kept choices'

const ascending = (ids: readonly number[]) => [...ids].sort((first, second) => first - second)

/** Tells whether the choices of a stored draft are still those that would be suggested: the order of the keys is fixed. */
export function suggestionInputSignature({
  answers,
  equipment,
  favoriteDrillIds,
  lifter,
  language,
}: SuggestionInputs): string {
  return JSON.stringify({
    kind: answers.selectedKind,
    minutes: answers.selectedMinutes,
    selectedEquipmentKeys: [...equipment.selectedEquipmentKeys].sort(),
    availableVariantFamilyIds: equipment.availableVariantFamilyIds,
    equipmentProfileIds: [...answers.equipmentProfileIds].sort(),
    favoriteDrillIds: ascending(favoriteDrillIds),
    prioritizedMuscleGroupIds: ascending(lifter?.prioritizedMuscleGroupIds ?? []),
    experienceLevel: lifter?.experienceLevel ?? null,
    language,
  })
}
