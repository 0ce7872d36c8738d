import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Du må være logget inn',
  loggingOut: 'Logger ut...',
  clearing: 'Nullstiller profilen og logger ut...',
  deletingAccount: 'Sletter kontoen og alle dataene dine...',
  deleteAccountConfirmTitle: 'Slette kontoen for godt?',
  deleteAccountConfirm:
    'Dette sletter kontoen, treningshistorikken, kroppsdataene, programmene og dine egne øvelser for godt. Det kan ikke angres.',
  deleteAccountTypeConfirmation: 'Skriv «{phrase}» for å bekrefte.',
  deleteAccountRecentLogin: 'Logg inn på nytt før du sletter kontoen.',
  deleteAccountError: 'Kunne ikke slette kontoen. Du er fortsatt logget inn. Prøv igjen.',
  clearError:
    'Kunne ikke nullstille profilen. Ingenting er slettet på enheten, og du er fortsatt logget inn. Prøv igjen.',
  clearPendingError:
    'Profilen kan ikke nullstilles før {count} lokal endring er synkronisert. Koble til nettet og prøv igjen. | Profilen kan ikke nullstilles før {count} lokale endringer er synkronisert. Koble til nettet og prøv igjen.',
  clearConfirm:
    'Dette synkroniserer ventende endringer og nullstiller introduksjonen, kroppsvekt, programmer, lagrede økter og appens hurtigbuffer. Øvelser og treningshistorikk beholdes. Du sendes rett til introduksjonen. Vil du fortsette?',
  pendingLogoutTitle: 'Endringer er ikke synkronisert',
  pendingLogoutDescription:
    '{count} endring er ikke lagret på serveren. Logger du ut nå, slettes den fra denne enheten. | {count} endringer er ikke lagret på serveren. Logger du ut nå, slettes de fra denne enheten.',
  discardFormerDescription:
    '{count} endring fra den forrige kontoen finnes bare på denne enheten. Den slettes for godt. | {count} endringer fra den forrige kontoen finnes bare på denne enheten. De slettes for godt.',
  logoutAnyway: 'Logg ut likevel',
  devLoginError: 'Kunne ikke logge inn som testbruker.',
} as const satisfies Translation<typeof english>
