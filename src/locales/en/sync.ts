export const sync = {
  dayUpdatedLocally:
    'The workout is updated locally, and the app will try again automatically when the connection is stable.',
  retryingSave: 'Retrying save...',
  retryingInSeconds: 'Retrying in {seconds} s',
  saveSetFailed: 'Could not save the set. The change is stored locally.',
  saveChangeFailed: 'Could not save the change. The change is stored locally.',
  dayCompletedLocally: 'The workout is marked completed locally.',
  offlineMode: 'Offline mode',
  changesWaiting: 'Changes pending sync',
  updatingLocalData: 'Updating data',
  dataUpToDate: 'Your data is up to date',
  localDataUpdateFailed: 'Could not update your data.',
  serverUnreachable: 'Could not reach the server. Your changes are kept on this device.',
  pendingChangesBlocked:
    '{count} change could not sync. Data and suggestions may be out of date. | {count} changes could not sync. Data and suggestions may be out of date.',
  syncFailed: 'Could not sync',
  retryNow: 'Try again',
  syncingWorkout: 'Syncing workout',
  workoutUpToDate: 'Workout is up to date',
  workoutSyncedSuggestionPending: 'Data synced – suggestions are updating',
  pullToRefresh: 'Pull down to refresh',
  releaseToRefresh: 'Release to refresh',
  offlineCachedData: 'Offline – showing saved data',
  accountSwitchBlocked:
    'Sign in to the previous account and sync or explicitly discard local changes before switching accounts.',
  formerAccountDeleted:
    'The previous account has been deleted, so its last changes can no longer be saved. Discard them to sign in.',
  discardLocalChanges: 'Discard',
  unreadableChanges: 'Some changes that had not synced yet could not be read. Check your latest entries.',
  unstoredChanges:
    'This device could not store your latest changes. If the app closes before they have synced, they are lost.',
  preparingOffline:
    'Saving for offline use · {count} workout remaining | Saving for offline use · {count} workouts remaining',
  offlineIncomplete: 'Offline · Some history has not been downloaded yet',
  offlineSmart: 'Offline · Training and suggestions run on this device',
  offlinePreparationFailed: 'Download interrupted. Saved data remains available. Retry.',
} as const
