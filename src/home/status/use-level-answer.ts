/*
 * Saves a yes or a not-now to a suggested training level. Both answers go through one save path,
 * which builds a payload from the few changed fields, writes it and then shows a confirmation or
 * an error. `isBusy` is shared by both, so one answer holds the other back while it is being
 * saved.
 */
import { ref } from 'vue'
import { shiftIsoMonths } from '@/domain/basics/calendar-dates'
import type { ExperienceLevelReviewSuggestion } from '@/domain/profile/experience-level-review'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'

const texts = 'session.tovrikReadiness.experienceLevelReview'
const snoozeMonths = 3

/** The same time of day, that many calendar months on. */
function monthsAfter(nowMs: number, months: number): string {
  // `toISOString` gives UTC, and its first ten characters are the date. For
  // 2026-01-15T18:30:00.000Z and 3 months the date becomes 2026-04-15, and T18:30:00.000Z is put
  // back unchanged.
  const now = new Date(nowMs).toISOString()
  return shiftIsoMonths(now.slice(0, 10), months) + now.slice(10)
}

interface LevelQuestion {
  suggestion: ExperienceLevelReviewSuggestion
  nowMs: number
}

/** Saves the answer to the offer of another training level. The offer goes once the profile holds it. */
export function useLevelAnswer(question: LevelQuestion) {
  const log = useTrainingLogStore()
  const notifications = useNotificationStore()
  const isBusy = ref(false)

  async function saveAnswer(changes: Partial<UserProfilePayload>, confirmation: string): Promise<void> {
    const payload = log.buildUserProfilePayload(changes)
    if (isBusy.value || !payload) return
    isBusy.value = true
    // The async wrapper turns an error thrown at once into a rejection too, so the catch below
    // covers both and `isBusy` is reset either way.
    const save = async () => saveUserProfile(log.sharedState(), payload).localPersistence
    const isSaved = await save().catch(() => false)
    isBusy.value = false
    if (isSaved) notifications.showConfirmation(confirmation)
    else notifications.show(translate(`${texts}.saveFailed`), 'error')
  }

  function accept(): Promise<void> {
    const level = question.suggestion.suggestedLevel
    return saveAnswer(
      { experienceLevel: level, experienceLevelReviewSnoozedUntil: null },
      translate(`${texts}.updated`, { level: translate(`onboarding.experience.${level}`) }),
    )
  }

  function snooze(): Promise<void> {
    const snoozedUntil = monthsAfter(question.nowMs, snoozeMonths)
    return saveAnswer({ experienceLevelReviewSnoozedUntil: snoozedUntil }, translate(`${texts}.snoozed`))
  }

  return { isBusy, accept, snooze }
}
