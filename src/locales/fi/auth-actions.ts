import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Sinun täytyy olla kirjautuneena sisään',
  loggingOut: 'Kirjaudutaan ulos...',
  clearing: 'Nollataan profiilia ja kirjaudutaan ulos...',
  deletingAccount: 'Poistetaan tiliäsi ja kaikkia tietojasi...',
  deleteAccountConfirmTitle: 'Poistetaanko tili pysyvästi?',
  deleteAccountConfirm:
    'Tämä poistaa pysyvästi tilisi, harjoitushistoriasi, kehon tietosi, ohjelmasi ja omat liikkeesi. Poistoa ei voi perua.',
  deleteAccountTypeConfirmation: 'Vahvista kirjoittamalla ”{phrase}”.',
  deleteAccountRecentLogin: 'Kirjaudu uudelleen sisään, ennen kuin poistat tilisi.',
  deleteAccountError: 'Tiliä ei voitu poistaa. Olet edelleen kirjautuneena sisään. Yritä uudelleen.',
  clearError:
    'Profiilia ei voitu nollata. Laitteelta ei poistettu mitään, ja olet edelleen kirjautuneena sisään. Yritä uudelleen.',
  clearPendingError:
    'Profiilin voi nollata vasta, kun {count} paikallinen muutos on synkronoitu. Yhdistä verkkoon ja yritä uudelleen. | Profiilin voi nollata vasta, kun {count} paikallista muutosta on synkronoitu. Yhdistä verkkoon ja yritä uudelleen.',
  clearConfirm:
    'Tämä synkronoi odottavat muutokset ja nollaa käyttöönoton, kehonpainon, ohjelmat, tallennetut harjoitukset ja sovelluksen välimuistin. Liikkeet ja harjoitushistoria säilyvät. Siirryt suoraan käyttöönottoon. Jatketaanko?',
  pendingLogoutTitle: 'Muutoksia ei ole synkronoitu',
  pendingLogoutDescription:
    '{count} muutos on tallentamatta palvelimelle. Jos kirjaudut nyt ulos, se poistetaan tältä laitteelta. | {count} muutosta on tallentamatta palvelimelle. Jos kirjaudut nyt ulos, ne poistetaan tältä laitteelta.',
  discardFormerDescription:
    '{count} edellisen tilin muutos on vain tällä laitteella. Se poistetaan lopullisesti. | {count} edellisen tilin muutosta on vain tällä laitteella. Ne poistetaan lopullisesti.',
  logoutAnyway: 'Kirjaudu silti ulos',
  devLoginError: 'Testikäyttäjänä ei voitu kirjautua sisään.',
} as const satisfies Translation<typeof english>
