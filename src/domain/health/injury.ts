export type InjuryStatus = 'rest' | 'reload' | 'resolved'

export interface Injury {
  id: string
  status: InjuryStatus
  /** The backend's own value; the app only carries it. */
  severity: string | number | null
  muscleGroupIds: number[]
  bodyAreaKey: string | null
  side: string | null
  note: string | null
  lastPainAt: string | null
  startedAt: string
  createdAt: string
  resolvedAt: string | null
  updatedAt: string
}
