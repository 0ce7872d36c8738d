import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Du måste vara inloggad',
  loggingOut: 'Loggar ut...',
  clearing: 'Rensar profilen och loggar ut...',
  deletingAccount: 'Tar bort ditt konto och alla data...',
  deleteAccountConfirmTitle: 'Ta bort kontot permanent?',
  deleteAccountConfirm:
    'Det här tar permanent bort ditt konto, din träningshistorik, dina kroppsdata, program och egna övningar. Det går inte att ångra.',
  deleteAccountTypeConfirmation: 'Skriv ”{phrase}” för att bekräfta.',
  deleteAccountRecentLogin: 'Logga in igen innan du tar bort kontot.',
  deleteAccountError: 'Det gick inte att ta bort kontot. Du är fortfarande inloggad. Försök igen.',
  clearError:
    'Det gick inte att återställa profilen. Inget har raderats på enheten och du är fortfarande inloggad. Försök igen.',
  clearPendingError:
    'Profilen kan inte återställas förrän {count} lokal ändring har synkroniserats. Anslut till internet och försök igen. | Profilen kan inte återställas förrän {count} lokala ändringar har synkroniserats. Anslut till internet och försök igen.',
  clearConfirm:
    'Det här synkroniserar väntande ändringar och återställer onboarding, kroppsvikt, program, sparade träningspass och frontend-cachen. Övningar och träningshistorik behålls. Du kommer direkt till onboarding. Vill du fortsätta?',
  pendingLogoutTitle: 'Ändringar har inte synkroniserats',
  pendingLogoutDescription:
    '{count} ändring har inte sparats på servern. Om du loggar ut nu raderas den från den här enheten. | {count} ändringar har inte sparats på servern. Om du loggar ut nu raderas de från den här enheten.',
  discardFormerDescription:
    '{count} ändring från det tidigare kontot finns bara på den här enheten. Den raderas för gott. | {count} ändringar från det tidigare kontot finns bara på den här enheten. De raderas för gott.',
  logoutAnyway: 'Logga ut ändå',
  devLoginError: 'Det gick inte att logga in som testanvändaren.',
} as const satisfies Translation<typeof english>
