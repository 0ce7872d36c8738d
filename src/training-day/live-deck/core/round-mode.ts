/*
 * Settles how a round is timed and which seconds its time starts from. A guided protocol outranks
 * the stored mode, and the tracking mode decides whether a round may go without a time. The
 * prefill takes the mode as given and applies neither of these rules itself.
 */
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { GuidedRoundProtocol } from '@/domain/catalog/drill-record'
import type { TrackingMode } from '@/domain/units/tracking-types'
import type { RoundLoggingMode } from '@/training-day/set-logger/core/view-state'
import { maxCountdownSeconds } from '@/training-day/set-logger/core/view-state'
import { maxDurationSeconds } from '@/training-day/set-logger/drafts/draft-values'

const fallbackRoundSeconds = 60

export function allowsRoundWithoutTime(trackingMode: TrackingMode): boolean {
  return trackingMode === 'reps_time' || trackingMode === 'weight_distance_time'
}

/** The mode in force, which the drill can make another than the stored one. */
export function effectiveRoundMode(input: {
  roundLoggingMode: RoundLoggingMode | undefined
  guidedRoundProtocol: GuidedRoundProtocol | null
  trackingMode: TrackingMode
}): RoundLoggingMode {
  // Comes first, so a guided round counts down even where 'none' or 'stopwatch' is stored.
  if (input.guidedRoundProtocol) return 'countdown'
  if (input.roundLoggingMode === 'none' && !allowsRoundWithoutTime(input.trackingMode)) return 'stopwatch'
  return input.roundLoggingMode ?? 'stopwatch'
}

/** The time with which a countdown or a typed time is prefilled. */
export function defaultRoundDurationSeconds({
  mode,
  plannedRoundDurationSeconds,
  previousRoundDurationSeconds,
}: {
  mode: RoundLoggingMode
  plannedRoundDurationSeconds: number | null
  previousRoundDurationSeconds: number | null
}): number {
  const isCountdown = mode === 'countdown'
  // The plan counts for a countdown only: with 90 planned and 75 before, a countdown starts from
  // 90 and a typed time from 75.
  const seconds = (isCountdown ? plannedRoundDurationSeconds : null) ?? previousRoundDurationSeconds
  if (!isPositiveNumber(seconds)) return fallbackRoundSeconds
  return Math.min(Math.floor(seconds), isCountdown ? maxCountdownSeconds : maxDurationSeconds)
}
