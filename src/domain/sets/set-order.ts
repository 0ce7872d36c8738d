import { parseIsoDateUtcMs } from '../basics/calendar-dates'
import { compareText } from '../basics/lists'
import { toEpochMs } from '../time/timestamps'
import type { LoggedSet } from './logged-set'

type TimedSet = Pick<LoggedSet, 'id' | 'registered' | 'date'>
type OrderedSet = TimedSet & Pick<LoggedSet, 'setNumber'>

const idOrder = new Intl.Collator('en')

function timeOf(set: TimedSet): number {
  return toEpochMs(set.registered) ?? parseIsoDateUtcMs(set.date) ?? Number(set.id.replace(/\D/g, ''))
}

/** Nearly every set has its time as `toISOString` writes it, and such texts sort as their times do. */
function utcTextOf({ registered }: TimedSet): string | null {
  return registered?.length === 24 && registered.endsWith('Z') ? registered : null
}

function compareTimes(first: TimedSet, second: TimedSet): number {
  const [firstText, secondText] = [utcTextOf(first), utcTextOf(second)]
  return firstText && secondText ? compareText(firstText, secondText) : timeOf(first) - timeOf(second)
}

/** Whether the lifter did the set after the other, of the same date. */
export function isLaterSet(set: OrderedSet, other: OrderedSet): boolean {
  return (compareTimes(set, other) || set.setNumber - other.setNumber || compareText(set.id, other.id)) > 0
}

/** The same of any two sets. Those of a past workout are registered when they are typed in, so the dates decide first. */
export function wasDoneAfter(set: OrderedSet, other: OrderedSet): boolean {
  return set.date === other.date ? isLaterSet(set, other) : set.date > other.date
}

/** The one order of sets: by set number, then by time, then by id. */
export function compareLoggedSets(first: OrderedSet, second: OrderedSet): number {
  return first.setNumber - second.setNumber || compareTimes(first, second) || idOrder.compare(first.id, second.id)
}

/** A new list in the order of `compareLoggedSets`. */
export function sortLoggedSets<T extends OrderedSet>(sets: readonly T[]): T[] {
  return [...sets].sort(compareLoggedSets)
}

/**
 * The number that a new set gets among those of its drill on that day, which are given in their order. It stands behind all
 * that were done before it. The others keep their order, for the lifter may have chosen it.
 */
export function numberOfNewSet(drillSets: readonly TimedSet[], newSet: TimedSet): number {
  return drillSets.findLastIndex((other) => compareTimes(other, newSet) <= 0) + 2
}
