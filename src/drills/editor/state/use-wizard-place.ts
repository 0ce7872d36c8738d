/*
 * Translates between the step number in the route and the place shown in the wizard. Moves travel
 * in a circle: `goTo` asks for a number, the host changes the route, and the watcher then sets the
 * place. Afterwards the number actually shown is reported back, which corrects a route that asked
 * for something else.
 */
import { computed, onMounted, type Ref, shallowRef, watch } from 'vue'
import type { DrillEditorDraft } from '../editor-draft'
import type { DrillEditorProps, EditorSetting } from '../editor-setting'
import { requiresEquipment, usesPlyoPreset } from '../rules/draft-category'
import {
  createWizardProgressStep,
  createWizardStepForRoute,
  createWizardTotalSteps,
  type WizardPlace,
  type WizardStep,
} from '../wizard-steps'

/** The route decides which step shows; a move only asks for another route. Call it once the draft is restored. */
export function useWizardPlace(
  props: DrillEditorProps,
  draft: Readonly<Ref<DrillEditorDraft>>,
  setting: Readonly<Ref<EditorSetting>>,
  askForRouteStep: (step: string, replace: boolean) => void,
) {
  // Stands until the route names a step that can be shown.
  const place = shallowRef<WizardPlace>({ step: 'search', showBucketSelection: true })
  const isWizard = computed(() => setting.value.policy.showFullCreateWizard)
  // These answers decide which steps there are, so the same step can have another number after the
  // draft has changed.
  const subject = computed(() => ({
    bucket: draft.value.createWizardBucket,
    usesPlyoPreset: usesPlyoPreset(draft.value, setting.value),
    requiresEquipment: requiresEquipment(draft.value, setting.value),
  }))
  const progressStep = computed(() => createWizardProgressStep(subject.value, place.value))

  function followRoute() {
    const isStarted = draft.value.createWizardNewExerciseStarted
    // If the route gives no step, the present place stays. A change of the draft alone does not
    // run this.
    place.value = createWizardStepForRoute(props.wizardRouteStep, subject.value, isStarted) ?? place.value
  }

  function reportStep() {
    // Replaces the entry, so that a correction adds no extra stop on the way back.
    if (isWizard.value) askForRouteStep(String(progressStep.value), true)
  }

  watch(() => props.wizardRouteStep, followRoute, { immediate: true })
  watch([progressStep, () => props.wizardRouteStep], reportStep, { flush: 'post' })
  // The watcher above does not run at the start, so the first step is reported here.
  onMounted(reportStep)

  return {
    place,
    isWizard,
    progressStep,
    totalSteps: computed(() => createWizardTotalSteps(subject.value)),
    goTo(step: WizardStep) {
      // Numbered from the current draft. Store a changed draft before calling this, or the number
      // may belong to the old set of steps.
      const target = createWizardProgressStep(subject.value, { step, showBucketSelection: false })
      askForRouteStep(String(target), false)
    },
  }
}
