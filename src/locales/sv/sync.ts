import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally:
    'Träningspasset är uppdaterat på enheten, och appen försöker igen automatiskt när anslutningen är stabil.',
  retryingSave: 'Försöker spara igen...',
  retryingInSeconds: 'Försöker igen om {seconds} s',
  saveSetFailed: 'Kunde inte spara setet. Ändringen finns kvar på enheten.',
  saveChangeFailed: 'Kunde inte spara ändringen. Den finns kvar på enheten.',
  dayCompletedLocally: 'Träningspasset är markerat som slutfört på enheten.',
  offlineMode: 'Offlineläge',
  changesWaiting: 'Ändringar väntar på synkronisering',
  updatingLocalData: 'Uppdaterar data',
  dataUpToDate: 'Dina data är uppdaterade',
  localDataUpdateFailed: 'Kunde inte uppdatera dina data.',
  serverUnreachable: 'Servern kan inte nås. Dina ändringar finns kvar på den här enheten.',
  pendingChangesBlocked:
    '{count} ändring kunde inte synkroniseras. Data och förslag kan vara inaktuella. | {count} ändringar kunde inte synkroniseras. Data och förslag kan vara inaktuella.',
  syncFailed: 'Kunde inte synkronisera',
  retryNow: 'Försök igen',
  syncingWorkout: 'Synkroniserar träningspasset',
  workoutUpToDate: 'Träningspasset är uppdaterat',
  workoutSyncedSuggestionPending: 'Data synkroniserade – förslagen uppdateras',
  pullToRefresh: 'Dra nedåt för att uppdatera',
  releaseToRefresh: 'Släpp för att uppdatera',
  offlineCachedData: 'Offline – visar sparade data',
  accountSwitchBlocked:
    'Logga in på det tidigare kontot och synkronisera eller släng de lokala ändringarna innan du byter konto.',
  formerAccountDeleted:
    'Det tidigare kontot har raderats, så de senaste ändringarna där går inte längre att spara. Släng dem för att logga in.',
  discardLocalChanges: 'Släng',
  unreadableChanges:
    'Vissa ändringar som ännu inte hade synkroniserats kunde inte läsas. Kontrollera dina senaste registreringar.',
  unstoredChanges:
    'Enheten kunde inte spara dina senaste ändringar. Om appen stängs innan de har synkroniserats går de förlorade.',
  preparingOffline: 'Sparar för offlineläge · {count} pass kvar | Sparar för offlineläge · {count} pass kvar',
  offlineIncomplete: 'Offline · En del av historiken är inte hämtad än',
  offlineSmart: 'Offline · Träning och förslag fungerar på den här enheten',
  offlinePreparationFailed: 'Hämtningen avbröts. Sparade data finns kvar. Försök igen.',
} as const satisfies Translation<typeof english>
