import { computed } from 'vue'
import type { SetDraftController } from '../drafts/draft-controller'
import type { CopyTarget } from '../drafts/value-operations'
import { isOpenRow } from '../rows/logger-rows'
import type { LoggerOpenRow } from '../rows/row-types'
import { useWorkSetCount, type WorkSetCountDeps } from './use-work-set-count'

function copyTargetOf(row: LoggerOpenRow): CopyTarget {
  return row.rowType === 'draft' ? { draftId: row.draft.draftId } : { kind: row.suggestionKind, ordinal: row.ordinal }
}

function workSetNumberOf(row: LoggerOpenRow): number | null {
  if (row.rowType === 'suggestion') return row.suggestionKind === 'work' ? row.ordinal : null
  return row.draft.suggestionKind === 'work' ? row.draft.suggestionOrdinal : null
}

/** Adding, removing and filling the sets that are not logged yet. */
export function useRowActions(deps: WorkSetCountDeps) {
  const { entryState, loggerDrafts, loggerRows, activeEntry } = deps
  const workSetCount = useWorkSetCount(deps)

  function takeRowOut(controller: SetDraftController, row: LoggerOpenRow): void {
    const prescription = loggerRows.prescriptionInUse.value
    const setNumber = workSetNumberOf(row)
    if (prescription && setNumber !== null) {
      const { effectiveTarget, completedWorkSetCount } = prescription
      controller.removeWorkRow(setNumber, effectiveTarget.plannedWorkSetCount, completedWorkSetCount)
      return
    }
    if (row.draft) controller.discardDraft(row.draft.draftId)
    if (row.rowType === 'suggestion' && row.suggestionKind === 'warmup')
      controller.hideWarmupSuggestion(row.suggestionId, row.ordinal)
  }

  function removeRow(row: LoggerOpenRow): void {
    const controller = loggerDrafts.getController()
    if (!controller) return
    takeRowOut(controller, row)
    if (row.draft) entryState.clearLoggerMessage()
    if (row.draft?.draftId === entryState.activeDraftId.value) entryState.clearActiveDraft()
    activeEntry.closeKeypad()
  }

  /** One more suggested work set, or in free training an empty one. */
  function addSet(): void {
    if (loggerRows.suggestionsActive.value) {
      workSetCount.addExtraWorkSet()
      return
    }
    activeEntry.closeKeypad()
    if (activeEntry.addManualDraft()) entryState.clearLoggerMessage()
  }

  const valueToCopy = computed(() => {
    const field = activeEntry.focusedField.value
    const value = field && loggerRows.activeDraft.value?.values[field]
    return field && typeof value === 'number' ? { field, value } : null
  })

  function copyActiveValueToFollowingDrafts(): void {
    const controller = loggerDrafts.getController()
    const openRows = loggerRows.visibleRows.value.filter(isOpenRow)
    const start = openRows.findIndex((row) => row.draft?.draftId === entryState.activeDraftId.value)
    if (!controller || !valueToCopy.value || start < 0) return
    controller.copyNumericValueToDrafts(
      valueToCopy.value.field,
      valueToCopy.value.value,
      openRows.slice(start).map(copyTargetOf),
    )
    activeEntry.closeKeypad()
  }

  return {
    ...workSetCount,
    removeRow,
    addSet,
    canAdvanceAll: computed(() => valueToCopy.value !== null),
    copyActiveValueToFollowingDrafts,
  }
}
