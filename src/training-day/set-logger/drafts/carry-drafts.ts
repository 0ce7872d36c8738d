import type { SetLoggerDraft, SetLoggerState } from './draft-types'
import { draftHasInput, findSuggestionDraft, withDraftField } from './draft-values'

/** Two drafts can't fill one step, so the one left there earlier becomes a set of its own if it holds anything. */
function makeRoom(stored: SetLoggerDraft, carried: readonly SetLoggerDraft[]): SetLoggerDraft[] {
  const { draftId, suggestionKind, suggestionOrdinal } = stored
  if (carried.some((draft) => draft.draftId === draftId)) return []
  const isTaken = suggestionKind !== 'manual' && findSuggestionDraft(carried, suggestionKind, suggestionOrdinal ?? 0)
  if (!isTaken) return [stored]
  return draftHasInput(stored) ? [{ ...stored, suggestionKind: 'manual', suggestionOrdinal: null }] : []
}

/**
 * The state of a re-planned exercise with what the lifter had entered under the earlier plan. An added weight
 * whose field is gone is dropped, since it would be logged unseen.
 */
export function carryDraftsToRevision(
  earlier: SetLoggerState,
  next: SetLoggerState,
  showsAddonWeight: boolean,
): SetLoggerState {
  const carried = earlier.drafts
    .map((draft) => (showsAddonWeight ? draft : withDraftField(draft, 'addonWeight', null)))
    .filter(draftHasInput)
  return {
    ...next,
    equipmentLoadSetupId: earlier.equipmentLoadSetupId ?? next.equipmentLoadSetupId,
    drafts: [...carried, ...next.drafts.flatMap((draft) => makeRoom(draft, carried))],
  }
}
