import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { withDraftField } from '../drafts/draft-values'
import type { LoadSetups } from '../equipment/use-load-setups'
import type { ExerciseInHand } from '../exercise-in-hand'
import type { SetPayloadInput } from '../payloads/payload-types'
import { buildSetAddPayload } from '../payloads/set-payloads'
import { buildPrescriptionSnapshot } from './prescription-snapshot'
import type { LoadSanity } from './use-load-sanity'

export interface SetBuilderDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  loggerDrafts: LoggerDrafts
  loadSetups: LoadSetups
  loggerRows: LoggerRows
  loadSanity: LoadSanity
}

type SetSetting = Omit<SetPayloadInput, 'draft' | 'registeredAt'>

/** All that the next set of this exercise is logged with, beside its own values. */
function setSettingOf({ hand, loggerDrill, loggerDrafts, loadSetups, loggerRows }: SetBuilderDeps): SetSetting {
  const { context, drill, loadMode } = loggerDrill
  if (!context.value || !drill.value) throw new Error('A set belongs to an exercise of a day')
  const isAssisted = loadMode.value === 'assisted'
  return {
    dayId: context.value.dayId,
    drillId: drill.value.id,
    categoryId: drill.value.categoryId ?? null,
    sourceExerciseInstanceId: context.value.sourceExerciseInstanceId,
    unitId: loggerDrill.trackingMode.value === 'weight_reps' ? 1 : drill.value.unitId,
    equipmentLoadSetupId: hand.manualOptionalLoad ? null : loggerDrafts.setupId.value,
    equipmentLoadSetup: loadSetups.setupInUse.value,
    setNumber: loggerRows.loggedSets.value.length + 1,
    entryMode: loggerDrill.entryMode.value,
    weightUnit: loadSetups.weightUnit.value,
    loadMode: loadMode.value,
    ownWeightKg: loggerDrill.ownWeightKg.value,
    percentOwnWeight: drill.value.percentOwnWeight,
    easyWork: loggerRows.prescriptionInUse.value?.easyWork,
    physicalEquipmentCount: isAssisted ? 1 : loggerDrill.physicalEquipmentCount.value,
    displayItemCount: isAssisted ? 1 : loggerDrill.inputItemCount.value,
  }
}

/** Turns a draft that has passed the checks into the set that is logged. */
export function createSetBuilder(deps: SetBuilderDeps) {
  const { loggerDrill, loggerRows, loadSanity } = deps
  return (draft: SetLoggerDraft, registeredAt: string, isFromEditor: boolean) => {
    const prescription = loggerDrill.trackingMode.value === 'weight_reps' ? loggerRows.prescriptionInUse.value : null
    return buildSetAddPayload({
      ...setSettingOf(deps),
      // One may have come along from another variant.
      draft: loggerDrill.showsAddonWeight.value ? draft : withDraftField(draft, 'addonWeight', null),
      registeredAt,
      prescriptionSnapshot: prescription && buildPrescriptionSnapshot(prescription, registeredAt),
      anomalyReview: isFromEditor ? null : loadSanity.anomalyReviewFor(draft),
    })
  }
}
