import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { GuidedRoundProtocol } from '@/domain/catalog/drill-record'
import type { RoundLoggingMode } from './deck-types'
import { maxCountdownSeconds } from './view-state'

export const maxRoundSeconds = 86_400
const fallbackRoundSeconds = 60

export function allowsRoundWithoutTime(drill: { timeOnlyBased: boolean; allowNoTime: boolean }): boolean {
  return drill.allowNoTime && !drill.timeOnlyBased
}

/** The mode in force, which the drill can make another than the stored one. */
export function effectiveRoundMode(input: {
  roundLoggingMode: RoundLoggingMode | undefined
  guidedRoundProtocol: GuidedRoundProtocol | null
  timeOnlyBased: boolean
  allowNoTime: boolean
}): RoundLoggingMode {
  if (input.guidedRoundProtocol) return 'countdown'
  if (input.roundLoggingMode === 'none' && !allowsRoundWithoutTime(input)) return 'stopwatch'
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
  const seconds = (isCountdown ? plannedRoundDurationSeconds : null) ?? previousRoundDurationSeconds
  if (!isPositiveNumber(seconds)) return fallbackRoundSeconds
  return Math.min(Math.floor(seconds), isCountdown ? maxCountdownSeconds : maxRoundSeconds)
}
