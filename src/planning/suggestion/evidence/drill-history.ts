/*
 * Sums up what a lifter can do in one drill: work loads, 1RM, loads for a few repetition counts,
 * and how far to rely on them. A summary without history is built first and returned as it is when
 * no day tells of strength. Otherwise a load prescription is made from the evidence days, and its
 * results are laid over that summary. The drill's loading is worked out once and shared by the
 * prescription and the repetition loads.
 */
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { ConfidenceLabel } from '@/domain/muscles/muscle-scores'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import type { LoadConfidence } from '@/domain/plans/suggestion-types'
import type { HistoryFacts } from '@/domain/prescription/capacity-assessment'
import type { EvidenceDay } from '@/domain/prescription/evidence-days'
import { ageInDays } from '@/domain/prescription/evidence-weights'
import { buildLoadPrescription } from '@/domain/prescription/load-prescription'
import type { SetTarget } from '@/domain/prescription/prescription-types'
import { buildRepLoadSuggestions, type PrescribedDrill } from '@/domain/prescription/set-load-target'
import { buildLoadModel } from '@/domain/units/load-modes'
import { loadToleranceKg, type WeightUnit } from '@/domain/units/load-value'

type WorkLoads = Pick<DrillHistorySummary, 'suggestedWeight' | 'suggestedWeightMin' | 'suggestedWeightMax'>

/**
 * These loads are asked for at a target RIR of 0, so the one for a single repetition is a maximal
 * lift.
 */
export const shownRepetitions = [1, 8, 12]

const confidenceByLabel: Readonly<Record<ConfidenceLabel, LoadConfidence>> = {
  high: 'high',
  moderate: 'medium',
  low: 'low',
}
/**
 * `none` still gives 0.3, because a drill with history but no usable load is better known than a
 * new one, which has 0.
 */
const qualityByConfidence: Readonly<Record<LoadConfidence, number>> = { high: 1, medium: 0.6, low: 0.3, none: 0.3 }

/** A drill's evidence, and the lifter and training location that its loads are for. */
export interface DrillHistoryRequest extends HistoryFacts {
  drill: DrillRecord
  evidenceDays: readonly EvidenceDay[]
  referenceDate: string
  ownWeightKg: number | null
  equipmentLoadSettings: EquipmentLoadSettings | null
  equipmentCatalog: EquipmentCatalog | null
  /**
   * Kilograms when absent.
   */
  preferredWeightUnit?: WeightUnit
}

/** What the evidence days say that the lifter can lift on the reference date. */
export function buildDrillHistorySummary({
  drill,
  evidenceDays,
  referenceDate,
  ownWeightKg,
  equipmentLoadSettings,
  equipmentCatalog,
  preferredWeightUnit = 'kg',
  ...facts
}: DrillHistoryRequest): DrillHistorySummary {
  const defaults = defaultStrengthPrescription(drill)
  // The age comes from the latest session, whether or not it had an RIR. So a drill that is
  // treated as new can still say when it was last done.
  const withoutHistory = summaryWithoutHistory(
    drill.id,
    ageInDays(referenceDate, facts.latestSessionDate),
    defaults?.targetRir,
  )
  // Sets without an RIR tell of no strength. The drill is then begun like a new one, or it would never come back.
  if (!evidenceDays.some((day) => isPositiveNumber(day.capacityOneRm))) return withoutHistory

  const loading = { ...loadingOf(drill, ownWeightKg), equipmentLoadSettings, equipmentCatalog, preferredWeightUnit }
  const prescription = buildLoadPrescription(evidenceDays, drill.unitId, referenceDate, defaults?.sets, {
    ...loading,
    ...facts,
    defaultRepMin: defaults?.repMin,
    defaultRepMax: defaults?.repMax,
    targetRirMin: defaults?.targetRirMin,
    targetRirMax: defaults?.targetRirMax,
    targetRirCenter: defaults?.targetRir,
  })
  // There may be no prescription despite the evidence. Confidence is then `none` and the set
  // targets are empty, which leads to a summary with history but without a load.
  const confidence = prescription ? confidenceByLabel[prescription.confidenceLabel] : 'none'
  const setTargets = prescription?.setTargets ?? []
  const workLoads = summarizeWorkLoads(setTargets)
  // The order of the spreads matters: the work loads replace the nulls of the summary without
  // history, and spreading null changes nothing. `historyQuality` follows the prescription's
  // confidence even without work loads, while `loadConfidence` then drops to `none`.
  return {
    ...withoutHistory,
    ...workLoads,
    historyStatus: workLoads ? 'ready_with_load' : 'has_history_no_safe_load',
    historyQuality: qualityByConfidence[confidence],
    loadConfidence: workLoads ? confidence : 'none',
    lastUsedDaysAgo: prescription?.lastSessionDaysAgo ?? withoutHistory.lastUsedDaysAgo,
    setTargets,
    capacityOneRm: prescription?.capacityOneRm ?? null,
    repLoadSuggestions: buildRepLoadSuggestions({
      ...loading,
      summary: prescription,
      repetitions: shownRepetitions,
      targetRir: 0,
    }),
    targetRir: prescription?.targetRirCenter ?? withoutHistory.targetRir,
  }
}

function summaryWithoutHistory(
  drillId: number,
  lastUsedDaysAgo: number | null,
  targetRir: number | null = null,
): DrillHistorySummary {
  return {
    drillId,
    optionalLoadEquipmentKey: null,
    historyStatus: 'new_to_user',
    historyQuality: 0,
    loadConfidence: 'none',
    lastUsedDaysAgo,
    suggestedWeight: null,
    suggestedWeightMin: null,
    suggestedWeightMax: null,
    setTargets: [],
    capacityOneRm: null,
    repLoadSuggestions: [],
    targetRir,
  }
}

/** How the drill is loaded. A bodyweight drill can't be made lighter than the body's share. */
function loadingOf(drill: DrillRecord, ownWeightKg: number | null): PrescribedDrill {
  const loadModel = buildLoadModel(drill, ownWeightKg)
  const calisthenics = loadModel.mode === 'bodyweight'
  // At 80 kg and a share of 100 percent the base load is 80, which is also the least weight to
  // suggest. Other drills, and bodyweight drills whose base load is unknown, get 0.
  const baseLoad = calisthenics ? (loadModel.baseLoadKg ?? 0) : 0
  const equipmentKey = primaryEquipmentKey(drill)
  return {
    drillId: drill.id,
    groupId: drill.groupId,
    variantFamilyId: drill.variantFamilyId,
    loadModel,
    calisthenics,
    baseLoad,
    minimumSuggestedWeight: baseLoad,
    equipmentKey,
    defaultEquipmentCount: getDrillEquipmentCount(drill, equipmentKey),
  }
}

/** The span of the required sets' loads and the one nearest its middle, the lighter of two; null without any. */
export function summarizeWorkLoads(setTargets: readonly SetTarget[]): WorkLoads | null {
  // Both ends of each required target are collected, and missing or zero loads drop out. The
  // ascending order is what lets the lighter load win a tie below.
  const loads = setTargets
    .filter((target) => !target.optional)
    .flatMap((target) => [target.suggestedWeightMin, target.suggestedWeightMax])
    .filter(isPositiveNumber)
    .sort((first, second) => first - second)
  // Without this return the minimum would be Infinity and the `reduce` below, which has no initial
  // value, would throw.
  if (loads.length === 0) return null
  const suggestedWeightMin = Math.min(...loads)
  const suggestedWeightMax = Math.max(...loads)
  // For 40, 50 and 60 the middle is 50, and 50 is chosen. For 40 and 60 both are 10 away; the
  // search starts at 40 and moves on only to a load that is nearer by more than the tolerance, so
  // 40 stays.
  const distance = (load: number) => Math.abs(load - (suggestedWeightMin + suggestedWeightMax) / 2)
  // Loads converted from pounds are equally far from their middle only within the tolerance.
  const suggestedWeight = loads.reduce((nearest, load) =>
    distance(load) < distance(nearest) - loadToleranceKg ? load : nearest,
  )
  return { suggestedWeight, suggestedWeightMin, suggestedWeightMax }
}
