import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { setOnboardingCompleted } from '@/services/cache/local-cache'
import { translate } from '@/services/i18n/translate'
import { programSteps } from '@/services/route-context/plan-wizard-steps'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import type { OnboardingCompletion } from '@/shell/training-shell'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import type { ActionContext } from './action-context'

const saveErrorToastMs = 5000

async function saveFirstProfile({ log, notificationStore }: ActionContext, profile: UserProfilePayload): Promise<void> {
  try {
    if (!(await saveUserProfile(log.sharedState(), profile).localPersistence))
      throw new Error('The profile could not be stored locally')
  } catch (error) {
    console.error('[Onboarding] Failed to save profile:', error)
    notificationStore.show(translate('onboarding.common.saveError'), 'error', saveErrorToastMs)
    throw error
  }
}

function moveOn({ navigation }: ActionContext, nextAction: OnboardingCompletion['nextAction']): Promise<unknown> {
  if (nextAction === 'session') return navigation.replaceRouteToNewSession({ free: true })
  if (nextAction === 'program') return navigation.replaceRouteToProgramWizardStep(programSteps.basics, 'home')
  return navigation.leaveOnboarding()
}

async function refreshInBackground({ replica }: ActionContext): Promise<void> {
  try {
    await replica.synchronizeClientReplica()
    await replica.cache.saveTrainingCache()
  } catch (error) {
    console.error('[Onboarding] Failed to refresh training state after profile save', error)
  }
}

/** Saves the new lifter's profile and opens what they chose to do first. Rejects when the profile can't be kept. */
export async function handleOnboardingComplete(
  context: ActionContext,
  { profile, nextAction }: OnboardingCompletion,
): Promise<void> {
  const { replica } = context
  if (!replica.credential.value) throw new Error('Onboarding requires an authenticated session')
  const isCurrent = replica.captureAccount()
  await saveFirstProfile(context, profile)
  if (!isCurrent()) return
  setOnboardingCompleted(true)
  await replica.cache.saveTrainingCache()
  await ignoringFailure(moveOn(context, nextAction))
  void refreshInBackground(context)
}
