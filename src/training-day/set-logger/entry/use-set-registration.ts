import { computed, nextTick, onScopeDispose } from 'vue'
import { isClockInUse } from '@/domain/sets/typed-set'
import { toLoadValue } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingShell } from '@/shell/training-shell'
import type { EntryState } from '../core/use-entry-state'
import type { SetLoggerDraft } from '../drafts/draft-types'
import type { PresetOffer } from '../equipment/use-preset-offer'
import type { GuidanceCard } from '../feedback/guidance/use-guidance-card'
import type { DraftRegistrationResult } from '../payloads/payload-types'
import { draftRowKey } from '../rows/logger-rows'
import type { SetLoggerRow } from '../rows/row-types'
import { createSetBuilder, type SetBuilderDeps } from './create-set-builder'
import { canRegisterDraft, firstMissingField, isPossibleLoad, type SetRequirements } from './registration-checks'
import type { ActiveEntry } from './use-active-entry'
import { useDayBodyweight } from './use-day-bodyweight'
import type { LoadQuestion } from './use-load-sanity'

interface SetRegistrationDeps extends SetBuilderDeps {
  entryState: EntryState
  activeEntry: ActiveEntry
  presetOffer: PresetOffer
  guidanceCard: GuidanceCard
}

export type SetRegistration = ReturnType<typeof useSetRegistration>

type SubmissionResult = DraftRegistrationResult | { status: 'failed' }

/** Empty when there is nothing to tell. */
function submissionMessage(result: SubmissionResult): string {
  switch (result.status) {
    case 'invalid':
      return translate('drill.setCorrectionInvalidValues')
    case 'journal_rejected':
    case 'failed':
      return translate('drill.setLoggerLocalSaveFailed')
    case 'accepted':
    case 'empty':
      return ''
  }
}

/** The way from a draft to a logged set. What the set lacks is asked for, one thing at a time. */
export function useSetRegistration(deps: SetRegistrationDeps) {
  const {
    loggerDrill,
    entryState,
    loggerDrafts,
    loadSetups,
    loggerRows,
    activeEntry,
    presetOffer,
    guidanceCard,
    loadSanity,
  } = deps
  const exerciseKey = loggerDrill.liveDeckContextKey
  const shell = useTrainingShell()
  const notifications = useNotificationStore()
  const bodyweight = useDayBodyweight(deps)
  const buildSet = createSetBuilder(deps)
  /** The exercise whose set goes on once the body weight is given. The editor saves again by itself. */
  let registerAfterBodyweight: string | null = null
  /** The deck's promise, which stays open while the load is asked about. */
  let pendingDeckRegistration: { settle(isLogged: boolean): void; changeWeight?: () => void } | null = null
  let isClosed = false
  onScopeDispose(() => (isClosed = true))

  const requirements = computed<SetRequirements>(() => ({
    trackingMode: loggerDrill.trackingMode.value,
    loadMode: loggerDrill.loadMode.value,
    weightedRound: loggerDrill.drill.value?.loadModifier === 'weighted',
  }))
  const canRegister = (draft: SetLoggerDraft | null) => canRegisterDraft(draft, requirements.value)

  function askAboutLoad(question: LoadQuestion): void {
    activeEntry.closePads()
    loadSanity.ask(question)
  }

  function askForValues(draft: SetLoggerDraft): boolean {
    const field = firstMissingField(draft, requirements.value)
    if (field) void activeEntry.focusField(field)
    return field !== null
  }

  function askAboutEffort(draft: SetLoggerDraft): boolean {
    const question = loadSanity.openQuestionAbout(draft)
    const needsAnswer = loggerDrill.supportsRir.value && !loggerDrill.isHistorical.value
    const lacksAnswer = needsAnswer && draft.values.rir === null && draft.values.stopReason === null
    if (question) askAboutLoad(question)
    else if (lacksAnswer) activeEntry.openRirPad()
    return question !== null || lacksAnswer
  }

  /** A new body weight may bring a new plan, to which the drafts move before the next render. */
  async function settleBodyweight(weightKg?: number): Promise<boolean> {
    const askedIn = exerciseKey.value
    const isKnown = await bodyweight.ensureDayBodyweight(weightKg)
    await nextTick()
    return isKnown && exerciseKey.value === askedIn
  }

  async function submit(draftId: string, isFromEditor: boolean): Promise<SubmissionResult> {
    const controller = loggerDrafts.getController()
    if (!controller) return { status: 'empty' }
    const letGo = loggerDrafts.holdWhileSubmitted(draftId)
    try {
      return await controller.registerDraft(
        draftId,
        (draft, at) => buildSet(draft, at, isFromEditor),
        shell.addExercise,
      )
    } catch {
      // The shell has reported it. To the lifter it is a set that wasn't saved.
      return { status: 'failed' }
    } finally {
      letGo()
    }
  }

  async function store(row: SetLoggerRow, draft: SetLoggerDraft, isFromEditor: boolean): Promise<boolean> {
    const storedIn = exerciseKey.value
    const assessment = guidanceCard.assessRegistration(row, draft)
    guidanceCard.forgetRecordNotice()
    const result = await submit(draft.draftId, isFromEditor)
    const message = submissionMessage(result)
    if (isClosed || exerciseKey.value !== storedIn) {
      // The card that would tell is gone, and the set has vanished from the day.
      if (message) notifications.show(message, 'error')
      return result.status === 'accepted'
    }

    entryState.setLoggerMessage(message)
    if (result.status === 'accepted') {
      if (!isFromEditor) guidanceCard.onSetRegistered(result.payload, assessment)
      loadSanity.reset()
      entryState.clearActiveDraft()
      activeEntry.closePads()
    }
    return result.status === 'accepted'
  }

  /** Logs the first open set, or one that the editor hands over. True when it was logged. */
  async function register(editorDraft?: SetLoggerDraft): Promise<boolean> {
    if (!editorDraft && loggerRows.timedDraftId.value) return false
    const row: SetLoggerRow | null = editorDraft
      ? { rowType: 'draft', key: draftRowKey(editorDraft.draftId), draft: editorDraft }
      : loggerRows.activeRow.value
    const draft = activeEntry.ensureRowDraft(row)
    if (!row || !draft || isClockInUse(draft)) return false
    if (askForValues(draft) || (!editorDraft && askAboutEffort(draft))) return false

    if (bodyweight.isBodyweightMissing()) {
      registerAfterBodyweight = editorDraft ? null : exerciseKey.value
      if (!(await settleBodyweight())) return false
    }
    registerAfterBodyweight = null
    return store(row, draft, !!editorDraft)
  }

  async function resumeAfterBodyweight(weightKg: number): Promise<void> {
    const isWaiting = registerAfterBodyweight === exerciseKey.value
    registerAfterBodyweight = null
    bodyweight.closeBodyweightPrompt()
    if ((await settleBodyweight(weightKg)) && isWaiting) await register()
  }

  function takeDeckRegistration() {
    const pending = pendingDeckRegistration
    pendingDeckRegistration = null
    return pending
  }

  /** `changeWeight` takes the lifter to the weight, when that was in doubt and is to be another. */
  async function registerFromDeck(changeWeight?: () => void): Promise<boolean> {
    const isLogged = await register()
    if (isLogged || !loadSanity.question.value) return isLogged
    takeDeckRegistration()?.settle(false)
    return new Promise((settle) => (pendingDeckRegistration = { settle, changeWeight }))
  }

  function cancelLoadSanity(): void {
    const returnField = loadSanity.question.value?.returnField
    const deck = takeDeckRegistration()
    loadSanity.dismiss()
    if (deck) {
      if (returnField === loggerDrill.loadField.value) deck.changeWeight?.()
      deck.settle(false)
    } else if (returnField === 'rir') activeEntry.openRirPad()
    else if (returnField) void activeEntry.focusField(returnField)
  }

  async function continueLoadSanity(): Promise<void> {
    // The second half of a double tap finds the question answered.
    if (!loadSanity.question.value) return
    const deck = takeDeckRegistration()
    let isLogged = false
    loadSanity.accept()
    try {
      isLogged = await register()
    } finally {
      deck?.settle(isLogged)
    }
  }

  /** Null when the set was logged, else what to tell. */
  async function registerEditorDraft(draft: SetLoggerDraft): Promise<string | null> {
    loggerDrafts.updateDraftValues(draft.draftId, draft.values)
    const weight = toLoadValue(draft.values.weight, loadSetups.weightUnit.value)
    const isPossible = isPossibleLoad(
      weight,
      loggerDrill.loadModel.value,
      loadSetups.selectedBarSetup.value?.emptyWeight,
    )
    if (!canRegister(draft) || !isPossible) return translate('drill.setCorrectionInvalidValues')
    if (loggerRows.editorDrafts.value[0]?.draftId !== draft.draftId) return translate('drill.setLoggerResolveDraft')

    const before = {
      draftId: entryState.activeDraftId.value,
      rowKey: entryState.activeRowKey.value,
      contextKey: loggerDrill.contextKey.value,
    }
    try {
      entryState.clearLoggerMessage()
      if (await register(draft)) return null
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
    if (field === loggerDrill.loadField.value) return presetOffer.leaveLoadField(activeEntry.keypad.advanceField)
    const draft = field === 'repetitions' ? loggerRows.activeDraft.value : null
    const question = draft && loadSanity.openQuestionAbout(draft)
    if (question?.notice.id) return askAboutLoad(question)

    // A past workout asks for no RIR, so the repetitions are the last thing to enter.
    const isComplete =
      loggerDrill.isHistorical.value && loggerDrill.trackingMode.value === 'weight_reps' && canRegister(draft)
    if (!isComplete) return activeEntry.keypad.advanceField()
    activeEntry.closeKeypad()
    await register()
  }

  return {
    bodyweightPromptOpen: bodyweight.bodyweightPromptOpen,
    closeBodyweightPrompt: bodyweight.closeBodyweightPrompt,
    resumeAfterBodyweight,
    canRegister,
    async registerActiveSet(): Promise<void> {
      await register()
    },
    registerFromDeck,
    registerEditorDraft,
    advanceFromKeypad,
    cancelLoadSanity,
    continueLoadSanity,
    reset(): void {
      bodyweight.closeBodyweightPrompt()
      takeDeckRegistration()?.settle(false)
    },
  }
}
