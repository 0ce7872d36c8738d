import { computed } from 'vue'
import { isPresent } from '@/domain/basics/lists'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import type { ExerciseContext } from '../use-exercise-context'
import { fullRestText, injuredMusclesOf, injuryWarningFor } from './injury-warnings'

export function useInjuryWarnings({ drill }: ExerciseContext) {
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const languages = useLanguageStore()
  const navigation = useTrainingNavigation()

  const musclesAmong = (ids: ReadonlySet<number>) => injuredMusclesOf(drill.value, ids, catalog.muscleGroups)
  const restMuscles = computed(() => musclesAmong(injuries.restMuscleGroupIds))
  const rest = computed(() => injuryWarningFor('rest', restMuscles.value, languages.language))
  const caution = computed(() =>
    injuryWarningFor('caution', musclesAmong(injuries.reloadMuscleGroupIds), languages.language),
  )

  return {
    /** The graver of the two, for the places that have room for one. */
    dayDrillInjuryWarning: computed(() => rest.value ?? caution.value),
    setupWarnings: computed(() => [caution.value, rest.value].filter(isPresent)),
    fullRestSuggestionExplanation: computed(() =>
      fullRestText(restMuscles.value, injuries.restInjuries, languages.language, Date.now()),
    ),
    openInjuries: () => void navigation.pushRouteToInjuries(),
  }
}

export type InjuryWarnings = ReturnType<typeof useInjuryWarnings>
