import { computed, onScopeDispose, type Ref, ref, shallowRef, watch } from 'vue'
import type { WeightUnit } from '@/domain/units/load-value'
import { createClientMutationId } from '@/services/api/client-ids'
import { firstDayId } from '@/services/day-ids'
import type { SetLoggerContext } from '@/training-day/prescription/logger-context'
import { createSetDraftController, type SetDraftController } from '../drafts/draft-controller'
import type { SetDraftValues, SetLoggerState, WeightNotation } from '../drafts/draft-types'
import { persistSetLoggerState } from '../drafts/logger-state'
import { removeCarriedSets, takeVariantSetTransfer } from '../drafts/variant-transfer'
import { rewriteWeight } from '../drafts/weight-notation'
import type { ExerciseInHand } from '../exercise-in-hand'
import {
  alignDraftsWithDay,
  doneWorkSetCount,
  type EarlierRevision,
  listSpentDrafts,
  openLoggerState,
  storedEarlierRevisions,
  writeChangedValues,
} from './draft-upkeep'
import type { LoggerDrill } from './use-logger-drill'
import { useUsableSetup } from './use-usable-setup'
import { createVariantHandover } from './variant-handover'

export interface LoggerDraftsDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
}

export type LoggerDrafts = ReturnType<typeof useLoggerDrafts>

interface HeldController {
  controller: SetDraftController
  exerciseKey: string
  plannedSetCount?: number
  /** Of the drafts' weights. That of the page can be ahead of it. */
  weightNotation: WeightNotation
}

// Of all loggers: while a set is being stored, its exercise can be left and opened again.
const submittedDraftIds = new Set<string>()
/** Raised when the log answers a logger that has moved on. */
const lateAnswerCount = ref(0)

function readClock() {
  const now = new Date()
  return { epochMs: now.getTime(), iso: now.toISOString() }
}

/** The drafts of the exercise that is shown: their controller, and their way from and to the device. */
export function useLoggerDrafts({ hand, loggerDrill }: LoggerDraftsDeps) {
  const { day, context, contextKey } = loggerDrill

  /** Outlasts a change of the plan, and of the instance that the drill stands for on the day. */
  const exerciseKeyOf = ({ dayId, drillId }: SetLoggerContext) => `${firstDayId(dayId)}:${drillId}`
  /** The controller of the last restore. */
  let held: HeldController | null = null
  const heldState = shallowRef<SetLoggerState | null>(null)

  // The key changes before the restore runs, and meanwhile nothing may show or touch the other context's drafts.
  const loggerState = computed(() => (heldState.value?.contextKey === contextKey.value ? heldState.value : null))
  const getController = () => (held?.controller.getState().contextKey === contextKey.value ? held.controller : null)

  const handover = createVariantHandover(loggerDrill, getController)
  const usableSetupId = useUsableSetup(hand, loggerDrill)
  const plannedSetCount = () => loggerDrill.pagePrescription.value?.effectiveTarget.plannedWorkSetCount

  /** The drafts of the same exercise under its plan's revision before this one, unless they have moved on. */
  function earlierRevisions(exerciseKey: string): EarlierRevision[] {
    if (held?.exerciseKey !== exerciseKey) return storedEarlierRevisions(loggerDrill, plannedSetCount())
    const { controller, weightNotation } = held
    if (getController() || handover.isHandedOver(controller)) return []
    const state = { ...controller.getState(), weightNotation }
    return [
      {
        state,
        showsAddonWeight: loggerDrill.showsAddonWeight.value,
        keepsSetCount: held.plannedSetCount === plannedSetCount(),
        removeDrafts: () => void controller.discardDrafts(state.drafts.map(({ draftId }) => draftId)),
      },
    ]
  }

  /** Keeps a draft until the log has answered, since its set may yet be taken back. The result ends that. */
  function holdWhileSubmitted(draftId: string): () => void {
    const submitter = held
    submittedDraftIds.add(draftId)
    return () => {
      submittedDraftIds.delete(draftId)
      if (held !== submitter) lateAnswerCount.value++
    }
  }

  function alignWithDay(): void {
    const controller = getController()
    if (controller) alignDraftsWithDay(controller, loggerDrill, submittedDraftIds)
  }

  const persist = (state: SetLoggerState) =>
    persistSetLoggerState({
      ...state,
      weightNotation: held?.weightNotation,
      plannedWorkSetCount: held?.plannedSetCount,
    })

  /** Drafts hold bare numbers, which stay the same load only if they are written anew. False for the same notation. */
  function rewriteWeights(to: WeightNotation): boolean {
    const controller = getController()
    if (!held || !controller) return false
    const from = held.weightNotation
    held.weightNotation = to
    if (from.unit === to.unit && from.displayMode === to.displayMode) return false
    const itemCount = loggerDrill.physicalEquipmentCount.value
    controller.rewriteWeights((weight) => rewriteWeight(weight, from, to, itemCount))
    return true
  }

  /**
   * Opens the current context. To be called at creation and whenever `contextKey` changes. Gives the number of work sets
   * that the exercise is to have with those that came along from another variant.
   */
  function restore(suggestionsEnabled: boolean, weightNotation: Readonly<Ref<WeightNotation>>): number | null {
    if (context.value && contextKey.value) {
      const transferred = takeVariantSetTransfer(context.value.dayId, context.value.drillId)
      const exerciseKey = exerciseKeyOf(context.value)
      const controller = createSetDraftController({
        initialState: openLoggerState(contextKey.value, context.value, earlierRevisions(exerciseKey), usableSetupId),
        createDraftId: () => `set_${createClientMutationId()}`,
        now: readClock,
        // One that still waits for its set must not write over those that came after it.
        persistState: (state) => held?.controller === controller && persist(state),
        publishState(state) {
          if (held?.controller === controller) heldState.value = state
        },
      })
      const opened = controller.getState()
      // The page's notation hangs on the setup that is opened with it.
      heldState.value = opened
      const storedNotation = opened.weightNotation ?? weightNotation.value
      held = { controller, exerciseKey, plannedSetCount: plannedSetCount(), weightNotation: storedNotation }
      rewriteWeights(weightNotation.value)
      if (transferred && transferred.sets.length > 0) {
        held.weightNotation = transferred.weightNotation
        controller.takeOverSets(transferred.sets, doneWorkSetCount(loggerDrill))
        rewriteWeights(weightNotation.value)
        if (persist(controller.getState())) removeCarriedSets(transferred)
      }
      const left = transferred?.workSetsLeft ?? null
      const workSetCount = left === null ? null : doneWorkSetCount(loggerDrill) + left
      // Without a prescription the deck keeps the number, and one that is stored here would not follow it.
      if (workSetCount && loggerDrill.pagePrescription.value) controller.extendSuggestions(workSetCount)
      controller.setGuidanceEnabled(suggestionsEnabled)
      alignWithDay()
      return workSetCount
    }
    return null
  }

  const holdsSpentDraft = () =>
    loggerState.value !== null && listSpentDrafts(loggerState.value, loggerDrill, submittedDraftIds).length > 0
  watch([loggerDrill.entryMode, () => day.value?.detailLoaded, holdsSpentDraft, lateAnswerCount], alignWithDay)
  onScopeDispose(() => (held = null))

  function updateDraftValues(draftId: string, values: SetDraftValues): void {
    const controller = getController()
    if (controller) writeChangedValues(controller, draftId, values)
  }

  function persistDraftsBeforeDayRefresh(): void {
    const state = getController()?.getState()
    if (state) persist({ ...state, savedAt: Date.now() })
  }

  function handOverToVariant(
    targetDrillId: number | null | undefined,
    warmupSkipped: boolean,
    workSetsLeft: number | null = null,
  ): void {
    persistDraftsBeforeDayRefresh()
    if (held) handover.handOver(targetDrillId, warmupSkipped, held.weightNotation, workSetsLeft)
  }

  return {
    loggerState,
    /** The state's setup, for what must not be worked out anew at every key press. */
    setupId: computed(() => loggerState.value?.equipmentLoadSetupId ?? null),
    getController,
    restore,
    holdWhileSubmitted,
    updateDraftValues,
    rewriteWeights,
    /** For whoever then writes the drafts' weights in that unit. Gives the one that they are in. */
    changeWeightUnit(unit: WeightUnit): WeightUnit {
      // Under a new revision of the plan, the drafts are written anew as they follow it.
      if (!held || !getController()) return unit
      const { weightNotation } = held
      held.weightNotation = { ...weightNotation, unit }
      return weightNotation.unit
    },
    persistDraftsBeforeDayRefresh,
    handOverToVariant,
    cancelPreparedVariantChange: handover.cancel,
  }
}
