import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Poista tili',
  logout: 'Kirjaudu ulos',
  resetOnboarding: 'Nollaa käyttöönotto (dev)',
  appLanguage: 'Sovelluksen kieli',
  appLanguageCurrent: 'Sovelluksen kieli: {language}',
  exerciseLanguage: 'Liikkeiden nimien kieli',
  followAppLanguage: 'Sama kuin sovelluksen kieli',
  appearance: 'Ulkoasu',
  themeSystem: 'Käytä laiteasetusta',
  themeDark: 'Tumma',
  themeLight: 'Vaalea',
  saveError: 'Muutoksia ei voitu tallentaa.',
  resetFirstTimeGuidance: 'Näytä aloitusohjeet uudelleen',
  resetFirstTimeGuidanceBody:
    'Palauttaa tällä laitteella RIR:n ohittamisen selityksen ja ohjeen harjoituksen valmisteluun. Profiilisi, välineesi ja harjoitustietosi säilyvät.',
  resetFirstTimeGuidanceDone: 'Palautettu. Ohjeet näkyvät taas, kun niitä tarvitaan.',
  resetFirstTimeGuidanceError: 'Ohjeita ei voitu palauttaa. Yritä uudelleen.',
} as const satisfies Translation<typeof english>
