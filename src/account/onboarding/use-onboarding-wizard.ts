/*
 * Joins the draft, the catalog, the language and the navigation into what the step screens need.
 * The step number comes from outside and is not written here: moving on or back asks the
 * navigation for another route, and the guard then checks the step that arrives. The last step
 * saves the answers instead of navigating.
 */
import { computed, type Ref, watch } from 'vue'
import { defaultTrainingLocationName } from '@/domain/equipment/default-location-name'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import {
  buildEquipmentBranches,
  buildEquipmentPresetOptions,
  buildEquipmentSignalOptions,
} from '@/services/catalog/onboarding/onboarding-options'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { firstSkippedStep, isStepAnswered, onboardingSteps } from './onboarding-steps'
import { useOnboardingWizardStore } from './onboarding-wizard-store'
import { usePicturePreloading } from './pictures/use-picture-preloading'
import { useOnboardingCompletion } from './use-onboarding-completion'
import { useWeightPrefill } from './use-weight-prefill'

/** What the wizard's steps show, and the way from each to the next. */
export function useOnboardingWizard(step: Readonly<Ref<number>>) {
  const draft = useOnboardingWizardStore()
  const catalogStore = useCatalogStore()
  const languageStore = useLanguageStore()
  const navigation = useTrainingNavigation()

  // The body variant is asked after the equipment, so it is still null on the first pass. The
  // options are rebuilt once it or the language changes.
  const options = computed(() => buildEquipmentSignalOptions(languageStore.language, draft.bodyVariant))
  const presets = computed(() => buildEquipmentPresetOptions(languageStore.language, draft.bodyVariant))
  const branches = computed(() => buildEquipmentBranches(languageStore.language))
  const defaultLocationName = computed(() => defaultTrainingLocationName(draft.selectedEquipmentPresetKey, translate))

  // A name that was never typed follows the equipment and the language.
  watch(defaultLocationName, (name, formerName) => {
    // Equality with the former default marks a name as not typed; a typed "Garage" differs from it
    // and stays.
    if (draft.equipmentProfileName === formerName) draft.equipmentProfileName = name
  })

  function guardOrder() {
    const skipped = firstSkippedStep(step.value, draft, options.value)
    if (skipped) {
      // Replaces the route, so that going back does not lead to the step that was refused.
      void navigation.replaceRouteToOnboardingStep(String(skipped))
    } else if (step.value === onboardingSteps.equipment && !catalogStore.equipmentCatalog) {
      // Loads the catalog ahead of the save that needs it. A failure here is reported without
      // blocking the step, and saving asks for the catalog again.
      catalogStore.ensureCatalogLoaded().catch((error: unknown) => {
        captureClientError(error, { source: 'onboarding.equipmentCatalog', notifyUser: true })
      })
    }
  }
  // Watches the step alone, so the draft's reset after a save does not send the user back to step
  // 2.
  watch(step, guardOrder, { immediate: true })

  // After the guard, so that a finished onboarding has the last word on where the user goes.
  const { isSaving, completeOnboarding } = useOnboardingCompletion(options)
  useWeightPrefill()
  usePicturePreloading(() => [...options.value, ...presets.value])

  const canAdvance = computed(() => {
    if (step.value === onboardingSteps.done) return !isSaving.value
    // The location name may be left empty, because advancing fills in the default.
    return step.value === onboardingSteps.locationName || isStepAnswered(step.value, draft, options.value)
  })

  async function advanceOnboardingStep(): Promise<void> {
    if (!canAdvance.value) return
    if (step.value === onboardingSteps.done) return completeOnboarding()
    if (step.value === onboardingSteps.locationName) {
      // Stored before navigating, or the guard would find step 4 unanswered and send the user back
      // to it.
      draft.equipmentProfileName = draft.equipmentProfileName.trim() || defaultLocationName.value
    }
    await navigation.pushRouteToOnboardingStep(String(step.value + 1))
  }

  function goBack(): void {
    if (step.value > onboardingSteps.welcome) void navigation.goBackToOnboardingStep(String(step.value - 1))
  }

  return { options, presets, branches, defaultLocationName, isSaving, canAdvance, advanceOnboardingStep, goBack }
}
