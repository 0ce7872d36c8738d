import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildLoadModel, type LoadModel } from '@/domain/units/load-modes'
import { loadValueToKg } from '@/domain/units/load-value'
import type { DrillWarmupContext, ExercisePrescriptionInput } from '../prescription-input-types'

/** The drill that is to be warmed up, with the place where its loads are made. */
export interface WarmupDrill
  extends DrillWarmupContext,
    Pick<ExercisePrescriptionInput, 'equipmentLoadSettings' | 'equipmentCatalog' | 'preferredWeightUnit'> {
  loadModel: LoadModel
}

export function buildDayDrillContext(drill: DrillRecord): DrillWarmupContext {
  return {
    drillId: drill.id,
    groupId: drill.groupId,
    variantFamilyId: drill.variantFamilyId,
    unitId: drill.unitId,
    machine: drill.machine,
    calisthenics: drill.calisthenics,
    difficulty: drill.difficulty,
    commonnessLevel: drill.commonnessLevel,
    movementPattern: drill.movementPattern,
    equipmentKey: primaryEquipmentKey(drill),
    defaultEquipmentCount: drill.defaultEquipmentCount,
    warmupProfileKey: drill.warmupProfileKey,
    muscleGroups: drill.muscleGroups.map(({ muscleGroupId, percentage }) => ({ muscleGroupId, percentage })),
  }
}

export function buildWarmupDrillContext(input: ExercisePrescriptionInput): WarmupDrill {
  const { drill, equipmentLoadSettings, equipmentCatalog, preferredWeightUnit } = input
  const context = buildDayDrillContext(drill)
  const loadModel = buildLoadModel(drill, loadValueToKg(input.ownWeight))
  return {
    ...context,
    calisthenics: loadModel.mode === 'bodyweight',
    defaultEquipmentCount: getDrillEquipmentCount(drill, context.equipmentKey),
    loadModel,
    equipmentLoadSettings,
    equipmentCatalog,
    preferredWeightUnit,
  }
}
