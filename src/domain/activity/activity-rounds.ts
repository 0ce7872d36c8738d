import { sumOf } from '../basics/numbers'
import { isOneOf, positiveOrZero } from '../basics/unknown-values'
import { durationSecondsOf, type LoggedSet } from '../sets/logged-set'
import { isFailedSet } from '../sets/optimistic-sync'
import { toEpochMs } from '../time/timestamps'
import { totalLoadKg } from '../units/load-value'
import { weightReps } from '../units/unit-ids'
import { activityCategoryUnitIds } from './activity-categories'
import type { ActivityUnitId } from './activity-types'

const activityUnitIds: readonly ActivityUnitId[] = Object.values(activityCategoryUnitIds)

const roundMeters = (round: LoggedSet) => positiveOrZero(round.meter)
export const roundRepetitions = (round: LoggedSet) => positiveOrZero(round.repetitions)
export const roundLoadKg = (round: LoggedSet) => positiveOrZero(totalLoadKg(round))

const qualifyingRules: Record<ActivityUnitId, (round: LoggedSet) => boolean> = {
  2: (round) => roundMeters(round) > 0 && durationSecondsOf(round) > 0,
  // A sled may be pushed empty, and a weight held on the spot.
  3: (round) => roundMeters(round) > 0 || durationSecondsOf(round) > 0,
  4: (round) => roundRepetitions(round) > 0,
  5: (round) => durationSecondsOf(round) > 0,
  6: (round) => roundRepetitions(round) > 0 || durationSecondsOf(round) > 0,
}

/** Whether the set holds what a round of that tracking type needs. A warm-up counts, a refused set doesn't. */
export function isQualifyingActivityRound(set: LoggedSet, unitId: number): unitId is ActivityUnitId {
  return isOneOf(activityUnitIds, unitId) && !isFailedSet(set) && qualifyingRules[unitId](set)
}

export function isStrengthSet(set: LoggedSet): boolean {
  return set.unitId === weightReps && !isFailedSet(set)
}

export function hasStrengthWork(sets: readonly LoggedSet[]): boolean {
  return sets.some(isStrengthSet)
}

/** Earlier first; by set number where the times don't tell. */
export function compareRoundsByTime(first: LoggedSet, second: LoggedSet): number {
  const [firstMs, secondMs] = [toEpochMs(first.registered), toEpochMs(second.registered)]
  return (firstMs !== null && secondMs !== null && firstMs - secondMs) || first.setNumber - second.setNumber
}

/** Metres, kilograms × metres, seconds and counts. */
export interface RoundTotals {
  distance: number
  loadDistance: number
  duration: number
  repetitions: number
  rounds: number
  /** Rounds that have a time as well as a distance (carries) or repetitions (all others). */
  timedRounds: number
}

export function windowTotals(unitId: number, rounds: readonly LoggedSet[]): RoundTotals {
  const isCarry = unitId === activityCategoryUnitIds.carry
  const amountOf = isCarry ? roundMeters : roundRepetitions
  return {
    distance: sumOf(rounds, roundMeters),
    loadDistance: isCarry ? sumOf(rounds, (round) => roundLoadKg(round) * roundMeters(round)) : 0,
    duration: sumOf(rounds, durationSecondsOf),
    repetitions: sumOf(rounds, roundRepetitions),
    rounds: rounds.length,
    timedRounds: rounds.filter((round) => durationSecondsOf(round) > 0 && amountOf(round) > 0).length,
  }
}

/** A pace or a rate is only true when no round lacks its time. */
export function isFullyTimed({ rounds, timedRounds }: RoundTotals): boolean {
  return rounds > 0 && timedRounds === rounds
}

export function repetitionRate(totals: RoundTotals): number | null {
  return isFullyTimed(totals) && totals.repetitions > 0 ? totals.repetitions / totals.duration : null
}
