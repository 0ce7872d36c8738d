import { coreCategoryId, fullBodyCategoryId, strengthCategoryIds } from '@/domain/catalog/drill-categories'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import type { SlotPriority } from '@/domain/plans/program-types'

/** The main lifts whose drill all sessions share, in the order in which they are picked. */
export const programCoreRoles = [
  'horizontal_push',
  'horizontal_pull',
  'vertical_pull',
  'vertical_push',
  'squat',
  'hinge',
  'core',
  'arms',
] as const
export type ProgramCoreRole = (typeof programCoreRoles)[number]

/** What kind of exercise belongs in one place of a session. Muscles are catalogue ids, in the built-in tables roles. */
export interface ProgramSlotTemplate<Muscle = number> {
  label: string
  muscleGroupIds: Muscle[]
  movementPatterns: MovementPattern[]
  coreRole: ProgramCoreRole | null
  priority: SlotPriority
  sets: number
  repMin: number
  repMax: number
  /** The drill may train any of the muscles, and the exercise answers for all of them. */
  allowsMuscleChoice?: boolean
}

export interface ProgramSessionTemplate<Muscle = number> {
  key: string
  label: string
  categoryId: number
  slots: ProgramSlotTemplate<Muscle>[]
}

export function programSlot<Muscle>(
  label: string,
  muscleGroupIds: Muscle[],
  movementPatterns: MovementPattern[],
  priority: SlotPriority,
  sets: number,
  repMin: number,
  repMax: number,
  coreRole: ProgramCoreRole | null = null,
): ProgramSlotTemplate<Muscle> {
  return { label, muscleGroupIds, movementPatterns, coreRole, priority, sets, repMin, repMax }
}

/** The drill categories that a session may draw on. All take core work, which the slots' muscles keep in its place. */
export function sessionDrillCategories({
  categoryId,
}: Pick<ProgramSessionTemplate, 'categoryId'>): ReadonlySet<number> {
  return new Set(categoryId === fullBodyCategoryId ? strengthCategoryIds : [categoryId, coreCategoryId])
}
