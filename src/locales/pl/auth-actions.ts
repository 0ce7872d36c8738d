import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Najpierw się zaloguj',
  loggingOut: 'Wylogowywanie...',
  clearing: 'Resetowanie profilu i wylogowywanie...',
  deletingAccount: 'Usuwanie Twojego konta i wszystkich danych...',
  deleteAccountConfirmTitle: 'Trwale usunąć konto?',
  deleteAccountConfirm:
    'Trwale usuniesz swoje konto, historię treningów, wymiary ciała, programy i własne ćwiczenia. Tego nie można cofnąć.',
  deleteAccountTypeConfirmation: 'Wpisz „{phrase}”, aby potwierdzić.',
  deleteAccountRecentLogin: 'Zanim usuniesz konto, zaloguj się ponownie.',
  deleteAccountError: 'Nie udało się usunąć Twojego konta. Nie wylogowaliśmy Cię. Spróbuj ponownie.',
  clearError:
    'Nie udało się zresetować Twojego profilu. Z urządzenia nic nie zostało usunięte i nie wylogowaliśmy Cię. Spróbuj ponownie.',
  clearPendingError:
    'Nie można zresetować profilu, dopóki nie zsynchronizuje się lokalna zmiana ({count}). Połącz się z internetem i spróbuj ponownie. | Nie można zresetować profilu, dopóki nie zsynchronizują się lokalne zmiany ({count}). Połącz się z internetem i spróbuj ponownie.',
  clearConfirm:
    'Zsynchronizujemy oczekujące zmiany i zresetujemy onboarding, masę ciała, programy, zapisane treningi i pamięć podręczną aplikacji. Ćwiczenia i historia treningów pozostaną. Potem od razu otworzy się onboarding. Kontynuować?',
  pendingLogoutTitle: 'Zmiany nie są zsynchronizowane',
  pendingLogoutDescription:
    '{count} zmiana nie jest zapisana na serwerze. Jeśli się teraz wylogujesz, zostanie ona usunięta z tego urządzenia. | Zmiany niezapisane na serwerze: {count}. Jeśli się teraz wylogujesz, zostaną one usunięte z tego urządzenia.',
  discardFormerDescription:
    '{count} zmiana z poprzedniego konta jest tylko na tym urządzeniu. Zostanie trwale usunięta. | Zmiany z poprzedniego konta zapisane tylko na tym urządzeniu: {count}. Zostaną trwale usunięte.',
  logoutAnyway: 'Wyloguj się mimo to',
  devLoginError: 'Nie udało się zalogować jako użytkownik testowy.',
} as const satisfies Translation<typeof english>
