import type { SetNumberChange } from '../api/set-wire'
import { distinct } from '../basics/lists'
import type { LoggedSet } from './logged-set'
import { sortLoggedSets } from './set-order'

/** The numbers 1, 2, 3 … of a day's sets of a drill: first those of `leadingIds`, then the others in their order. */
export function numberDrillSets(
  daySets: readonly LoggedSet[],
  drillId: number,
  leadingIds: readonly string[] = [],
): SetNumberChange[] {
  const ids = sortLoggedSets(daySets.filter((set) => set.drillId === drillId)).map((set) => set.id)
  const order = distinct([...leadingIds.filter((id) => ids.includes(id)), ...ids])
  return order.map((id, index) => ({ id, setNumber: index + 1 }))
}

/** A set whose number stays is the same record. */
export function withSetNumbers(sets: readonly LoggedSet[], numbers: readonly SetNumberChange[]): LoggedSet[] {
  const numberById = new Map(numbers.map(({ id, setNumber }) => [id, setNumber]))
  return sets.map((set) => {
    const setNumber = numberById.get(set.id) ?? set.setNumber
    return setNumber === set.setNumber ? set : { ...set, setNumber }
  })
}

/** The day's sets with those of one drill numbered anew; see `numberDrillSets`. */
export function renumberDrillSets(
  daySets: readonly LoggedSet[],
  drillId: number,
  leadingIds?: readonly string[],
): LoggedSet[] {
  return withSetNumbers(daySets, numberDrillSets(daySets, drillId, leadingIds))
}
