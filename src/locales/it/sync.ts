/*
 * Supplies the Italian status and error messages for saving, synchronising and working offline.
 * Most are fixed sentences; a few take a number of seconds or a count, and those with a count hold
 * a singular and a plural form in one string.
 */
import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

/**
 * A bar with a space on both sides separates singular from plural, so it must not appear inside a
 * sentence. With count 1, `formatMessage` takes the first half of `preparingOffline`; with 3, or
 * with 0, it takes the second. Just one half is shown, which is why `pendingChangesBlocked`
 * repeats its closing sentence. The type looks at the string as a whole and would not notice
 * `{count}` missing from one half. `saveSetFailed` says the change is kept on the device and
 * `unstoredChanges` says it is not, so the two must not be swapped.
 */
export const sync = {
  dayUpdatedLocally:
    "L'allenamento è aggiornato sul dispositivo. L'app riproverà da sola quando la connessione sarà stabile.",
  retryingSave: 'Nuovo tentativo di salvataggio...',
  retryingInSeconds: 'Nuovo tentativo tra {seconds} s',
  saveSetFailed: 'Impossibile salvare la serie sul server. La modifica è salvata sul dispositivo.',
  saveChangeFailed: 'Impossibile salvare la modifica sul server. È salvata sul dispositivo.',
  dayCompletedLocally: "L'allenamento è segnato come completato sul dispositivo.",
  offlineMode: 'Modalità offline',
  changesWaiting: 'Modifiche da sincronizzare',
  updatingLocalData: 'Aggiornamento dei dati',
  dataUpToDate: 'I tuoi dati sono aggiornati',
  localDataUpdateFailed: 'Impossibile aggiornare i tuoi dati.',
  serverUnreachable: 'Il server non è raggiungibile. Le modifiche restano salvate su questo dispositivo.',
  pendingChangesBlocked:
    'Impossibile sincronizzare {count} modifica. Dati e suggerimenti potrebbero non essere aggiornati. | Impossibile sincronizzare {count} modifiche. Dati e suggerimenti potrebbero non essere aggiornati.',
  syncFailed: 'Sincronizzazione non riuscita',
  retryNow: 'Riprova',
  syncingWorkout: "Sincronizzazione dell'allenamento",
  workoutUpToDate: "L'allenamento è aggiornato",
  workoutSyncedSuggestionPending: 'Dati sincronizzati – aggiornamento dei suggerimenti',
  pullToRefresh: 'Trascina in basso per aggiornare',
  releaseToRefresh: 'Rilascia per aggiornare',
  offlineCachedData: 'Offline – dati salvati',
  accountSwitchBlocked:
    'Prima di cambiare account, accedi a quello precedente e sincronizza le modifiche locali, oppure scegli di scartarle.',
  formerAccountDeleted:
    "L'account precedente è stato eliminato, quindi le sue ultime modifiche non si possono più salvare. Scartale per accedere.",
  discardLocalChanges: 'Scarta',
  unreadableChanges:
    'Impossibile leggere alcune modifiche non ancora sincronizzate. Controlla gli ultimi dati inseriti.',
  unstoredChanges:
    "Il dispositivo non ha potuto salvare le ultime modifiche. Se l'app si chiude prima della sincronizzazione, andranno perse.",
  preparingOffline:
    "Salvataggio per l'uso offline · {count} allenamento rimanente | Salvataggio per l'uso offline · {count} allenamenti rimanenti",
  offlineIncomplete: 'Offline · Parte dello storico non è ancora stata scaricata',
  offlineSmart: 'Offline · Allenamento e suggerimenti funzionano su questo dispositivo',
  offlinePreparationFailed: 'Download interrotto. I dati salvati restano disponibili. Riprova.',
} as const satisfies Translation<typeof english>
