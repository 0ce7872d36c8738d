import { computed, ref, shallowRef, watch } from 'vue'
import { shiftIsoMonths } from '@/domain/basics/calendar-dates'
import {
  type ExperienceLevelReviewSuggestion,
  suggestExperienceLevelReview,
} from '@/domain/profile/experience-level-review'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { readGlobalRevision } from '@/domain/training-days/record-revisions'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { HomeState } from './use-home-state'

const texts = 'session.tovrikReadiness.experienceLevelReview'
const snoozeMonths = 3

/** The same time of day, that many calendar months on. */
function monthsAfter(nowMs: number, months: number): string {
  const now = new Date(nowMs).toISOString()
  return shiftIsoMonths(now.slice(0, 10), months) + now.slice(10)
}

/** Offers the next training level, never beside an open workout, and saves the answer. */
export function useLevelReview({ isOnHome, isAvailable, resumableDay, timeZone, nowMs, reviewClockMs }: HomeState) {
  const log = useTrainingLogStore()
  const notifications = useNotificationStore()
  const suggestion = shallowRef<ExperienceLevelReviewSuggestion | null>(null)
  const isBusy = ref(false)

  const mayAsk = computed(() => isOnHome.value && isAvailable.value && log.userProfile !== null && !resumableDay.value)
  const currentLevel = computed(() => log.userProfile?.experienceLevel)
  const snoozedUntil = computed(() => log.userProfile?.experienceLevelReviewSnoozedUntil)

  function review(): void {
    if (!log.allDays) return
    suggestion.value = suggestExperienceLevelReview({
      days: log.allDays,
      historyIndex: log.offlineDayRevisions,
      currentLevel: currentLevel.value,
      snoozedUntil: snoozedUntil.value,
      today: calendarDateInZone(reviewClockMs.value, timeZone.value),
      nowMs: reviewClockMs.value,
    })
  }

  watch(
    [
      mayAsk,
      currentLevel,
      snoozedUntil,
      () => log.allDays,
      readGlobalRevision,
      () => log.offlineDayRevisions,
      timeZone,
      reviewClockMs,
    ],
    (_now, _before, onCleanup) => {
      suggestion.value = null
      if (mayAsk.value) afterPaintUnlessStale(onCleanup, review)
    },
    { immediate: true, flush: 'post' },
  )

  async function saveAnswer(changes: Partial<UserProfilePayload>, confirmation: string): Promise<void> {
    const payload = log.buildUserProfilePayload(changes)
    if (isBusy.value || !payload) return
    isBusy.value = true
    const save = async () => log.saveUserProfile(payload).localPersistence
    const isSaved = await save().catch(() => false)
    isBusy.value = false
    if (isSaved) notifications.showConfirmation(confirmation)
    else notifications.show(translate(`${texts}.saveFailed`), 'error')
  }

  async function acceptExperienceLevelReview(): Promise<void> {
    const level = suggestion.value?.suggestedLevel
    if (!level) return
    await saveAnswer(
      { experienceLevel: level, experienceLevelReviewSnoozedUntil: null },
      translate(`${texts}.updated`, { level: translate(`onboarding.experience.${level}`) }),
    )
  }

  async function snoozeExperienceLevelReview(): Promise<void> {
    if (!suggestion.value) return
    await saveAnswer(
      { experienceLevelReviewSnoozedUntil: monthsAfter(nowMs.value, snoozeMonths) },
      translate(`${texts}.snoozed`),
    )
  }

  return { suggestion, isBusy, acceptExperienceLevelReview, snoozeExperienceLevelReview }
}
