import { clamp } from '@/domain/basics/numbers'
import { isClockInUse } from '@/domain/sets/typed-set'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetDraftController } from '../drafts/draft-controller'
import type { DraftField, SetDraftValues } from '../drafts/draft-types'
import { isDraftTimerRunning, maxDurationSeconds } from '../drafts/draft-values'
import type { LoadSetups } from '../equipment/use-load-setups'
import { rowDraft } from '../rows/logger-rows'
import type { ActiveEntry } from './use-active-entry'

export interface CardEntryDeps {
  entryState: EntryState
  loggerDrafts: LoggerDrafts
  loadSetups: LoadSetups
  loggerRows: LoggerRows
  activeEntry: ActiveEntry
}

/** What the deck calls to fill in its card. False is a refusal. */
export function createCardEntry({ entryState, loggerDrafts, loadSetups, loggerRows, activeEntry }: CardEntryDeps) {
  // A change of the plan leaves no draft active, while the deck stays on its card and its clock runs on.
  const cardDraft = () => loggerRows.activeDraft.value ?? rowDraft(loggerRows.activeRow.value)

  function changeClock(change: (controller: SetDraftController) => void): boolean {
    const controller = loggerDrafts.getController()
    if (!controller) return false
    change(controller)
    return true
  }

  return {
    ensureActiveDraft(): boolean {
      if (loadSetups.machineSetupMissing.value) return false
      if (activeEntry.activateActiveRow()) return true
      if (loggerRows.suggestionsActive.value || !activeEntry.addManualDraft()) return false
      entryState.clearLoggerMessage()
      return true
    },

    updateActiveField<Field extends DraftField>(field: Field, value: SetDraftValues[Field]): void {
      if (loggerRows.activeDraft.value ?? activeEntry.activateActiveRow()) activeEntry.setActiveDraftField(field, value)
    },

    /** With a limit, the clock is a countdown. */
    startDurationTimer(limitSeconds: number | null): boolean {
      const draftId = (loggerRows.activeDraft.value ?? activeEntry.activateActiveRow())?.draftId
      if (!draftId || (loggerRows.timedDraftId.value ?? draftId) !== draftId) return false
      return changeClock((controller) => controller.startDurationTimer(draftId, Date.now(), limitSeconds))
    },

    pauseDurationTimer(seconds: number): boolean {
      const draft = cardDraft()
      if (!draft || !isDraftTimerRunning(draft)) return false
      return changeClock((controller) => controller.pauseDurationTimer(draft.draftId, seconds))
    },

    finishDurationTimer(seconds: number): boolean {
      const draft = cardDraft()
      if (!draft || !isClockInUse(draft)) return false
      const total = clamp(Math.floor(seconds), 0, maxDurationSeconds)
      return changeClock((controller) =>
        controller.finishDurationTimer(draft.draftId, Math.floor(total / 60), total % 60),
      )
    },
  }
}
