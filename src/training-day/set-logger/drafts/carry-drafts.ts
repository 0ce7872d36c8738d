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

export interface PlanChange {
  /** An added weight whose field is gone is dropped, since it would be logged unseen. */
  showsAddonWeight: boolean
  /** The lifter's own number of sets gives way only to a plan that asks for another number than before. */
  keepsSetCount: boolean
}

/** The state of a re-planned exercise with what the lifter had entered under the earlier plan. */
export function carryDraftsToRevision(
  earlier: SetLoggerState,
  next: SetLoggerState,
  { showsAddonWeight, keepsSetCount }: PlanChange,
): SetLoggerState {
  const earlierDrafts = earlier.drafts.map((draft) =>
    showsAddonWeight ? draft : withDraftField(draft, 'addonWeight', null),
  )
  // With storage full, a set that was carried stays behind as well, and the lifter has gone on with the other copy.
  const isOutdated = ({ draftId, updatedAt }: SetLoggerDraft) =>
    next.drafts.some((draft) => draft.draftId === draftId && draft.updatedAt > updatedAt)
  const carried = earlierDrafts.filter((draft) => draftHasInput(draft) && !isOutdated(draft))
  // Weights are bare numbers, so their setup and notation go with the side that has something typed.
  const [first, second] = carried.length === 0 && next.drafts.some(draftHasInput) ? [next, earlier] : [earlier, next]
  const drafts = [...carried, ...next.drafts.flatMap((draft) => makeRoom(draft, carried))]
  // In free training nothing would take the place of the empty set that is open.
  const losesOpenSet = drafts.length === 0 && !earlier.suggestionsEnabled
  return {
    ...next,
    equipmentLoadSetupId: first.equipmentLoadSetupId ?? second.equipmentLoadSetupId,
    workSetCountOverride: (keepsSetCount ? earlier.workSetCountOverride : null) ?? next.workSetCountOverride,
    drafts: losesOpenSet ? earlierDrafts : drafts,
    weightNotation: first.weightNotation,
  }
}
