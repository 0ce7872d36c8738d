import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Account verwijderen',
  logout: 'Afmelden',
  resetOnboarding: 'Onboarding resetten (dev)',
  appLanguage: 'App-taal',
  appLanguageCurrent: 'App-taal: {language}',
  exerciseLanguage: 'Taal van oefennamen',
  followAppLanguage: 'Zelfde als de app-taal',
  appearance: 'Weergave',
  themeSystem: 'Gebruik apparaatinstelling',
  themeDark: 'Donker',
  themeLight: 'Licht',
  saveError: 'Kan de wijzigingen niet opslaan.',
  resetFirstTimeGuidance: 'Uitleg bij eerste gebruik opnieuw tonen',
  resetFirstTimeGuidanceBody:
    'Hiermee zie je op dit apparaat opnieuw de uitleg over het overslaan van RIR en de hulp bij het voorbereiden van een training. Je profiel, apparatuur en trainingsgegevens blijven bewaard.',
  resetFirstTimeGuidanceDone: 'Gereset. Je ziet de uitleg weer zodra die van pas komt.',
  resetFirstTimeGuidanceError: 'Kan de uitleg niet resetten. Probeer het opnieuw.',
} as const satisfies Translation<typeof english>
