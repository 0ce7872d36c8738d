/*
 * Provides the Danish messages about saving and synchronising: retries, offline use, downloading
 * history for offline use, and switching account with unsent changes. The central distinction is
 * where a change currently exists. Most failure texts reassure the user that it is kept on the
 * device, whereas `unstoredChanges` warns that the device could not store it and that closing the
 * app first loses it. Mixing up these messages would tell the user the opposite of what happens to
 * their data.
 */
import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

/**
 * In `pendingChangesBlocked` and `preparingOffline` the bar separates the singular form from the
 * plural, in that order, and both halves carry `{count}`: 1 gives "1 ændring", 3 gives "3
 * ændringer". Keep the bar and the order when rewording. `{seconds}` is followed by a written
 * unit, so it should be filled with a bare number. `accountSwitchBlocked` offers syncing or
 * discarding, while `formerAccountDeleted` offers only discarding, because a deleted account can
 * no longer receive the changes. Both use the verb on the `discardLocalChanges` button.
 */
export const sync = {
  dayUpdatedLocally: 'Træningen er opdateret på enheden, og appen prøver selv igen, når forbindelsen er stabil.',
  retryingSave: 'Prøver at gemme igen...',
  retryingInSeconds: 'Prøver igen om {seconds} sek',
  saveSetFailed: 'Sættet kunne ikke gemmes på serveren. Ændringen ligger på enheden.',
  saveChangeFailed: 'Ændringen kunne ikke gemmes på serveren. Den ligger på enheden.',
  dayCompletedLocally: 'Træningen er markeret som gennemført på enheden.',
  offlineMode: 'Offline',
  changesWaiting: 'Ændringer venter på synkronisering',
  updatingLocalData: 'Opdaterer data',
  dataUpToDate: 'Dine data er opdateret',
  localDataUpdateFailed: 'Dine data kunne ikke opdateres.',
  serverUnreachable: 'Der er ingen forbindelse til serveren. Dine ændringer ligger på denne enhed.',
  pendingChangesBlocked:
    '{count} ændring kunne ikke synkroniseres. Data og forslag kan være forældede. | {count} ændringer kunne ikke synkroniseres. Data og forslag kan være forældede.',
  syncFailed: 'Kunne ikke synkronisere',
  retryNow: 'Prøv igen',
  syncingWorkout: 'Synkroniserer træning',
  workoutUpToDate: 'Træningen er opdateret',
  workoutSyncedSuggestionPending: 'Data er synkroniseret – forslagene opdateres',
  pullToRefresh: 'Træk ned for at opdatere',
  releaseToRefresh: 'Slip for at opdatere',
  offlineCachedData: 'Offline – viser gemte data',
  accountSwitchBlocked:
    'Log ind på den forrige konto, og synkroniser eller kassér de lokale ændringer, før du skifter konto.',
  formerAccountDeleted:
    'Den forrige konto er slettet, så de seneste ændringer på den kan ikke længere gemmes. Kassér dem for at logge ind.',
  discardLocalChanges: 'Kassér',
  unreadableChanges:
    'Nogle ændringer, der endnu ikke var synkroniseret, kunne ikke læses. Tjek dine seneste registreringer.',
  unstoredChanges:
    'Enheden kunne ikke gemme dine seneste ændringer. Hvis appen lukkes, før de er synkroniseret, går de tabt.',
  preparingOffline:
    'Gemmer til offlinebrug · {count} træning tilbage | Gemmer til offlinebrug · {count} træninger tilbage',
  offlineIncomplete: 'Offline · Noget af historikken er ikke hentet endnu',
  offlineSmart: 'Offline · Træning og forslag kører på denne enhed',
  offlinePreparationFailed: 'Hentningen blev afbrudt. Gemte data er stadig tilgængelige. Prøv igen.',
} as const satisfies Translation<typeof english>
