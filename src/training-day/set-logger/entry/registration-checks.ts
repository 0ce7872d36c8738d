import { isClockInUse } from '@/domain/sets/typed-set'
import { type LoadMode, type LoadModel, needsWeight } from '@/domain/units/load-modes'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import type { TrackingMode } from '@/domain/units/tracking-types'
import type { DraftNumericField, SetLoggerDraft } from '../drafts/draft-types'
import { confirmedValue } from '../drafts/draft-values'

/** What decides which values a set needs. */
export interface SetRequirements {
  trackingMode: TrackingMode
  loadMode: LoadMode
  /** A round of repetitions and time that is done with a weight. */
  weightedRound: boolean
}

/** False for a help that carries more than the body. A bar may be lighter than the location's: gyms have several. */
export function isPossibleLoad(weight: LoadValue | null, { mode, baseLoadKg }: LoadModel): boolean {
  return mode !== 'assisted' || baseLoadKg === null || (loadValueToKg(weight) ?? 0) <= baseLoadKg
}

function enteredOf(draft: SetLoggerDraft) {
  const has = (field: DraftNumericField) => confirmedValue(draft, field) !== null
  const isAboveZero = (field: DraftNumericField) => (confirmedValue(draft, field) ?? 0) > 0
  return { has, isAboveZero, distance: isAboveZero('meter'), time: isAboveZero('minute') || isAboveZero('second') }
}

/** The field to take the lifter to when they ask to log a set that lacks something. */
export function firstMissingField(draft: SetLoggerDraft, requirements: SetRequirements): DraftNumericField | null {
  const { has, distance, time } = enteredOf(draft)
  const mode = requirements.trackingMode
  if ((mode === 'weight_reps' || mode === 'reps_only') && !has('repetitions')) return 'repetitions'
  if (needsWeight(requirements.loadMode) && !has('weight')) return 'weight'
  if (mode === 'time_distance' && !distance) return 'meter'
  const needsTime = mode === 'time_distance' || mode === 'time_only' || (mode === 'weight_distance_time' && !distance)
  return needsTime && !time ? 'minute' : null
}

export function canRegisterDraft(draft: SetLoggerDraft | null | undefined, requirements: SetRequirements): boolean {
  if (!draft || isClockInUse(draft)) return false
  if (requirements.trackingMode !== 'reps_time') return firstMissingField(draft, requirements) === null
  const { isAboveZero, time } = enteredOf(draft)
  return requirements.weightedRound && requirements.loadMode === 'weight'
    ? isAboveZero('weight') && isAboveZero('repetitions')
    : isAboveZero('repetitions') || time
}
