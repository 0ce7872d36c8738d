/*
 * Produces the texts of the profile rows: label and explanation through message keys, and the
 * present value through rowValue. The value comes from the profile, the muscle catalogue, the
 * alert mode or, for the remaining rows, the chosen label of the row's sheet. Nothing is kept
 * between calls, so a render that calls rowValue reads the stores as they are then.
 */
import { onMounted } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { bodyVariantSex } from '@/domain/profile/body-variant-sex'
import { formatNumber } from '@/domain/units/number-format'
import type { MessageKey } from '@/locales/message-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale, translate } from '@/services/i18n/translate'
import { restAlerts } from '@/training-log/rest/rest-alerts'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { goalMuscles, muscleName } from './editors/goal-muscles'
import type { ProfileRowKey } from './profile-groups'
import { type ChoiceRowKey, useChoiceSheets } from './use-choice-sheets'

/** What each row is called, and what its editor says about it. */
const rowTexts: Record<ProfileRowKey, readonly [label: MessageKey, explanation: MessageKey]> = {
  experienceLevel: [
    'profileSnapshot.profileTable.experienceLevel',
    'profileSnapshot.profileTable.experienceLevelReason',
  ],
  prioritizedMuscleGroups: [
    'profileSnapshot.profileTable.prioritizedMuscleGroups',
    'profileSnapshot.profileTable.prioritizedMuscleGroupsBody',
  ],
  defaultFreeTrainingMode: [
    'profileSnapshot.profileTable.defaultFreeTrainingMode',
    'profileSnapshot.profileTable.defaultFreeTrainingModeReason',
  ],
  preferredWeightUnit: [
    'profileSnapshot.profileTable.preferredWeightUnit',
    'profileSnapshot.profileTable.preferredWeightUnitReason',
  ],
  weightDisplayMode: [
    'profileSnapshot.profileTable.weightDisplayMode',
    'profileSnapshot.profileTable.weightDisplayModeBody',
  ],
  bodyVariant: ['profileSnapshot.profileTable.bodyVariant', 'profileSnapshot.profileTable.bodyVariantReason'],
  birthYear: ['profileSnapshot.profileTable.birthYear', 'profileSnapshot.profileTable.birthYearReason'],
  height: ['profileSnapshot.profileTable.height', 'profileSnapshot.profileTable.heightReason'],
  language: ['settings.appLanguage', 'profileSnapshot.profileTable.languageReason'],
  drillLanguage: ['settings.exerciseLanguage', 'profileSnapshot.profileTable.drillLanguageReason'],
  theme: ['settings.appearance', 'profileSnapshot.profileTable.themeReason'],
  celebrationSounds: ['feedback.settingsTitle', 'feedback.settingsBody'],
  restNotifications: ['restNotifications.settingsTitle', 'restNotifications.settingsBody'],
}

const alertModeKeys = {
  sound: 'restNotifications.modeSound',
  vibration: 'restNotifications.modeVibration',
  off: 'restNotifications.modeOff',
} as const

/**
 * Translates at each call and not once at load, so a call after a change of language isn't tied to
 * the old text.
 */
export const rowLabel = (row: ProfileRowKey) => translate(rowTexts[row][0])
export const rowExplanation = (row: ProfileRowKey) => translate(rowTexts[row][1])

/** What the rows of the profile page say at present. */
export function useProfileRows() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const sheets = useChoiceSheets()

  // The muscles' names come with it. Without it the row says that none is chosen.
  onMounted(() => catalog.ensureCatalogLoaded().catch(() => {}))

  // Builds the sheet only to read it, which saves nothing. The row thereby shows the same default
  // as its sheet, such as kg for a profile without a unit. A chosen id that isn't among the
  // choices gives an empty text.
  function chosenLabel(row: ChoiceRowKey): string {
    const { choices, chosenId } = sheets[row]()
    return choices.find(({ id }) => id === chosenId)?.label ?? ''
  }

  function prioritizedMuscles(): string {
    const ids = log.userProfile?.prioritizedMuscleGroupIds ?? []
    // Filtering the catalogue, not the ids, puts the names in the catalogue's order and leaves out
    // ids that are no longer goal muscles.
    const names = goalMuscles(catalog.muscleGroups)
      .filter(({ id }) => ids.includes(id))
      .map(muscleName)
    // The joined text is empty for a profile without ids, for a catalogue that isn't there, and
    // for ids that match no goal muscle.
    return names.join(', ') || translate('profileSnapshot.profileTable.prioritizedMuscleGroupsNone')
  }

  function rowValue(row: ProfileRowKey): string {
    const { experienceLevel, bodyVariant, birthYear, height } = log.userProfile ?? {}
    const sex = bodyVariantSex(bodyVariant)
    switch (row) {
      // This row has a sheet too, but the sheet marks beginner when the level is missing, where
      // the row must say that it isn't set.
      case 'experienceLevel':
        return translate(experienceLevel ? `onboarding.completion.${experienceLevel}` : 'profileSnapshot.notSet')
      case 'bodyVariant':
        return translate(sex ? `onboarding.completion.${sex}` : 'profileSnapshot.notSet')
      case 'prioritizedMuscleGroups':
        return prioritizedMuscles()
      case 'birthYear':
        return birthYear ? String(birthYear) : '-'
      // A height of zero or none shows a dash, never "0 cm".
      case 'height':
        return isPositiveNumber(height) ? `${formatNumber(height, currentLocale.value)} cm` : '-'
      case 'restNotifications':
        return translate(alertModeKeys[restAlerts.mode])
      // The rows without a sheet all have a case above, which narrows row to ChoiceRowKey here. A
      // new row with neither a sheet nor a case fails to compile at this call.
      default:
        return chosenLabel(row)
    }
  }

  return { rowValue }
}
