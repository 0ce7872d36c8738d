import type { OptimisticSyncStatus, StopReason } from '@/domain/sets/logged-set'
import type { SetDraftValues } from '../drafts/draft-types'
import type { RepProjection, RepProjectionInput } from '../rows/row-types'

/** What is suggested for a set. Weights are as entered: per input item, in the equipment's unit. */
export interface CardSuggestion {
  suggestedWeight: number | null
  suggestedWeightMin: number | null
  suggestedWeightMax: number | null
  suggestedRepetitionsMin: number | null
  suggestedRepetitionsMax: number | null
  repetitionSuggestionState: RepProjection['state']
  suggestedRirMin: number | null
  suggestedRirMax: number | null
  targetRir: number | null
  repetitionProjection: RepProjectionInput | null
}

/** A set that is not logged yet. A value counts as entered only while its field is in `confirmedFields`. */
export interface LiveDeckCard extends CardSuggestion {
  key: string
  label: string
  warmup: boolean
  /** The value of the load field, whichever that is. */
  weight: number | null
  repetitions: number | null
  minute: number | null
  second: number | null
  meter: number | null
  durationTimerStartedAtMs: number | null
  /** Gathered before the current run. */
  durationTimerElapsedSeconds: number
  durationTimerPaused: boolean
  rir: number | null
  stopReason: StopReason | null
  painMuscleGroupIds: readonly number[]
  note: string
  confirmedFields: readonly (keyof SetDraftValues)[]
}

export interface LiveDeckCompletedSet {
  /** The set's id, which changes when the server confirms it. */
  key: string
  setLabel: string
  label: string
  warmup: boolean
  rir: number | null
  note: string
  syncState: OptimisticSyncStatus
}
