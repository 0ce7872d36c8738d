import type { MessageKey, Translate } from '@/locales/message-types'

type NameKey = Extract<MessageKey, `onboarding.equipmentProfile.${string}Name`>

export const presetProfileNameKeys = new Map<string, NameKey>([
  ['full_gym', 'onboarding.equipmentProfile.fullGymName'],
  ['small_gym', 'onboarding.equipmentProfile.smallGymName'],
  ['home_barbell', 'onboarding.equipmentProfile.homeGymName'],
  ['dumbbells_home', 'onboarding.equipmentProfile.freeWeightsName'],
  ['no_equipment', 'onboarding.equipmentProfile.bodyweightName'],
])

/** What a training location is called until the lifter names it: "My gym", or without a preset "My equipment". */
export function defaultTrainingLocationName(presetKey: string | null, translate: Translate): string {
  return translate(presetProfileNameKeys.get(presetKey ?? '') ?? 'onboarding.equipmentProfile.customName')
}
