/*
 * Builds, for each profile row that is answered from a list, a function that gives its choices,
 * the chosen id and what choosing does. Values and labels are read when that function is called,
 * so a sheet is a picture of that moment and a later change needs a new call. Choosing in the
 * first four returns a profile change, which the caller has to save. The others apply the choice
 * themselves and return null.
 */
import { parseDefaultFreeTrainingMode } from '@/domain/plans/training-guidance'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { exerciseLocales } from '@/locales/exercise-texts/locales'
import { appLocales, nativeNameOf } from '@/locales/manifest'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import {
  celebrationSoundsEnabled,
  playCelebrationCue,
  setCelebrationSoundsEnabled,
} from '@/services/notifications/celebration-cue'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useAppTheme } from '@/ui/appearance/app-theme'
import type { BottomSheetMenuItem } from '@/ui/sheets/bottom-sheet-menu-items'
import type { ProfileRowKey } from './profile-groups'

export type ProfileChanges = Partial<UserProfilePayload>

type Choice<Id extends string = string> = BottomSheetMenuItem & { id: Id }

export interface ChoiceSheet {
  choices: readonly Choice[]
  chosenId: string
  /** Gives what to save in the profile. A setting of this device is in force at once, and gives null. */
  choose: (id: string) => ProfileChanges | null
}

/**
 * Id is inferred from the choices and from choose; NoInfer keeps chosenId out of that, so a
 * current value that isn't among the choices is a type error and doesn't widen Id. The returned
 * sheet takes a plain string, which lets sheets of different settings share one type.
 */
function choiceSheet<Id extends string>(
  chosenId: NoInfer<Id>,
  choices: readonly Choice<Id>[],
  choose: (id: Id) => ProfileChanges | null,
): ChoiceSheet {
  return {
    choices,
    chosenId,
    choose(id) {
      // Looking the string up among the choices gives back the narrow Id without a cast. An id
      // that isn't offered never reaches the inner choose, and gives null.
      const choice = choices.find((offered) => offered.id === id)
      return (choice && choose(choice.id)) ?? null
    },
  }
}

/** For a setting that this device keeps, and the profile doesn't. */
const applying =
  <Id>(apply: (id: Id) => unknown) =>
  (id: Id) => {
    // The result of apply is dropped, a promise included, so the choice counts as made without
    // waiting for it.
    apply(id)
    return null
  }

/**
 * The map makes a new array, so sorting it leaves the shared list of locales in its own order.
 */
function languagesByName<Code extends (typeof appLocales)[number]>(codes: readonly Code[]): Choice<Code>[] {
  return codes
    .map((code) => ({ id: code, label: nativeNameOf(code) }))
    .sort((first, second) => first.label.localeCompare(second.label))
}

/** The rows of the profile page that are changed by choosing from a list. */
export function useChoiceSheets() {
  const log = useTrainingLogStore()
  const languages = useLanguageStore()
  const { themePreference, setTheme } = useAppTheme()

  const experienceLevels = ['beginner', 'intermediate', 'advanced'] as const

  const sheets = {
    // A profile without a level gets beginner marked here, but nothing is saved until a choice is
    // made.
    experienceLevel: () =>
      choiceSheet(
        log.userProfile?.experienceLevel ?? 'beginner',
        experienceLevels.map((id) => ({
          id,
          label: translate(`onboarding.experience.${id}`),
          description: translate(`onboarding.experience.${id}Desc`),
        })),
        (experienceLevel) => ({ experienceLevel }),
      ),
    defaultFreeTrainingMode: () =>
      choiceSheet(
        parseDefaultFreeTrainingMode(log.userProfile?.defaultFreeTrainingMode),
        [
          { id: 'suggested', label: translate('drill.liveDeckSuggestionsEnabled'), productIcon: 'coach' },
          { id: 'free', label: translate('day.trainFreely'), productIcon: 'coach', productIconSlashed: true },
        ],
        (defaultFreeTrainingMode) => ({ defaultFreeTrainingMode }),
      ),
    preferredWeightUnit: () =>
      choiceSheet(
        log.userProfile?.preferredWeightUnit ?? 'kg',
        [
          { id: 'kg', label: weightUnitLabel('kg') },
          { id: 'lb', label: weightUnitLabel('lb') },
        ],
        (preferredWeightUnit) => ({ preferredWeightUnit }),
      ),
    weightDisplayMode: () =>
      choiceSheet(
        log.userProfile?.weightDisplayMode ?? 'per_item',
        [
          { id: 'per_item', label: translate('profileSnapshot.profileTable.weightDisplayPerItem') },
          { id: 'total', label: translate('profileSnapshot.profileTable.weightDisplayTotal') },
        ],
        (weightDisplayMode) => ({ weightDisplayMode }),
      ),
    language: () => choiceSheet(languages.language, languagesByName(appLocales), applying(languages.setLanguage)),
    // The auto choice is put in front after the sorting, so it stays first whatever the languages
    // are called.
    drillLanguage: () =>
      choiceSheet(
        languages.drillLanguageSetting,
        [{ id: 'auto', label: translate('settings.followAppLanguage') }, ...languagesByName(exerciseLocales)],
        applying(languages.setDrillLanguage),
      ),
    theme: () =>
      choiceSheet(
        themePreference.value,
        [
          { id: 'system', label: translate('settings.themeSystem') },
          { id: 'dark', label: translate('settings.themeDark') },
          { id: 'light', label: translate('settings.themeLight') },
        ],
        applying(setTheme),
      ),
    celebrationSounds: () =>
      choiceSheet(
        celebrationSoundsEnabled.value ? 'sound' : 'vibration',
        [
          { id: 'sound', label: translate('restNotifications.modeSound') },
          { id: 'vibration', label: translate('restNotifications.modeVibration') },
        ],
        applying((id) => {
          // The setting changes first, so that the cue is asked for with the new choice already in
          // place.
          setCelebrationSoundsEnabled(id === 'sound')
          playCelebrationCue('workout')
        }),
      ),
  } satisfies Partial<Record<ProfileRowKey, () => ChoiceSheet>>

  return sheets
}

/**
 * Follows from the sheets above, so a new sheet there becomes a choice row without a second list.
 * It relies on satisfies, which checks the keys but keeps the exact ones; a type annotation there
 * would let each profile row count as a choice row.
 */
export type ChoiceRowKey = keyof ReturnType<typeof useChoiceSheets>
