/*
 * Saves the wizard's answers as a profile, or leaves the wizard when the log's profile already has
 * a completion date. The isSaving flag ties the two together: it blocks a second save and keeps
 * the watcher from leaving while this device's own save is under way.
 */
import { type Ref, ref, watch } from 'vue'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { EquipmentSignalOption } from '@/services/catalog/onboarding/onboarding-options'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useTrainingShell } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildOnboardingProfile } from './onboarding-profile'
import { useOnboardingWizardStore } from './onboarding-wizard-store'

/** The two ways out of the wizard: saving the answers, or learning that another device has done so. */
export function useOnboardingCompletion(options: Readonly<Ref<readonly EquipmentSignalOption[]>>) {
  const draft = useOnboardingWizardStore()
  const catalogStore = useCatalogStore()
  const log = useTrainingLogStore()
  const shell = useTrainingShell()
  const { leaveOnboarding } = useTrainingNavigation()
  /** Stays set after a success: the screen is then on its way out. */
  const isSaving = ref(false)

  async function saveProfile() {
    // Has to finish first, as the profile's equipment and load settings are worked out from the
    // catalog.
    await catalogStore.ensureCatalogLoaded()
    const catalog = catalogStore.equipmentCatalog
    if (!catalog) throw new Error('Onboarding cannot save before the equipment catalog is available')
    const profile = buildOnboardingProfile(draft, { catalog, options: options.value, translate })
    await shell.handleOnboardingComplete({ profile, nextAction: 'later' })
  }

  async function completeOnboarding(): Promise<void> {
    if (isSaving.value) return
    isSaving.value = true
    try {
      await saveProfile()
      // Reached only after a successful save. A failure keeps the answers and clears isSaving, so
      // the user can try again.
      draft.reset()
    } catch (error) {
      captureClientError(error, { source: 'onboarding.complete', notifyUser: true })
      isSaving.value = false
    }
  }

  // Also runs at once, so a profile completed before the wizard opened leads straight out. A date
  // that appears while isSaving is set is ignored.
  watch(
    () => log.userProfile?.onboardingCompletedAt,
    (completedAt) => {
      if (completedAt && !isSaving.value) void leaveOnboarding()
    },
    { immediate: true },
  )

  return { isSaving, completeOnboarding }
}
