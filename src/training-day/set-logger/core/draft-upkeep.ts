import { carryDraftsToRevision, type PlanChange } from '../drafts/carry-drafts'
import type { SetDraftController } from '../drafts/draft-controller'
import { confirmableDraftFields, type SetDraftValues, type SetLoggerState } from '../drafts/draft-types'
import { isDraftLogged } from '../drafts/draft-values'
import { emptySetLoggerState, persistSetLoggerState, readSetLoggerState } from '../drafts/logger-state'
import { loggedSetsForContext } from '../rows/logger-rows'
import type { LoggerDrill } from './use-logger-drill'

export interface EarlierRevision extends PlanChange {
  controller: SetDraftController
}

/** The stored state, with a setup that exists and with what was typed under the exercise's earlier revision. */
export function openLoggerState(
  contextKey: string,
  earlier: EarlierRevision | null,
  usableSetupId: (currentSetupId: string | null) => string | null,
): SetLoggerState {
  const stored = readSetLoggerState(contextKey) ?? emptySetLoggerState(contextKey, Date.now())
  const carried = earlier ? carryDraftsToRevision(earlier.controller.getState(), stored, earlier) : stored
  const equipmentLoadSetupId = usableSetupId(carried.equipmentLoadSetupId)
  if (!earlier && equipmentLoadSetupId === stored.equipmentLoadSetupId) return stored

  const state = { ...carried, equipmentLoadSetupId, savedAt: Date.now() }
  // Left behind as well, the drafts would be there to log a second time when the earlier revision returns.
  if (persistSetLoggerState(state) && earlier)
    earlier.controller.discardDrafts(earlier.controller.getState().drafts.map(({ draftId }) => draftId))
  return state
}

/** Brings the drafts in step with the day's sets. */
export function alignDraftsWithDay(
  controller: SetDraftController,
  { day, context, isHistorical }: LoggerDrill,
  submittedDraftIds: ReadonlySet<string>,
): void {
  if (!day.value || !context.value) return
  const { exercises } = day.value
  // A crash between logging a set and removing its draft leaves both. A set under way may yet be taken back.
  const spent = controller
    .getState()
    .drafts.filter((draft) => isDraftLogged(draft, exercises) && !submittedDraftIds.has(draft.draftId))
  for (const { draftId } of spent) controller.discardDraft(draftId)
  // An old workout is a summary until its sets are read, and would get an empty row below them.
  if (isHistorical.value && day.value.detailLoaded)
    controller.initializeRegistration(loggedSetsForContext(exercises, context.value).length > 0)
}

/** Writes those of the values that differ from the draft's. False when there is no such draft. */
export function writeChangedValues(controller: SetDraftController, draftId: string, values: SetDraftValues): boolean {
  const stored = controller.findDraft(draftId)
  if (!stored) return false
  for (const field of confirmableDraftFields) {
    if (JSON.stringify(values[field]) !== JSON.stringify(stored.values[field]))
      controller.updateField(draftId, field, values[field])
  }
  return true
}
