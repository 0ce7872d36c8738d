import { groupBy } from '@/domain/basics/lists'
import { commonnessWeight } from '@/domain/drill-matching/drill-weights'
import type { ListedDrill } from '../selector-types'

const modifierCount = (item: ListedDrill) => item.drill.nameModifiers.length
const byCommonness = (a: ListedDrill, b: ListedDrill) => commonnessWeight(b.drill) - commonnessWeight(a.drill)
const byPlainness = (a: ListedDrill, b: ListedDrill) => modifierCount(a) - modifierCount(b) || a.rank - b.rank

/** The drill that stands for the others; there must be at least one. */
export function topPriorityDrill(items: readonly ListedDrill[]): ListedDrill {
  return items.reduce((top, item) => ((top.priority - item.priority || item.rank - top.rank) < 0 ? item : top))
}

/** The drills of one equipment stay together, and the blocks follow their most common drill. */
export function inEquipmentOrder(items: readonly ListedDrill[]): ListedDrill[] {
  const sorted = items.toSorted(
    (a, b) => byCommonness(a, b) || a.equipmentOrder - b.equipmentOrder || byPlainness(a, b),
  )
  return [...groupBy(sorted, (item) => item.equipmentKey).values()].flat()
}

export function inPlainFirstOrder(items: readonly ListedDrill[]): ListedDrill[] {
  return items.toSorted((a, b) => Math.sign(modifierCount(a)) - Math.sign(modifierCount(b)) || a.rank - b.rank)
}
