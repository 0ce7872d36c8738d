import { isNonNegativeNumber, isPositiveNumber, positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { plateUnitAt } from '@/domain/equipment/plates/available-plates'
import { withPlateMore } from '@/domain/equipment/plates/fewest-plates'
import { restrictSettingsToSetup } from '@/domain/equipment/setup-resolution'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { kgToUnitValue, loadValueToKg, roundToHundredths, typedToleranceKg } from '@/domain/units/load-value'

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

/** More load, or less assistance. */
export function isHarderLoad(kg: Weight, otherKg: Weight, { loadMode }: Pick<LoadedExercise, 'loadMode'>): boolean {
  if (!isNonNegativeNumber(kg) || !isNonNegativeNumber(otherKg)) return false
  return (loadMode === 'assisted' ? otherKg - kg : kg - otherKg) > typedToleranceKg
}

/**
 * A positive percent is always harder: more load, or less assistance. Rounds away from the starting weight unless told
 * otherwise, so that a small percentage still moves a whole step.
 */
export function harderLoadStep(
  weight: Weight,
  percent: number,
  exercise: LoadedExercise,
  options?: LoadStepOptions,
  rounding?: 'nearest',
): number | null {
  if (!isPositiveNumber(weight)) return null
  const share = (exercise.loadMode === 'assisted' ? -percent : percent) / 100
  const away = share >= 0 ? 'up' : 'down'
  return roundToAchievableLoad(weight * (1 + share), programLoadContext(exercise, options), rounding ?? away)
}

const progressionStepPercent = 2.5

/** The load nearest to 2.5 % more, or else the next one. After 102.5 kg that is 105, which is not quite so much. */
export function nextLoad(kg: Weight, exercise: LoadedExercise, options: LoadStepOptions): number | null {
  if (exercise.loadMode === 'bodyweight') return nextAddedLoad(kg, options)
  const nearest = harderLoadStep(kg, progressionStepPercent, exercise, options, 'nearest')
  return isHarderLoad(nearest, kg, exercise) ? nearest : harderLoadStep(kg, progressionStepPercent, exercise, options)
}

/** A plate more on the belt. */
function nextAddedLoad(kg: Weight, { equipmentLoadSettings, preferredWeightUnit }: LoadStepOptions): number | null {
  if (!isPositiveNumber(kg)) return null
  const unit = plateUnitAt(equipmentLoadSettings, preferredWeightUnit ?? 'kg')
  const value = roundToHundredths(kgToUnitValue(kg, unit))
  return loadValueToKg(value === null ? null : withPlateMore({ value, unit }, equipmentLoadSettings))
}

/** Whether the equipment lacks the planned load, and this is the next one below or above it. */
export function isNextToMissingLoad(
  kg: number | null,
  plannedKg: number | null,
  exercise: LoadedExercise,
  options: LoadStepOptions,
): boolean {
  if (exercise.loadMode !== 'weight' || !kg || !plannedKg) return false
  const context = programLoadContext(exercise, options)
  const neighbours = (['down', 'up'] as const).map((side) => roundToAchievableLoad(plannedKg, context, side) ?? 0)
  const isMissing = !neighbours.some((neighbourKg) => takesSameRepetitions(neighbourKg, plannedKg))
  return isMissing && neighbours.some((neighbourKg) => Math.abs(neighbourKg - kg) <= typedToleranceKg)
}
