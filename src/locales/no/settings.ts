import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Slett konto',
  logout: 'Logg ut',
  resetOnboarding: 'Reset onboarding (dev)',
  appLanguage: 'Språk i appen',
  appLanguageCurrent: 'Språk i appen: {language}',
  exerciseLanguage: 'Språk på øvelsesnavn',
  followAppLanguage: 'Samme som appen',
  appearance: 'Utseende',
  themeSystem: 'Følg enheten',
  themeDark: 'Mørkt',
  themeLight: 'Lyst',
  saveError: 'Kunne ikke lagre endringene.',
  resetFirstTimeGuidance: 'Vis førstegangstips på nytt',
  resetFirstTimeGuidanceBody:
    'Nullstiller forklaringen om å hoppe over RIR og hjelpen til øktutkast på denne enheten. Profilen, utstyret og treningsdataene dine beholdes.',
  resetFirstTimeGuidanceDone: 'Nullstilt. Tipsene vises igjen når de er aktuelle.',
  resetFirstTimeGuidanceError: 'Kunne ikke nullstille tipsene. Prøv igjen.',
} as const satisfies Translation<typeof english>
