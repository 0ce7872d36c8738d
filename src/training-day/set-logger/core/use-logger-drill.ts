import { computed } from 'vue'
import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { drillTechniqueCue } from '@/domain/catalog/technique-cue'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { EntryMode } from '@/domain/training-days/lifecycle/day-lifecycle'
import { buildLoadModel } from '@/domain/units/load-modes'
import { loadValueToKg } from '@/domain/units/load-value'
import { trackedFieldsOf, trackingModeForUnit } from '@/domain/units/tracking-types'
import { displayModeDivisor } from '@/domain/units/weight-display'
import { resolveWeightDisplayMode } from '@/domain/units/weight-display-choice'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import {
  prescriptionSourceForDrill,
  type SetLoggerContext,
  setLoggerContextForDrill,
  setLoggerContextKey,
} from '@/training-day/prescription/logger-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DraftLoadField } from '../drafts/draft-types'
import type { ExerciseInHand } from '../exercise-in-hand'
import { loadColumnLabelOf, requiresLoadEntry } from '../rows/tracked-fields'
import { sessionTrendOf } from './drill-figures'
import { liveDeckContextKey } from './view-state'

export type LoggerDrill = ReturnType<typeof useLoggerDrill>

/** Which exercise is being logged. */
function useLoggerContext(hand: ExerciseInHand) {
  const log = useTrainingLogStore()
  const day = computed(() => log.getCurrentDay ?? null)
  const drill = computed(() => log.getCurrentDrill)
  const pagePrescription = computed(() => prescriptionSourceForDrill(hand.exercisePrescription, drill.value?.id))

  const context = computed<SetLoggerContext | null>((previous) => {
    if (!day.value || !drill.value) return null
    const next = setLoggerContextForDrill(day.value, drill.value, pagePrescription.value)
    // Every logged set brings a new prescription, and what hangs on the context need not follow that.
    const isSame = previous?.dayId === next.dayId && setLoggerContextKey(previous) === setLoggerContextKey(next)
    return isSame ? previous : next
  })

  return {
    day,
    drill,
    /** The page's prescription when it is this drill's. Work with `prescriptionInUse`. */
    pagePrescription,
    context,
    contextKey: computed(() => context.value && setLoggerContextKey(context.value)),
    /** Unlike `contextKey`, it outlasts a change of the plan. */
    liveDeckContextKey: computed(() => (context.value ? liveDeckContextKey(context.value) : 'unavailable')),
  }
}

/** What follows from the current day, the current drill and the page's choices. Holds no state. */
export function useLoggerDrill({ hand }: { hand: ExerciseInHand }) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const identity = useLoggerContext(hand)
  const { day, drill } = identity

  const entryMode = computed<EntryMode>(() => day.value?.entryMode ?? 'live')
  const ownWeightKg = computed(() => loadValueToKg(day.value?.ownWeight))
  const loadModel = computed(() => buildLoadModel(drill.value, ownWeightKg.value))
  const loadMode = computed(() => loadModel.value.mode)
  const trackingMode = computed(() => trackingModeForUnit(drill.value))
  const tracked = computed(() => trackedFieldsOf(drill.value?.unitId, loadMode.value))

  const supportsLoad = computed(() =>
    requiresLoadEntry({
      supportsLoad: tracked.value.load,
      loadMode: loadMode.value,
      hasOptionalLoad: hand.manualOptionalLoad === true,
    }),
  )
  const loadField = computed<DraftLoadField>(() => (loadMode.value === 'bodyweight' ? 'addonWeight' : 'weight'))

  const equipmentCatalog = computed(() => catalog.equipmentCatalog)
  const loadEquipmentKey = computed(() => (hand.manualOptionalLoad ? null : primaryEquipmentKey(drill.value)))
  const profileWeightDisplayMode = computed(() => log.userProfile?.weightDisplayMode ?? null)
  const displayModeOf = (equipmentKey: string | null) =>
    resolveWeightDisplayMode({
      equipmentKey,
      catalogWeightDisplayMode: drill.value?.weightDisplayMode,
      profileWeightDisplayMode: profileWeightDisplayMode.value,
      equipmentCatalog: equipmentCatalog.value,
    }).mode
  const weightDisplayMode = computed(() => displayModeOf(loadEquipmentKey.value))
  const physicalEquipmentCount = computed(() => getDrillEquipmentCount(drill.value, loadEquipmentKey.value))
  const inputItemCount = computed(() => displayModeDivisor(weightDisplayMode.value, physicalEquipmentCount.value))

  /** The items that a logged set was lifted with, and those that its weight is shown for. */
  function itemCountsOf(set: LoggedSet) {
    const equipmentKey = set.equipmentLoadSetupSnapshot?.equipmentKey ?? loadEquipmentKey.value
    const count = set.dumbbellCount ?? getDrillEquipmentCount(drill.value, equipmentKey)
    return { physicalEquipmentCount: count, displayItemCount: displayModeDivisor(displayModeOf(equipmentKey), count) }
  }

  function loadPrefixCount(set: LoggedSet): number {
    const movesBody = loadMode.value === 'bodyweight' || loadMode.value === 'assisted'
    return movesBody ? 1 : itemCountsOf(set).displayItemCount
  }

  return {
    ...identity,
    entryMode,
    isHistorical: computed(() => entryMode.value === 'historical'),
    isOnDeck: computed(() => hand.presentation === 'deck'),
    ownWeightKg,
    loadModel,
    loadMode,
    trackingMode,
    /** The tracking type has a load; whether it is asked for is `supportsLoad`. */
    supportsLoadField: computed(() => tracked.value.load),
    supportsLoad,
    supportsRepetitions: computed(() => tracked.value.repetitions),
    supportsRir: computed(() => tracked.value.rir),
    supportsDistance: computed(() => tracked.value.distance),
    hasTimedFields: computed(() => tracked.value.time),
    bodyweightAddonMode: computed(
      () => !!drill.value?.calisthenics && loadMode.value === 'bodyweight' && tracked.value.load,
    ),
    loadField,
    /** Without its field, an added weight can be neither seen nor cleared, and doesn't count. */
    showsAddonWeight: computed(() => supportsLoad.value && loadField.value === 'addonWeight'),
    equipmentCatalog,
    loadEquipmentKey,
    profileWeightDisplayMode,
    weightDisplayMode,
    physicalEquipmentCount,
    inputItemCount,
    /** The items that make up one entered weight: both dumbbells where their weights are entered together. */
    itemsPerEntry: computed(() => physicalEquipmentCount.value / inputItemCount.value),
    itemCountPrefix: computed(() => (inputItemCount.value > 1 ? `${inputItemCount.value}x` : null)),
    itemCountsOf,
    loadPrefixCount,
    profileWeightUnit: computed(() => log.userProfile?.preferredWeightUnit ?? 'kg'),
    loadColumnLabel: computed(() => loadColumnLabelOf(trackingMode.value, loadMode.value, drill.value)),
    registerLabel: computed(() => translate(tracked.value.time ? 'drill.logRoundAction' : 'drill.logSetAction')),
    techniqueCue: computed(() => drillTechniqueCue(drill.value, language.drillLanguage)),
    trend: computed(() => (day.value && drill.value ? sessionTrendOf(day.value, drill.value.id, log.days) : null)),
  }
}
