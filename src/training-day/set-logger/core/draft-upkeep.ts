import { isWarmupSet } from '@/domain/sets/rir-scale'
import { isDraftLogged } from '@/domain/sets/typed-set'
import { firstDayId } from '@/services/day-ids'
import type { SetLoggerContext } from '@/training-day/prescription/logger-context'
import { carryDraftsToRevision, type PlanChange } from '../drafts/carry-drafts'
import type { SetDraftController } from '../drafts/draft-controller'
import {
  confirmableDraftFields,
  type SetDraftValues,
  type SetLoggerState,
  type WeightNotation,
} from '../drafts/draft-types'
import { emptySetLoggerState, persistSetLoggerState, readSetLoggerState } from '../drafts/logger-state'
import { loggedSetsForContext } from '../rows/logger-rows'
import type { LoggerDrill } from './use-logger-drill'

export interface EarlierRevision extends PlanChange {
  controller: SetDraftController
  weightNotation: WeightNotation
}

/** The stored state, with a setup that exists and with what was typed under the exercise's earlier revision. */
export function openLoggerState(
  contextKey: string,
  { dayId, drillId }: SetLoggerContext,
  earlier: EarlierRevision | null,
  usableSetupId: (currentSetupId: string | null) => string | null,
): SetLoggerState {
  const stored = {
    ...(readSetLoggerState(contextKey) ?? emptySetLoggerState(contextKey, Date.now())),
    dayId: firstDayId(dayId),
    drillId,
  }
  const earlierState = earlier && { ...earlier.controller.getState(), weightNotation: earlier.weightNotation }
  const carried = earlierState ? carryDraftsToRevision(earlierState, stored, earlier) : stored
  const equipmentLoadSetupId = usableSetupId(carried.equipmentLoadSetupId)
  if (!earlier && equipmentLoadSetupId === stored.equipmentLoadSetupId) return stored

  const state = { ...carried, equipmentLoadSetupId, savedAt: Date.now() }
  // Left behind as well, the drafts would be there to log a second time when the earlier revision returns.
  if (persistSetLoggerState(state) && earlier)
    earlier.controller.discardDrafts(earlier.controller.getState().drafts.map(({ draftId }) => draftId))
  return state
}

/**
 * The drafts whose sets are logged: by another tab, or just before a crash that kept the draft from being removed.
 * A set under way may yet be taken back.
 */
export function listSpentDrafts(
  { drafts }: SetLoggerState,
  { day }: LoggerDrill,
  submittedDraftIds: ReadonlySet<string>,
): string[] {
  const sets = day.value?.exercises ?? []
  return drafts
    .filter((draft) => isDraftLogged(draft, sets) && !submittedDraftIds.has(draft.draftId))
    .map(({ draftId }) => draftId)
}

export function doneWorkSetCount({ day, context }: LoggerDrill): number {
  const sets = context.value ? loggedSetsForContext(day.value?.exercises ?? [], context.value) : []
  return sets.filter((set) => !isWarmupSet(set)).length
}

/** Brings the drafts in step with the day's sets. */
export function alignDraftsWithDay(
  controller: SetDraftController,
  loggerDrill: LoggerDrill,
  submittedDraftIds: ReadonlySet<string>,
): void {
  const { day, context, isHistorical } = loggerDrill
  if (!day.value || !context.value) return
  const { exercises } = day.value
  const spent = listSpentDrafts(controller.getState(), loggerDrill, submittedDraftIds)
  for (const draftId of spent) controller.discardDraft(draftId)
  if (isHistorical.value) controller.settleClocks()
  // An old workout is a summary until its sets are read, and would get an empty row below them.
  if (isHistorical.value && day.value.detailLoaded)
    controller.initializeRegistration(loggedSetsForContext(exercises, context.value).length > 0)
}

/** Writes those of the values that differ from the draft's. */
export function writeChangedValues(controller: SetDraftController, draftId: string, values: SetDraftValues): void {
  const stored = controller.findDraft(draftId)
  if (!stored) return
  for (const field of confirmableDraftFields) {
    if (JSON.stringify(values[field]) !== JSON.stringify(stored.values[field]))
      controller.updateField(draftId, field, values[field])
  }
}
