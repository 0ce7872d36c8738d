import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally:
    'De training is lokaal bijgewerkt. De app probeert het vanzelf opnieuw zodra de verbinding stabiel is.',
  retryingSave: 'Opnieuw opslaan...',
  retryingInSeconds: 'Opnieuw proberen over {seconds} s',
  saveSetFailed: 'Kan de set niet opslaan. De wijziging is lokaal bewaard.',
  saveChangeFailed: 'Kan de wijziging niet opslaan. De wijziging is lokaal bewaard.',
  dayCompletedLocally: 'De training is lokaal als voltooid gemarkeerd.',
  offlineMode: 'Offlinemodus',
  changesWaiting: 'Wijzigingen wachten op synchronisatie',
  updatingLocalData: 'Gegevens bijwerken',
  dataUpToDate: 'Je gegevens zijn up-to-date',
  localDataUpdateFailed: 'Kan je gegevens niet bijwerken.',
  serverUnreachable: 'De server is niet bereikbaar. Je wijzigingen zijn op dit apparaat bewaard.',
  pendingChangesBlocked:
    '{count} wijziging kon niet worden gesynchroniseerd. Gegevens en suggesties zijn mogelijk verouderd. | {count} wijzigingen konden niet worden gesynchroniseerd. Gegevens en suggesties zijn mogelijk verouderd.',
  syncFailed: 'Kan niet synchroniseren',
  retryNow: 'Probeer het opnieuw',
  syncingWorkout: 'Training synchroniseren',
  workoutUpToDate: 'Training is up-to-date',
  workoutSyncedSuggestionPending: 'Gegevens gesynchroniseerd – suggesties worden bijgewerkt',
  pullToRefresh: 'Trek omlaag om te vernieuwen',
  releaseToRefresh: 'Laat los om te vernieuwen',
  offlineCachedData: 'Offline – met opgeslagen gegevens',
  accountSwitchBlocked:
    'Meld je aan bij het vorige account en synchroniseer de lokale wijzigingen of gooi ze weg voordat je van account wisselt.',
  formerAccountDeleted:
    'Het vorige account is verwijderd, dus de laatste wijzigingen ervan kunnen niet meer worden opgeslagen. Gooi ze weg om je aan te melden.',
  discardLocalChanges: 'Weggooien',
  unreadableChanges:
    'Sommige wijzigingen die nog niet waren gesynchroniseerd, konden niet worden gelezen. Controleer je laatste invoer.',
  unstoredChanges:
    'Dit apparaat kon je laatste wijzigingen niet opslaan. Als de app sluit voordat ze zijn gesynchroniseerd, gaan ze verloren.',
  preparingOffline:
    'Opslaan voor offline gebruik · nog {count} training | Opslaan voor offline gebruik · nog {count} trainingen',
  offlineIncomplete: 'Offline · Een deel van de geschiedenis is nog niet gedownload',
  offlineSmart: 'Offline · Training en suggesties werken op dit apparaat',
  offlinePreparationFailed: 'De download is onderbroken. Opgeslagen gegevens blijven beschikbaar. Probeer het opnieuw.',
} as const satisfies Translation<typeof english>
