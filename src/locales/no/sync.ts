import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally: 'Økten er oppdatert på enheten. Appen prøver igjen av seg selv når tilkoblingen er stabil.',
  retryingSave: 'Prøver å lagre igjen...',
  retryingInSeconds: 'Prøver igjen om {seconds} s',
  saveSetFailed: 'Kunne ikke lagre settet. Endringen er tatt vare på lokalt.',
  saveChangeFailed: 'Kunne ikke lagre endringen. Den er tatt vare på lokalt.',
  dayCompletedLocally: 'Økten er merket som fullført på enheten.',
  offlineMode: 'Uten nett',
  changesWaiting: 'Endringer venter på synkronisering',
  updatingLocalData: 'Oppdaterer data',
  dataUpToDate: 'Dataene dine er oppdatert',
  localDataUpdateFailed: 'Kunne ikke oppdatere dataene dine.',
  serverUnreachable: 'Får ikke kontakt med serveren. Endringene dine ligger trygt på denne enheten.',
  pendingChangesBlocked:
    '{count} endring kunne ikke synkroniseres. Data og forslag kan være utdaterte. | {count} endringer kunne ikke synkroniseres. Data og forslag kan være utdaterte.',
  syncFailed: 'Kunne ikke synkronisere',
  retryNow: 'Prøv igjen',
  syncingWorkout: 'Synkroniserer økten',
  workoutUpToDate: 'Økten er oppdatert',
  workoutSyncedSuggestionPending: 'Data er synkronisert – forslagene oppdateres',
  pullToRefresh: 'Dra ned for å oppdatere',
  releaseToRefresh: 'Slipp for å oppdatere',
  offlineCachedData: 'Uten nett – viser lagrede data',
  accountSwitchBlocked:
    'Logg inn på den forrige kontoen og synkroniser eller forkast de lokale endringene før du bytter konto.',
  formerAccountDeleted:
    'Den forrige kontoen er slettet, så de siste endringene der kan ikke lagres lenger. Forkast dem for å logge inn.',
  discardLocalChanges: 'Forkast',
  unreadableChanges:
    'Noen endringer som ennå ikke var synkronisert, kunne ikke leses. Sjekk de siste registreringene dine.',
  unstoredChanges:
    'Enheten kunne ikke lagre de siste endringene dine. Hvis appen lukkes før de er synkronisert, går de tapt.',
  preparingOffline: 'Lagrer for bruk uten nett · {count} økt igjen | Lagrer for bruk uten nett · {count} økter igjen',
  offlineIncomplete: 'Uten nett · Noe av historikken er ikke lastet ned ennå',
  offlineSmart: 'Uten nett · Trening og forslag virker på denne enheten',
  offlinePreparationFailed: 'Nedlastingen ble avbrutt. Lagrede data er fortsatt tilgjengelige. Prøv igjen.',
} as const satisfies Translation<typeof english>
