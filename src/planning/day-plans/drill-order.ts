import { compareText, distinct } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { toEpochMs } from '@/domain/time/timestamps'

export type SetsByDrill = ReadonlyMap<number, readonly LoggedSet[]>
type RankedDrill = Pick<DrillRecord, 'restProfileKey' | 'movementPattern'>

/** The drills that have a set, and those still planned. */
export function collectDayDrillIds(setsByDrill: SetsByDrill, plannedDrillIds: readonly number[]): number[] {
  return distinct([...setsByDrill.keys(), ...plannedDrillIds]).filter((id) => id > 0)
}

/** Heavy lower-body work comes first, isolation work last. */
function restProfileRank(drill: RankedDrill | null | undefined): number {
  if (drill?.restProfileKey === 'heavy_lower') return 0
  if (drill?.restProfileKey === 'compound') return 1
  if (drill?.restProfileKey === 'isolation' || drill?.movementPattern === 'isolation') return 3
  return drill?.restProfileKey === 'few_reps' ? 1 : 2
}

interface SetMoment {
  id: string
  atMs: number
}

const compareMoments = (a: SetMoment, b: SetMoment) => a.atMs - b.atMs || compareText(a.id, b.id)

function firstMomentOf(sets: readonly LoggedSet[] = []): SetMoment | undefined {
  return sets
    .map(({ id, registered }) => ({ id, atMs: toEpochMs(registered) ?? Number.MAX_SAFE_INTEGER }))
    .sort(compareMoments)[0]
}

/** The drills under way in the order they were begun, then those still to do. */
export function orderDayDrills(
  drillIds: readonly number[],
  setsByDrill: SetsByDrill,
  planOrder: readonly number[],
  findDrill: (drillId: number) => RankedDrill | null | undefined,
): number[] {
  return drillIds
    .map((id) => ({
      id,
      begun: firstMomentOf(setsByDrill.get(id)),
      rank: restProfileRank(findDrill(id)),
      place: planOrder.includes(id) ? planOrder.indexOf(id) : planOrder.length,
    }))
    .sort((a, b) => {
      const progress = a.begun && b.begun ? compareMoments(a.begun, b.begun) : Number(!a.begun) - Number(!b.begun)
      return progress || a.rank - b.rank || a.place - b.place || a.id - b.id
    })
    .map(({ id }) => id)
}

/** The exercises of a plan in the order in which its day lists them. */
export function inDayOrder<Exercise extends { drillId: number }>(
  exercises: readonly Exercise[],
  findDrill: (drillId: number) => RankedDrill | null | undefined,
  setsByDrill: SetsByDrill = new Map(),
): Exercise[] {
  const planOrder = exercises.map(({ drillId }) => drillId)
  const order = orderDayDrills(planOrder, setsByDrill, planOrder, findDrill)
  return exercises.toSorted((first, second) => order.indexOf(first.drillId) - order.indexOf(second.drillId))
}
