import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Devi accedere per continuare',
  loggingOut: 'Uscita in corso...',
  clearing: 'Reimpostazione del profilo e uscita in corso...',
  deletingAccount: "Eliminazione dell'account e di tutti i dati in corso...",
  deleteAccountConfirmTitle: "Eliminare l'account per sempre?",
  deleteAccountConfirm:
    'Il tuo account, lo storico degli allenamenti, i dati sul corpo, i programmi e gli esercizi personalizzati vengono eliminati per sempre. Non puoi tornare indietro.',
  deleteAccountTypeConfirmation: 'Scrivi «{phrase}» per confermare.',
  deleteAccountRecentLogin: "Accedi di nuovo prima di eliminare l'account.",
  deleteAccountError: "Impossibile eliminare l'account. L'accesso è ancora attivo. Riprova.",
  clearError:
    "Impossibile reimpostare il profilo. Sul dispositivo non è stato eliminato nulla e l'accesso è ancora attivo. Riprova.",
  clearPendingError:
    'Non puoi reimpostare il profilo finché {count} modifica locale non è sincronizzata. Connettiti a Internet e riprova. | Non puoi reimpostare il profilo finché {count} modifiche locali non sono sincronizzate. Connettiti a Internet e riprova.',
  clearConfirm:
    "Le modifiche in sospeso vengono sincronizzate e la configurazione iniziale, il peso corporeo, i programmi, gli allenamenti salvati e la cache dell'app vengono azzerati. Gli esercizi e lo storico degli allenamenti restano. Poi riparti dalla configurazione iniziale. Vuoi continuare?",
  pendingLogoutTitle: 'Modifiche non sincronizzate',
  pendingLogoutDescription:
    '{count} modifica non è stata salvata sul server. Se esci ora, verrà eliminata da questo dispositivo. | {count} modifiche non sono state salvate sul server. Se esci ora, verranno eliminate da questo dispositivo.',
  discardFormerDescription:
    "{count} modifica dell'account precedente si trova solo su questo dispositivo. Verrà eliminata per sempre. | {count} modifiche dell'account precedente si trovano solo su questo dispositivo. Verranno eliminate per sempre.",
  logoutAnyway: 'Esci comunque',
  devLoginError: 'Impossibile accedere come utente di prova.',
} as const satisfies Translation<typeof english>
