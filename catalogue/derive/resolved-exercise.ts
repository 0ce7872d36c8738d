import type { SelectorModalityKey } from '@/domain/catalog/drill-record'
import type { UnitId } from '@/domain/units/tracking-types'
import type { EquipmentSource } from '../equipment/equipment-source'
import type { ExerciseSource, GroupSource, MovementTraits } from '../exercise-source'
import type { CatalogueSource } from '../source'
import { entryOf } from './source-tables'

/** An exercise with everything that it takes from its group, its category and its equipment. */
export interface ResolvedExercise extends Omit<ExerciseSource, keyof MovementTraits>, MovementTraits {
  group: GroupSource
  unit: UnitId
  gear: EquipmentSource | null
  modality: SelectorModalityKey
  /** The body is the load, whatever is added to it or taken off. */
  isCalisthenics: boolean
}

export function groupUnit(source: CatalogueSource, group: GroupSource): UnitId {
  return group.unit ?? entryOf(source.categories, group.category).unit
}

export function resolveExercise(
  source: CatalogueSource,
  group: GroupSource,
  exercise: ExerciseSource,
): ResolvedExercise {
  const gear = exercise.equipment ? entryOf(source.equipment, exercise.equipment) : null
  const modality = gear?.modality ?? 'bodyweight'
  const { muscles, position, perSide } = group
  // The factors of a group belong to its muscles, and don't pass to an exercise that names its own.
  const stimulus = exercise.muscles ? undefined : group.stimulus
  return {
    muscles,
    stimulus,
    position,
    perSide,
    unit: groupUnit(source, group),
    ...exercise,
    group,
    gear,
    modality,
    isCalisthenics: modality === 'bodyweight' || exercise.loadModifier === 'assisted',
  }
}
