/*
 * Runs the wizard for a new workout, whether it starts from nothing or from a day named in the
 * route. Set-up first drops a leftover selector intent, then prepares the draft, and settles the
 * step once that draft is ready, replacing the address if the wanted step can't be opened yet.
 * Moving on or back navigates to another page, while the answers live on in the shared editor
 * store until the wizard is left.
 */
import { computed, shallowRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import { templateWizardDraftKey } from '@/planning/drafts/template-draft'
import { type SavedWorkoutStep, savedWorkoutSteps } from '@/services/route-context/plan-wizard-steps'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { namedRoute, type RouteTarget } from '@/shell/routes/route-names'
import { useLocationUpkeep } from '../../locations/use-location-upkeep'
import { usePlanLocations } from '../../locations/use-plan-locations'
import { useDayDraft } from './from-day/use-day-draft'
import { useWorkoutDraft } from './use-workout-draft'
import { openWizardStep, stepBeside, type WizardFlow } from './wizard-steps'

/** Opens the draft that the address asks for, and leads through its steps. Each step is a page of its own. */
export function useWizardSteps(wantedStep: string) {
  const route = useRoute()
  const navigation = useTrainingNavigation()
  const { editor, chooseLocations } = useWorkoutDraft()
  const { locations } = usePlanLocations(() => editor.createWizard.equipmentProfileIds)

  // Whoever comes back without a pick has given it up. Left behind, it would claim the next exercise's page.
  editor.clearSelectorIntent()

  const { templateSourceDayId: sourceDayId } = parseTrainingRouteContext(route)
  const dayDraft = sourceDayId ? useDayDraft(sourceDayId) : null
  if (!dayDraft) {
    // A draft under another key belongs to another page and is cleared; no draft, or the wizard's
    // own, stays as it is. A workout from a day does its own reset when its draft is opened.
    const isOfAnotherPage = editor.activeDraftKey !== null && editor.activeDraftKey !== templateWizardDraftKey
    if (isOfAnotherPage) editor.reset()
    useLocationUpkeep(
      () => editor.createWizard.equipmentProfileIds,
      (ids) => chooseLocations(ids, true),
    )
  }

  // As long as no kind has been chosen, the flow counts as suggested, whose first step asks for
  // it.
  const flow = computed((): WizardFlow => {
    if (dayDraft) return 'from_day'
    return editor.createWizard.selectedKind === 'custom' ? 'custom' : 'suggested'
  })

  // The flow from a day has no step for locations, so there the duration step counts as answered
  // once a location is chosen. Exercises and targets both need just one exercise in the draft.
  const isAnswered = computed((): Record<SavedWorkoutStep, boolean> => {
    const { selectedKind, selectedMinutes } = editor.createWizard
    const hasLocations = locations.value.length > 0
    const hasExercises = editor.draftExercises.length > 0
    return {
      [savedWorkoutSteps.kind]: selectedKind !== null,
      [savedWorkoutSteps.locations]: hasLocations,
      [savedWorkoutSteps.duration]: dayDraft ? hasLocations : selectedMinutes !== null,
      [savedWorkoutSteps.exercises]: hasExercises,
      [savedWorkoutSteps.targets]: hasExercises,
      [savedWorkoutSteps.name]: hasExercises && editor.draftName.trim() !== '',
    }
  })

  /** Null until the day has been read. Settled once: a workout just saved must not send its page to another step. */
  const step = shallowRef<SavedWorkoutStep | null>(null)
  // Without a day the getter is true at once, so the immediate run settles the step during set-up.
  watch(
    () => dayDraft?.isReady.value ?? true,
    (isReady) => {
      if (!isReady || step.value) return
      step.value = openWizardStep(flow.value, wantedStep, isAnswered.value)
      // The address is replaced rather than pushed, so that going back does not return to the step
      // that was refused. A day's workout asked for at step 1 opens at 3 this way.
      if (step.value !== wantedStep)
        void ignoringFailure(navigation.replaceRouteToTemplateCreateStep(step.value, sourceDayId))
    },
    { immediate: true },
  )

  // The draft is cleared after the navigation has been awaited; cleared earlier, the page still on
  // show would lose its exercises and name.
  async function leaveTo(target: RouteTarget) {
    await ignoringFailure(navigation.finishWizard(target))
    editor.reset()
  }

  // Before the first step, or while no step is settled, going back leaves the wizard and ends the
  // draft: to the source day if there is one, else to the templates.
  function goBack() {
    const previous = step.value && stepBeside(flow.value, step.value, -1)
    if (previous) return ignoringFailure(navigation.goBackToTemplateCreateStep(previous))
    return leaveTo(sourceDayId ? namedRoute('training-day', { dayId: sourceDayId }) : namedRoute('training-templates'))
  }

  // Does nothing on the last step or before a step is settled.
  function goOn() {
    const next = step.value && stepBeside(flow.value, step.value, 1)
    return next && ignoringFailure(navigation.pushRouteToTemplateCreateStep(next, sourceDayId))
  }

  return {
    flow,
    step,
    isAnswered: computed(() => step.value !== null && isAnswered.value[step.value]),
    isDayMissing: computed(() => dayDraft?.isMissing.value ?? false),
    goBack,
    goOn,
    leaveForHome: () => leaveTo(namedRoute('training-home')),
  }
}
