/*
 * Supplies the Polish texts for saving, synchronising and working offline. They separate changes
 * that are kept on the device and retried from changes that may be lost, so the user knows whether
 * closing the app is a risk.
 */
import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

/**
 * `pendingChangesBlocked` holds two forms split by a pipe, singular first, and the count sits in
 * brackets so that 2 and 5 can share the plural form. `preparingOffline` puts the number after a
 * colon and needs only one form. `unstoredChanges` must not be softened to match
 * `serverUnreachable`: there the device holds the changes, here closing the app loses them.
 * `accountSwitchBlocked` offers syncing or discarding, while `formerAccountDeleted` leaves only
 * discarding, because the old account can no longer receive data.
 */
export const sync = {
  dayUpdatedLocally:
    'Trening jest zaktualizowany na urządzeniu, a aplikacja sama spróbuje ponownie, gdy połączenie będzie stabilne.',
  retryingSave: 'Ponawianie zapisu...',
  retryingInSeconds: 'Ponowna próba za {seconds} s',
  saveSetFailed: 'Nie udało się zapisać serii. Zmiana jest przechowywana na urządzeniu.',
  saveChangeFailed: 'Nie udało się zapisać zmiany. Jest przechowywana na urządzeniu.',
  dayCompletedLocally: 'Trening jest oznaczony na urządzeniu jako ukończony.',
  offlineMode: 'Tryb offline',
  changesWaiting: 'Zmiany czekają na synchronizację',
  updatingLocalData: 'Aktualizowanie danych',
  dataUpToDate: 'Twoje dane są aktualne',
  localDataUpdateFailed: 'Nie udało się zaktualizować Twoich danych.',
  serverUnreachable: 'Nie można połączyć się z serwerem. Zmiany są przechowywane na tym urządzeniu.',
  pendingChangesBlocked:
    'Nie udało się zsynchronizować zmiany ({count}). Dane i sugestie mogą być nieaktualne. | Nie udało się zsynchronizować zmian ({count}). Dane i sugestie mogą być nieaktualne.',
  syncFailed: 'Nie udało się zsynchronizować',
  retryNow: 'Spróbuj ponownie',
  syncingWorkout: 'Synchronizowanie treningu',
  workoutUpToDate: 'Trening jest aktualny',
  workoutSyncedSuggestionPending: 'Dane zsynchronizowane – aktualizujemy sugestie',
  pullToRefresh: 'Pociągnij w dół, aby odświeżyć',
  releaseToRefresh: 'Puść, aby odświeżyć',
  offlineCachedData: 'Offline – pokazujemy zapisane dane',
  accountSwitchBlocked:
    'Zanim zmienisz konto, zaloguj się na poprzednie i zsynchronizuj lub odrzuć zmiany zapisane na urządzeniu.',
  formerAccountDeleted:
    'Poprzednie konto zostało usunięte, więc jego ostatnich zmian nie da się już zapisać. Odrzuć je, aby się zalogować.',
  discardLocalChanges: 'Odrzuć',
  unreadableChanges:
    'Nie udało się odczytać części zmian, które nie były jeszcze zsynchronizowane. Sprawdź ostatnie wpisy.',
  unstoredChanges:
    'To urządzenie nie mogło zapisać ostatnich zmian. Jeśli aplikacja zostanie zamknięta przed synchronizacją, zmiany przepadną.',
  preparingOffline: 'Zapisywanie do użytku offline · Pozostało treningów: {count}',
  offlineIncomplete: 'Offline · Część historii nie została jeszcze pobrana',
  offlineSmart: 'Offline · Trening i sugestie działają na tym urządzeniu',
  offlinePreparationFailed: 'Pobieranie zostało przerwane. Zapisane dane są nadal dostępne. Spróbuj ponownie.',
} as const satisfies Translation<typeof english>
