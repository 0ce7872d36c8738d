import { computed, type Ref, watch } from 'vue'
import { keepIfSame } from '@/domain/basics/lists'
import { buildSetLabels } from '@/domain/sets/set-labels'
import { isDraftLogged } from '@/domain/sets/typed-set'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import type { WeightUnit } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useDayTrainingGuidance } from '@/training-day/prescription/use-day-training-guidance'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { draftHasInput, isDraftTimerRunning, isWarmupDraft } from '../drafts/draft-values'
import {
  buildSetLoggerRows,
  firstOpenRow,
  isWarmupRow,
  loggedSetsForContext,
  withBegunSetsFirst,
  withoutEmptyDrafts,
} from '../rows/logger-rows'
import { bodyweightShareSummaryOf } from './drill-figures'
import { withoutMachineLoads } from './prescription-in-use'
import type { DeckRecord } from './use-deck-record'
import type { EntryState } from './use-entry-state'
import type { LoggerDrafts } from './use-logger-drafts'
import type { LoggerDrill } from './use-logger-drill'
import { maxWorkSetTarget } from './view-state'

export interface LoggerRowsDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loggerDrafts: LoggerDrafts
  loadSetups: { machineSetupMissing: Readonly<Ref<boolean>>; weightUnit: Readonly<Ref<WeightUnit>> }
  deckRecord: DeckRecord
}

export type LoggerRows = ReturnType<typeof useLoggerRows>

/** The prescription, and whether it is followed. */
function useGuidance({ loggerDrill, loggerDrafts, loadSetups }: LoggerRowsDeps) {
  const prescriptionInUse = computed(() => {
    const prescription = loggerDrill.pagePrescription.value
    return prescription && loadSetups.machineSetupMissing.value ? withoutMachineLoads(prescription) : prescription
  })
  // Another phone's workout may lack the sets that suggestions build on. Until they come, its next ones are logged freely.
  const guidanceAvailable = computed(
    () =>
      !loggerDrill.isHistorical.value &&
      prescriptionInUse.value !== null &&
      prescriptionInUse.value.projectionState !== 'target_only',
  )
  const guidanceMode = useDayTrainingGuidance(loggerDrill.day, () => loggerDrill.drill.value?.id)
  const suggestionsActive = computed(() => guidanceAvailable.value && guidanceMode.mode.value === 'suggested')

  watch([guidanceAvailable, guidanceMode.mode], () => {
    loggerDrafts.getController()?.setGuidanceEnabled(suggestionsActive.value)
  })

  return { prescriptionInUse, guidanceAvailable, guidanceMode, suggestionsActive }
}

/** The exercise as a list of logged, drafted and suggested sets, and where in it the lifter is. */
export function useLoggerRows(deps: LoggerRowsDeps) {
  const { loggerDrill, entryState, loggerDrafts, loadSetups, deckRecord } = deps
  const { context, isHistorical, supportsLoad } = loggerDrill
  const { loggerState } = loggerDrafts
  const guidance = useGuidance(deps)
  const { prescriptionInUse, suggestionsActive } = guidance

  const daySets = computed(() => loggerDrill.day.value?.exercises ?? [])
  // Not read off the rows, which are new after every key press.
  const loggedSets = computed(() => (context.value ? loggedSetsForContext(daySets.value, context.value) : []))
  const drafts = computed(() => loggerState.value?.drafts ?? [])
  const stateView = computed(
    () => loggerState.value && { ...loggerState.value, suggestionsEnabled: suggestionsActive.value },
  )

  const rows = computed(() => {
    if (!context.value || !stateView.value) return []
    return buildSetLoggerRows({
      context: context.value,
      prescription: prescriptionInUse.value,
      exercises: loggedSets.value,
      localState: stateView.value,
      warmupSkipped: deckRecord.warmupSkipped.value,
      includeEditorDrafts: isHistorical.value,
    })
  })
  const visibleRows = computed(() => {
    if (!suggestionsActive.value) return rows.value
    const shown = withoutEmptyDrafts(rows.value)
    return loggerDrill.isOnDeck.value ? withBegunSetsFirst(shown) : shown
  })
  const activeRow = computed(() => firstOpenRow(visibleRows.value))
  const activeDraft = computed<SetLoggerDraft | null>(
    () => drafts.value.find(({ draftId }) => draftId === entryState.activeDraftId.value) ?? null,
  )

  const completedWorkSets = computed(() =>
    Math.max(0, prescriptionInUse.value?.completedWorkSetCount ?? listWorkOfPlan(loggedSets.value).length),
  )
  const countedWorkSets = computed(() => {
    const started = drafts.value.filter(
      (draft) =>
        !draft.editorOnly && !isWarmupDraft(draft) && draftHasInput(draft) && !isDraftLogged(draft, loggedSets.value),
    )
    return Math.min(maxWorkSetTarget, completedWorkSets.value + started.length)
  })
  const workSetTarget = computed(() => {
    const planned = prescriptionInUse.value?.effectiveTarget.plannedWorkSetCount
    if (planned === undefined) return deckRecord.freeWorkSetTarget.value
    return Math.max(1, countedWorkSets.value, loggerState.value?.workSetCountOverride ?? planned)
  })

  return {
    ...guidance,
    /** The state with suggestions switched as the day has them. */
    stateView,
    rows,
    visibleRows,
    /** The first set that is not logged. The active draft may belong to a later row. */
    activeRow,
    activeDraft,
    timedDraftId: computed(() => drafts.value.find(isDraftTimerRunning)?.draftId ?? null),
    editorDrafts: computed<SetLoggerDraft[]>((former) =>
      keepIfSame(
        drafts.value.filter((draft) => isHistorical.value || draft.editorOnly),
        former,
      ),
    ),
    loggedSets,
    completedSetCount: computed(() => loggedSets.value.length),
    /** By set id. */
    setLabels: computed(() => {
      const labels = buildSetLabels(loggedSets.value, translate)
      return new Map(loggedSets.value.map((set, index) => [set.id, labels[index] ?? String(set.setNumber)]))
    }),
    completedWorkSets,
    countedWorkSets,
    workSetTarget,
    warmupAvailable: computed(
      () =>
        suggestionsActive.value &&
        !!activeRow.value &&
        isWarmupRow(activeRow.value) &&
        visibleRows.value.some((row) => row.rowType !== 'logged' && !isWarmupRow(row)),
    ),
    showLoadPrefixColumn: computed(
      () =>
        supportsLoad.value &&
        (loggerDrill.inputItemCount.value > 1 || loggedSets.value.some((set) => loggerDrill.loadPrefixCount(set) > 1)),
    ),
    showOneRepMaxColumn: computed(() => loggerDrill.drill.value?.unitId === weightReps && supportsLoad.value),
    bodyweightShareSummary: computed(() =>
      bodyweightShareSummaryOf(
        loggerDrill.drill.value,
        loggerDrill.ownWeightKg.value,
        loadSetups.weightUnit.value,
        currentLocale.value,
      ),
    ),
  }
}
