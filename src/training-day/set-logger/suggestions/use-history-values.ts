import { computed } from 'vue'
import { buildRepLoadSuggestions } from '@/domain/prescription/set-load-target'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { bodyweightLoadLabel } from '@/domain/units/bodyweight-load-labels'
import type { LoadModel } from '@/domain/units/load-modes'
import type { WeightUnit } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import { formatWeight } from '@/domain/units/weight-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import { loggedSetSyncState } from '@/training-day/prescription/logger-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { previousWorkSetLoad } from '../rows/last-logged-load'
import type { LiveDeckCompletedSet } from './card-types'
import { type CompletedSetWording, completedSetLabel, latestRoundDurationSeconds } from './completed-sets'
import type { SuggestionValuesDeps } from './use-suggestion-values'

const capacityRepetitions = [1, 8, 12]

export interface CapacityWording {
  loadModel: LoadModel
  /** The items that an entered weight is counted for. */
  itemCount: number
  unit: WeightUnit
  locale: string
}

/** As the weight is entered: "2 × 22.5 kg", or "BW +10 kg". */
export function capacityLoadLabel(loadKg: number, { loadModel, itemCount, unit, locale }: CapacityWording): string {
  const format = (kg: number) => formatWeight(kg, unit, locale)
  const relative = bodyweightLoadLabel(translate, loadModel, loadKg, format)
  return relative ?? (itemCount > 1 ? `${itemCount} × ${format(loadKg / itemCount)}` : format(loadKg))
}

/** What the lifter is known to manage for 1, 8 and 12 repetitions. */
function useCapacityOptions({ hand, loggerDrill, loadSetups }: SuggestionValuesDeps) {
  const { drill, loadMode, loadModel } = loggerDrill
  const summary = computed(() => hand.drillCapacity?.summary ?? null)
  const hasHistory = computed(
    () => !!summary.value && summary.value.totalHistoryDayCount > 0 && summary.value.capacityOneRm > 0,
  )

  const wording = computed<CapacityWording>(() => ({
    loadModel: loadModel.value,
    itemCount: loggerDrill.inputItemCount.value,
    unit: loadSetups.weightUnit.value,
    locale: currentLocale.value,
  }))

  const capacityRepLoadOptions = computed(() => {
    if (!loggerDrill.supportsLoad.value || drill.value?.unitId !== weightReps) return []
    if (!hasHistory.value || loadMode.value === 'assisted') return []
    const calisthenics = loadMode.value === 'bodyweight'
    const baseLoad = calisthenics ? (loadModel.value.baseLoadKg ?? 0) : 0
    return buildRepLoadSuggestions({
      summary: summary.value,
      repetitions: capacityRepetitions,
      targetRir: 0,
      drillId: drill.value.id,
      groupId: drill.value.groupId,
      variantFamilyId: drill.value.variantFamilyId,
      loadModel: loadModel.value,
      calisthenics,
      baseLoad,
      minimumSuggestedWeight: baseLoad,
      equipmentKey: loggerDrill.loadEquipmentKey.value,
      defaultEquipmentCount: loggerDrill.physicalEquipmentCount.value,
      equipmentLoadSettings: loadSetups.loadSettingsForSetup.value,
      equipmentCatalog: loggerDrill.equipmentCatalog.value,
      preferredWeightUnit: loadSetups.weightUnit.value,
    }).map(({ repetitions, suggestedWeight }) => ({
      repetitions,
      loadLabel: capacityLoadLabel(suggestedWeight, wording.value),
    }))
  })

  return { hasHistory, capacityRepLoadOptions }
}

/** What the sets logged so far tell. Nothing here hangs on the rows, which are new after every key press. */
export function useHistoryValues(deps: SuggestionValuesDeps) {
  const { loggerDrill, loadSetups, loggerRows } = deps
  const { drill, loadMode, supportsLoad } = loggerDrill
  const log = useTrainingLogStore()
  const setsOfDrill = computed(() => log.getExercisesByDrillId(drill.value?.id))

  const previousWorkSetWeight = computed(() => {
    if (!supportsLoad.value || !drill.value) return null
    const assisted = loadMode.value === 'assisted'
    const options = {
      assisted,
      inputItemCount: assisted ? 1 : loggerDrill.inputItemCount.value,
      weightUnit: loadSetups.weightUnit.value,
      loadField: loggerDrill.loadField.value,
      loadContext: loadMode.value === 'bodyweight' ? null : loadSetups.loggerLoadContext.value,
    }
    return previousWorkSetLoad(loggerRows.loggedSets.value, setsOfDrill.value, drill.value.id, options)
  })

  function shownLoadKindOf({ addonLoad }: LoggedSet): CompletedSetWording['loadKind'] {
    if (!supportsLoad.value) return addonLoad && 'addonLoad'
    if (loadMode.value === 'assisted') return 'assistanceLoad'
    return drill.value?.calisthenics ? 'addonLoad' : 'load'
  }

  const completedSets = computed(() =>
    loggerRows.loggedSets.value.map(
      (set): LiveDeckCompletedSet => ({
        key: set.id,
        setLabel: loggerRows.setLabels.value.get(set.id) ?? String(set.setNumber),
        label: completedSetLabel(set, {
          trackingMode: loggerDrill.trackingMode.value,
          loadKind: shownLoadKindOf(set),
          itemCount: loggerDrill.loadPrefixCount(set),
          locale: currentLocale.value,
        }),
        warmup: isWarmupSet(set),
        rir: set.rir,
        note: set.note ?? '',
        syncState: loggedSetSyncState(set),
      }),
    ),
  )

  return {
    ...useCapacityOptions(deps),
    previousWorkSetWeight,
    previousRoundDurationSeconds: computed(() =>
      loggerDrill.hasTimedFields.value ? latestRoundDurationSeconds(setsOfDrill.value) : null,
    ),
    completedSets,
  }
}
