import type { SetLoggerDraft, SetLoggerState } from './draft-types'
import { emptyDraftValues } from './draft-values'

export interface DraftStoreDeps {
  initialState: SetLoggerState
  createDraftId(): string
  now(): { epochMs: number; iso: string }
  /** Whether the state was written. */
  persistState(state: SetLoggerState): boolean
  /** Shows the state, which has changed. */
  publishState(state: SetLoggerState): void
}

export type StateChange = Partial<Omit<SetLoggerState, 'schemaVersion' | 'contextKey' | 'savedAt'>>

export type DraftStore = ReturnType<typeof createDraftStore>

/** Holds the current snapshot for the controller's operations, and the two ways of changing it. */
export function createDraftStore({ initialState, createDraftId, now, persistState, publishState }: DraftStoreDeps) {
  let state = initialState

  const changed = (change: StateChange): SetLoggerState => ({ ...state, ...change, savedAt: now().epochMs })

  /** What is typed stays in memory when the write fails; the next write stores it. */
  function commit(change: StateChange): void {
    state = changed(change)
    publishState(state)
    persistState(state)
  }

  /** For a change that throws something away: it happens only once it is stored. */
  function commitIfStored(change: StateChange): boolean {
    const candidate = changed(change)
    if (!persistState(candidate)) return false
    state = candidate
    publishState(state)
    return true
  }

  function newDraft(
    suggestionKind: SetLoggerDraft['suggestionKind'],
    suggestionOrdinal: number | null,
  ): SetLoggerDraft {
    const { iso } = now()
    return {
      draftId: createDraftId(),
      suggestionKind,
      suggestionOrdinal,
      values: emptyDraftValues(),
      confirmedFields: new Set(),
      createdAt: iso,
      updatedAt: iso,
    }
  }

  function append(draft: SetLoggerDraft, change: StateChange = {}): SetLoggerDraft {
    commit({ ...change, drafts: [...state.drafts, draft] })
    return draft
  }

  const findDraft = (id: string) => state.drafts.find((draft) => draft.draftId === id) ?? null

  function updateDraft(id: string, update: (draft: SetLoggerDraft) => SetLoggerDraft): void {
    const current = findDraft(id)
    if (!current) return
    const updated = { ...update(current), updatedAt: now().iso }
    commit({ drafts: state.drafts.map((draft) => (draft === current ? updated : draft)) })
  }

  /** The change that drops the matching drafts, and the follow-up of one of them. */
  function without(matches: (draft: SetLoggerDraft) => boolean) {
    const { drafts, requiredRirFlow } = state
    const losesItsDraft = drafts.some((draft) => draft.draftId === requiredRirFlow?.draftId && matches(draft))
    return {
      drafts: drafts.filter((draft) => !matches(draft)),
      requiredRirFlow: losesItsDraft ? null : requiredRirFlow,
    }
  }

  return { getState: () => state, now, commit, commitIfStored, newDraft, append, findDraft, updateDraft, without }
}
