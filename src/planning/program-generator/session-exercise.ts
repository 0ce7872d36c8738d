import { clamp } from '@/domain/basics/numbers'
import { listCoreEquipmentKeys, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { drillHitsMuscleGroups } from '@/domain/catalog/drill-muscles'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import type { ProgramObjective, ProgramSessionExercise } from '@/domain/plans/program-types'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { estimateExerciseMinutes } from '../time/time-estimate'
import { generatorCommonnessScore } from './picks/drill-score'
import type { ProgramDrill } from './program-drill'
import { resolveProgramRepRange } from './rep-ranges'
import type { ProgramSlotTemplate } from './splits/slot-template'

/** How an injured muscle is brought back: few sets, far from failure. */
export const lightReload = {
  reason: 'injury:reload_light',
  note: 'Test lett: lavere belastning, færre sett og god kontroll.',
  maxSets: 2,
  targetRirMin: 5,
  targetRirMax: 7,
} as const

/** The drill as the slot's exercise, without load or alternatives. */
export function buildProgramSessionExercise(
  slot: ProgramSlotTemplate,
  drill: ProgramDrill,
  objective: ProgramObjective,
  reloadMuscleIds: ReadonlySet<number>,
): ProgramSessionExercise {
  const defaults = defaultStrengthPrescription(drill)
  if (!defaults) throw new Error(`Program drill ${drill.id} has no strength RIR target`)
  const isLight = drillHitsMuscleGroups(drill, reloadMuscleIds)
  const sets = isLight ? clamp(slot.sets - 1, 1, lightReload.maxSets) : slot.sets
  const { targetRirMin, targetRirMax } = isLight ? lightReload : defaults
  return {
    ...exerciseFieldsOf(drill),
    drillLabel: drill.label,
    slotLabel: slot.label,
    slotMuscleGroupIds: [...slot.muscleGroupIds],
    slotMovementPatterns: [...slot.movementPatterns],
    priority: slot.priority,
    action: 'keep',
    sets,
    ...resolveProgramRepRange(drill, slot, objective),
    targetRirMin,
    targetRirMax,
    suggestedLoad: null,
    estimatedMinutes: estimateExerciseMinutes({ sets, timeEstimateProfile: drill.timeEstimateProfile }),
    notes: isLight ? lightReload.note : null,
    suggestionReasons: [
      {
        label: `commonness:${drill.commonnessLevel ?? 'unknown'}`,
        score: generatorCommonnessScore(drill.commonnessLevel),
      },
      { label: `difficulty:${drill.difficulty ?? 'unknown'}`, score: 0 },
      ...(isLight ? [{ label: lightReload.reason, score: 0 }] : []),
    ],
  }
}

/** What a program's exercise takes over from its drill as it stands. */
export function exerciseFieldsOf(drill: Omit<ProgramDrill, 'selectorVariantOnly'>) {
  return {
    drillId: drill.id,
    groupId: drill.groupId,
    variantFamilyId: drill.variantFamilyId,
    loadMode: resolveLoadMode(drill),
    difficulty: drill.difficulty,
    commonnessLevel: drill.commonnessLevel,
    movementPattern: drill.movementPattern,
    restProfileKey: drill.restProfileKey,
    warmupProfileKey: drill.warmupProfileKey,
    timeEstimateProfile: drill.timeEstimateProfile,
    defaultEquipmentCount: drill.defaultEquipmentCount,
    equipmentKeys: listCoreEquipmentKeys(drill),
    primaryEquipmentKey: primaryEquipmentKey(drill),
  }
}
