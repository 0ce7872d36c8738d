import { translate } from '@/services/i18n/translate'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetLoggerDraft } from '../drafts/draft-types'
import type { SetCorrection } from '../editor/use-set-correction'
import type { LoadSetups } from '../equipment/use-load-setups'
import type { PresetOffer } from '../equipment/use-preset-offer'
import type { GuidanceCard } from '../feedback/guidance/use-guidance-card'
import type { RegisterState, SetLoggerProps } from '../logger-types'
import { isOpenRow, rowDraft } from '../rows/logger-rows'
import type { ActiveEntry } from './use-active-entry'
import type { LoadSanity } from './use-load-sanity'
import { type RegistrationFlow, useRegistrationFlow } from './use-registration-flow'

export interface SetRegistrationDeps {
  props: SetLoggerProps
  loggerDrill: LoggerDrill
  entryState: EntryState
  loggerDrafts: LoggerDrafts
  loadSetups: LoadSetups
  loggerRows: LoggerRows
  activeEntry: ActiveEntry
  presetOffer: PresetOffer
  guidanceCard: GuidanceCard
  setCorrection: SetCorrection
  loadSanity: LoadSanity
}

export type SetRegistration = ReturnType<typeof useSetRegistration>

function registerStateOf(
  { loggerDrill, entryState, loggerRows }: SetRegistrationDeps,
  flow: RegistrationFlow,
): RegisterState {
  const corrected = entryState.correctedSet.value
  const draft = entryState.correctionDraft.value ?? rowDraft(loggerRows.activeRow.value)
  const draftAction = draft ? 'register' : 'addNewSet'
  return {
    canRegister: flow.canRegister(draft),
    canFinish: !!corrected || loggerRows.completedSetCount.value > 0,
    label: corrected ? translate('common.save') : loggerDrill.registerLabel.value,
    subLabel: null,
    activeSetNumber: corrected?.setNumber ?? draft?.suggestionOrdinal ?? null,
    activeSetLabel: null,
    plannedSetNumber: null,
    plannedSetLabel: null,
    actionKind: corrected ? 'saveLogged' : draftAction,
    actionField: null,
    fieldActions: [],
    remainingDraftSetCount: loggerRows.visibleRows.value.filter(isOpenRow).length,
    editing: !!corrected,
  }
}

/** Logging a set from the table, the keypad, the deck and the editor. */
export function useSetRegistration(deps: SetRegistrationDeps) {
  const { loggerDrill, entryState, loggerDrafts, loggerRows, activeEntry, presetOffer, loadSanity } = deps
  const flow = useRegistrationFlow(deps)
  /** Settles the deck's promise, which stays open while the load is asked about. */
  let pendingDeckRegistration: ((isLogged: boolean) => void) | null = null

  function takeDeckRegistration() {
    const settle = pendingDeckRegistration
    pendingDeckRegistration = null
    return settle
  }

  async function registerFromDeck(): Promise<boolean> {
    const isLogged = await flow.register()
    if (isLogged || !loadSanity.question.value) return isLogged
    takeDeckRegistration()?.(false)
    return new Promise((resolve) => (pendingDeckRegistration = resolve))
  }

  function cancelLoadSanity(): void {
    const returnField = loadSanity.question.value?.returnField
    const settleDeck = takeDeckRegistration()
    loadSanity.dismiss()
    if (settleDeck) settleDeck(false)
    else if (returnField === 'rir') activeEntry.openRirPad()
    else if (returnField) void activeEntry.focusField(returnField)
  }

  async function continueLoadSanity(): Promise<void> {
    // The second half of a double tap finds the question answered.
    if (!loadSanity.question.value) return
    const settleDeck = takeDeckRegistration()
    let isLogged = false
    loadSanity.accept()
    try {
      isLogged = await flow.register()
    } finally {
      settleDeck?.(isLogged)
    }
  }

  /** Null when the set was logged, else what to tell. */
  async function registerEditorDraft(draft: SetLoggerDraft): Promise<string | null> {
    loggerDrafts.updateDraftValues(draft.draftId, draft.values)
    if (!flow.canRegister(draft)) return translate('drill.setCorrectionInvalidValues')
    if (loggerRows.editorDrafts.value[0]?.draftId !== draft.draftId) return translate('drill.setLoggerResolveDraft')

    const before = {
      draftId: entryState.activeDraftId.value,
      rowKey: entryState.activeRowKey.value,
      contextKey: loggerDrill.contextKey.value,
    }
    try {
      entryState.clearLoggerMessage()
      if (await flow.register(draft)) return null
      return entryState.loggerMessage.value || translate('drill.setCorrectionInvalidValues')
    } finally {
      const isStillThere =
        before.contextKey === loggerDrill.contextKey.value &&
        loggerDrafts.getController()?.findDraft(before.draftId ?? '')
      if (isStillThere) entryState.setActiveEntry(before.draftId, before.rowKey)
      else entryState.clearActiveDraft()
    }
  }

  async function advanceFromKeypad(): Promise<void> {
    const field = activeEntry.focusedField.value
    if (field === loggerDrill.loadField.value) {
      if (presetOffer.offerSelectablePreset()) return
      presetOffer.addTypedSelectableValue()
    }
    const draft = field === 'repetitions' && !entryState.correctionDraft.value ? loggerRows.activeDraft.value : null
    const question = draft && loadSanity.openQuestionAbout(draft)
    if (question?.notice.id) return flow.askAboutLoad({ ...question, returnField: 'repetitions' })

    // A past workout asks for no RIR, so the repetitions are the last thing to enter.
    const isComplete =
      loggerDrill.isHistorical.value && loggerDrill.trackingMode.value === 'weight_reps' && flow.canRegister(draft)
    if (!isComplete) return activeEntry.keypad.advanceField()
    activeEntry.closeKeypad()
    await flow.register()
  }

  return {
    bodyweightPromptOpen: flow.bodyweight.bodyweightPromptOpen,
    closeBodyweightPrompt: flow.bodyweight.closeBodyweightPrompt,
    resumeAfterBodyweight: flow.resumeAfterBodyweight,
    canRegister: flow.canRegister,
    getRegisterState: () => registerStateOf(deps, flow),
    async registerActiveSet(): Promise<void> {
      await flow.register()
    },
    registerFromDeck,
    registerEditorDraft,
    advanceFromKeypad,
    cancelLoadSanity,
    continueLoadSanity,
    reset(): void {
      flow.bodyweight.closeBodyweightPrompt()
      takeDeckRegistration()?.(false)
    },
  }
}
