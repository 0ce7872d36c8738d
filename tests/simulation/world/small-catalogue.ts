import { recordOrEmpty } from '@/domain/basics/unknown-values'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import { bench, dumbbellBench } from '../../backend/training.fixture'

/** The catalogue's own drills lie far below. */
export const firstOwnDrillId = 1_800_000_000_000_000

/** Every way to measure a set. Of the lifts and the assisted ones there are two, for sets to move between. */
export const systemDrillIds: readonly number[] = Object.values({
  bench,
  dumbbellBench,
  assistedPullUp: 9_001_003_102,
  assistedDip: 9_001_000_802,
  pushUp: 9_001_000_501,
  bandPullApart: 9_001_002_101,
  deadHang: 9_001_005_401,
  running: 9_001_010_401,
  farmersWalk: 9_001_010_201,
  jumpRope: 9_001_011_301,
})

/** Those and the own exercises. Reading and storing the hundreds of others would be half the work of a life. */
export function smallCatalogue(whole: CatalogPayload): CatalogPayload {
  const drills = whole.drills
    .map(recordOrEmpty)
    .filter(({ id }) => systemDrillIds.includes(Number(id)) || Number(id) >= firstOwnDrillId)
  const isInUse = (group: unknown) => drills.some((drill) => drill.groupId === recordOrEmpty(group).id)
  return { ...whole, drills, drill_groups: whole.drill_groups.filter(isInUse) }
}
