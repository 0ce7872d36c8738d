/** Whether the backend has published a recommendation snapshot for the present profile and data. */
export interface RecommendationStartupManifest {
  /** Onboarding is finished, so the backend builds snapshots. */
  recommendationProfileReady: boolean
  publishedSnapshotKey: string | null
  /** The highest data revision that the snapshot must reflect. */
  sourceMutationRevision: number
  /** The data revision that the published snapshot was built from. */
  publishedFromSourceMutationRevision: number | null
  repairEpoch: number
  /** The published snapshot is out of date. */
  requiresRefresh: boolean
  /** The backend is rebuilding the snapshot. */
  refreshPending: boolean
  currentReferenceDate: string
  timeZone: string
  schemaVersion: number
}
