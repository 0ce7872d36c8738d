import { isPresent } from '@/domain/basics/lists'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { findSupersetForDrill } from '@/domain/plans/supersets'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { DayDrillGroup } from '../day-types'
import { isRepetitionDrill } from '../drills/suggested-rows'

const alphabetLength = 26
const letterAt = (index: number) => String.fromCharCode('A'.charCodeAt(0) + index)

/** A to Z, then AA, AB and on, by the superset's position among those of its day. */
export function supersetLetterLabel(position: number): string {
  const lap = Math.floor(position / alphabetLength)
  return (lap > 0 ? letterAt(lap - 1) : '') + letterAt(position % alphabetLength)
}

/** The drills that can still be paired with another. */
export function pairableDrills(day: TrainingDay, drills: readonly DayDrillGroup[]): DayDrillGroup[] {
  return drills.filter((drill) => isRepetitionDrill(drill) && !findSupersetForDrill(day.supersets, drill.drillId))
}

export function canPairDrills(day: TrainingDay, drills: readonly DayDrillGroup[]): boolean {
  return !day.closedAt && day.entryMode === 'live' && pairableDrills(day, drills).length >= 2
}

/** One drill, or the two of a superset. */
export interface SupersetRow<Drill> {
  key: string
  label: string
  pair: DaySuperset | null
  drills: Drill[]
}

/** A pair stands where its first listed drill would. A superset with a drill that is not listed makes no pair. */
export function groupDrillsBySuperset<Drill extends { drillId: number }>(
  drills: readonly Drill[],
  supersets: readonly DaySuperset[],
): SupersetRow<Drill>[] {
  const byId = new Map(drills.map((drill) => [drill.drillId, drill]))
  const placed = new Set<number>()
  return drills.flatMap((drill): SupersetRow<Drill>[] => {
    if (placed.has(drill.drillId)) return []
    const pair = supersets.find(
      ({ drillIds }) => drillIds.includes(drill.drillId) && drillIds.every((id) => byId.has(id)),
    )
    if (!pair) return [{ key: String(drill.drillId), label: '', pair: null, drills: [drill] }]
    for (const id of pair.drillIds) placed.add(id)
    const members = pair.drillIds.map((id) => byId.get(id)).filter(isPresent)
    return [{ key: pair.id, label: supersetLetterLabel(supersets.indexOf(pair)), pair, drills: members }]
  })
}
