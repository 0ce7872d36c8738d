import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { dominantMuscleGroupId } from '@/domain/drill-matching/browse-section'
import type { TemplateSlotFilter } from '@/domain/plans/template-draft-types'
import { isMainSlotMuscle } from '@/planning/program-generator/picks/drill-fit'
import type { ListedDrill, SlotMode } from '../selector-types'
import { effectiveMovementPattern } from './listed-drills'

/** The slot that a saved workout's exercise leaves when it is replaced. */
export function slotFilterOfDrill(
  drill: DrillRecord,
  group: DrillGroupRecord | null,
  draftExercises: readonly { drillId: number }[],
  position: number | null,
): TemplateSlotFilter {
  const muscleGroupId = dominantMuscleGroupId(drill)
  const pattern = effectiveMovementPattern(drill, group)
  const others = draftExercises.filter((_, index) => index !== position)
  return {
    categoryId: drill.categoryId,
    muscleGroupIds: muscleGroupId === null ? [] : [muscleGroupId],
    movementPatterns: pattern ? [pattern] : [],
    excludedDrillIds: others.map(({ drillId }) => drillId).filter(isPositiveSafeInteger),
  }
}

/** Unlike a muscle filter, a slot counts only the muscles that a drill mainly trains. */
export function fitsSlot({ drill, pattern }: ListedDrill, slot: TemplateSlotFilter, mode: SlotMode): boolean {
  if (slot.excludedDrillIds.includes(drill.id)) return false
  if (mode === 'all') return true
  if (slot.categoryId !== null && drill.categoryId !== slot.categoryId) return false
  if (slot.movementPatterns.length > 0 && !slot.movementPatterns.includes(pattern ?? '')) return false
  return (
    slot.muscleGroupIds.length === 0 ||
    drill.muscleGroups.some((row) => slot.muscleGroupIds.includes(row.muscleGroupId) && isMainSlotMuscle(row))
  )
}
