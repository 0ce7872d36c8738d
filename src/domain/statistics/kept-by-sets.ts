import type { LoggedSet } from '../sets/logged-set'

type DaySets = readonly LoggedSet[]

/** The rule, worked out once for each day's list of sets. Going through all days again then costs only the changed ones. */
export function keepBySets<Result extends object>(rule: (sets: DaySets) => Result): (sets: DaySets) => Result {
  const known = new WeakMap<DaySets, Result>()
  return (sets) => {
    const result = known.get(sets) ?? rule(sets)
    known.set(sets, result)
    return result
  }
}
