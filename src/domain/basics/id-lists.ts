import { distinct, isPresent } from './lists'
import { isWholeNumber, positiveWholeOrNull } from './unknown-values'

/** The positive whole numbers among the values, also from their texts: each once, ascending. */
export function toAscendingIds(values: readonly unknown[]): number[] {
  return distinct(values.map(positiveWholeOrNull).filter(isPresent)).sort((first, second) => first - second)
}

/** The ascending ids with one more; the same list when it is there already or is no positive whole number. */
export function withIdAdded(ids: number[], id: number): number[] {
  return isWholeNumber(id) && id > 0 && !ids.includes(id) ? toAscendingIds([...ids, id]) : ids
}
