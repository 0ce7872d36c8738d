/*
 * Contains the Danish text of the settings screen: account actions, language and theme choices,
 * and the option to show the introductory tips again. App language and exercise-name language are
 * separate settings, with `followAppLanguage` as the choice that ties the second to the first.
 */
import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

/**
 * `resetFirstTimeGuidanceBody` makes a promise to the user: the reset covers two kinds of hints on
 * this device, while profile, equipment and training data are kept. If the reset ever clears more
 * or less, this sentence must change with it. `{language}` is a token to be filled in and must
 * stay untranslated.
 */
export const settings = {
  deleteAccount: 'Slet konto',
  logout: 'Log ud',
  resetOnboarding: 'Nulstil introduktion (dev)',
  appLanguage: 'Appens sprog',
  appLanguageCurrent: 'Appens sprog: {language}',
  exerciseLanguage: 'Sprog for øvelsesnavne',
  followAppLanguage: 'Samme som appen',
  appearance: 'Udseende',
  themeSystem: 'Følg enheden',
  themeDark: 'Mørkt',
  themeLight: 'Lyst',
  saveError: 'Ændringerne kunne ikke gemmes.',
  resetFirstTimeGuidance: 'Vis introduktionstips igen',
  resetFirstTimeGuidanceBody:
    'Nulstiller forklaringen om at springe RIR over og hjælpen til træningsudkast på denne enhed. Din profil, dit udstyr og dine træningsdata bevares.',
  resetFirstTimeGuidanceDone: 'Nulstillet. Tipsene vises igen, når de er relevante.',
  resetFirstTimeGuidanceError: 'Tipsene kunne ikke nulstilles. Prøv igen.',
} as const satisfies Translation<typeof english>
