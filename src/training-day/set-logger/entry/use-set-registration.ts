import { computed, nextTick } from 'vue'
import { isClockInUse } from '@/domain/sets/typed-set'
import { toLoadValue } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import type { DraftNumericField, SetLoggerDraft } from '../drafts/draft-types'
import type { PresetOffer } from '../equipment/use-preset-offer'
import type { GuidanceCard } from '../feedback/guidance/use-guidance-card'
import { rowDraft } from '../rows/logger-rows'
import type { SetLoggerRow } from '../rows/row-types'
import { canRegisterDraft, firstMissingField, isPossibleLoad, type SetRequirements } from './registration-checks'
import type { ActiveEntry } from './use-active-entry'
import type { DayBodyweight } from './use-day-bodyweight'
import type { EffortPrompts } from './use-effort-prompts'
import type { LoadQuestion } from './use-load-sanity'
import { type SetStoringDeps, useSetStoring } from './use-set-storing'

interface SetRegistrationDeps extends SetStoringDeps {
  activeEntry: ActiveEntry
  presetOffer: PresetOffer
  guidanceCard: GuidanceCard
  effortPrompts: EffortPrompts
  dayBodyweight: DayBodyweight
}

export type SetRegistration = ReturnType<typeof useSetRegistration>

/** Leads to a value that was in doubt. False when the lifter is to log the set again, once it is another. */
type ChangeValue = (field: LoadQuestion['returnField']) => Promise<boolean>

/** The way from a draft to a logged set. */
export function useSetRegistration(deps: SetRegistrationDeps) {
  const { loggerDrill, entryState, loggerDrafts, loadSetups, loggerRows } = deps
  const { activeEntry, presetOffer, guidanceCard, loadSanity, effortPrompts, dayBodyweight } = deps
  const storeSet = useSetStoring(deps)

  const requirements = computed<SetRequirements>(() => ({
    trackingMode: loggerDrill.trackingMode.value,
    loadMode: loggerDrill.loadMode.value,
    weightedRound: loggerDrill.drill.value?.loadModifier === 'weighted',
  }))
  const canRegister = (draft: SetLoggerDraft | null) => canRegisterDraft(draft, requirements.value)

  function isLoadPossible({ values }: SetLoggerDraft): boolean {
    return isPossibleLoad(toLoadValue(values.weight, loadSetups.weightUnit.value), loggerDrill.loadModel.value)
  }

  /** False for a load that nobody can have lifted, which the lifter is told. */
  function acceptsLoad(draft = loggerRows.activeDraft.value): boolean {
    const isAccepted = !draft || isLoadPossible(draft)
    entryState.setLoggerMessage(isAccepted ? '' : translate('drill.setCorrectionInvalidValues'))
    return isAccepted
  }

  async function openField(field: DraftNumericField | 'rir'): Promise<boolean> {
    if (field === 'rir') return effortPrompts.askForEffort()
    await activeEntry.focusField(field)
    return false
  }

  async function askAboutLoad(question: LoadQuestion, changeValue: ChangeValue): Promise<boolean> {
    activeEntry.closeKeypad()
    const answer = await loadSanity.ask(question)
    return answer === 'change' ? changeValue(question.returnField) : answer === 'use anyway'
  }

  /** Asks for the first thing that the set lacks; null when it lacks nothing. False is no answer, and ends the logging. */
  function askNext(draft: SetLoggerDraft, changeValue: ChangeValue): Promise<boolean> | null {
    const missingField = firstMissingField(draft, requirements.value)
    if (missingField) return openField(missingField)
    if (!acceptsLoad(draft)) return changeValue(loggerDrill.loadField.value)

    const doubt = loadSanity.openQuestionAbout(draft)
    if (doubt) return askAboutLoad(doubt, changeValue)

    const asksForEffort = loggerDrill.supportsRir.value && !loggerDrill.isHistorical.value
    if (asksForEffort && draft.values.rir === null && draft.values.stopReason === null)
      return effortPrompts.askForEffort()

    return dayBodyweight.isMissing() ? dayBodyweight.settle() : null
  }

  function storeRow(row: SetLoggerRow, draft: SetLoggerDraft): Promise<boolean> {
    const assessment = guidanceCard.assessRegistration(row, draft)
    guidanceCard.forgetRecordNotice()
    return storeSet(draft.draftId, {
      onStored(payload) {
        guidanceCard.onSetRegistered(payload, assessment)
        loadSanity.reset()
        entryState.clearActiveDraft()
        activeEntry.closeKeypad()
      },
    })
  }

  /**
   * Logs the first open set: asks for what it lacks, one thing after another, and stores it. True when it was logged.
   * Without a question nothing is waited for, so that the deck draws its summary with the set already in it.
   */
  async function registerActiveSet(changeValue: ChangeValue = openField): Promise<boolean> {
    if (loggerRows.timedDraftId.value) return false
    let row: SetLoggerRow | null = loggerRows.activeRow.value
    while (row) {
      const draft = activeEntry.ensureRowDraft(row)
      if (!draft || isClockInUse(draft)) return false
      const question = askNext(draft, changeValue)
      if (!question) return storeRow(row, draft)
      if (!(await question)) return false

      // An answer may bring a new plan, to which the drafts move before the next render. Whoever has gone on to another
      // exercise, or signed out, has left the draft behind.
      await nextTick()
      row = loggerRows.visibleRows.value.find((open) => rowDraft(open)?.draftId === draft.draftId) ?? null
    }
    return false
  }

  /** Logs a draft of the set editor, whose load and RIR are not asked about. Null when it was logged, else what to tell. */
  async function registerEditorDraft(draft: SetLoggerDraft): Promise<string | null> {
    loggerDrafts.updateDraftValues(draft.draftId, draft.values)
    if (!canRegister(draft) || !isLoadPossible(draft)) return translate('drill.setCorrectionInvalidValues')
    if (loggerRows.editorDrafts.value[0]?.draftId !== draft.draftId) return translate('drill.setLoggerResolveDraft')

    entryState.clearLoggerMessage()
    guidanceCard.forgetRecordNotice()
    const isScorable = !dayBodyweight.isMissing() || (await dayBodyweight.settle())
    if (isScorable && (await storeSet(draft.draftId, { isFromEditor: true }))) return null
    return entryState.loggerMessage.value || translate('drill.setCorrectionInvalidValues')
  }

  async function advanceFromKeypad(): Promise<void> {
    const field = activeEntry.focusedField.value
    if (field === loggerDrill.loadField.value) return presetOffer.leaveLoadField(activeEntry.keypad.advanceField)
    const draft = field === 'repetitions' ? loggerRows.activeDraft.value : null
    const isLoadInDoubt = !!draft && !!loadSanity.openQuestionAbout(draft)?.notice.id
    // A past workout asks for no RIR, so the repetitions are the last thing to enter.
    const isComplete =
      loggerDrill.isHistorical.value && loggerDrill.trackingMode.value === 'weight_reps' && canRegister(draft)
    if (!isLoadInDoubt && !isComplete) return activeEntry.keypad.advanceField()
    activeEntry.closeKeypad()
    await registerActiveSet()
  }

  return { canRegister, acceptsLoad, registerActiveSet, registerEditorDraft, advanceFromKeypad }
}
