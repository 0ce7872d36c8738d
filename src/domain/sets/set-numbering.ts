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

export function changesPlace(set: LoggedSet, { setNumber, placedRevision = set.placedRevision }: SetNumberChange) {
  return setNumber !== set.setNumber || placedRevision !== set.placedRevision
}

/** A set whose place stays is the same record. */
export function withSetNumbers(sets: readonly LoggedSet[], numbers: readonly SetNumberChange[]): LoggedSet[] {
  const changesById = new Map(numbers.map((change) => [change.id, change]))
  return sets.map((set) => {
    const change = changesById.get(set.id)
    if (!change || !changesPlace(set, change)) return set
    const { setNumber, placedRevision = set.placedRevision } = change
    return { ...set, setNumber, placedRevision }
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
