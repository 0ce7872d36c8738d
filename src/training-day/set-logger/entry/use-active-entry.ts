import { computed, nextTick } from 'vue'
import type { NumericDisplayField } from '@/ui/numbers/numeric-display'
import { useTouchNumericController } from '@/ui/numbers/use-touch-numeric-controller'
import { useTouchNumericLayout } from '@/ui/numbers/use-touch-numeric-layout'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { DraftField, DraftNumericField, SetDraftValues, SetLoggerDraft } from '../drafts/draft-types'
import type { LoadSetups } from '../equipment/use-load-setups'
import { isOpenRow, rowDraft } from '../rows/logger-rows'
import type { LoggerOpenRow, SetLoggerRow } from '../rows/row-types'
import type { SuggestionValues } from '../suggestions/use-suggestion-values'
import { buildKeypadFields, fieldSuffixOf, restingFieldView } from './keypad-fields'

export interface ActiveEntryDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loggerDrafts: LoggerDrafts
  loadSetups: LoadSetups
  loggerRows: LoggerRows
  suggestionValues: SuggestionValues
}

export type ActiveEntry = ReturnType<typeof useActiveEntry>

/** Which draft receives what is entered. A suggested set gets its draft when it is first touched. */
function useActiveDraft({ entryState, loggerDrafts, loggerRows }: ActiveEntryDeps) {
  const { getController } = loggerDrafts

  function setActiveDraftField<Field extends DraftField>(field: Field, value: SetDraftValues[Field]): void {
    const draft = loggerRows.activeDraft.value
    if (!draft) return
    // What it told was about the former value.
    entryState.clearLoggerMessage()
    getController()?.updateField(draft.draftId, field, value)
  }

  /** Makes the row's draft the active one. */
  function ensureRowDraft(row: SetLoggerRow | null): SetLoggerDraft | null {
    const controller = getController()
    if (!controller || !row || !isOpenRow(row)) return null
    const draft =
      row.rowType === 'draft'
        ? row.draft
        : (row.draft ?? controller.ensureSuggestionDraft(row.suggestionKind, row.ordinal))
    entryState.setActiveDraft(draft.draftId)
    return draft
  }

  function addManualDraft(): SetLoggerDraft | null {
    const draft = getController()?.addManualDraft()
    if (!draft) return null
    entryState.setActiveDraft(draft.draftId)
    return draft
  }

  return {
    setActiveDraftField,
    ensureRowDraft,
    activateActiveRow: () => ensureRowDraft(loggerRows.activeRow.value),
    addManualDraft,
  }
}

function useEntryKeypad(deps: ActiveEntryDeps, write: (field: DraftNumericField, value: number | null) => void) {
  const { loggerDrill, loadSetups, loggerRows, suggestionValues } = deps
  const { prefersTouchNumericEntry } = useTouchNumericLayout()

  const fields = computed(() =>
    buildKeypadFields(loggerDrill, {
      read: (field) => loggerRows.activeDraft.value?.values[field] ?? null,
      write,
      format: suggestionValues.formatEnteredValue,
      weightUnitLabel: () => loadSetups.weightUnitLabel.value,
    }),
  )
  const defaultField = computed(() => fields.value[0]?.id ?? 'repetitions')
  const keypad = useTouchNumericController({
    fields,
    enabled: () => loggerRows.activeDraft.value !== null,
    defaultFieldId: defaultField,
    autoFocusOnEnable: false,
    desktopKeyboard: true,
  })
  let wantedField: DraftNumericField | null = null

  function closeKeypad(): void {
    wantedField = null
    keypad.closeKeyboard()
  }

  /** Waits for the render, before which a keypad that has just got a draft would reset itself. */
  async function focusField(field: DraftNumericField): Promise<void> {
    wantedField = field
    await nextTick()
    if (wantedField === field && loggerRows.activeDraft.value) keypad.selectField(field)
  }

  return {
    keypad,
    defaultField,
    prefersTouchNumericEntry,
    focusedField: computed(() => keypad.activeField.value),
    keypadShown: computed(() => prefersTouchNumericEntry.value && keypad.showKeyboard.value),
    closeKeypad,
    focusField,
    /** Shows the stored value in place of what was typed; the next digit goes on from it. */
    refreshFieldText: (field: DraftNumericField) => keypad.refreshFieldFromValue(field, false),
  }
}

/** Entering values, one draft at a time. */
export function useActiveEntry(deps: ActiveEntryDeps) {
  const { loggerDrill, entryState, loadSetups, loggerRows, suggestionValues } = deps
  const drafts = useActiveDraft(deps)
  const pad = useEntryKeypad(deps, drafts.setActiveDraftField)

  const isActiveRow = (row: SetLoggerRow) => row.key === loggerRows.activeRow.value?.key

  /** Sets are entered in order, but a round's time and distance may be filled in ahead. */
  function acceptsEntry(row: SetLoggerRow, field: DraftNumericField): boolean {
    if (isActiveRow(row)) return true
    if (field === 'meter') return loggerDrill.supportsDistance.value
    return (field === 'minute' || field === 'second') && loggerDrill.hasTimedFields.value
  }

  function selectRowField(row: SetLoggerRow | null, field: DraftNumericField = pad.defaultField.value): void {
    if (!row || !acceptsEntry(row, field) || !drafts.ensureRowDraft(row)) return
    entryState.clearLoggerMessage()
    void pad.focusField(field)
  }

  function changeRowField(row: SetLoggerRow, field: DraftNumericField, value: number | null): void {
    if (acceptsEntry(row, field) && drafts.ensureRowDraft(row)) drafts.setActiveDraftField(field, value)
  }

  function rowTouchField(row: LoggerOpenRow, field: DraftNumericField): NumericDisplayField<DraftNumericField> {
    if (row.draft && row.draft.draftId === loggerRows.activeDraft.value?.draftId) {
      return pad.keypad.displayFieldMap.value[field] ?? restingFieldView(field)
    }
    return restingFieldView(field, {
      value: suggestionValues.formatEnteredValue(field, row.draft?.values[field] ?? null),
      prefix: (field === 'weight' && loggerDrill.itemCountPrefix.value) || '',
      suffix: fieldSuffixOf(field, loadSetups.weightUnitLabel.value),
    })
  }

  function applyPlateGuideWeight(value: number): void {
    if (!Number.isFinite(value) || value < 0) return
    drafts.setActiveDraftField(loggerDrill.loadField.value, value)
    pad.refreshFieldText(loggerDrill.loadField.value)
  }

  return {
    ...drafts,
    ...pad,
    isActiveRow,
    selectRowField,
    changeRowField,
    rowTouchField,
    applyPlateGuideWeight,
    /** The load that is suggested for the active draft, in the weight unit. */
    suggestedActiveValue: computed(() => {
      const draftId = entryState.activeDraftId.value
      const row = loggerRows.visibleRows.value.find((candidate) => rowDraft(candidate)?.draftId === draftId)
      return row ? suggestionValues.suggestedFieldValue(row) : null
    }),
    reset: pad.closeKeypad,
  }
}
