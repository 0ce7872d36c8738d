import { computed, ref, watch } from 'vue'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { resolveAllowedWorkSteps } from '@/planning/prescription/allowed-work-steps'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import type { DeckRecord } from '../core/use-deck-record'
import type { EntryState } from '../core/use-entry-state'
import { useGuidanceModeSwitch } from '../core/use-guidance-mode-switch'
import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import { maxWorkSetTarget } from '../core/view-state'
import type { SetupControls, WorkSetStep } from '../goals/setup-controls'
import type { ActiveEntry } from './use-active-entry'

export interface WorkSetCountDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loggerDrafts: LoggerDrafts
  loggerRows: LoggerRows
  activeEntry: ActiveEntry
  deckRecord: DeckRecord
}

/**
 * The number of work sets to go on with when more are asked for; null when safety allows no more than now.
 * Only a plan that is already cut back for an injury is granted in part.
 */
export function grantedWorkSetCount(
  prescription: ExercisePrescription,
  requested: number,
  current: number,
): number | null {
  const { allowedWorkSetCount } = resolveAllowedWorkSteps({ prescription, requestedWorkSetCount: requested })
  if (prescription.safety.state !== 'reload_adjusted') return allowedWorkSetCount < requested ? null : requested
  return allowedWorkSetCount > current ? allowedWorkSetCount : null
}

function extendSuggestionsTo({ loggerDrafts }: WorkSetCountDeps, count: number): boolean {
  return loggerDrafts.getController()?.extendSuggestions(count) ?? false
}

/** Without a prescription it is the deck that keeps the number. */
function storeSuggestedTarget(deps: WorkSetCountDeps, count: number): boolean {
  if (deps.loggerRows.prescriptionInUse.value) return extendSuggestionsTo(deps, count)
  return deps.deckRecord.setFreeWorkSetTarget(count)
}

function useModeSwitch(deps: WorkSetCountDeps) {
  const { loggerDrill, entryState, loggerDrafts, loggerRows, activeEntry, deckRecord } = deps
  const { guidanceMode } = loggerRows
  const notifications = useNotificationStore()

  const modeSwitch = useGuidanceModeSwitch({
    contextKey: () => loggerDrill.contextKey.value,
    state: () => loggerRows.stateView.value,
    controller: loggerDrafts.getController,
    mode: () => guidanceMode.mode.value,
    editable: () => guidanceMode.editable.value && !guidanceMode.saving.value,
    completedWorkSetCount: () => loggerRows.completedWorkSets.value,
    setMode: guidanceMode.setMode,
    workSetCount: {
      get: (mode: TrainingMode) =>
        mode === 'free' ? deckRecord.freeWorkSetTarget.value : loggerRows.workSetTarget.value,
      set: (mode, count) =>
        mode === 'free' ? deckRecord.setFreeWorkSetTarget(count) : storeSuggestedTarget(deps, count),
    },
    resetLivePlan: deckRecord.reset,
    onReplaced() {
      activeEntry.closeKeypad()
      entryState.clearActiveDraft()
    },
  })

  watch(
    modeSwitch.failed,
    (failed) => failed && notifications.show(translate('drill.replacePlanWithSuggestionsFailed'), 'error'),
    // A second failure may clear and set the flag between two renders.
    { flush: 'sync' },
  )

  return {
    guidanceSaving: computed(() => guidanceMode.saving.value || modeSwitch.busy.value),
    toggleGuidanceMode: () => modeSwitch.request(guidanceMode.mode.value === 'suggested' ? 'free' : 'suggested'),
  }
}

/** How many work sets there are to be, and whether they are suggested. */
export function useWorkSetCount(deps: WorkSetCountDeps) {
  const { entryState, loggerDrafts, loggerRows, activeEntry } = deps
  const { guidanceMode, prescriptionInUse, workSetTarget, countedWorkSets } = loggerRows
  const modeSwitch = useModeSwitch(deps)
  const workSetStepFailed = ref(false)
  const minimumTarget = computed(() => Math.max(1, countedWorkSets.value))

  const reportSafetyLimit = () => entryState.setLoggerMessage(translate('drill.setLoggerSuggestionsBlockedBySafety'))

  function reset(): void {
    workSetStepFailed.value = false
  }
  watch([loggerRows.guidanceAvailable, guidanceMode.mode], reset)

  function stepWorkSetTarget(step: WorkSetStep): void {
    if (guidanceMode.mode.value !== 'suggested' || modeSwitch.guidanceSaving.value) return
    if (workSetTarget.value === null && step < 0) return
    const current = workSetTarget.value ?? countedWorkSets.value
    const wanted = Math.max(minimumTarget.value, current + step)
    if (wanted === current || wanted > maxWorkSetTarget) return

    const prescription = prescriptionInUse.value
    const target = prescription && wanted > current ? grantedWorkSetCount(prescription, wanted, current) : wanted
    if (target === null) {
      if (prescription?.safety.state !== 'reload_adjusted') reportSafetyLimit()
      return
    }
    workSetStepFailed.value = !storeSuggestedTarget(deps, target)
    if (!workSetStepFailed.value) entryState.clearLoggerMessage()
  }

  function addExtraWorkSet(): void {
    const controller = loggerDrafts.getController()
    const prescription = prescriptionInUse.value
    if (!controller || !prescription) return
    const planned = controller.getState().workSetCountOverride ?? prescription.effectiveTarget.plannedWorkSetCount
    const current = Math.max(prescription.completedWorkSetCount, planned)
    const count = grantedWorkSetCount(prescription, current + 1, current)
    if (count === null) {
      reportSafetyLimit()
      return
    }
    if (!extendSuggestionsTo(deps, count)) {
      entryState.setLoggerMessage(translate('drill.setLoggerLocalSaveFailed'))
      return
    }

    entryState.clearLoggerMessage()
    const added = loggerRows.visibleRows.value.findLast(
      (row) => row.rowType === 'suggestion' && row.suggestionKind === 'work' && row.ordinal === count,
    )
    activeEntry.ensureRowDraft(added ?? null)
  }

  const setupControlsOverride = computed<SetupControls | null>(() =>
    guidanceMode.mode.value === 'suggested'
      ? {
          mode: 'suggested',
          disabled: modeSwitch.guidanceSaving.value,
          target: workSetTarget.value,
          completedCount: countedWorkSets.value,
          minimumTarget: minimumTarget.value,
          saveFailed: workSetStepFailed.value,
          onStep: stepWorkSetTarget,
        }
      : null,
  )

  return { ...modeSwitch, setupControlsOverride, addExtraWorkSet, reset }
}
