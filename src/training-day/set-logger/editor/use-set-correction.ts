import { type Ref, ref } from 'vue'
import type { EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SetChanges } from '@/domain/sets/set-change'
import type { WeightUnit } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import { useTrainingShell } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetEditDraft } from '../drafts/draft-types'
import { isPossibleLoad } from '../entry/registration-checks'
import type { GuidanceCard } from '../feedback/guidance/use-guidance-card'
import { buildSetEditPayload } from '../payloads/set-payloads'
import { forgetEdit } from './kept-edits'
import { reorderSubset } from './reorder-subset'

export interface SetCorrectionDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loadSetups: { setupInUse: Readonly<Ref<EquipmentLoadSetup | null>> }
  loggerRows: LoggerRows
  guidanceCard: Pick<GuidanceCard, 'onSetDeleted'>
}

export type SetCorrection = ReturnType<typeof useSetCorrection>

/** What the lifter has entered; null where the weight stays. */
const newWeightOf = ({ assistanceLoad, load }: SetChanges) => assistanceLoad ?? load ?? null

/** Writes what the set editors have changed about logged sets, one change at a time. */
export function useSetCorrection({ loggerDrill, entryState, loadSetups, loggerRows, guidanceCard }: SetCorrectionDeps) {
  const log = useTrainingLogStore()
  const shell = useTrainingShell()

  function editPayloadOf(set: LoggedSet, draft: SetEditDraft, weightUnit: WeightUnit) {
    const [drill, context, setup] = [loggerDrill.drill.value, loggerDrill.context.value, loadSetups.setupInUse.value]
    if (!drill || !context) return null
    const setupId = set.equipmentLoadSetupId
    const loadMode = loggerDrill.loadMode.value
    return buildSetEditPayload({
      draft,
      dayId: context.dayId,
      drillId: drill.id,
      categoryId: drill.categoryId,
      sourceExerciseInstanceId: set.sourceExerciseInstanceId ?? context.sourceExerciseInstanceId,
      equipmentLoadSetupId: setupId,
      equipmentLoadSetup: setup?.id === setupId ? setup : null,
      setNumber: set.setNumber,
      unitId: set.unitId,
      entryMode: loggerDrill.entryMode.value,
      weightUnit,
      loadMode,
      ownWeightKg: loggerDrill.ownWeightKg.value,
      percentOwnWeight: drill.percentOwnWeight,
      easyWork: loggerRows.prescriptionInUse.value?.easyWork,
      ...(loadMode === 'assisted' ? { physicalEquipmentCount: 1, displayItemCount: 1 } : loggerDrill.itemCountsOf(set)),
    })
  }

  /** Null when the edit was saved, else what to tell. */
  async function saveEdit(set: LoggedSet, draft: SetEditDraft, weightUnit: WeightUnit): Promise<string | null> {
    if (draft.changedFields.size === 0) return null
    const edit = editPayloadOf(set, draft, weightUnit)
    if (entryState.editorBusy.value || !edit) return translate('drill.setLoggerLocalSaveFailed')
    if (!edit.ok || !isPossibleLoad(newWeightOf(edit.payload), loggerDrill.loadModel.value))
      return translate('drill.setCorrectionInvalidValues')
    entryState.setEditorBusy(true)
    try {
      return (await shell.saveExercise(set.id, edit.payload)) ? null : translate('drill.setLoggerLocalSaveFailed')
    } finally {
      entryState.setEditorBusy(false)
    }
  }

  async function removeSet(setId: string): Promise<boolean> {
    const set = loggerRows.loggedSets.value.find(({ id }) => id === setId)
    if (entryState.editorBusy.value || !set) return false
    entryState.setEditorBusy(true)
    try {
      const isRemoved = await shell.removeExercise(setId)
      if (isRemoved) {
        forgetEdit(set)
        guidanceCard.onSetDeleted(set)
      }
      return isRemoved
    } finally {
      entryState.setEditorBusy(false)
    }
  }

  /** Sets of the same drill that belong to another exercise of the day keep their places. */
  async function saveOrder(setIds: readonly string[]): Promise<boolean> {
    const [day, drill] = [loggerDrill.day.value, loggerDrill.drill.value]
    if (!day || !drill) return false
    const idsOf = (sets: readonly LoggedSet[]) => sets.map(({ id }) => id)
    const drillSets = day.exercises.filter((set) => set.drillId === drill.id).sort((a, b) => a.setNumber - b.setNumber)
    const exerciseIds = reorderSubset(idsOf(drillSets), idsOf(loggerRows.loggedSets.value), setIds)
    if (!exerciseIds) return false
    const result = await log.reorderExerciseSets({ dayId: day.dayId, drillId: drill.id, exerciseIds })
    return result?.success ?? false
  }

  return {
    correctionSheetOpen: ref(false),
    equipmentCountForExercise: (set: LoggedSet) => loggerDrill.itemCountsOf(set).displayItemCount,
    saveEdit,
    removeSet,
    saveOrder,
  }
}
