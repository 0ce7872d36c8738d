import { type Ref, ref } from 'vue'
import { getDrillEquipmentCount } from '@/domain/catalog/drill-equipment'
import type { EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { WeightUnit } from '@/domain/units/load-value'
import { displayModeDivisor } from '@/domain/units/weight-display'
import { resolveWeightDisplayMode } from '@/domain/units/weight-display-choice'
import { translate } from '@/services/i18n/translate'
import { useTrainingShell } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetEditDraft } from '../drafts/draft-types'
import type { GuidanceCard } from '../feedback/guidance/use-guidance-card'
import { buildSetEditPayload } from '../payloads/set-payloads'
import { loggedRowKey } from '../rows/logger-rows'
import { buildLoggedSetEditDraft, editWeightUnitOf } from './edit-draft'
import { forgetEdit } from './kept-edits'
import { reorderSubset } from './reorder-subset'

export interface SetCorrectionDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loadSetups: { setupInUse: Readonly<Ref<EquipmentLoadSetup | null>> }
  loggerRows: LoggerRows
  activeEntry: { closeKeypad(): void }
  guidanceCard: Pick<GuidanceCard, 'onSetDeleted'>
}

export type SetCorrection = ReturnType<typeof useSetCorrection>

/** The items that a logged set was lifted with, and those that its weight is shown for. */
function itemCountsOf(set: LoggedSet, loggerDrill: LoggerDrill) {
  const drill = loggerDrill.drill.value
  const equipmentKey = set.equipmentLoadSetupSnapshot?.equipmentKey ?? loggerDrill.loadEquipmentKey.value
  const physicalEquipmentCount = set.dumbbellCount ?? getDrillEquipmentCount(drill, equipmentKey)
  const { mode } = resolveWeightDisplayMode({
    equipmentKey,
    catalogWeightDisplayMode: drill?.weightDisplayMode,
    profileWeightDisplayMode: loggerDrill.profileWeightDisplayMode.value,
    equipmentCatalog: loggerDrill.equipmentCatalog.value,
  })
  return { physicalEquipmentCount, displayItemCount: displayModeDivisor(mode, physicalEquipmentCount) }
}

/** A logged set under correction: from its draft to the log. */
function useCorrectionInPlace({ loggerDrill, entryState, loadSetups, activeEntry }: SetCorrectionDeps) {
  const shell = useTrainingShell()
  const correctionSheetOpen = ref(false)
  const isAssisted = () => loggerDrill.loadMode.value === 'assisted'

  function closePads(): void {
    activeEntry.closeKeypad()
    entryState.setRirPadOpen(false)
  }

  function beginLoggedSetEdit(set: LoggedSet): void {
    entryState.clearLoggerMessage()
    closePads()
    const options = {
      displayItemCount: itemCountsOf(set, loggerDrill).displayItemCount,
      weightUnit: loggerDrill.profileWeightUnit.value,
      assisted: isAssisted(),
      countsRepetitions: loggerDrill.supportsRepetitions.value,
    }
    const draft = buildLoggedSetEditDraft(set, options)
    const weightUnit = editWeightUnitOf(set, options)
    entryState.startCorrection({ set, draft, weightUnit, setupId: set.equipmentLoadSetupId, setupChanged: false })
    entryState.setActiveEntry(draft.draftId, loggedRowKey(set.id))
  }

  function endCorrection(): void {
    entryState.clearCorrection()
    entryState.clearActiveDraft()
    closePads()
  }

  async function commitLoggedSetEdit(): Promise<void> {
    const [set, draft] = [entryState.correctedSet.value, entryState.correctionDraft.value]
    const [drill, context] = [loggerDrill.drill.value, loggerDrill.context.value]
    const weightUnit = entryState.correctionWeightUnit.value
    if (!set || !draft || !weightUnit || !drill || !context) return
    const setupChanged = entryState.correctionSetupChanged.value
    if (draft.changedFields.size === 0 && !setupChanged) return endCorrection()

    const [setupId, setup] = [entryState.correctionSetupId.value, loadSetups.setupInUse.value]
    const built = buildSetEditPayload({
      draft,
      dayId: context.dayId,
      drillId: drill.id,
      categoryId: drill.categoryId,
      sourceExerciseInstanceId: set.sourceExerciseInstanceId ?? context.sourceExerciseInstanceId,
      equipmentLoadSetupId: setupId,
      equipmentLoadSetup: setup?.id === setupId ? setup : null,
      setupChanged,
      setNumber: set.setNumber,
      unitId: set.unitId,
      entryMode: loggerDrill.entryMode.value,
      weightUnit,
      loadMode: loggerDrill.loadMode.value,
      ownWeightKg: loggerDrill.ownWeightKg.value,
      percentOwnWeight: drill.percentOwnWeight,
      ...(isAssisted() ? { physicalEquipmentCount: 1, displayItemCount: 1 } : itemCountsOf(set, loggerDrill)),
    })
    if (!built.ok) {
      const isInEditor = correctionSheetOpen.value || entryState.editorBusy.value
      return entryState.setLoggerMessage(
        isInEditor ? translate('drill.setCorrectionInvalidValues') : built.errors.join(', '),
      )
    }
    if (await shell.saveExercise(set.id, built.payload)) endCorrection()
    else entryState.setLoggerMessage(translate('drill.setLoggerLocalSaveFailed'))
  }

  return { correctionSheetOpen, beginLoggedSetEdit, commitLoggedSetEdit, endCorrection }
}

/** Writes what the set editors have changed about logged sets, one change at a time. */
export function useSetCorrection(deps: SetCorrectionDeps) {
  const { loggerDrill, entryState, loggerRows, guidanceCard } = deps
  const log = useTrainingLogStore()
  const shell = useTrainingShell()
  const correction = useCorrectionInPlace(deps)

  async function saveEdit(set: LoggedSet, draft: SetEditDraft, weightUnit: WeightUnit): Promise<string | null> {
    if (entryState.editorBusy.value) return translate('drill.setLoggerLocalSaveFailed')
    const [draftId, rowKey] = [entryState.activeDraftId.value, entryState.activeRowKey.value]
    const contextKey = loggerDrill.contextKey.value
    entryState.setEditorBusy(true)
    try {
      correction.beginLoggedSetEdit(set)
      entryState.patchCorrection({ draft, weightUnit })
      await correction.commitLoggedSetEdit()
      if (!entryState.correctedSet.value) return null
      return entryState.loggerMessage.value || translate('drill.setLoggerLocalSaveFailed')
    } finally {
      if (entryState.correctedSet.value) correction.endCorrection()
      if (draftId && contextKey === loggerDrill.contextKey.value) loggerRows.setActiveDraft(draftId, rowKey)
      entryState.clearLoggerMessage()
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
    ...correction,
    equipmentCountForExercise: (set: LoggedSet) => itemCountsOf(set, loggerDrill).displayItemCount,
    saveEdit,
    removeSet,
    saveOrder,
  }
}
