/*
 * Opens the drill selector, to replace or to add an exercise, and the page of a drill. For the
 * selector, the wizard store first records an intent, which is then read back and turned into the
 * context of the navigation. Each way carries the step to return to, worked out once from the
 * route at set-up. Failed navigation goes through ignoringFailure.
 */
import { useRoute } from 'vue-router'
import type { GeneratedProgramSession, ProgramSessionExercise } from '@/domain/plans/program-types'
import { isMainSlotMuscle } from '@/planning/program-generator/picks/drill-fit'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { programSteps } from '@/services/route-context/plan-wizard-steps'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { programWizardSelectorContext } from '@/shell/navigation/program-selector-intent'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'

type Session = Pick<GeneratedProgramSession, 'sessionKey' | 'exercises'>

/** The ways from a program's exercises to the drill selector and to an exercise's page. */
export function useExerciseMoves() {
  const route = useRoute()
  const navigation = useTrainingNavigation()
  const wizard = useProgramWizardStore()
  const catalog = useCatalogStore()

  /** The step that shows the exercise again. An existing program has but one page. */
  const showsWorkouts = route.params.programId || route.params.step === programSteps.workouts
  const returnStep = showsWorkouts ? programSteps.workouts : programSteps.exercises

  /** Narrows the selector to drills that could take the exercise's place. */
  function slotFilterOf({ exercises }: Session, exercise: ProgramSessionExercise) {
    // The slot's own muscles and movements come first. Where a list is empty, the drill's main
    // muscles or its single movement stand in: with no slot patterns, a vertical_push exercise
    // filters by that alone. A drill that the catalog does not know gives no muscles.
    const { drillId, slotMuscleGroupIds, slotMovementPatterns, movementPattern } = exercise
    const mainMuscles = catalog.getDrillById(drillId)?.muscleGroups.filter(isMainSlotMuscle) ?? []
    const ownPatterns = movementPattern ? [movementPattern] : []
    return {
      categoryId: null,
      muscleGroupIds: slotMuscleGroupIds.length > 0 ? slotMuscleGroupIds : mainMuscles.map((row) => row.muscleGroupId),
      movementPatterns: slotMovementPatterns.length > 0 ? slotMovementPatterns : ownPatterns,
      excludedDrillIds: exercises.map((other) => other.drillId).filter((id) => id !== drillId),
    }
  }

  async function openSelector() {
    const { selectorIntent } = wizard
    // Without a recorded intent there is nothing to select for, and no page opens.
    if (!selectorIntent) return
    await ignoringFailure(navigation.pushRouteToDrillSelect(route, programWizardSelectorContext(selectorIntent)))
  }

  function openReplaceSelector(session: Session, exercise: ProgramSessionExercise) {
    const slotFilter = slotFilterOf(session, exercise)
    // Must come before openSelector, which takes the intent from the store.
    wizard.openSelectorForReplace(session.sessionKey, exercise.drillId, { filterMode: 'slot', returnStep, slotFilter })
    return openSelector()
  }

  /** For an existing program, unticking in the selector also removes. */
  function openAddSelector({ sessionKey }: Pick<Session, 'sessionKey'>) {
    // A null editingProgramId marks a new program, where the exercises present are preserved.
    wizard.openSelectorForAdd(sessionKey, { returnStep, preserveExisting: wizard.editingProgramId === null })
    return openSelector()
  }

  function openDrillPage(drillId: number) {
    const context = { programWizard: true, programWizardReturnStep: returnStep } as const
    return ignoringFailure(navigation.pushRouteToDrillInfo(drillId, route, context))
  }

  return { openReplaceSelector, openAddSelector, openDrillPage }
}
