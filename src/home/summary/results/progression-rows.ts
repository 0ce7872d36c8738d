import { isFiniteNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { getDrillEquipmentCount, listCoreEquipmentKeys, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { ActiveProgramExercise, ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { formatBodyweightRelativeLoad, type RelativeLoadKind } from '@/domain/units/bodyweight-load-labels'
import { type LoadMode, resolveLoadMode } from '@/domain/units/load-modes'
import { type AdvisedExercise, adviseProgression } from '@/planning/progression/progression-advice'
import { buildProgramPerformances, summarizeSlotPerformance } from '@/planning/progression/slot-performance'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import type { ResultContext } from './result-context'
import { signedChange } from './summary-trends'
import { formatSummaryWeight, summaryWeightText } from './summary-weight'

export interface ProgressionRow {
  drillId: number
  displayName: string
  changeLabel: string
  weightLabel: string
}

const loadKinds: Partial<Record<LoadMode, RelativeLoadKind>> = {
  assisted: 'assistance',
  bodyweight: 'bodyweight_addon',
}

function slotOfDayExercise(exercise: ActiveProgramExercise, context: ResultContext): AdvisedExercise {
  const drill = context.drillOf(exercise.drillId)
  const equipmentKey = primaryEquipmentKey(drill)
  return {
    drillId: exercise.drillId,
    groupId: drill?.groupId ?? null,
    variantFamilyId: drill?.variantFamilyId ?? null,
    sets: exercise.sets,
    repMin: exercise.nextRepMin ?? exercise.repMin,
    repMax: exercise.nextRepMax ?? exercise.repMax,
    loadMode: resolveLoadMode(drill),
    equipmentKeys: listCoreEquipmentKeys(drill),
    primaryEquipmentKey: equipmentKey,
    defaultEquipmentCount: getDrillEquipmentCount(drill, equipmentKey),
  }
}

function planSlots(
  session: ActiveProgramSession,
  sessions: readonly ProgramSessionRecord[],
  context: ResultContext,
): AdvisedExercise[] {
  const planned = sessions.find(({ id }) => id === session.sessionId)?.exercises ?? []
  if (planned.length > 0) return planned
  return session.exercises
    .filter(({ drillId }) => isPositiveSafeInteger(drillId))
    .map((exercise) => slotOfDayExercise(exercise, context))
}

/** Null unless the slot gets harder: by more weight, or for an assisted drill by less assistance. */
function nextLoad(slot: AdvisedExercise, daySets: readonly LoggedSet[], context: ResultContext) {
  const sets = daySets.filter((set) => set.drillId === slot.drillId && isPositiveSafeInteger(set.setNumber))
  const performance = summarizeSlotPerformance(slot, buildProgramPerformances(sets, [slot]))
  const actualKg = performance.lastLoggedSet?.actualWeight
  if (!isFiniteNumber(actualKg)) return null
  const { action, suggestedWeight: suggestedKg } = adviseProgression(slot, performance, {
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

/** The drills of a program workout that earned a harder load for next time. */
export function buildProgressionRows(
  day: TrainingDay,
  sessions: readonly ProgramSessionRecord[],
  context: ResultContext,
): ProgressionRow[] {
  if (!day.activeProgramSession || day.sessionMode !== 'program') return []
  return planSlots(day.activeProgramSession, sessions, context).flatMap((slot) => {
    const next = nextLoad(slot, day.exercises, context)
    if (!next) return []
    const { drillId, loadMode } = slot
    const written = (kg: number) => summaryWeightText(formatSummaryWeight(kg, drillId, 'registration', context))
    return {
      drillId,
      displayName: drillDisplayName(context.drillOf(drillId), context.drillLanguage),
      changeLabel: signedChange(next.stepKg, written(Math.abs(next.stepKg))).label,
      weightLabel: formatBodyweightRelativeLoad(
        translate,
        loadKinds[loadMode] ?? 'external_load',
        written(next.suggestedKg),
        next.suggestedKg,
      ),
    }
  })
}
