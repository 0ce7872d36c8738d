import { defineStore } from 'pinia'
import { watch } from 'vue'
import { onAccountBoundary } from '../account/account-generation'
import { translate } from '../i18n/translate'
import { isCelebration } from './app-notification'
import { useNotificationStore } from './notification-store'

const encouragements = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const

type Encouragement = (typeof encouragements)[number]

/** All encouragements in random order. They are drawn from the end, where the one just heard never stands. */
function shuffledBag(lastDrawn: Encouragement | null): Encouragement[] {
  const bag: Encouragement[] = []
  for (const encouragement of encouragements) bag.splice(Math.floor(Math.random() * (bag.length + 1)), 0, encouragement)
  return bag.at(-1) === lastDrawn ? bag.reverse() : bag
}

/** Celebrates each completed day once, one card at a time, and never on top of another celebration. */
export const useWorkoutCompletions = defineStore('workoutCompletions', () => {
  const notices = useNotificationStore()
  const celebratedDayIds = new Set<string>()
  let pendingCount = 0
  let encouragementBag: Encouragement[] = []
  let lastEncouragement: Encouragement | null = null

  function drawEncouragement(): string {
    if (encouragementBag.length === 0) encouragementBag = shuffledBag(lastEncouragement)
    const drawn = encouragementBag.pop() ?? 0
    lastEncouragement = drawn
    return translate(`notifications.workoutCompleted.encouragement.${drawn}`)
  }

  function presentNextWorkoutCompletion() {
    if (pendingCount === 0 || notices.notifications.some(isCelebration)) return
    pendingCount -= 1
    const title = translate('notifications.workoutCompleted.title')
    notices.show(title, 'workout', 6500, { workoutDetail: drawEncouragement() })
  }

  function showWorkoutCompletion(dayId: string) {
    if (celebratedDayIds.has(dayId)) return
    celebratedDayIds.add(dayId)
    pendingCount += 1
    presentNextWorkoutCompletion()
  }

  watch(() => notices.notifications, presentNextWorkoutCompletion, { flush: 'sync' })
  onAccountBoundary(() => {
    celebratedDayIds.clear()
    pendingCount = 0
    encouragementBag = []
    lastEncouragement = null
  })

  return { showWorkoutCompletion }
})
