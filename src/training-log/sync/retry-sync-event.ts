/** Fired on the window, with `{ explicitRetry }`, to start a synchronisation at once. */
export const retrySyncEvent = 'korvu:retry-sync'
