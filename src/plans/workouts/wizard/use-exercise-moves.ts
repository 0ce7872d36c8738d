/*
 * Leads from the workout's exercises to the drill selector, for adding or replacing, and to a
 * drill's page. Each way first calls keepChoices, so that the suggestion is not made afresh on
 * return, and the selector ways then leave their intent in the editor store before they navigate.
 * The route context names the wizard step to come back to.
 */
import { useRoute } from 'vue-router'
import { lowerBodyCategoryId, upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { SuggestedTemplateKind, TemplateSlotFilter } from '@/domain/plans/template-draft-types'
import type { SavedWorkoutStep } from '@/services/route-context/plan-wizard-steps'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { type ChosenExercises, exercisesOf } from './choices/choice-edits'
import { useWorkoutDraft } from './use-workout-draft'

/** The catalogue's category that holds what could take an exercise's place. */
const replacementCategoryIds: Readonly<Record<SuggestedTemplateKind, number | null>> = {
  full_body: null,
  upper: upperBodyCategoryId,
  push: upperBodyCategoryId,
  pull: upperBodyCategoryId,
  lower: lowerBodyCategoryId,
  legs: lowerBodyCategoryId,
}

/**
 * The ways from the workout's exercises to the drill selector and to an exercise's page. A star that is given there must
 * not change the choices to which the lifter comes back.
 */
export function useExerciseMoves(templateReturnStep: SavedWorkoutStep) {
  const route = useRoute()
  const navigation = useTrainingNavigation()
  const { editor, keepChoices } = useWorkoutDraft()
  const context = { templateEditor: true, templateReturnStep }

  function openAddSelector() {
    keepChoices()
    editor.openSelectorForAdd()
    return ignoringFailure(navigation.pushRouteToDrillSelect(route, context))
  }

  // Takes the position within all choices, included or not. Does nothing when there is no choice
  // at that position or the draft has no suggested kind.
  function openReplaceSelector(chosen: ChosenExercises, position: number) {
    const choice = chosen.choices[position]
    const kind = editor.draftSuggestedKind
    if (!choice || !kind) return
    const { exercise, muscleGroupIds, movementPatterns } = choice
    // Leaves out the workout's other drills but not the one being replaced: with drills 4, 7 and
    // 9, replacing 7 excludes 4 and 9.
    const slotFilter: TemplateSlotFilter = {
      categoryId: replacementCategoryIds[kind],
      muscleGroupIds,
      movementPatterns,
      excludedDrillIds: exercisesOf(chosen).flatMap(({ drillId }) => (drillId === exercise.drillId ? [] : drillId)),
    }
    keepChoices()
    // The store counts among the included choices only, so the position is translated: with
    // choices 0, 2 and 3 included, position 2 becomes index 1. The position must be an included
    // one, or indexOf gives -1.
    editor.openSelectorForReplace(chosen.included.indexOf(position), slotFilter)
    const replacing = { ...context, templateReplace: true, contextDrillIdOverride: exercise.drillId }
    return ignoringFailure(navigation.pushRouteToDrillSelect(route, replacing))
  }

  function openDrillPage(drillId: number) {
    keepChoices()
    return ignoringFailure(navigation.pushRouteToDrillInfo(drillId, route, context))
  }

  return { openAddSelector, openReplaceSelector, openDrillPage }
}
