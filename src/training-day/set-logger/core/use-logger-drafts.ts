import { computed, shallowRef, watch } from 'vue'
import { createClientMutationId } from '@/services/api/client-ids'
import type { TrainingActions } from '@/shell/training-shell'
import { carryDraftsToRevision } from '../drafts/carry-drafts'
import { createSetDraftController, type SetDraftController } from '../drafts/draft-controller'
import { confirmableDraftFields, type SetDraftValues, type SetLoggerState } from '../drafts/draft-types'
import { isDraftLogged } from '../drafts/draft-values'
import { emptySetLoggerState, persistSetLoggerState, readSetLoggerState } from '../drafts/logger-state'
import { takeVariantSetTransfer } from '../drafts/variant-transfer'
import type { SetLoggerProps } from '../logger-types'
import type { SetAddPayload } from '../payloads/payload-types'
import { loggedSetsForContext } from '../rows/logger-rows'
import type { EntryState } from './use-entry-state'
import type { LoggerDrill } from './use-logger-drill'
import { useUsableSetup } from './use-usable-setup'
import { createVariantHandover } from './variant-handover'

export interface LoggerDraftsDeps {
  props: SetLoggerProps
  loggerDrill: LoggerDrill
  entryState: EntryState
  addExercise: TrainingActions['addExercise']
}

export type LoggerDrafts = ReturnType<typeof useLoggerDrafts>

function readClock() {
  const now = new Date()
  return { epochMs: now.getTime(), iso: now.toISOString() }
}

/** The drafts of the exercise that is shown: their controller, and their way from and to the device. */
export function useLoggerDrafts({ props, loggerDrill, entryState, addExercise }: LoggerDraftsDeps) {
  const { day, context, contextKey, liveDeckContextKey } = loggerDrill

  /** The controller of the last restore, with the key that all revisions of its exercise share. */
  let held: { controller: SetDraftController; exerciseKey: string; plannedSetCount?: number } | null = null
  const heldState = shallowRef<SetLoggerState | null>(null)
  const submittedDraftIds = new Set<string>()

  // The key changes before the restore runs, and meanwhile nothing may show or touch the other context's drafts.
  const loggerState = computed(() => (heldState.value?.contextKey === contextKey.value ? heldState.value : null))
  const getController = () => (held?.controller.getState().contextKey === contextKey.value ? held.controller : null)

  const handover = createVariantHandover(loggerDrill, getController)
  const usableSetupId = useUsableSetup(props, loggerDrill)
  const plannedSetCount = () => loggerDrill.hostPrescription.value?.effectiveTarget.plannedWorkSetCount

  function refreshFromController(): void {
    heldState.value = held?.controller.getState() ?? null
    entryState.announceRegisterState()
  }

  /** The stored state, with a setup that exists and with what was typed under the exercise's earlier revision. */
  function openState(key: string): SetLoggerState {
    const stored = readSetLoggerState(key) ?? emptySetLoggerState(key, Date.now())
    const isReplanned = held?.exerciseKey === liveDeckContextKey.value && !getController()
    const earlier = isReplanned && held && !handover.isHandedOver(held.controller) ? held.controller : undefined
    const change = {
      showsAddonWeight: loggerDrill.supportsLoad.value && loggerDrill.loadField.value === 'addonWeight',
      keepsSetCount: held?.plannedSetCount === plannedSetCount(),
    }
    const carried = earlier ? carryDraftsToRevision(earlier.getState(), stored, change) : stored
    const equipmentLoadSetupId = usableSetupId(carried.equipmentLoadSetupId)
    if (!earlier && equipmentLoadSetupId === stored.equipmentLoadSetupId) return stored

    const state = { ...carried, equipmentLoadSetupId, savedAt: Date.now() }
    // Left behind as well, the drafts would be there to log a second time when the earlier revision returns.
    if (persistSetLoggerState(state)) earlier?.discardDrafts(earlier.getState().drafts.map(({ draftId }) => draftId))
    return state
  }

  async function submitPayload(payload: SetAddPayload): Promise<{ accepted: boolean }> {
    const draftId = payload.clientExerciseId
    const submitter = held
    submittedDraftIds.add(draftId)
    try {
      const accepted = (await addExercise(payload)) !== null
      if (accepted && held !== submitter) {
        // The draft may have moved to a new revision during the wait, out of its old controller's reach.
        held?.controller.discardDrafts([draftId])
        refreshFromController()
      }
      return { accepted }
    } finally {
      submittedDraftIds.delete(draftId)
    }
  }

  /** Brings the drafts in step with the day's sets. */
  function alignWithDay(): void {
    const controller = getController()
    if (!controller || !day.value || !context.value) return
    const { exercises } = day.value
    // A crash between logging a set and removing its draft leaves both. A set under way may yet be taken back.
    const spent = controller
      .getState()
      .drafts.filter((draft) => isDraftLogged(draft, exercises) && !submittedDraftIds.has(draft.draftId))
    for (const { draftId } of spent) controller.discardDraft(draftId)
    // An old workout is a summary until its sets are read, and would get an empty row below them.
    if (loggerDrill.isHistorical.value && day.value.detailLoaded)
      controller.initializeRegistration(loggedSetsForContext(exercises, context.value).length > 0)
  }

  /** Opens the current context. To be called at creation and whenever `contextKey` changes. */
  function restore(suggestionsEnabled: boolean): void {
    if (context.value && contextKey.value) {
      const transferred = takeVariantSetTransfer(context.value.dayId, context.value.drillId)
      const controller = createSetDraftController({
        initialState: openState(contextKey.value),
        createDraftId: () => `set_${createClientMutationId()}`,
        now: readClock,
        persistState: persistSetLoggerState,
        submitPayload,
      })
      held = { controller, exerciseKey: liveDeckContextKey.value, plannedSetCount: plannedSetCount() }
      if (transferred) controller.clearUnregistered()
      for (const values of transferred ?? []) controller.addManualDraft(values)
      controller.setGuidanceEnabled(suggestionsEnabled)
      alignWithDay()
    }
    refreshFromController()
  }

  watch([loggerDrill.entryMode, () => day.value?.detailLoaded], () => {
    alignWithDay()
    refreshFromController()
  })

  /** Writes those of the values that differ from the draft's. */
  function updateDraftValues(draftId: string, values: SetDraftValues): void {
    const controller = getController()
    const stored = controller?.findDraft(draftId)
    if (!controller || !stored) return
    for (const field of confirmableDraftFields) {
      if (JSON.stringify(values[field]) !== JSON.stringify(stored.values[field]))
        controller.updateField(draftId, field, values[field])
    }
    refreshFromController()
  }

  function persistDraftsBeforeDayRefresh(): void {
    const state = getController()?.getState()
    if (state) persistSetLoggerState(state)
  }

  function handOverToVariant(targetDrillId: number | null | undefined, warmupSkipped: boolean): void {
    persistDraftsBeforeDayRefresh()
    handover.handOver(targetDrillId, warmupSkipped)
  }

  return {
    loggerState,
    /** The state's setup, for what must not be worked out anew at every key press. */
    setupId: computed(() => loggerState.value?.equipmentLoadSetupId ?? null),
    getController,
    refreshFromController,
    restore,
    updateDraftValues,
    persistDraftsBeforeDayRefresh,
    handOverToVariant,
    cancelPreparedVariantChange: handover.cancel,
  }
}
