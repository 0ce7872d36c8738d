import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TemplateSlotFilter } from '@/domain/plans/template-draft-types'
import { weightReps } from '@/domain/units/unit-ids'
import { isMainSlotMuscle } from '@/planning/program-generator/picks/drill-fit'
import type { DrillBrowseTab } from '@/services/drill-selector/stored-browse-state'
import type { FacetId, ListedDrill, SelectorFilters, SlotMode } from '../selector-types'
import { fitsSlot } from './slot-filter'

export const facetIds: readonly FacetId[] = ['muscle', 'equipment', 'movement']
export const noFilters: SelectorFilters = { muscle: [], equipment: [], movement: [] }

export interface ListCriteria {
  tab: DrillBrowseTab
  /** Null unless the route names a drill group. */
  groupId: number | null
  /** Programs prescribe only weight and repetitions. */
  weightAndRepsOnly: boolean
  filters: SelectorFilters
  slot: TemplateSlotFilter | null
  slotMode: SlotMode
  /** What mainly trains one of these is left out. */
  restingMuscleGroupIds: readonly number[]
}

function passesFilters(item: ListedDrill, filters: SelectorFilters): boolean {
  return facetIds.every(
    (facet) => filters[facet].length === 0 || item.optionIds[facet].some((id) => filters[facet].includes(id)),
  )
}

export function trainsResting({ muscleGroups }: DrillRecord, muscleGroupIds: readonly number[]): boolean {
  if (muscleGroupIds.length === 0) return false
  return muscleGroups.some((row) => muscleGroupIds.includes(row.muscleGroupId) && isMainSlotMuscle(row))
}

function passesStrengthCriteria(item: ListedDrill, criteria: ListCriteria): boolean {
  const { filters, slot, slotMode, restingMuscleGroupIds } = criteria
  return (
    passesFilters(item, filters) &&
    (!slot || fitsSlot(item, slot, slotMode)) &&
    !trainsResting(item.drill, restingMuscleGroupIds)
  )
}

/** What every list of the selector passes through, the search apart. Keeps the order. */
export function filterDrillList(items: readonly ListedDrill[], criteria: ListCriteria): ListedDrill[] {
  return items.filter(
    (item) =>
      item.tab === criteria.tab &&
      (criteria.groupId === null || item.drill.groupId === criteria.groupId) &&
      (!criteria.weightAndRepsOnly || item.drill.unitId === weightReps) &&
      (criteria.tab !== 'strength' || passesStrengthCriteria(item, criteria)),
  )
}
