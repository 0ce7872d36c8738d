/*
 * Supplies the Polish texts for account actions, language and theme choices, and resetting the
 * first-time hints.
 */
import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

/**
 * `resetFirstTimeGuidanceBody` makes a promise to the user: the hints return on this device only,
 * while profile, equipment and training data stay unchanged. Recheck it if the reset starts to
 * touch more. `resetOnboarding` is a separate action with its own label, marked as a development
 * one.
 */
export const settings = {
  deleteAccount: 'Usuń konto',
  logout: 'Wyloguj się',
  resetOnboarding: 'Zresetuj onboarding (dev)',
  appLanguage: 'Język aplikacji',
  appLanguageCurrent: 'Język aplikacji: {language}',
  exerciseLanguage: 'Język nazw ćwiczeń',
  followAppLanguage: 'Taki jak w aplikacji',
  appearance: 'Wygląd',
  themeSystem: 'Zgodny z urządzeniem',
  themeDark: 'Ciemny',
  themeLight: 'Jasny',
  saveError: 'Nie udało się zapisać zmian.',
  resetFirstTimeGuidance: 'Pokaż ponownie pierwsze wskazówki',
  resetFirstTimeGuidanceBody:
    'Na tym urządzeniu znów pojawią się objaśnienie pomijania RIR i pomoc przy wersji roboczej treningu. Twój profil, sprzęt i dane treningowe pozostaną bez zmian.',
  resetFirstTimeGuidanceDone: 'Zresetowano. Wskazówki pojawią się ponownie, gdy będą potrzebne.',
  resetFirstTimeGuidanceError: 'Nie udało się zresetować wskazówek. Spróbuj ponownie.',
} as const satisfies Translation<typeof english>
