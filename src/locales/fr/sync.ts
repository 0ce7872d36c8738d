/*
 * Tells the user in French where their training changes stand: saved on the device, waiting, being
 * sent, blocked or at risk of loss. Most of the wording separates a failed transfer, where the
 * change is still held locally, from cases where data may really disappear. Further texts cover
 * offline preparation, pull to refresh, and changing accounts while local changes are still
 * pending.
 */
import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

/**
 * `pendingChangesBlocked` and `preparingOffline` hold a singular and a plural form split by " | ",
 * in that order; a count of 3 belongs to the second, "3 séances restantes". Keep the separator and
 * repeat `{count}` in both halves. `saveSetFailed` and `saveChangeFailed` say the change is kept
 * on the device, while `unstoredChanges` warns of the opposite, so they are not interchangeable.
 * `accountSwitchBlocked` offers syncing or discarding, but `formerAccountDeleted` leaves
 * discarding alone, because the old account can no longer receive anything. Both use the verb of
 * the `discardLocalChanges` label.
 */
export const sync = {
  dayUpdatedLocally:
    'La séance est mise à jour sur cet appareil. L’application réessaiera d’elle-même dès que la connexion sera stable.',
  retryingSave: 'Nouvelle tentative d’enregistrement...',
  retryingInSeconds: 'Nouvel essai dans {seconds} s',
  saveSetFailed: 'Impossible d’enregistrer la série. La modification est conservée sur cet appareil.',
  saveChangeFailed: 'Impossible d’enregistrer la modification. Elle est conservée sur cet appareil.',
  dayCompletedLocally: 'La séance est marquée comme terminée sur cet appareil.',
  offlineMode: 'Mode hors ligne',
  changesWaiting: 'Modifications en attente de synchronisation',
  updatingLocalData: 'Mise à jour des données',
  dataUpToDate: 'Vos données sont à jour',
  localDataUpdateFailed: 'Impossible de mettre à jour vos données.',
  serverUnreachable: 'Le serveur est injoignable. Vos modifications sont conservées sur cet appareil.',
  pendingChangesBlocked:
    '{count} modification n’a pas pu être synchronisée. Les données et les suggestions ne sont peut-être plus à jour. | {count} modifications n’ont pas pu être synchronisées. Les données et les suggestions ne sont peut-être plus à jour.',
  syncFailed: 'Synchronisation impossible',
  retryNow: 'Essayer à nouveau',
  syncingWorkout: 'Synchronisation de la séance',
  workoutUpToDate: 'La séance est à jour',
  workoutSyncedSuggestionPending: 'Données synchronisées – mise à jour des suggestions',
  pullToRefresh: 'Tirez vers le bas pour actualiser',
  releaseToRefresh: 'Relâchez pour actualiser',
  offlineCachedData: 'Hors ligne – données enregistrées affichées',
  accountSwitchBlocked:
    'Connectez-vous au compte précédent, puis synchronisez ou abandonnez les modifications locales avant de changer de compte.',
  formerAccountDeleted:
    'Le compte précédent a été supprimé : ses dernières modifications ne peuvent plus être enregistrées. Abandonnez-les pour vous connecter.',
  discardLocalChanges: 'Abandonner',
  unreadableChanges:
    'Certaines modifications pas encore synchronisées n’ont pas pu être lues. Vérifiez vos dernières saisies.',
  unstoredChanges:
    'Cet appareil n’a pas pu enregistrer vos dernières modifications. Si l’application se ferme avant leur synchronisation, elles seront perdues.',
  preparingOffline:
    'Préparation du mode hors ligne · {count} séance restante | Préparation du mode hors ligne · {count} séances restantes',
  offlineIncomplete: 'Hors ligne · Une partie de l’historique n’est pas encore téléchargée',
  offlineSmart: 'Hors ligne · L’entraînement et les suggestions fonctionnent sur cet appareil',
  offlinePreparationFailed: 'Téléchargement interrompu. Les données enregistrées restent disponibles. Réessayez.',
} as const satisfies Translation<typeof english>
