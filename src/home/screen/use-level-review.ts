import { computed, shallowRef, watch } from 'vue'
import {
  type ExperienceLevelReviewSuggestion,
  suggestExperienceLevelReview,
} from '@/domain/profile/experience-level-review'
import type { UserProfile } from '@/domain/profile/user-profile'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { readGlobalRevision } from '@/domain/training-days/record-revisions'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { HomeState } from './use-home-state'

/** By profile. Home is built anew at each visit, and must have its height at once to come back to where it was scrolled. */
const reviews = new WeakMap<UserProfile, ExperienceLevelReviewSuggestion | null>()

/** The next training level once it is time to offer it, which is never beside an open workout. */
export function useLevelReview({ isOnHome, isAvailable, resumableDay, timeZone, reviewClockMs }: HomeState) {
  const log = useTrainingLogStore()
  const mayAsk = computed(() => isOnHome.value && isAvailable.value && log.userProfile !== null && !resumableDay.value)
  const suggestion = shallowRef((mayAsk.value && log.userProfile && reviews.get(log.userProfile)) || null)
  const currentLevel = computed(() => log.userProfile?.experienceLevel)
  const snoozedUntil = computed(() => log.userProfile?.experienceLevelReviewSnoozedUntil)

  function review(): void {
    if (!log.allDays || !log.userProfile) return
    suggestion.value = suggestExperienceLevelReview({
      days: log.allDays,
      historyIndex: log.offlineDayRevisions,
      currentLevel: currentLevel.value,
      snoozedUntil: snoozedUntil.value,
      today: calendarDateInZone(reviewClockMs.value, timeZone.value),
      nowMs: reviewClockMs.value,
    })
    reviews.set(log.userProfile, suggestion.value)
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
    (_now, before, onCleanup) => {
      const isFirst = before[0] === undefined
      if (!isFirst) suggestion.value = null
      if (mayAsk.value) afterPaintUnlessStale(onCleanup, review)
    },
    { immediate: true, flush: 'post' },
  )

  return suggestion
}
