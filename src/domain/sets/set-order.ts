import { parseIsoDateUtcMs } from '@/domain/basics/calendar-dates'
import { compareText } from '@/domain/basics/lists'
import { toEpochMs } from '@/domain/time/timestamps'
import type { LoggedSet } from './logged-set'

type OrderedSet = Pick<LoggedSet, 'id' | 'setNumber' | 'registered' | 'date'>

const idOrder = new Intl.Collator('en')

function timeOf(set: OrderedSet): number {
  return toEpochMs(set.registered) ?? parseIsoDateUtcMs(set.date) ?? Number(set.id.replace(/\D/g, ''))
}

/** Nearly every set has its time as `toISOString` writes it, and such texts sort as their times do. */
function utcTextOf({ registered }: OrderedSet): string | null {
  return registered?.length === 24 && registered.endsWith('Z') ? registered : null
}

function compareTimes(first: OrderedSet, second: OrderedSet): number {
  const [firstText, secondText] = [utcTextOf(first), utcTextOf(second)]
  return firstText && secondText ? compareText(firstText, secondText) : timeOf(first) - timeOf(second)
}

/** The one order of sets: by set number, then by time, then by id. */
export function compareLoggedSets(first: OrderedSet, second: OrderedSet): number {
  return first.setNumber - second.setNumber || compareTimes(first, second) || idOrder.compare(first.id, second.id)
}

/** A new list in the order of `compareLoggedSets`. */
export function sortLoggedSets<T extends OrderedSet>(sets: readonly T[]): T[] {
  return [...sets].sort(compareLoggedSets)
}

/** Warm-ups and failed sets take a number too. */
export function nextSetNumber(daySetsOfDrill: readonly unknown[]): number {
  return daySetsOfDrill.length + 1
}
