import { isNonNegativeNumber, isPositiveNumber, positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { restrictSettingsToSetup } from '@/domain/equipment/setup-resolution'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'

/** What decides which loads can be made for a program exercise. */
export type LoadedExercise = Pick<
  ProgramSessionExercise,
  | 'drillId'
  | 'groupId'
  | 'variantFamilyId'
  | 'loadMode'
  | 'primaryEquipmentKey'
  | 'equipmentKeys'
  | 'defaultEquipmentCount'
>

/** The equipment of the training location, and the unit its loads are counted in. */
export type LocationLoadOptions = Pick<
  LoadContext,
  'equipmentLoadSettings' | 'preferredWeightUnit' | 'equipmentCatalog'
>

export interface LoadStepOptions extends LocationLoadOptions {
  /** The bar or stack that was used; only its loads count. */
  equipmentLoadSetupId?: string | null
}

type Weight = number | null | undefined

export function programLoadContext(exercise: LoadedExercise, options: LoadStepOptions = {}): LoadContext {
  const { drillId, groupId, loadMode } = exercise
  const equipmentKey = exercise.primaryEquipmentKey ?? exercise.equipmentKeys[0] ?? null
  const variantFamilyId = exercise.variantFamilyId ?? null
  return {
    drillId,
    groupId,
    equipmentKey,
    defaultEquipmentCount: positiveWholeOrNull(exercise.defaultEquipmentCount),
    variantFamilyId,
    equipmentLoadSettings: restrictSettingsToSetup(
      options.equipmentLoadSettings ?? null,
      equipmentKey,
      variantFamilyId,
      options.equipmentLoadSetupId ?? null,
    ),
    preferredWeightUnit: options.preferredWeightUnit,
    equipmentCatalog: options.equipmentCatalog,
    loadMode,
  }
}

/** The nearest load that the equipment can make. What is added to the body stays as it is. */
export function roundPlannedLoad(weight: Weight, exercise: LoadedExercise, options?: LoadStepOptions): number | null {
  if (!isNonNegativeNumber(weight)) return null
  if (exercise.loadMode === 'bodyweight') return weight
  return roundToAchievableLoad(weight, programLoadContext(exercise, options), 'nearest')
}

/** Rounds away from the starting weight unless told otherwise, so that a small percentage still moves a whole step. */
function scaleLoadByPercent(
  weight: Weight,
  percent: number,
  exercise: LoadedExercise,
  options?: LoadStepOptions,
  rounding: 'nearest' | 'up' | 'down' = percent >= 0 ? 'up' : 'down',
): number | null {
  if (!isPositiveNumber(weight)) return null
  return roundToAchievableLoad(weight * (1 + percent / 100), programLoadContext(exercise, options), rounding)
}

/** A positive percent is always harder: more load, or less assistance. */
export function harderLoadStep(
  weight: Weight,
  percent: number,
  exercise: LoadedExercise,
  options?: LoadStepOptions,
  rounding?: 'nearest',
): number | null {
  const signedPercent = exercise.loadMode === 'assisted' ? -percent : percent
  return scaleLoadByPercent(weight, signedPercent, exercise, options, rounding)
}
