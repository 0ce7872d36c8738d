import { computed, nextTick, onScopeDispose } from 'vue'
import { useNotificationStore } from '@/services/notifications/notification-store'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { draftRowKey } from '../rows/logger-rows'
import type { SetLoggerRow } from '../rows/row-types'
import { submissionMessage, submitDraft } from './draft-submission'
import { canRegisterDraft, firstMissingField, isDraftClockInUse, type SetRequirements } from './registration-checks'
import { useDayBodyweight } from './use-day-bodyweight'
import type { LoadQuestion } from './use-load-sanity'
import type { SetRegistrationDeps } from './use-set-registration'

export type RegistrationFlow = ReturnType<typeof useRegistrationFlow>

/** The way from a draft to a logged set: what it lacks is asked for, one thing at a time. */
export function useRegistrationFlow(deps: SetRegistrationDeps) {
  const { loggerDrill, entryState, loggerDrafts, loggerRows, activeEntry, guidanceCard, loadSanity } = deps
  const exerciseKey = loggerDrill.liveDeckContextKey
  const notifications = useNotificationStore()
  const bodyweight = useDayBodyweight(deps)
  /** The exercise whose set goes on once the body weight is given. The editor saves again by itself. */
  let registerAfterBodyweight: string | null = null
  let isClosed = false
  onScopeDispose(() => (isClosed = true))

  const requirements = computed<SetRequirements>(() => ({
    trackingMode: loggerDrill.trackingMode.value,
    loadMode: loggerDrill.loadMode.value,
    weightedRound: loggerDrill.drill.value?.loadModifier === 'weighted',
  }))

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

  async function store(row: SetLoggerRow, draft: SetLoggerDraft, isFromEditor: boolean): Promise<boolean> {
    const storedIn = exerciseKey.value
    const assessment = guidanceCard.assessRegistration(row, draft)
    guidanceCard.forgetRecordNotice()
    const result = await submitDraft(deps, draft.draftId, !isFromEditor)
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
    loggerDrafts.refreshFromController()
    return result.status === 'accepted'
  }

  /** Logs the first open set, or one that the editor hands over. True when it was logged. */
  async function register(editorDraft?: SetLoggerDraft): Promise<boolean> {
    if (entryState.correctionDraft.value) {
      await deps.setCorrection.commitLoggedSetEdit()
      return entryState.correctionDraft.value === null
    }
    if (!editorDraft && loggerRows.timedDraftId.value) return false
    const row: SetLoggerRow | null = editorDraft
      ? { rowType: 'draft', key: draftRowKey(editorDraft.draftId), draft: editorDraft }
      : loggerRows.activeRow.value
    const draft = activeEntry.ensureRowDraft(row)
    if (!row || !draft || isDraftClockInUse(draft)) return false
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

  return {
    bodyweight,
    register,
    resumeAfterBodyweight,
    askAboutLoad,
    canRegister: (draft: SetLoggerDraft | null) => canRegisterDraft(draft, requirements.value),
  }
}
