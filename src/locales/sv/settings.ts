import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Ta bort konto',
  logout: 'Logga ut',
  resetOnboarding: 'Återställ onboarding (dev)',
  appLanguage: 'Appspråk',
  appLanguageCurrent: 'Appspråk: {language}',
  exerciseLanguage: 'Språk för övningsnamn',
  followAppLanguage: 'Samma som appspråket',
  appearance: 'Utseende',
  themeSystem: 'Följ enhetens inställning',
  themeDark: 'Mörkt',
  themeLight: 'Ljust',
  saveError: 'Kunde inte spara ändringarna.',
  resetFirstTimeGuidance: 'Visa introduktionstipsen igen',
  resetFirstTimeGuidanceBody:
    'Återställer förklaringen om att hoppa över RIR och hjälpen för nya träningspass på den här enheten. Din profil, utrustning och träningsdata behålls.',
  resetFirstTimeGuidanceDone: 'Återställt. Tipsen visas igen när de behövs.',
  resetFirstTimeGuidanceError: 'Kunde inte återställa tipsen. Försök igen.',
} as const satisfies Translation<typeof english>
