import { computed } from 'vue'
import { daysBetween } from '@/domain/basics/calendar-dates'
import { distinctBy, latestText } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { RepLoadSuggestion } from '@/domain/prescription/prescription-types'
import { repsAtLoad } from '@/domain/prescription/reps-at-load'
import { isDrillEvidenceCurrent } from '@/domain/sets/evidence-fingerprint'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { bodyweightLoadLabel } from '@/domain/units/bodyweight-load-labels'
import { buildLoadModel, type LoadModel } from '@/domain/units/load-modes'
import { loadToleranceKg, loadValueToKg } from '@/domain/units/load-value'
import { formatWeight, formatWeightExact } from '@/domain/units/weight-format'
import { buildDrillHistorySummary, shownRepetitions } from '@/planning/suggestion/evidence/drill-history'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { useLocalRecommendationStore } from '@/training-log/recommendation/local-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDrillWeightTexts } from '@/widgets/drills/drill-weight-texts'

/** Whole days from the last day with work sets before the reference date; null when there is none. */
export function daysSincePreviousSession(
  days: readonly { date: string; workSetCount: number }[],
  referenceDate: string,
): number | null {
  const worked = days.filter(({ date, workSetCount }) => date < referenceDate && workSetCount > 0)
  const latest = latestText(worked.map(({ date }) => date))
  return latest === null ? null : daysBetween(latest, referenceDate)
}

type RepLoad = Pick<RepLoadSuggestion, 'repetitions' | 'suggestedWeight' | 'suggestedRepetitions'>

/** What hangs on the body is listed with no equipment, so a drill that is done with added weight can have any. */
export function loadsWithAddedWeight(capacityOneRm: number, { baseLoadKg }: LoadModel): RepLoad[] {
  return shownRepetitions.map((repetitions) => {
    const suggestedWeight = Math.max(baseLoadKg ?? 0, weightForRepMax(repetitions, capacityOneRm))
    const possible = repsAtLoad({ capacityOneRm, selectedLoadKg: suggestedWeight, targetRir: 0 })
    return { repetitions, suggestedWeight, suggestedRepetitions: possible ?? repetitions }
  })
}

/**
 * A body can't be made lighter or heavier. Where it is too heavy for a count, the repetitions that it allows stand there
 * instead, and where it is the load for several counts, the highest stands for all.
 */
export function withPossibleRepetitions(suggestions: readonly RepLoad[], { mode, baseLoadKg }: LoadModel): RepLoad[] {
  const isBodyAlone = ({ suggestedWeight }: RepLoad) =>
    mode === 'bodyweight' && suggestedWeight <= (baseLoadKg ?? 0) + loadToleranceKg
  const bodyAlone = suggestions.findLast(isBodyAlone)
  const loaded = suggestions.filter((suggestion) => !isBodyAlone(suggestion))
  if (!bodyAlone) return loaded
  const { repetitions, suggestedRepetitions } = bodyAlone
  const possible = { ...bodyAlone, repetitions: Math.min(repetitions, suggestedRepetitions) }
  return distinctBy([...loaded, possible], (suggestion) => suggestion.repetitions)
}

/**
 * What the lifter can lift now, by the evidence that suggestions go by: with the device's own days in it, sent or not.
 * Evidence from before the drill changed is none.
 */
export function useDrillCapacity(drill: () => DrillRecord) {
  const recommendation = useLocalRecommendationStore()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const weights = useDrillWeightTexts(drill)
  const ownWeightKg = computed(() => loadValueToKg(log.userProfile?.ownWeight))
  const loadModel = computed(() => buildLoadModel(drill(), ownWeightKg.value))

  const snapshot = computed(() => recommendation.evidenceForDate())
  const entry = computed(() => snapshot.value?.findDrillEvidence(drill().id))

  const isUntrained = computed(
    () => snapshot.value !== null && !entry.value && log.getExercisesByDrillId(drill().id).length === 0,
  )

  const evidence = computed(() => {
    if (!snapshot.value || !entry.value || !isDrillEvidenceCurrent(entry.value, drill())) return null
    return { ...entry.value, referenceDate: snapshot.value.manifest.referenceDate }
  })

  const summary = computed(() => {
    const known = evidence.value
    if (!known) return null
    return buildDrillHistorySummary({
      drill: drill(),
      evidenceDays: known.starterEvidenceDays,
      totalHistoryDayCount: known.totalHistoryDayCount,
      latestSessionDate: known.latestSessionDate,
      latestCapacityObservationDate: known.latestCapacityObservationDate,
      referenceDate: known.referenceDate,
      ownWeightKg: ownWeightKg.value,
      equipmentLoadSettings: log.currentPhysicalEquipmentLoadSettings,
      equipmentCatalog: catalog.equipmentCatalog,
      preferredWeightUnit: log.userProfile?.preferredWeightUnit,
    })
  })

  const repLoads = computed(() => {
    const { capacityOneRm = null, repLoadSuggestions = [] } = summary.value ?? {}
    const isWeighted = drill().loadModifier === 'weighted' && loadModel.value.mode === 'bodyweight'
    const loads =
      isWeighted && capacityOneRm ? loadsWithAddedWeight(capacityOneRm, loadModel.value) : repLoadSuggestions
    return withPossibleRepetitions(loads, loadModel.value)
  })

  /**
   * A single is written exactly, the others to the nearest quarter. So is any assistance, which is known to a tenth of
   * a kilogram only. Only a load of weights takes the suffix.
   */
  function loadTextOf(
    { repetitions, suggestedWeight }: Pick<RepLoad, 'repetitions' | 'suggestedWeight'>,
    suffix = '',
  ): string {
    const { unit, locale, exact, rounded } = weights.value
    const model = loadModel.value
    const isExact = repetitions === 1 && model.mode !== 'assisted'
    const [format, formatPerItem] = isExact ? [formatWeightExact, exact] : [formatWeight, rounded]
    const relative = bodyweightLoadLabel(translate, model, suggestedWeight, (kg) => format(kg, unit, locale))
    return relative ?? formatPerItem(suggestedWeight) + suffix
  }

  return { evidence, isUntrained, summary, repLoads, loadTextOf }
}
