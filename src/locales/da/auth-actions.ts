import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Du skal være logget ind',
  loggingOut: 'Logger ud...',
  clearing: 'Nulstiller profilen og logger ud...',
  deletingAccount: 'Sletter din konto og alle dine data...',
  deleteAccountConfirmTitle: 'Slet kontoen permanent?',
  deleteAccountConfirm:
    'Det sletter din konto, træningshistorik, kropsdata, programmer og egne øvelser permanent. Det kan ikke fortrydes.',
  deleteAccountTypeConfirmation: 'Skriv “{phrase}” for at bekræfte.',
  deleteAccountRecentLogin: 'Log ind igen, før du sletter din konto.',
  deleteAccountError: 'Kontoen kunne ikke slettes. Du er stadig logget ind. Prøv igen.',
  clearError: 'Profilen kunne ikke nulstilles. Intet er slettet på enheden, og du er stadig logget ind. Prøv igen.',
  clearPendingError:
    'Profilen kan ikke nulstilles, før {count} lokal ændring er synkroniseret. Gå online, og prøv igen. | Profilen kan ikke nulstilles, før {count} lokale ændringer er synkroniseret. Gå online, og prøv igen.',
  clearConfirm:
    'Det synkroniserer ventende ændringer og nulstiller introduktionen, kropsvægt, programmer, gemte træninger og appens cache. Øvelser og træningshistorik bevares. Du kommer direkte til introduktionen. Vil du fortsætte?',
  pendingLogoutTitle: 'Ændringer er ikke synkroniseret',
  pendingLogoutDescription:
    '{count} ændring er ikke gemt på serveren. Logger du ud nu, bliver den slettet fra denne enhed. | {count} ændringer er ikke gemt på serveren. Logger du ud nu, bliver de slettet fra denne enhed.',
  discardFormerDescription:
    '{count} ændring fra den forrige konto findes kun på denne enhed. Den bliver slettet for altid. | {count} ændringer fra den forrige konto findes kun på denne enhed. De bliver slettet for altid.',
  logoutAnyway: 'Log ud alligevel',
  devLoginError: 'Kunne ikke logge ind som testbruger.',
} as const satisfies Translation<typeof english>
