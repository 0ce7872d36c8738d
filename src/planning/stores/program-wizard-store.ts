import { defineStore } from 'pinia'
import { shallowReactive, toRefs } from 'vue'
import { toAscendingIds, withIdAdded } from '@/domain/basics/id-lists'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { GeneratedProgramSession } from '@/domain/plans/program-types'
import { onAccountBoundary } from '@/services/account/account-generation'
import { loadLocalCacheJson } from '@/services/cache/local-cache'
import { useLanguageStore } from '@/services/language/language-store'
import {
  createProgramWizardDraft,
  isStoredProgramDraft,
  type ProgramSelectorIntent,
  type ProgramWizardAnswers,
  type ProgramWizardDraft,
  toStoredProgramDraft,
} from '../drafts/program-draft'
import {
  type DraftExerciseContext,
  isProgramDrill,
  programNeedsCalibration,
  withDrillReplaced,
  withDrillsAdded,
} from '../drafts/program-draft-sessions'
import { createKeptDraft } from './kept-draft'

type IntentDetails = Omit<ProgramSelectorIntent, 'mode' | 'sessionKey' | 'drillId'>
type SelectorState = Pick<ProgramWizardDraft, 'selectorIntent' | 'batchSelectedDrillIds'>

const draftCacheKey = 'program-edit'

function initialDraft(): ProgramWizardDraft {
  return { ...createProgramWizardDraft(), selectorIntent: null, batchSelectedDrillIds: [] }
}

function restoreDraft(): ProgramWizardDraft {
  const stored = loadLocalCacheJson(draftCacheKey)
  return { ...initialDraft(), ...(isStoredProgramDraft(stored) && stored) }
}

/**
 * Holds the program wizard's draft while the user is away in the drill selector or elsewhere, and across a restart: a
 * phone throws the app out whenever it needs the memory.
 */
export const useProgramWizardStore = defineStore('programWizard', () => {
  // Shallow: every change replaces a field, and readers get plain records.
  const draft = shallowReactive(restoreDraft())
  const kept = createKeptDraft(draft, {
    cacheKey: draftCacheKey,
    logTag: 'programWizard',
    toStored: toStoredProgramDraft,
  })

  function syncDraft(fields: Partial<ProgramWizardDraft>) {
    Object.assign(draft, plainCopy(fields))
    kept.noteChange()
  }

  function setSelector(state: Partial<SelectorState>) {
    Object.assign(draft, plainCopy(state))
  }

  function reset() {
    syncDraft(initialDraft())
    kept.markUnchanged()
  }
  onAccountBoundary(reset)

  function startEditing(answers: ProgramWizardAnswers) {
    syncDraft(answers)
    kept.markUnchanged()
  }

  /** Call with the version of the draft's program, whenever it is another. */
  function dropOutdatedChanges(currentVersion: string) {
    if (kept.isOutdated(currentVersion)) reset()
  }

  function openSelectorForReplace(sessionKey: string, drillId: number, details: IntentDetails = {}) {
    setSelector({ selectorIntent: { ...details, mode: 'replace', sessionKey, drillId }, batchSelectedDrillIds: [] })
  }

  function openSelectorForAdd(sessionKey: string, details: IntentDetails = {}) {
    setSelector({ selectorIntent: { ...details, mode: 'add', sessionKey, drillId: null }, batchSelectedDrillIds: [] })
  }

  function clearSelectorIntent() {
    setSelector({ selectorIntent: null, batchSelectedDrillIds: [] })
  }

  function restoreSelectorIntent(selectorIntent: ProgramSelectorIntent) {
    setSelector({ selectorIntent })
  }

  function setBatchSelectedDrillIds(ids: readonly (number | string)[]) {
    draft.batchSelectedDrillIds = toAscendingIds(ids)
  }

  function selectBatchDrillId(id: number) {
    draft.batchSelectedDrillIds = withIdAdded(draft.batchSelectedDrillIds, id)
  }

  /** Only the edited workout becomes a new record, so that what is worked out from the others still holds. */
  function editSession(sessionKey: string, edit: (session: GeneratedProgramSession) => GeneratedProgramSession) {
    const { preview } = draft
    const session = preview?.sessions.find((candidate) => candidate.sessionKey === sessionKey)
    const edited = session && edit(session)
    if (!preview || !edited || edited === session) return
    const { isUnchanged: _, ...changed } = plainCopy(edited)
    const sessions = preview.sessions.map((other) => (other === session ? changed : other))
    const calibrationRequired = programNeedsCalibration({ sessions }, draft.hiddenExerciseSectionKeys)
    Object.assign(draft, { preview: { ...preview, sessions, calibrationRequired }, previewTouched: true })
    kept.noteChange()
  }

  function applyPick(
    sessionKey: string,
    edit: (session: GeneratedProgramSession, context: DraftExerciseContext) => GeneratedProgramSession,
  ) {
    const context = { objective: draft.objective, drillLanguage: useLanguageStore().drillLanguage }
    editSession(sessionKey, (session) => edit(session, context))
    clearSelectorIntent()
  }

  /** The drill is to replace one of a workout that has it in another place already. */
  function wouldRepeatDrill(drillId: number): boolean {
    const { preview, selectorIntent: intent } = draft
    if (intent?.mode !== 'replace' || drillId === intent.drillId) return false
    const session = preview?.sessions.find(({ sessionKey }) => sessionKey === intent.sessionKey)
    return session?.exercises.some((exercise) => exercise.drillId === drillId) === true
  }

  function applySelectedDrill(drill: DrillRecord) {
    const { preview, selectorIntent: intent } = draft
    if (!isProgramDrill(drill) || !preview || !intent || wouldRepeatDrill(drill.id)) return
    applyPick(intent.sessionKey, (session, context) => {
      if (intent.mode === 'replace') return withDrillReplaced(session, intent.drillId, drill, context)
      const isThere = session.exercises.some(({ drillId }) => drillId === drill.id)
      return isThere ? session : withDrillsAdded(session, [drill], true, context)
    })
  }

  function applySelectedDrills(drills: readonly DrillRecord[]) {
    const { preview, selectorIntent: intent } = draft
    if (!drills.every(isProgramDrill) || !preview || intent?.mode !== 'add') return
    applyPick(intent.sessionKey, (session, context) =>
      withDrillsAdded(session, drills, intent.preserveExisting === true, context),
    )
  }

  return {
    ...toRefs(draft),
    syncDraft,
    reset,
    startEditing,
    acceptRestoredChanges: kept.acceptRestoredChanges,
    dropOutdatedChanges,
    editSession,
    openSelectorForReplace,
    openSelectorForAdd,
    clearSelectorIntent,
    restoreSelectorIntent,
    setBatchSelectedDrillIds,
    selectBatchDrillId,
    wouldRepeatDrill,
    applySelectedDrill,
    applySelectedDrills,
  }
})
