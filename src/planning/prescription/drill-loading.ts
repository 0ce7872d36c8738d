import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import type { PrescribedDrill } from '@/domain/prescription/set-load-target'
import { buildLoadModel, type LoadModel, type LoadSpace } from '@/domain/units/load-modes'
import { loadValueToKg } from '@/domain/units/load-value'
import type { WeightDisplayMode } from '@/domain/units/weight-display'
import { resolveWeightDisplayMode } from '@/domain/units/weight-display-choice'
import type { SnapEquipment } from './load-snapping'
import { buildLoadTarget, type LoadWindow } from './load-target'
import type { ExercisePrescriptionInput } from './prescription-input-types'
import type { LoadTarget } from './prescription-types'

/** How a drill is loaded today, and in which space the engine works with its loads. */
export interface DrillLoading {
  model: LoadModel
  /** Assistance is set on a stack, so an assisted drill's loads are fitted as they are entered. */
  workingSpace: LoadSpace
  /** Without equipment to choose from, the lifter adds what they find: any load from the body's share up will do. */
  isFreelyLoaded: boolean
  context: LoadContext
  /** The context in the form that the rules of capacity take. */
  prescribedDrill: PrescribedDrill
  snapEquipment: SnapEquipment
  weightDisplayMode: WeightDisplayMode
  equipmentCount: number
  /** A window is in the working space unless told otherwise. */
  targetOf: (window: LoadWindow, space?: LoadSpace) => LoadTarget | null
}

export function isPureBodyweightDrill(drill: Pick<DrillRecord, 'calisthenics' | 'loadModifier'>): boolean {
  return drill.calisthenics && drill.loadModifier !== 'assisted'
}

/** The equipment whose loads are prescribed. What a bodyweight drill hangs from or leans on is no load. */
export function resolvePrescriptionEquipmentKey({
  drill,
  source,
  loadEquipmentKey,
}: Pick<ExercisePrescriptionInput, 'drill' | 'source' | 'loadEquipmentKey'>): string | null {
  if (loadEquipmentKey) return loadEquipmentKey
  if (isPureBodyweightDrill(drill)) return null
  const plannedKey = source.kind === 'program' ? null : source.plannedExercise?.optionalLoadEquipmentKey
  return plannedKey || primaryEquipmentKey(drill)
}

export function drillLoadingOf(input: ExercisePrescriptionInput): DrillLoading {
  const { drill, ownWeight, equipmentCatalog } = input
  const model = buildLoadModel(drill, loadValueToKg(ownWeight))
  const isAssisted = model.mode === 'assisted'
  const calisthenics = model.mode === 'bodyweight'
  const workingSpace = isAssisted ? 'input' : 'effective'
  const equipmentKey = resolvePrescriptionEquipmentKey(input)
  const equipmentCount = getDrillEquipmentCount(drill, equipmentKey)
  const weightDisplayMode = resolveWeightDisplayMode({
    equipmentKey,
    catalogWeightDisplayMode: drill.weightDisplayMode,
    profileWeightDisplayMode: input.profileWeightDisplayMode,
    equipmentCatalog,
  }).mode
  const facts = {
    drillId: drill.id,
    groupId: drill.groupId,
    variantFamilyId: drill.variantFamilyId,
    equipmentKey,
    defaultEquipmentCount: equipmentCount,
    equipmentLoadSettings: input.equipmentLoadSettings,
    equipmentCatalog,
    preferredWeightUnit: input.preferredWeightUnit,
    calisthenics,
    baseLoad: calisthenics ? (model.baseLoadKg ?? 0) : 0,
  }
  const context: LoadContext = { ...facts, loadMode: isAssisted || calisthenics ? model.mode : 'weight' }
  return {
    model,
    workingSpace,
    isFreelyLoaded: calisthenics && !equipmentKey && input.optionalLoadMode !== 'none',
    context,
    prescribedDrill: { ...facts, loadModel: model, minimumSuggestedWeight: facts.baseLoad },
    snapEquipment: { targetLoadContext: context, assistanceBaseLoadKg: isAssisted ? (model.baseLoadKg ?? 0) : null },
    weightDisplayMode,
    equipmentCount,
    targetOf: (window, space = workingSpace) =>
      buildLoadTarget({ drill, ownWeight, ...window, space, weightDisplayMode, equipmentCount }),
  }
}
