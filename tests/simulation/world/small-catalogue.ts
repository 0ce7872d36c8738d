import { recordOrEmpty } from '@/domain/basics/unknown-values'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import { bench, dumbbellBench } from '../../backend/training.fixture'

/** The catalogue's own drills lie far below. */
export const firstOwnDrillId = 1_800_000_000_000_000

/**
 * Two lifts, the own exercises, one that is only counted and one that is only timed.
 * Reading and storing the hundreds of others would be half the work of a life.
 */
export function smallCatalogue(whole: CatalogPayload): CatalogPayload {
  const all = whole.drills.map(recordOrEmpty)
  const lifts = all.filter(({ id }) => id === bench || id === dumbbellBench || Number(id) >= firstOwnDrillId)
  const drills = [...lifts, ...[4, 5].flatMap((unitId) => all.filter((drill) => drill.unitId === unitId).slice(0, 1))]
  const isInUse = (group: unknown) => drills.some((drill) => drill.groupId === recordOrEmpty(group).id)
  return { ...whole, drills, drill_groups: whole.drill_groups.filter(isInUse) }
}
