import { clamp, twoDigits } from '@/domain/basics/numbers'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import type { GuidedRoundProtocol } from '@/domain/catalog/drill-record'
import { maxDurationSeconds } from '@/training-day/set-logger/drafts/draft-values'
import type { LiveDeckCard } from '@/training-day/set-logger/suggestions/card-types'

const guidedDirectionGapMs = 1000

type RoundTimer = Pick<LiveDeckCard, 'durationTimerStartedAtMs' | 'durationTimerElapsedSeconds'>

/** Worked out from timestamps, so that it is right also after the app has slept. */
export function roundElapsedMs(card: RoundTimer | null, nowMs: number): number {
  if (!card) return 0
  const earlierMs = Math.round(card.durationTimerElapsedSeconds * 1000)
  if (card.durationTimerStartedAtMs === null) return earlierMs
  return Math.min(maxDurationSeconds * 1000, earlierMs + Math.max(0, nowMs - card.durationTimerStartedAtMs))
}

export function isGuidedHoldAllowed(protocol: GuidedRoundProtocol, seconds: number | undefined): seconds is number {
  return isWholeNumber(seconds) && seconds >= protocol.minimumHoldSeconds && seconds <= protocol.maximumHoldSeconds
}

export function guidedHoldOf(protocol: GuidedRoundProtocol, storedSeconds: number | undefined): number {
  return isGuidedHoldAllowed(protocol, storedSeconds) ? storedSeconds : protocol.defaultHoldSeconds
}

export function guidedHoldChoices({ minimumHoldSeconds, maximumHoldSeconds }: GuidedRoundProtocol): number[] {
  return Array.from({ length: maximumHoldSeconds - minimumHoldSeconds + 1 }, (_, index) => minimumHoldSeconds + index)
}

/** What a countdown stores when it ends; of a guided round, only the holds count. */
export function countdownTargetSeconds(input: {
  countdownMinutes: number | null
  countdownSeconds: number | null
  guidedHoldSeconds?: number
  guidedRoundProtocol: GuidedRoundProtocol | null
}): number | null {
  const { countdownMinutes, countdownSeconds, guidedRoundProtocol: protocol } = input
  if (protocol) return guidedHoldOf(protocol, input.guidedHoldSeconds) * protocol.directions.length
  if (countdownMinutes === null && countdownSeconds === null) return null
  return (countdownMinutes ?? 0) * 60 + (countdownSeconds ?? 0)
}

export interface GuidedRoundTiming {
  /** The whole round, gaps included. */
  durationMs: number
  /** From 0. It moves on as a hold ends, so that the gap is spent getting ready for the next. */
  direction: number
  inGap: boolean
  secondsLeft: number
}

export function guidedRoundTiming(input: {
  guidedRoundProtocol: GuidedRoundProtocol
  guidedHoldSeconds?: number
  elapsedMs: number
}): GuidedRoundTiming {
  const { guidedRoundProtocol: protocol, elapsedMs } = input
  const holdMs = guidedHoldOf(protocol, input.guidedHoldSeconds) * 1000
  const periodMs = holdMs + guidedDirectionGapMs
  const lastDirection = protocol.directions.length - 1
  const direction = clamp(Math.floor((elapsedMs + guidedDirectionGapMs) / periodMs), 0, lastDirection)
  const intoHoldMs = elapsedMs - direction * periodMs
  const inGap = intoHoldMs < 0
  return {
    durationMs: lastDirection * periodMs + holdMs,
    direction,
    inGap,
    secondsLeft: inGap ? 0 : Math.ceil(Math.max(0, holdMs - intoHoldMs) / 1000),
  }
}

/** "01:30", and from an hour on "01:00:00". */
export function roundTimeText(seconds: number): string {
  const hours = Math.floor(seconds / 3600)
  const parts = [Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60]
  return (hours > 0 ? [hours, ...parts] : parts).map(twoDigits).join(':')
}

/** What a round holds when it is about to be logged. */
export interface RoundEntry {
  /** Also where none is asked for. */
  loadValid: boolean
  repetitionsValid: boolean
  distanceValid: boolean
  /** False in the mode that logs no time. */
  needsTime: boolean
  durationValid: boolean
}

/** With a load, a round needs everything; without, repetitions or a time will do. */
export function isTimedRepetitionsComplete(round: RoundEntry, isWeighted: boolean): boolean {
  if (!isWeighted) return round.repetitionsValid || round.durationValid
  return round.loadValid && round.repetitionsValid && (!round.needsTime || round.durationValid)
}

export function isDistanceRoundComplete(round: RoundEntry): boolean {
  return round.loadValid && (!round.needsTime || round.durationValid) && round.distanceValid
}
