import { computed, shallowRef, watch } from 'vue'
import {
  type ExperienceLevelReviewSuggestion,
  suggestExperienceLevelReview,
} from '@/domain/profile/experience-level-review'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { readGlobalRevision } from '@/domain/training-days/record-revisions'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { HomeState } from './use-home-state'

/** The next training level once it is time to offer it, which is never beside an open workout. */
export function useLevelReview({ isOnHome, isAvailable, resumableDay, timeZone, reviewClockMs }: HomeState) {
  const log = useTrainingLogStore()
  const mayAsk = computed(() => isOnHome.value && isAvailable.value && log.userProfile !== null && !resumableDay.value)
  const suggestion = shallowRef<ExperienceLevelReviewSuggestion | null>(null)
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

  // Home is built anew at each visit, and must have its height at once to come back to where it was scrolled.
  if (mayAsk.value) review()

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
      // Taken away until the next review, the question would move all that stands below it.
      if (mayAsk.value) afterPaintUnlessStale(onCleanup, review)
      else suggestion.value = null
    },
    { flush: 'post' },
  )

  return suggestion
}
