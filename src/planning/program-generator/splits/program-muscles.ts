import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { coreCategoryId, lowerBodyCategoryId, upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'

/** The catalogue's key of each muscle that the templates name. */
export const programMuscleKeys = {
  chest: 'bryst',
  upperBack: 'ovreRygg',
  biceps: 'biceps',
  triceps: 'triceps',
  forearms: 'underarmer',
  abs: 'mage',
  lats: 'lats',
  lowerBack: 'nedreRygg',
  quads: 'fremreLar',
  hamstrings: 'bakreLar',
  glutes: 'rompe',
  calves: 'legger',
  shoulders: 'skulder',
  obliques: 'skraMage',
} as const

export type ProgramMuscleRole = keyof typeof programMuscleKeys
export type ProgramMuscleIds = Record<ProgramMuscleRole, number>

const categoryByDisplayGroup: ReadonlyMap<string | null, number> = new Map([
  ['upper_body', upperBodyCategoryId],
  ['lower_body', lowerBodyCategoryId],
  ['core', coreCategoryId],
])

/** Throws when the catalogue lacks one of the muscles. */
export function resolveProgramMuscleIds(muscleGroups: readonly MuscleGroupRecord[]): ProgramMuscleIds {
  const entries = Object.entries(programMuscleKeys).map(([role, key]) => {
    const id = positiveWholeOrNull(muscleGroups.find(({ muscleKey }) => muscleKey === key)?.id)
    if (id === null) throw new Error(`Program generator is missing catalog muscle metadata for ${key}.`)
    return [role, id]
  })
  return Object.fromEntries(entries)
}

/** The body region of a muscle that can be a program's goal; null for any other. */
export function focusMuscleCategory(
  focusMuscleGroupId: number | null,
  muscleGroups: readonly MuscleGroupRecord[],
): number | null {
  const group = focusMuscleGroupId ? muscleGroups.find(({ id }) => id === Number(focusMuscleGroupId)) : undefined
  if (!group || group.selectableAsGoal === false) return null
  return categoryByDisplayGroup.get(group.displayGroupKey) ?? null
}
