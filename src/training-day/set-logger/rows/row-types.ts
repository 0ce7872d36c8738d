import type { LoggedSet, OptimisticSyncStatus } from '@/domain/sets/logged-set'
import type { LoadMode } from '@/domain/units/load-modes'
import type { LoadTarget, WarmupStep, WorkStep } from '@/planning/prescription/prescription-types'
import type { DraftLoadField, SetLoggerDraft } from '../drafts/draft-types'

export interface LoggerLoggedRow {
  rowType: 'logged'
  key: string
  exercise: LoggedSet
  syncState: OptimisticSyncStatus
}

export interface LoggerDraftRow {
  rowType: 'draft'
  key: string
  draft: SetLoggerDraft
}

export type LoggerSuggestionRow = {
  rowType: 'suggestion'
  key: string
  suggestionId: string
  ordinal: number
  draft: SetLoggerDraft | null
} & ({ suggestionKind: 'warmup'; guidance: WarmupStep } | { suggestionKind: 'work'; guidance: WorkStep })

/** A set that is still to be logged. */
export type LoggerOpenRow = LoggerDraftRow | LoggerSuggestionRow

export type SetLoggerRow = LoggerLoggedRow | LoggerOpenRow

/** A target that is unknown ("manual"), one number or a range, with the single value to prefer. */
export type ValueRange =
  | { kind: 'manual'; min: null; max: null; concreteValue: null }
  | { kind: 'exact' | 'range'; min: number; max: number; concreteValue: number | null }

/** In kilograms per item. */
export type StepLoadRange = ValueRange & { field: DraftLoadField; mode: LoadTarget['mode'] }

export interface StepGuidance {
  repetitions: ValueRange
  load: StepLoadRange | null
  rir: ValueRange
}

/** How many items one entered, and one displayed, weight stands for. */
export interface EquipmentItemCounts {
  inputItemCount: number
  displayItemCount: number
}

export interface RepProjection {
  min: number | null
  max: number | null
  state: 'original' | 'adjusted' | 'unavailable'
}

/** For an assisted drill the loads are the assistance as it is entered; else they are effective totals. */
export interface RepProjectionInput {
  loadConfirmed: boolean
  suggestedLoadKg: number | null
  suggestedLoadMinKg?: number | null
  suggestedLoadMaxKg?: number | null
  selectedLoadKg: number | null
  repetitionMin: number | null
  repetitionMax: number | null
  kind: 'warmup' | 'work'
  targetRir: number | null
  loadMode?: LoadMode
  assistanceBaseLoadKg?: number | null
  /** Tells how many repetitions a load beyond the suggested ones allows. */
  capacityOneRm?: number | null
}
