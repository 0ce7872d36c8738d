import type { InjectionKey, MaybeRefOrGetter } from 'vue'

/** "blocked": queued changes could not be sent, so data and suggestions may be stale. */
export type ClientReplicaSyncState = 'idle' | 'syncing' | 'offline' | 'failed' | 'blocked'

export interface ClientReplicaSyncPresentation {
  /** The app is ready and somebody is signed in. */
  active: boolean
  /** A pull-to-refresh is on screen, which tells by itself how it goes. */
  isUnderPull: boolean
  state: ClientReplicaSyncState
  pendingWriteCount: number
  /** Replaces the state's own text when not empty. */
  message: string
}

export interface ClientReplicaSyncStatus {
  clientReplicaSyncPresentation: MaybeRefOrGetter<ClientReplicaSyncPresentation>
  retryClientReplicaSync: () => unknown
}

/** The training root provides this for the status rows of the layouts. */
export const clientReplicaSyncStatusKey: InjectionKey<ClientReplicaSyncStatus> = Symbol('client-replica-sync-status')
