import { distinct } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { DraftStore } from './draft-store'
import type { CarriedSet, SetLoggerDraft } from './draft-types'
import { draftHasInput, isWarmupDraft, withDraftFields } from './draft-values'

const workNumberOf = (draft: SetLoggerDraft) => (draft.suggestionKind === 'work' ? (draft.suggestionOrdinal ?? 0) : 0)

function asNextWorkSets(drafts: readonly SetLoggerDraft[], completedWorkSetCount: number): SetLoggerDraft[] {
  let suggestionOrdinal = completedWorkSetCount
  return drafts.map((draft) => {
    if (draft.editorOnly || isWarmupDraft(draft)) return draft
    suggestionOrdinal += 1
    return { ...draft, suggestionKind: 'work', suggestionOrdinal }
  })
}

/** The controller's operations on which sets are suggested. Those that answer true or false say whether it was stored. */
export function createPlanOperations(store: DraftStore) {
  return {
    setGuidanceEnabled(suggestionsEnabled: boolean): void {
      if (store.getState().suggestionsEnabled !== suggestionsEnabled) store.commit({ suggestionsEnabled })
    },

    extendSuggestions(workSetCount: number): boolean {
      const workSetCountOverride = Number.isFinite(workSetCount) ? Math.max(0, Math.floor(workSetCount)) : 0
      return store.commitIfStored({ suggestionsEnabled: true, workSetCountOverride })
    },

    /** Sets that were begun with another variant take the place of what was begun here, as the next ones of the plan. */
    takeOverSets(sets: readonly CarriedSet[], completedWorkSetCount: number): void {
      const drafts = sets.map(({ isWarmup, values }, index) =>
        withDraftFields(isWarmup ? store.newDraft('warmup', index + 1) : store.newDraft('manual', null), values),
      )
      store.commit({
        drafts: asNextWorkSets(drafts, completedWorkSetCount),
        requiredRirFlow: null,
        hiddenWarmupSuggestionIds: [],
        workSetCountOverride: null,
        suggestionsEnabled: false,
      })
    },

    /** The sets that the lifter has begun stay, as the next ones of the plan. */
    replaceUnregisteredWithSuggestions(workSetCountOverride: number | null = null, completedWorkSetCount = 0): boolean {
      const begun = store.without((draft) => !draftHasInput(draft))
      return store.commitIfStored({
        ...begun,
        drafts: asNextWorkSets(begun.drafts, completedWorkSetCount),
        hiddenWarmupSuggestionIds: [],
        workSetCountOverride,
        suggestionsEnabled: true,
      })
    },

    /** One work set fewer: the drafts of the later sets move up. */
    removeWorkRow(setNumber: number, plannedCount: number, minimumCount: number): void {
      if (!isPositiveSafeInteger(setNumber)) return
      const count = Math.max(minimumCount, Math.floor(store.getState().workSetCountOverride ?? plannedCount) - 1)
      const rest = store.without((draft) => workNumberOf(draft) === setNumber)
      const drafts = rest.drafts
        .map((draft) =>
          workNumberOf(draft) > setNumber ? { ...draft, suggestionOrdinal: workNumberOf(draft) - 1 } : draft,
        )
        .filter((draft) => workNumberOf(draft) <= count)
      store.commit({ ...rest, drafts, workSetCountOverride: count })
    },

    /** A warm-up with something entered is not hidden before its draft is discarded. */
    hideWarmupSuggestion(suggestionId: string | null, setNumber: number): 'changed' | 'requires_draft_resolution' {
      if (!suggestionId) return 'changed'
      const { drafts, hiddenWarmupSuggestionIds } = store.getState()
      const isOfStep = (draft: SetLoggerDraft) =>
        draft.suggestionKind === 'warmup' && draft.suggestionOrdinal === setNumber
      if (drafts.filter(isOfStep).some(draftHasInput)) return 'requires_draft_resolution'
      store.commit({
        ...store.without(isOfStep),
        hiddenWarmupSuggestionIds: distinct([...hiddenWarmupSuggestionIds, suggestionId]),
      })
      return 'changed'
    },
  }
}
