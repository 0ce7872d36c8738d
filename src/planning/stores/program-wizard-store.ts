import { defineStore } from 'pinia'
import { shallowReactive, toRefs } from 'vue'
import { toAscendingIds, withIdAdded } from '@/domain/basics/id-lists'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { GeneratedProgram, GeneratedProgramSession } from '@/domain/plans/program-types'
import { onAccountBoundary } from '@/services/account/account-generation'
import { useLanguageStore } from '@/services/language/language-store'
import { createProgramWizardDraft, type ProgramSelectorIntent, type ProgramWizardDraft } from '../drafts/program-draft'
import {
  type DraftExerciseContext,
  isStrengthDrill,
  programNeedsCalibration,
  withDrillReplaced,
  withDrillsAdded,
} from '../drafts/program-draft-sessions'

type IntentDetails = Omit<ProgramSelectorIntent, 'mode' | 'sessionKey' | 'drillId'>

function initialDraft(): ProgramWizardDraft {
  return { ...createProgramWizardDraft(), selectorIntent: null, batchSelectedDrillIds: [] }
}

/** Holds the program wizard's draft, in memory, while the user is away in the drill selector or elsewhere. */
export const useProgramWizardStore = defineStore('programWizard', () => {
  // Shallow: every change replaces a field, and readers get plain records.
  const draft = shallowReactive(initialDraft())

  function syncDraft(fields: Partial<ProgramWizardDraft>) {
    Object.assign(draft, plainCopy(fields))
  }

  function reset() {
    syncDraft(initialDraft())
  }
  onAccountBoundary(reset)

  function openSelectorForReplace(sessionKey: string, drillId: number, details: IntentDetails = {}) {
    syncDraft({ selectorIntent: { ...details, mode: 'replace', sessionKey, drillId }, batchSelectedDrillIds: [] })
  }

  function openSelectorForAdd(sessionKey: string, details: IntentDetails = {}) {
    syncDraft({ selectorIntent: { ...details, mode: 'add', sessionKey, drillId: null }, batchSelectedDrillIds: [] })
  }

  function clearSelectorIntent() {
    syncDraft({ selectorIntent: null, batchSelectedDrillIds: [] })
  }

  function restoreSelectorIntent(selectorIntent: ProgramSelectorIntent) {
    syncDraft({ selectorIntent })
  }

  function setBatchSelectedDrillIds(ids: readonly (number | string)[]) {
    draft.batchSelectedDrillIds = toAscendingIds(ids)
  }

  function selectBatchDrillId(id: number) {
    draft.batchSelectedDrillIds = withIdAdded(draft.batchSelectedDrillIds, id)
  }

  function applyToSession(
    preview: GeneratedProgram,
    sessionKey: string,
    edit: (session: GeneratedProgramSession, context: DraftExerciseContext) => GeneratedProgramSession,
  ) {
    const context = { objective: draft.objective, drillLanguage: useLanguageStore().drillLanguage }
    const sessions = preview.sessions.map((session) =>
      session.sessionKey === sessionKey ? edit(session, context) : session,
    )
    const calibrationRequired = programNeedsCalibration({ sessions }, draft.hiddenExerciseSectionKeys)
    syncDraft({ preview: { ...preview, sessions, calibrationRequired } })
    clearSelectorIntent()
  }

  function applySelectedDrill(drill: DrillRecord) {
    const { preview, selectorIntent: intent } = draft
    if (!isStrengthDrill(drill) || !preview || !intent) return
    applyToSession(preview, intent.sessionKey, (session, context) => {
      if (intent.mode === 'replace') return withDrillReplaced(session, intent.drillId, drill, context)
      const isThere = session.exercises.some(({ drillId }) => drillId === drill.id)
      return isThere ? session : withDrillsAdded(session, [drill], true, context)
    })
  }

  function applySelectedDrills(drills: readonly DrillRecord[]) {
    const { preview, selectorIntent: intent } = draft
    if (!drills.every(isStrengthDrill) || !preview || intent?.mode !== 'add') return
    applyToSession(preview, intent.sessionKey, (session, context) =>
      withDrillsAdded(session, drills, intent.preserveExisting === true, context),
    )
  }

  return {
    ...toRefs(draft),
    syncDraft,
    reset,
    openSelectorForReplace,
    openSelectorForAdd,
    clearSelectorIntent,
    restoreSelectorIntent,
    setBatchSelectedDrillIds,
    selectBatchDrillId,
    applySelectedDrill,
    applySelectedDrills,
  }
})
