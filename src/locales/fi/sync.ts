import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally:
    'Harjoitus on päivitetty tällä laitteella, ja sovellus yrittää automaattisesti uudelleen, kun yhteys on vakaa.',
  retryingSave: 'Yritetään tallentaa uudelleen...',
  retryingInSeconds: 'Uusi yritys {seconds} s kuluttua',
  saveSetFailed: 'Sarjaa ei voitu tallentaa palvelimelle. Muutos on tallessa tällä laitteella.',
  saveChangeFailed: 'Muutosta ei voitu tallentaa palvelimelle. Se on tallessa tällä laitteella.',
  dayCompletedLocally: 'Harjoitus on merkitty valmiiksi tällä laitteella.',
  offlineMode: 'Offline-tila',
  changesWaiting: 'Muutokset odottavat synkronointia',
  updatingLocalData: 'Päivitetään tietoja',
  dataUpToDate: 'Tietosi ovat ajan tasalla',
  localDataUpdateFailed: 'Tietojasi ei voitu päivittää.',
  serverUnreachable: 'Palvelimeen ei saada yhteyttä. Muutoksesi ovat tallessa tällä laitteella.',
  pendingChangesBlocked:
    '{count} muutos jäi synkronoimatta. Tiedot ja ehdotukset voivat olla vanhentuneita. | {count} muutosta jäi synkronoimatta. Tiedot ja ehdotukset voivat olla vanhentuneita.',
  syncFailed: 'Synkronointi ei onnistunut',
  retryNow: 'Yritä uudelleen',
  syncingWorkout: 'Synkronoidaan harjoitusta',
  workoutUpToDate: 'Harjoitus on ajan tasalla',
  workoutSyncedSuggestionPending: 'Tiedot synkronoitu – ehdotuksia päivitetään',
  pullToRefresh: 'Päivitä vetämällä alas',
  releaseToRefresh: 'Päivitä päästämällä irti',
  offlineCachedData: 'Offline – näytetään tallennetut tiedot',
  accountSwitchBlocked:
    'Kirjaudu edelliselle tilille ja synkronoi paikalliset muutokset tai hylkää ne, ennen kuin vaihdat tiliä.',
  formerAccountDeleted:
    'Edellinen tili on poistettu, joten sen viimeisiä muutoksia ei voi enää tallentaa. Hylkää ne, niin pääset kirjautumaan.',
  discardLocalChanges: 'Hylkää',
  unreadableChanges: 'Joitakin vielä synkronoimattomia muutoksia ei voitu lukea. Tarkista viimeisimmät merkintäsi.',
  unstoredChanges:
    'Viimeisimpiä muutoksiasi ei voitu tallentaa tälle laitteelle. Jos sovellus suljetaan ennen kuin ne on synkronoitu, ne katoavat.',
  preparingOffline:
    'Tallennetaan offline-käyttöä varten · {count} harjoitus jäljellä | Tallennetaan offline-käyttöä varten · {count} harjoitusta jäljellä',
  offlineIncomplete: 'Offline · Osaa historiasta ei ole vielä ladattu',
  offlineSmart: 'Offline · Harjoittelu ja ehdotukset toimivat tällä laitteella',
  offlinePreparationFailed: 'Lataus keskeytyi. Tallennetut tiedot ovat käytettävissä. Yritä uudelleen.',
} as const satisfies Translation<typeof english>
