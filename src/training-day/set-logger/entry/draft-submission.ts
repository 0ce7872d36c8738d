import { translate } from '@/services/i18n/translate'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { withDraftField } from '../drafts/draft-values'
import type { DraftRegistrationResult, SetPayloadInput } from '../payloads/payload-types'
import { buildSetAddPayload } from '../payloads/set-payloads'
import { buildPrescriptionSnapshot } from './prescription-snapshot'
import type { SetRegistrationDeps } from './use-set-registration'

type SetSetting = Omit<SetPayloadInput, 'draft' | 'registeredAt'>

/** All that the next set of this exercise is logged with, beside its own values. */
function setSettingOf({
  props,
  loggerDrill,
  loggerDrafts,
  loadSetups,
  loggerRows,
}: SetRegistrationDeps): SetSetting | null {
  const { context, drill, loadMode } = loggerDrill
  if (!context.value || !drill.value) return null
  const isAssisted = loadMode.value === 'assisted'
  return {
    dayId: context.value.dayId,
    drillId: drill.value.id,
    categoryId: drill.value.categoryId ?? null,
    sourceExerciseInstanceId: context.value.sourceExerciseInstanceId,
    unitId: loggerDrill.trackingMode.value === 'weight_reps' ? 1 : drill.value.unitId,
    equipmentLoadSetupId: props.manualOptionalLoad ? null : loggerDrafts.setupId.value,
    equipmentLoadSetup: loadSetups.setupInUse.value,
    setNumber: loggerRows.loggedSets.value.length + 1,
    entryMode: loggerDrill.entryMode.value,
    weightUnit: loadSetups.weightUnit.value,
    loadMode: loadMode.value,
    ownWeightKg: loggerDrill.ownWeightKg.value,
    percentOwnWeight: drill.value.percentOwnWeight,
    physicalEquipmentCount: isAssisted ? 1 : loggerDrill.physicalEquipmentCount.value,
    displayItemCount: isAssisted ? 1 : loggerDrill.inputItemCount.value,
  }
}

export type SubmissionResult = DraftRegistrationResult | { status: 'failed' }

/** Hands a draft that has passed the checks to the training log. */
export async function submitDraft(
  deps: SetRegistrationDeps,
  draftId: string,
  isChecked: boolean,
): Promise<SubmissionResult> {
  const { loggerDrill, loggerDrafts, loggerRows, loadSanity } = deps
  const controller = loggerDrafts.getController()
  const setting = setSettingOf(deps)
  if (!controller || !setting) return { status: 'empty' }
  const prescription = loggerDrill.trackingMode.value === 'weight_reps' ? loggerRows.prescriptionInUse.value : null
  const showsAddonWeight = loggerDrill.supportsLoad.value && loggerDrill.loadField.value === 'addonWeight'

  const build = (draft: SetLoggerDraft, registeredAt: string) =>
    buildSetAddPayload({
      ...setting,
      // One that came along from another variant can be neither seen nor cleared here.
      draft: showsAddonWeight ? draft : withDraftField(draft, 'addonWeight', null),
      registeredAt,
      prescriptionSnapshot: prescription && buildPrescriptionSnapshot(prescription, registeredAt),
      anomalyReview: isChecked ? loadSanity.anomalyReviewFor(draft) : null,
    })

  try {
    return await controller.registerDraft(draftId, draftId, build)
  } catch {
    // The shell has reported it. To the lifter it is a set that wasn't saved.
    return { status: 'failed' }
  }
}

/** Empty when there is nothing to tell. */
export function submissionMessage(result: SubmissionResult): string {
  switch (result.status) {
    case 'invalid':
      return result.errors.join(', ')
    case 'journal_rejected':
    case 'failed':
      return translate('drill.setLoggerLocalSaveFailed')
    case 'out_of_order':
      return translate('drill.setLoggerResolveDraft')
    case 'accepted':
    case 'empty':
      return ''
  }
}
