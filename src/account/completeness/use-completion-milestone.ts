import { onMounted, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import { useCelebrationCards } from '@/services/notifications/celebration-cards'
import { useTrainingShell } from '@/shell/training-shell'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Celebrates a complete profile, and notes in it that this has been done. */
export function useCompletionMilestone(percent: () => number): void {
  const log = useTrainingLogStore()
  const celebrations = useCelebrationCards()
  const { idToken } = useTrainingShell()
  let hasCelebrated = false

  function isDue(): boolean {
    const profile = log.userProfile
    if (!profile?.bodyVariant || !profile.experienceLevel || idToken.value === '') return false
    return percent() === 100 && !profile.tovrikReadinessCompletionAcknowledgedAt
  }

  function celebrateOnce(): void {
    if (hasCelebrated || !isDue()) return
    hasCelebrated = true
    celebrations.showMilestone(
      translate('session.tovrikReadiness.celebrationBadge'),
      translate('session.tovrikReadiness.celebrationTitle'),
      translate('session.tovrikReadiness.celebrationDetail'),
    )
    const payload = log.buildUserProfilePayload({ acknowledgeTovrikReadinessCompletion: true })
    if (payload) saveUserProfile(log.sharedState(), payload)
  }

  onMounted(celebrateOnce)
  watch(isDue, celebrateOnce, { flush: 'post' })
}
