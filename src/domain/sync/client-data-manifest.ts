export const syncDomains = ['core', 'catalog', 'training', 'planning', 'health'] as const

export type SyncDomain = (typeof syncDomains)[number]

export type DomainRevisions = Record<SyncDomain, number>

/** The replica cursor: the state of the backend's data that the device holds durably. */
export interface ClientDataManifest {
  /** The backend's key of that state; blank in the stored copy while local changes wait. */
  clientDataKey: string
  catalogVersion: string
  sourceMutationRevision: number
  domainRevisions: DomainRevisions
  recommendationSnapshotKey: string | null
  recommendationProfileReady: boolean
  recommendationReady: boolean
}
