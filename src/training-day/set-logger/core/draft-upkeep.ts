import { isDraftLogged } from '@/domain/sets/typed-set'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import { firstDayId } from '@/services/day-ids'
import type { SetLoggerContext } from '@/training-day/prescription/logger-context'
import { typedSetKeysOf } from '@/training-log/store/typed-sets'
import { carryDraftsToRevision, type PlanChange } from '../drafts/carry-drafts'
import type { SetDraftController } from '../drafts/draft-controller'
import { confirmableDraftFields, type SetDraftValues, type SetLoggerState } from '../drafts/draft-types'
import { emptySetLoggerState, persistSetLoggerState, readSetLoggerState } from '../drafts/logger-state'
import { loggedSetsForContext } from '../rows/logger-rows'
import type { LoggerDrill } from './use-logger-drill'

/** What was typed for the exercise before its plan changed. */
export interface EarlierRevision extends PlanChange {
  state: SetLoggerState
  removeDrafts(): void
}

/** Those that were left behind while no logger of the exercise was open. */
export function storedEarlierRevisions(
  { day, context, contextKey, showsAddonWeight }: LoggerDrill,
  plannedSetCount: number | undefined,
): EarlierRevision[] {
  if (!day.value || day.value.closedAt || !context.value) return []
  return typedSetKeysOf(day.value, context.value.drillId)
    .filter((key) => key !== contextKey.value)
    .flatMap((key) => readSetLoggerState(key, { readOnly: true }) ?? [])
    .map((state) => ({
      state,
      showsAddonWeight: showsAddonWeight.value,
      keepsSetCount: state.plannedWorkSetCount === plannedSetCount,
      removeDrafts: () => void persistSetLoggerState({ ...state, drafts: [] }),
    }))
}

/** The stored state, with a setup that exists and with what was typed under the exercise's earlier revisions. */
export function openLoggerState(
  contextKey: string,
  { dayId, drillId }: SetLoggerContext,
  earlier: readonly EarlierRevision[],
  usableSetupId: (currentSetupId: string | null) => string | null,
): SetLoggerState {
  const stored: SetLoggerState = {
    ...(readSetLoggerState(contextKey) ?? emptySetLoggerState(contextKey, Date.now())),
    dayId: firstDayId(dayId),
    drillId,
  }
  const carried = earlier.reduce((state, revision) => carryDraftsToRevision(revision.state, state, revision), stored)
  const equipmentLoadSetupId = usableSetupId(carried.equipmentLoadSetupId)
  if (earlier.length === 0 && equipmentLoadSetupId === stored.equipmentLoadSetupId) return stored

  const state = { ...carried, equipmentLoadSetupId, savedAt: Date.now() }
  // Left behind as well, the drafts would be there to log a second time when the earlier revision returns.
  if (persistSetLoggerState(state)) for (const revision of earlier) revision.removeDrafts()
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
  return listWorkOfPlan(sets).length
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
