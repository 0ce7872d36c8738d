export const authActions = {
  loginRequired: 'You must be signed in',
  loggingOut: 'Signing out...',
  clearing: 'Clearing profile and signing out...',
  deletingAccount: 'Deleting your account and all data...',
  deleteAccountConfirmTitle: 'Permanently delete account?',
  deleteAccountConfirm:
    'This permanently deletes your account, workout history, body data, programs, and custom exercises. This cannot be undone.',
  deleteAccountTypeConfirmation: 'Type “{phrase}” to confirm.',
  deleteAccountRecentLogin: 'Sign in again before deleting your account.',
  deleteAccountError: 'Could not delete your account. You remain signed in; please try again.',
  clearError:
    "Couldn't reset your profile. Nothing was deleted locally, and you are still signed in. Please try again.",
  clearPendingError:
    'The profile cannot be reset until {count} local change has synced. Connect to the internet and try again. | The profile cannot be reset until {count} local changes have synced. Connect to the internet and try again.',
  clearConfirm:
    'This syncs pending changes and resets onboarding, body weight, programs, saved workouts, and the frontend cache. Exercises and workout history are kept. You are taken directly to onboarding. Continue?',
  pendingLogoutTitle: 'Changes have not synced',
  pendingLogoutDescription:
    '{count} change has not been saved to the server. If you sign out now, it will be deleted from this device. | {count} changes have not been saved to the server. If you sign out now, they will be deleted from this device.',
  discardFormerDescription:
    '{count} change of the previous account is only on this device. It will be deleted for good. | {count} changes of the previous account are only on this device. They will be deleted for good.',
  logoutAnyway: 'Sign out anyway',
  devLoginError: 'Could not sign in as the test user.',
} as const
