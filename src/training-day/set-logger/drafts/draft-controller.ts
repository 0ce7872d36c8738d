import { setIdOf } from '@/domain/sets/typed-set'
import { randomBase36 } from '@/services/api/client-ids'
import type { DraftRegistrationResult, SetAddPayload, SetPayloadResult } from '../payloads/payload-types'
import { createDraftStore, type DraftStore, type DraftStoreDeps } from './draft-store'
import type { DraftNumericField, SetDraftValues, SetLoggerDraft, SuggestionKind } from './draft-types'
import { copyDraftValues, emptyDraftValues, findSuggestionDraft, withDraftFields } from './draft-values'
import { createPlanOperations } from './plan-operations'
import { createValueOperations } from './value-operations'

export type SetDraftController = ReturnType<typeof createSetDraftController>

function createListOperations(store: DraftStore) {
  const manualDraft = (values: Partial<SetDraftValues> = {}) => withDraftFields(store.newDraft('manual', null), values)

  return {
    ensureSuggestionDraft(kind: SuggestionKind, setNumber: number): SetLoggerDraft {
      return (
        findSuggestionDraft(store.getState().drafts, kind, setNumber) ?? store.append(store.newDraft(kind, setNumber))
      )
    },

    addManualDraft(values?: Partial<Pick<SetDraftValues, DraftNumericField>>): SetLoggerDraft {
      return store.append(manualDraft(values))
    },

    /** A new row of the set editor. */
    addRegistrationDraft(values: SetDraftValues = emptyDraftValues(), editorOnly = false): SetLoggerDraft {
      const draft = { ...manualDraft(copyDraftValues(values)), ...(editorOnly && { editorOnly }) }
      return store.append(draft, { registrationInitialized: true })
    },

    /** A past workout's exercise opens with one empty row, but only the first time. */
    initializeRegistration(hasLoggedSets: boolean): void {
      const { registrationInitialized, drafts } = store.getState()
      if (registrationInitialized) return
      const needsRow = !hasLoggedSets && drafts.length === 0
      store.commit({ registrationInitialized: true, ...(needsRow && { drafts: [manualDraft()] }) })
    },

    discardDraft(draftId: string): void {
      store.commit(store.without((draft) => draft.draftId === draftId))
    },

    /** False, with the drafts kept, when the change could not be stored. */
    discardDrafts(draftIds: readonly string[]): boolean {
      const isNamed = (draft: SetLoggerDraft) => draftIds.includes(draft.draftId)
      return !store.getState().drafts.some(isNamed) || store.commitIfStored(store.without(isNamed))
    },
  }
}

/** Owns the state of one logger context. `drafts` stays the same list as long as no change touches drafts. */
export function createSetDraftController(deps: DraftStoreDeps) {
  const store = createDraftStore(deps)
  const list = createListOperations(store)
  const openingId = randomBase36().slice(0, 8)

  /** The draft goes only once the training log has taken the set. `build` gets it with the set's id, and `submit` gives nothing when the log refuses. */
  async function registerDraft(
    draftId: string,
    build: (draft: SetLoggerDraft, registeredAt: string) => SetPayloadResult<SetAddPayload>,
    submit: (payload: SetAddPayload) => Promise<unknown>,
  ): Promise<DraftRegistrationResult> {
    const draft = store.findDraft(draftId)
    if (!draft) return { status: 'empty' }
    const built = build({ ...draft, draftId: setIdOf(draftId, openingId) }, store.now().iso)
    if (!built.ok) return { status: 'invalid' }

    const { payload } = built
    if (!(await submit(payload))) return { status: 'journal_rejected', payload }
    list.discardDraft(draftId)
    return { status: 'accepted', payload }
  }

  return {
    getState: store.getState,
    findDraft: store.findDraft,
    ...list,
    ...createValueOperations(store),
    ...createPlanOperations(store),
    registerDraft,
  }
}
