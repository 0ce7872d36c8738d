import { isFiniteNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { getDrillEquipmentCount, listCoreEquipmentKeys, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { ActiveProgramExercise, ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { slotTargetSignature } from '@/domain/plans/program-slots'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { formatBodyweightRelativeLoad, relativeLoadKindOf } from '@/domain/units/bodyweight-load-labels'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { type AdviceContext, type AdvisedExercise, adviseProgression } from '@/planning/progression/progression-advice'
import { plannedDrillsFirst } from '@/planning/progression/session-work'
import { buildProgramPerformances, summarizeSlotPerformance } from '@/planning/progression/slot-performance'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import type { ResultContext } from './result-context'
import { signedChange } from './summary-trends'
import { summaryWeightTexts } from './summary-weight'

export interface ProgressionRow {
  drillId: number
  displayName: string
  changeLabel: string
  weightLabel: string
}

/** A slot with the range that the day aimed for, beside the plan's own. */
type TrainedSlot = AdvisedExercise & Pick<AdviceContext, 'baseRepMin' | 'baseRepMax' | 'plannedWeight'>

function slotOfDayExercise(exercise: ActiveProgramExercise, context: ResultContext): TrainedSlot {
  const drill = context.drillOf(exercise.drillId)
  const equipmentKey = primaryEquipmentKey(drill)
  return {
    drillId: exercise.drillId,
    groupId: drill?.groupId ?? null,
    variantFamilyId: drill?.variantFamilyId ?? null,
    sets: exercise.sets,
    repMin: exercise.nextRepMin ?? exercise.repMin,
    repMax: exercise.nextRepMax ?? exercise.repMax,
    baseRepMin: exercise.repMin,
    baseRepMax: exercise.repMax,
    targetRirMin: exercise.targetRirMin,
    targetRirMax: exercise.targetRirMax,
    plannedWeight: exercise.nextSuggestedWeight,
    loadMode: resolveLoadMode(drill),
    equipmentKeys: listCoreEquipmentKeys(drill),
    primaryEquipmentKey: equipmentKey,
    defaultEquipmentCount: getDrillEquipmentCount(drill, equipmentKey),
  }
}

/** A slot whose targets were edited after the day began is left out, as its sets don't move it. */
function slotsOfPlan(session: ActiveProgramSession, plan: ProgramSessionRecord): TrainedSlot[] {
  const exercises = plannedDrillsFirst(session.exercises)
  return plan.exercises.flatMap((slot) => {
    const trained = exercises.find((exercise) => exercise.plannedDrillId === slot.drillId)
    if (trained && slotTargetSignature(trained) !== slotTargetSignature(slot)) return []
    return {
      ...slot,
      sets: Math.min(slot.sets, trained?.plannedSets ?? slot.sets),
      repMin: trained?.nextRepMin ?? slot.repMin,
      repMax: trained?.nextRepMax ?? slot.repMax,
      baseRepMin: slot.repMin,
      baseRepMax: slot.repMax,
      plannedWeight: trained?.nextSuggestedWeight,
    }
  })
}

function planSlots(
  session: ActiveProgramSession,
  sessions: readonly ProgramSessionRecord[],
  context: ResultContext,
): TrainedSlot[] {
  const plan = sessions.find(({ id }) => id === session.sessionId)
  if (plan?.exercises.length) return slotsOfPlan(session, plan)
  return session.exercises
    .filter(({ drillId }) => isPositiveSafeInteger(drillId))
    .map((exercise) => slotOfDayExercise(exercise, context))
}

/** Null unless the slot gets harder: by more weight, or for an assisted drill by less assistance. */
function nextLoad(slot: TrainedSlot, day: TrainingDay, context: ResultContext) {
  const sets = day.exercises.filter((set) => set.drillId === slot.drillId && isPositiveSafeInteger(set.setNumber))
  const performance = summarizeSlotPerformance(slot, buildProgramPerformances(sets, [slot]))
  const actualKg = performance.lastLoggedSet?.actualWeight
  if (!isFiniteNumber(actualKg)) return null
  const { action, suggestedWeight: suggestedKg } = adviseProgression(slot, performance, {
    baseRepMin: slot.baseRepMin,
    baseRepMax: slot.baseRepMax,
    plannedWeight: slot.plannedWeight,
    equipmentLoadSettings: context.loadSettings,
    equipmentLoadSetupId: performance.equipmentLoadSetupId,
    preferredWeightUnit: context.profile?.preferredWeightUnit ?? 'kg',
    equipmentCatalog: context.equipmentCatalog,
  })
  if (suggestedKg === null) return null
  const stepKg = suggestedKg - actualKg
  const isHarder =
    slot.loadMode === 'assisted'
      ? action === 'decrease_weight' && stepKg < 0
      : action === 'increase_weight' && stepKg > 0
  return isHarder ? { suggestedKg, stepKg } : null
}

/**
 * Whether the program takes its next loads from this workout. An easier one moves nothing, and neither does one that
 * is left to be continued; one with all its sets done is completed when it ends, or at the latest by the next start.
 */
export function movesProgramOn(
  { activeProgramSession: session }: TrainingDay,
  completionPercent: number | null,
): boolean {
  return session?.phase === 'training' && (Boolean(session.completedAt) || completionPercent === 100)
}

/** The drills of a program workout that earned a harder load for next time. */
export function buildProgressionRows(
  day: TrainingDay,
  sessions: readonly ProgramSessionRecord[],
  context: ResultContext,
): ProgressionRow[] {
  if (!day.activeProgramSession || day.sessionMode !== 'program') return []
  return planSlots(day.activeProgramSession, sessions, context).flatMap((slot) => {
    const next = nextLoad(slot, day, context)
    if (!next) return []
    const { drillId, loadMode } = slot
    const { roundedOrZero: written } = summaryWeightTexts(drillId, context)
    return {
      drillId,
      displayName: drillDisplayName(context.drillOf(drillId), context.drillLanguage),
      changeLabel: signedChange(next.stepKg, written(Math.abs(next.stepKg))).label,
      weightLabel: formatBodyweightRelativeLoad(
        translate,
        relativeLoadKindOf(loadMode),
        written(next.suggestedKg),
        next.suggestedKg,
      ),
    }
  })
}
