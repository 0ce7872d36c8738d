/*
 * Contains the French labels for account actions, language and appearance choices, and bringing
 * back the starting tips, along with the related success and error messages.
 */
import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

/**
 * `followAppLanguage` means the exercise names follow the app, whereas `themeSystem` means the
 * theme follows the device. `resetFirstTimeGuidanceBody` promises that the reset is limited to
 * this device and keeps profile, equipment and training data, so it must stay true if the reset's
 * scope changes.
 */
export const settings = {
  deleteAccount: 'Supprimer le compte',
  logout: 'Se déconnecter',
  resetOnboarding: 'Réinitialiser l’introduction (dev)',
  appLanguage: 'Langue de l’application',
  appLanguageCurrent: 'Langue de l’application : {language}',
  exerciseLanguage: 'Langue des noms d’exercices',
  followAppLanguage: 'Comme l’application',
  appearance: 'Apparence',
  themeSystem: 'Comme l’appareil',
  themeDark: 'Sombre',
  themeLight: 'Clair',
  saveError: 'Impossible d’enregistrer les modifications.',
  resetFirstTimeGuidance: 'Réafficher les conseils de départ',
  resetFirstTimeGuidanceBody:
    'Réaffiche sur cet appareil l’explication sur le RIR et l’aide à la préparation des séances. Votre profil, votre équipement et vos données d’entraînement sont conservés.',
  resetFirstTimeGuidanceDone: 'C’est fait. Les conseils réapparaîtront au bon moment.',
  resetFirstTimeGuidanceError: 'Impossible de réafficher les conseils. Réessayez.',
} as const satisfies Translation<typeof english>
