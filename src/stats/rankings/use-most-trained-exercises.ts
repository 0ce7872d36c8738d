/*
 * Ranks catalogue drills by the work sets counted on the days that a date test accepts. Days and
 * drills are both narrowed before the counting; each count then gets a display name and the list
 * is sorted. The result is computed, so it follows the log, the catalogue, the chosen drill
 * language and whatever reactive state the two callbacks read.
 */
import { type ComputedRef, computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { countWorkSetsByDrill, type DrillWorkCount } from '@/domain/statistics/work-set-counts'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export interface MostTrainedExercise extends DrillWorkCount {
  label: string
}

/** The exercises with the most work sets on the days that `includesDate` lets through, most first. */
export function useMostTrainedExercises(
  includesDate: (date: string) => boolean,
  isRanked: (drill: DrillRecord) => boolean = () => true,
): ComputedRef<MostTrainedExercise[]> {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  return computed(() => {
    const days = log.days.filter(({ date }) => includesDate(date))
    const counts = countWorkSetsByDrill(days, catalog.drills.filter(isRanked))
    // Equal counts fall back to the label and then to the lower id, so two drills with 12 sets
    // each cannot swap places between runs.
    return counts
      .map((count) => ({ ...count, label: drillDisplayName(count.drill, languages.drillLanguage) }))
      .sort(
        (first, second) =>
          second.setCount - first.setCount ||
          compareLocaleText(first.label, second.label, languages.drillLanguage) ||
          first.drill.id - second.drill.id,
      )
  })
}
