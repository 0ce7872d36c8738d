import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally:
    'Das Training ist auf dem Gerät aktualisiert. Sobald die Verbindung stabil ist, versucht die App es von selbst erneut.',
  retryingSave: 'Speichern wird erneut versucht...',
  retryingInSeconds: 'Neuer Versuch in {seconds} s',
  saveSetFailed: 'Der Satz konnte nicht gespeichert werden. Die Änderung bleibt auf dem Gerät erhalten.',
  saveChangeFailed: 'Die Änderung konnte nicht gespeichert werden. Sie bleibt auf dem Gerät erhalten.',
  dayCompletedLocally: 'Das Training ist auf dem Gerät als beendet markiert.',
  offlineMode: 'Offline-Modus',
  changesWaiting: 'Änderungen warten auf die Synchronisierung',
  updatingLocalData: 'Daten werden aktualisiert',
  dataUpToDate: 'Ihre Daten sind aktuell',
  localDataUpdateFailed: 'Ihre Daten konnten nicht aktualisiert werden.',
  serverUnreachable: 'Der Server ist nicht erreichbar. Ihre Änderungen bleiben auf diesem Gerät erhalten.',
  pendingChangesBlocked:
    '{count} Änderung konnte nicht synchronisiert werden. Daten und Vorschläge sind vielleicht veraltet. | {count} Änderungen konnten nicht synchronisiert werden. Daten und Vorschläge sind vielleicht veraltet.',
  syncFailed: 'Synchronisierung fehlgeschlagen',
  retryNow: 'Erneut versuchen',
  syncingWorkout: 'Training wird synchronisiert',
  workoutUpToDate: 'Das Training ist aktuell',
  workoutSyncedSuggestionPending: 'Daten synchronisiert – Vorschläge werden aktualisiert',
  pullToRefresh: 'Zum Aktualisieren nach unten ziehen',
  releaseToRefresh: 'Zum Aktualisieren loslassen',
  offlineCachedData: 'Offline – gespeicherte Daten werden angezeigt',
  accountSwitchBlocked:
    'Melden Sie sich beim vorherigen Konto an und synchronisieren oder verwerfen Sie die Änderungen auf diesem Gerät, bevor Sie das Konto wechseln.',
  formerAccountDeleted:
    'Das vorherige Konto wurde gelöscht. Seine letzten Änderungen lassen sich nicht mehr speichern. Verwerfen Sie sie, um sich anzumelden.',
  discardLocalChanges: 'Verwerfen',
  unreadableChanges:
    'Einige noch nicht synchronisierte Änderungen konnten nicht gelesen werden. Prüfen Sie Ihre letzten Einträge.',
  unstoredChanges:
    'Ihre letzten Änderungen konnten auf diesem Gerät nicht gespeichert werden. Wird die App vor der Synchronisierung geschlossen, gehen sie verloren.',
  preparingOffline: 'Wird für die Offline-Nutzung gespeichert · verbleibende Trainings: {count}',
  offlineIncomplete: 'Offline · Ein Teil des Verlaufs ist noch nicht geladen',
  offlineSmart: 'Offline · Training und Vorschläge laufen auf diesem Gerät',
  offlinePreparationFailed:
    'Der Download wurde unterbrochen. Gespeicherte Daten sind weiterhin da. Versuchen Sie es erneut.',
} as const satisfies Translation<typeof english>
