import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ScoredSet } from '@/domain/muscles/muscle-scores'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SetRowTextSize } from './set-row-layout'

/** The day's stored muscle scores, by the id of their logged set. */
export type ScoredSetLookup = ReadonlyMap<string, Pick<ScoredSet, 'hss'>>

export interface ExerciseSetRowProps {
  exercise: LoggedSet
  /** Looked up in the catalogue when missing. */
  drill?: DrillRecord | null
  v2Set?: Pick<ScoredSet, 'hss'> | null
  /** The set is being edited. */
  marked?: boolean
  isRecord?: boolean
  showConnector?: boolean
  displaySetLabel?: string | null
  setPrefix?: string | null
  textSize?: SetRowTextSize
  showOneRepMax?: boolean
  showMuscleScore?: boolean
  clickable?: boolean
  /** The card around the row answers a press, so the row does not. */
  cardInteractionFeedback?: boolean
}
