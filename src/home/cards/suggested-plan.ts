/*
 * Collects the catalogue drills and the naming rule that the plan builder needs for a suggestion.
 */
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import { buildSuggestedWorkoutPlan } from '@/planning/start/suggested-workout-plan'
import type { SuggestedWorkoutPlan } from '@/planning/start/workout-card-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { useLanguageStore } from '@/services/language/language-store'

/** The plan of a suggestion, with the catalogue's drills under their names in the drill language. */
export function suggestedPlanOf(suggestion: FreeSessionSuggestion | null | undefined): SuggestedWorkoutPlan {
  const { getDrillById } = useCatalogStore()
  // Read on every call, so a caller that recomputes gets names in the current drill language.
  const { drillLanguage } = useLanguageStore()
  // A drill that the lookup does not find adds nothing to the list. Without a suggestion the list
  // is empty, and the builder is still called.
  const drills = suggestion?.exercises.flatMap(({ drillId }) => getDrillById(drillId) ?? []) ?? []
  return buildSuggestedWorkoutPlan(suggestion, {
    drillsById: new Map(drills.map((drill) => [drill.id, drill])),
    drillLabel: (drill) => drillDisplayName(drill, drillLanguage),
  })
}
