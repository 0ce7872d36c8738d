/*
 * Turns loosely filled history summaries into records that the rest of the generator can read
 * without checking each number again. Unusable loads are removed first, then the status is settled
 * from what is left, and quality and confidence follow from that status. The order can't be
 * changed, as each step reads the result of the one before. The records are gathered in a map by
 * drill id.
 */
import { clamp } from '@/domain/basics/numbers'
import {
  isFiniteNumber,
  isPositiveNumber,
  isPositiveSafeInteger,
  positiveWholeOrNull,
} from '@/domain/basics/unknown-values'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import type { DrillHistoryStatus, LoadConfidence } from '@/domain/plans/suggestion-types'
import type { SetTarget } from '@/domain/prescription/prescription-types'

export type NormalizedDrillHistory = Omit<DrillHistorySummary, 'drillId' | 'capacityOneRm' | 'repLoadSuggestions'>

export type DrillHistoryMap = ReadonlyMap<number, NormalizedDrillHistory>

/**
 * Used only when a summary brings no finite quality. The 0.75 lies above the limit for high
 * confidence, so a known load without stated quality or confidence counts as `high`.
 */
const defaultQuality: Readonly<Record<DrillHistoryStatus, number>> = {
  ready_with_load: 0.75,
  has_history_no_safe_load: 0.45,
  new_to_user: 0,
}
const highConfidenceQuality = 0.7

/** A history whose status, quality and confidence agree with the loads that it holds. */
export function normalizeDrillHistorySummary(summary?: Partial<DrillHistorySummary> | null): NormalizedDrillHistory {
  // No summary at all ends as `new_to_user` with quality 0, null loads and confidence `none`.
  const given = summary ?? {}
  // The targets are copied, so a change to a normalized one doesn't reach the caller's summary.
  const setTargets = (given.setTargets ?? []).filter(isUsableSetTarget).map((target) => ({ ...target }))
  const suggestedWeight = loadOr(given.suggestedWeight, null)
  // A missing bound falls back to the single weight: 60 alone becomes a range from 60 to 60. A
  // lower bound of 50 with neither weight nor upper bound leaves the upper one null, which is no
  // load.
  const suggestedWeightMin = loadOr(given.suggestedWeightMin, suggestedWeight)
  const suggestedWeightMax = loadOr(given.suggestedWeightMax, suggestedWeight)
  const hasLoad = setTargets.length > 0 || (suggestedWeightMin !== null && suggestedWeightMax !== null)
  const historyStatus = statusOf(given.historyStatus, hasLoad)
  const historyQuality = isFiniteNumber(given.historyQuality)
    ? clamp(given.historyQuality, 0, 1)
    : defaultQuality[historyStatus]
  return {
    optionalLoadEquipmentKey: given.optionalLoadEquipmentKey ?? null,
    historyStatus,
    historyQuality,
    lastUsedDaysAgo: countOrNull(given.lastUsedDaysAgo, Infinity),
    suggestedWeight,
    suggestedWeightMin,
    suggestedWeightMax,
    setTargets,
    targetRir: countOrNull(given.targetRir, 10),
    loadConfidence: historyStatus === 'ready_with_load' ? confidenceOf(given.loadConfidence, historyQuality) : 'none',
  }
}

/** Of two summaries of one drill the later counts. */
export function buildDrillHistoryMap(summaries: readonly Partial<DrillHistorySummary>[]): DrillHistoryMap {
  const histories = new Map<number, NormalizedDrillHistory>()
  for (const summary of summaries) {
    const drillId = positiveWholeOrNull(summary.drillId)
    // Summaries without a valid drill id are skipped, as they would have no key.
    if (drillId !== null) histories.set(drillId, normalizeDrillHistorySummary(summary))
  }
  return histories
}

export function hasLoadHistory({ history }: { history: NormalizedDrillHistory }): boolean {
  return history.historyStatus === 'ready_with_load'
}

function isUsableSetTarget({ setNumber, targetReps, suggestedWeightMin, suggestedWeightMax }: SetTarget): boolean {
  return (
    isPositiveSafeInteger(setNumber) && [targetReps, suggestedWeightMin, suggestedWeightMax].every(isPositiveNumber)
  )
}

function loadOr(load: number | null | undefined, fallback: number | null): number | null {
  return isPositiveNumber(load) ? load : fallback
}

/**
 * Rounds before limiting: with a maximum of 10, 2.6 becomes 3, 14 becomes 10 and -2 becomes 0.
 * What is not a finite number becomes null, not 0.
 */
function countOrNull(count: number | null | undefined, maximum: number): number | null {
  return isFiniteNumber(count) ? clamp(Math.round(count), 0, maximum) : null
}

/**
 * A claim of `ready_with_load` without a usable load falls to `new_to_user`, and loads lift
 * `new_to_user` to ready. `has_history_no_safe_load` stands even beside loads, which remain in the
 * record, so callers must go by the status and not by the weights.
 */
function statusOf(given: DrillHistoryStatus | undefined, hasLoad: boolean): DrillHistoryStatus {
  if (given === 'has_history_no_safe_load') return given
  return hasLoad ? 'ready_with_load' : 'new_to_user'
}

/**
 * Called only for a ready history, where `none` would contradict the load; it is therefore
 * replaced like a missing value.
 */
function confidenceOf(given: LoadConfidence | undefined, quality: number): LoadConfidence {
  if (given && given !== 'none') return given
  return quality >= highConfidenceQuality ? 'high' : 'medium'
}
