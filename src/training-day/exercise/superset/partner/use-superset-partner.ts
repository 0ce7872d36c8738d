import { computed, ref, watch } from 'vue'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { weightReps } from '@/domain/units/unit-ids'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { firstDayId } from '@/services/day-ids'
import { translate } from '@/services/i18n/translate'
import { loadContextOf, loadUnitOf } from '@/training-day/day/drills/planned-row'
import { useLoadWording } from '@/training-day/day/drills/use-load-wording'
import {
  prescriptionSourceForDrill,
  setLoggerContextForDrill,
  setLoggerContextKey,
} from '@/training-day/prescription/logger-context'
import { useDayTrainingGuidance } from '@/training-day/prescription/use-day-training-guidance'
import {
  liveDeckContextKey,
  maxWorkSetTarget,
  readLiveDeckViewState,
  setLiveDeckWorkSetTarget,
} from '@/training-day/set-logger/core/view-state'
import {
  emptySetLoggerState,
  persistSetLoggerState,
  readSetLoggerState,
} from '@/training-day/set-logger/drafts/logger-state'
import { grantedWorkSetCount } from '@/training-day/set-logger/entry/use-work-set-count'
import { hasGoalTexts, workoutGoalTexts } from '@/training-day/set-logger/goals/goal-details'
import {
  buildGoalExplanation,
  liveDeckSuggestionTitle,
  missingLoadExplanation,
} from '@/training-day/set-logger/goals/goal-explanation'
import type { SetupControls, WorkSetStep } from '@/training-day/set-logger/goals/setup-controls'
import { resolveEquipmentItemCounts } from '@/training-day/set-logger/rows/item-counts'
import { requiresLoadEntry } from '@/training-day/set-logger/rows/tracked-fields'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildSupersetPartnerRows } from './superset-rows'

export interface SupersetPartnerProps {
  day: TrainingDay
  drill: DrillRecord
  prescription: ExercisePrescription | null
  optionalLoadEquipmentKey: string | null
  hasOptionalLoad: boolean
  busy: boolean
}

/** What the partner's logger and deck have stored. Both follow every write. */
function usePartnerRecords(props: SupersetPartnerProps) {
  const prescription = computed(() => prescriptionSourceForDrill(props.prescription, props.drill.id))
  const context = computed(() => setLoggerContextForDrill(props.day, props.drill, prescription.value))
  const loggerKey = computed(() => setLoggerContextKey(context.value))
  const deckKey = computed(() => liveDeckContextKey(context.value))
  return {
    prescription,
    loggerKey,
    deckKey,
    viewState: computed(() => readLiveDeckViewState(deckKey.value, { readOnly: true })),
    storedState: computed(() => prescription.value && readSetLoggerState(loggerKey.value, { readOnly: true })),
  }
}

type PartnerRecords = ReturnType<typeof usePartnerRecords>

function usePartnerRows(props: SupersetPartnerProps, { prescription, storedState, viewState }: PartnerRecords) {
  const log = useTrainingLogStore()
  const wording = useLoadWording(() => log.currentPhysicalEquipmentLoadSettings)
  return computed(() => {
    const { day, drill } = props
    const equipmentKey = props.optionalLoadEquipmentKey ?? primaryEquipmentKey(drill)
    return buildSupersetPartnerRows({
      day,
      drill,
      prescription: prescription.value,
      storedState: storedState.value,
      weightUnit: loadUnitOf(drill, equipmentKey, wording.value),
      locale: wording.value.language,
      translate,
      workSetTarget: viewState.value.workSetTarget,
      warmupSkipped: viewState.value.warmupSkipped,
      exercise: {
        drill,
        hasOptionalLoad: props.hasOptionalLoad,
        setsOfDrill: () => log.getExercisesByDrillId(drill.id),
        loadContext: () => loadContextOf(drill, equipmentKey, wording.value),
      },
      loadDisplay: resolveEquipmentItemCounts({ ...wording.value, drill, equipmentKey }),
    })
  })
}

type PartnerRowsRef = ReturnType<typeof usePartnerRows>

function usePartnerGoal(
  props: SupersetPartnerProps,
  { prescription, viewState }: PartnerRecords,
  sets: PartnerRowsRef,
) {
  return computed(() => {
    const { drill, hasOptionalLoad } = props
    const deload = props.day.activeProgramSession?.phase === 'deload'
    const explanation = buildGoalExplanation({
      rirGuidanceKey: drill.rirGuidanceKey,
      prescription: prescription.value,
      rows: sets.value.loggerRows,
      beforeExerciseStart: true,
      warmupAvailable: !viewState.value.warmupSkipped,
      supportsLoad: requiresLoadEntry({
        supportsLoad: drill.unitId === weightReps,
        loadMode: resolveLoadMode(drill),
        hasOptionalLoad,
      }),
      suggestionsActive: sets.value.suggestionsActive,
      showCompletion: true,
      blockedExplanation: null,
      missingLoadExplanation: missingLoadExplanation(prescription.value, translate),
      deload,
      translate,
    })
    const texts = workoutGoalTexts(liveDeckSuggestionTitle(prescription.value, deload, translate), explanation)
    return hasGoalTexts(texts) ? texts : null
  })
}

function usePartnerControls(props: SupersetPartnerProps, records: PartnerRecords, sets: PartnerRowsRef) {
  const { prescription, storedState, viewState } = records
  const guidance = useDayTrainingGuidance(
    () => props.day,
    () => props.drill.id,
  )
  const saveFailed = ref(false)
  watch([records.deckKey, guidance.mode], () => {
    saveFailed.value = false
  })

  const isSuggested = computed(() => sets.value.mode === 'suggested')
  const minimumTarget = computed(() => Math.max(1, sets.value.completedWorkSetCount))
  const suggestedTarget = computed(() => {
    if (!prescription.value) return null
    const asked = storedState.value?.workSetCountOverride ?? prescription.value.effectiveTarget.plannedWorkSetCount
    return Math.max(minimumTarget.value, asked)
  })
  const isDisabled = computed(
    () => props.busy || guidance.saving.value || !guidance.editable.value || (isSuggested.value && !prescription.value),
  )

  function storeSuggestedTarget(workSetCountOverride: number): boolean {
    // A partner that was never opened has no record yet.
    const state = storedState.value ?? emptySetLoggerState(records.loggerKey.value, 0)
    return persistSetLoggerState({
      ...state,
      dayId: firstDayId(props.day.dayId),
      drillId: props.drill.id,
      suggestionsEnabled: true,
      workSetCountOverride,
      savedAt: Date.now(),
    })
  }

  function stepSuggestedTarget(step: WorkSetStep): void {
    const current = suggestedTarget.value
    if (!prescription.value || current === null) return
    const requested = Math.max(minimumTarget.value, current + step)
    if (requested === current || requested > maxWorkSetTarget) return
    const granted = step === 1 ? grantedWorkSetCount(prescription.value, requested, current) : requested
    if (granted === null && prescription.value.safety.state === 'reload_adjusted') return
    saveFailed.value = granted === null || !storeSuggestedTarget(granted)
  }

  function stepPartnerWorkSetTarget(step: WorkSetStep): void {
    if (isDisabled.value) return
    if (isSuggested.value) stepSuggestedTarget(step)
    else saveFailed.value = !setLiveDeckWorkSetTarget(viewState.value, step, sets.value.completedWorkSetCount)
  }

  return computed(
    (): SetupControls => ({
      mode: sets.value.mode,
      disabled: isDisabled.value,
      target: isSuggested.value ? suggestedTarget.value : viewState.value.workSetTarget,
      completedCount: sets.value.completedWorkSetCount,
      minimumTarget: isSuggested.value ? minimumTarget.value : undefined,
      saveFailed: saveFailed.value,
      onStep: stepPartnerWorkSetTarget,
    }),
  )
}

/** The other exercise of a superset, whose own logger is not open: its sets, its stepper and its goal. */
export function useSupersetPartner(props: SupersetPartnerProps) {
  const records = usePartnerRecords(props)
  const sets = usePartnerRows(props, records)
  return { sets, controls: usePartnerControls(props, records, sets), goal: usePartnerGoal(props, records, sets) }
}
