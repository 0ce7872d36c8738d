import { computed } from 'vue'
import { setupUnit } from '@/domain/equipment/load-settings'
import type { NeighbourLoads } from '@/domain/equipment/loads/ladder-neighbours'
import { loadValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber, formatQuarterNumber } from '@/domain/units/number-format'
import type { WarmupStep, WorkStep } from '@/planning/prescription/prescription-types'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { DraftNumericField } from '../drafts/draft-types'
import type { LoadSetups } from '../equipment/use-load-setups'
import type { ExerciseInHand } from '../exercise-in-hand'
import { resolveEquipmentItemCounts } from '../rows/item-counts'
import { isOpenRow } from '../rows/logger-rows'
import { buildPlannedOverviewRows, manualPlannedRows } from '../rows/overview-rows'
import type { LoggerOpenRow, SetLoggerRow } from '../rows/row-types'
import { projectRepsAfterLoadChange, stepLoadRange } from '../rows/step-guidance'
import { buildDeckCardOfRow, type CardSetting, repetitionProjectionInput } from './deck-cards'
import { repetitionsPlaceholderOf, weightRangePlaceholder } from './row-hints'
import {
  displayedWeight,
  noSuggestedLoad,
  type SuggestedLoad,
  suggestedFieldLoadKg,
  suggestedLoadOf,
} from './suggested-loads'
import { useHistoryValues } from './use-history-values'
import { adjacentWeightsOf, createWeightOptionsFinder, listedWeightOptions, noWeightOptions } from './weight-options'

export interface SuggestionValuesDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  loadSetups: LoadSetups
  loggerRows: LoggerRows
}

export type SuggestionValues = ReturnType<typeof useSuggestionValues>

/** The open rows with their loads made achievable, as cards and as hints. */
function useRowSuggestions({ hand, loggerDrill, loadSetups, loggerRows }: SuggestionValuesDeps) {
  const { loggerLoadContext, weightUnit } = loadSetups
  const assisted = computed(() => loggerDrill.loadMode.value === 'assisted')
  const setting = computed<CardSetting>(() => ({
    loadContext: loggerLoadContext.value,
    loadField: loggerDrill.loadField.value,
    weightUnit: weightUnit.value,
    supportsLoad: loggerDrill.supportsLoad.value,
    assisted: assisted.value,
    assistanceBaseLoadKg: assisted.value ? loggerDrill.loadModel.value.baseLoadKg : null,
    // Without an allowance for a break, as the repetitions with the body alone.
    shownOneRm: hand.drillCapacity?.summary?.evidenceOneRm || null,
  }))

  // A key press makes new rows of the same steps, and must not solve their plates again.
  const loadOfStep = computed(() => {
    const context = loggerLoadContext.value
    const itemCount = loggerDrill.inputItemCount.value
    const known = new WeakMap<WarmupStep | WorkStep, SuggestedLoad>()
    return (step: WarmupStep | WorkStep) => {
      const load = known.get(step) ?? suggestedLoadOf(stepLoadRange(step.load, itemCount), context)
      known.set(step, load)
      return load
    }
  })
  const loadOfRow = (row: SetLoggerRow) =>
    row.rowType === 'suggestion' ? loadOfStep.value(row.guidance) : noSuggestedLoad

  /** A bar is loaded in quarters; any other number is written as it is. */
  function formatEnteredValue(field: DraftNumericField, value: number | null): string {
    const hasBar = !!loadSetups.selectedBarSetup.value
    const inQuarters = field === 'weight' && loggerDrill.loadField.value === 'weight' && hasBar
    return (inQuarters ? formatQuarterNumber : formatNumber)(value, currentLocale.value)
  }

  return {
    formatEnteredValue,
    liveDeckCards: computed(() =>
      loggerRows.visibleRows.value
        .filter(isOpenRow)
        .map((row) => buildDeckCardOfRow(row, loadOfRow(row), setting.value)),
    ),
    repetitionsPlaceholder: (row: LoggerOpenRow) =>
      repetitionsPlaceholderOf(
        projectRepsAfterLoadChange(repetitionProjectionInput(row, loadOfRow(row), setting.value)),
      ),

    suggestedWeightPlaceholder(row: SetLoggerRow): string {
      const { minimumKg, maximumKg } = loadOfRow(row)
      const textOf = (kg: number | null) =>
        formatEnteredValue(loggerDrill.loadField.value, displayedWeight(kg, weightUnit.value))
      return weightRangePlaceholder(textOf(minimumKg), textOf(maximumKg), loadSetups.weightUnitLabel.value)
    },

    suggestedFieldValue(row: SetLoggerRow): number | null {
      if (row.rowType !== 'suggestion') return null
      const range = stepLoadRange(row.guidance.load, loggerDrill.inputItemCount.value)
      return displayedWeight(suggestedFieldLoadKg(range, loggerLoadContext.value), weightUnit.value)
    },
  }
}

function useWeightOptions({ hand, loggerDrill, loadSetups }: SuggestionValuesDeps, cardWeight: () => number | null) {
  const { loggerLoadContext, weightUnit } = loadSetups

  // A number of its own, so that the long lists below are kept while the cards change around it.
  const reference = computed(() => {
    const bar = loadSetups.selectedBarSetup.value
    const lightest = loadSetups.selectedMachineSetup.value?.minimum ?? bar?.emptyWeight
    return cardWeight() ?? displayedWeight(loadValueToKg(lightest), weightUnit.value)
  })

  const optionsAround = computed(() => createWeightOptionsFinder(loggerLoadContext.value, weightUnit.value))
  const weightOptions = computed(() => {
    if (hand.manualOptionalLoad || loggerDrill.loadField.value === 'addonWeight') return noWeightOptions
    // A sandbag is filed under the dumbbells, but weighs what it weighs.
    const rack = loggerDrill.drill.value?.customEquipment ? null : loadSetups.selectedSelectableSetup.value
    return (
      listedWeightOptions(rack?.values ?? [], weightUnit.value, loggerDrill.itemsPerEntry.value) ??
      optionsAround.value(reference.value)
    )
  })

  function resolveAdjacentWeights(value: number | null, unit: WeightUnit, itemCount: number): NeighbourLoads {
    const loadedUnit = setupUnit(loadSetups.setupInUse.value) ?? weightUnit.value
    if (hand.manualOptionalLoad || loadedUnit !== unit) return { previous: null, next: null }
    return adjacentWeightsOf(value, { ...loggerLoadContext.value, itemCount }, unit)
  }

  return { weightOptions, resolveAdjacentWeights }
}

function usePlannedRows({ hand, loggerDrill, loadSetups, loggerRows }: SuggestionValuesDeps) {
  const log = useTrainingLogStore()
  const plannedOverviewRows = computed(() => {
    const drill = loggerDrill.drill.value
    if (!loggerRows.suggestionsActive.value || !drill) return []
    const counts = resolveEquipmentItemCounts({
      drill,
      equipmentKey: loggerDrill.loadEquipmentKey.value,
      profileWeightDisplayMode: loggerDrill.profileWeightDisplayMode.value,
      equipmentCatalog: loggerDrill.equipmentCatalog.value,
    })
    return buildPlannedOverviewRows(
      loggerRows.rows.value,
      { ...counts, weightUnit: loadSetups.weightUnit.value, locale: currentLocale.value, translate },
      {
        includeWarmups: true,
        includeDraftRows: false,
        includeSuggestionDraftValues: false,
        exercise: {
          drill,
          hasOptionalLoad: hand.manualOptionalLoad === true,
          setsOfDrill: () => log.getExercisesByDrillId(drill.id),
          loadContext: () => loadSetups.loggerLoadContext.value,
        },
      },
    )
  })

  /** The whole exercise, as its superset partner's page lists it. */
  function partnerOverviewRows(plannedSetNumbers: readonly number[]): PlannedSetRow[] {
    const logged = loggerRows.loggedSets.value.map((exercise) => ({ kind: 'logged' as const, exercise }))
    const isFree = loggerRows.guidanceMode.mode.value === 'free'
    return [...logged, ...(isFree ? manualPlannedRows(plannedSetNumbers) : plannedOverviewRows.value)]
  }

  const plannedRoundTarget = computed(() => {
    const prescription = loggerRows.prescriptionInUse.value
    if (!loggerRows.suggestionsActive.value || prescription?.projectionState !== 'ready') return null
    return prescription.effectiveTarget.kind === 'weight_reps' ? null : prescription.effectiveTarget
  })

  return { plannedOverviewRows, partnerOverviewRows, plannedRoundTarget }
}

/** The numbers that are shown in and beside the entry. Holds no state. */
export function useSuggestionValues(deps: SuggestionValuesDeps) {
  const rows = useRowSuggestions(deps)
  const options = useWeightOptions(deps, () => {
    const [card] = rows.liveDeckCards.value
    return card?.suggestedWeight ?? card?.weight ?? null
  })
  return { ...rows, ...options, ...usePlannedRows(deps), ...useHistoryValues(deps) }
}
