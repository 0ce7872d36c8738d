import { coreCategoryId, fullBodyCategoryId } from '../catalog/drill-categories'

type MuscleRows = readonly { muscleGroupId: number; percentage?: number | null }[]

/** The heading under which a drill group is listed. */
export type BrowseSection =
  { kind: 'category'; categoryId: number } | { kind: 'muscle'; muscleGroupId: number } | { kind: 'other' }

/** Full body and core: no single muscle describes them. */
const sectionCategoryIds = [fullBodyCategoryId, coreCategoryId]

/** The muscle groups of the rows, the largest percentage first and equal ones in their given order. */
export function muscleGroupIdsByPercentage(rows: MuscleRows): number[] {
  return [...rows]
    .sort((first, second) => (second.percentage ?? 0) - (first.percentage ?? 0))
    .map((row) => row.muscleGroupId)
}

export function dominantMuscleGroupId({ muscleGroups }: { muscleGroups: MuscleRows }): number | null {
  return muscleGroupIdsByPercentage(muscleGroups)[0] ?? null
}

export function resolveBrowseSection(
  categoryId: number | null | undefined,
  primaryRows: MuscleRows,
  fallbackRows: MuscleRows,
): BrowseSection {
  if (categoryId && sectionCategoryIds.includes(categoryId)) return { kind: 'category', categoryId }
  const muscleGroupId = dominantMuscleGroupId({ muscleGroups: primaryRows.length > 0 ? primaryRows : fallbackRows })
  return muscleGroupId === null ? { kind: 'other' } : { kind: 'muscle', muscleGroupId }
}
