import { defineStore } from 'pinia'
import { ref, watch } from 'vue'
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
  const celebratedWorkoutDayIds = ref<string[]>([])
  const pendingWorkoutDayIds = ref<string[]>([])
  const workoutEncouragementBag = ref<Encouragement[]>([])
  const lastWorkoutEncouragement = ref<Encouragement | null>(null)

  function drawEncouragement(): string {
    if (workoutEncouragementBag.value.length === 0) {
      workoutEncouragementBag.value = shuffledBag(lastWorkoutEncouragement.value)
    }
    const drawn = workoutEncouragementBag.value.pop() ?? 0
    lastWorkoutEncouragement.value = drawn
    return translate(`notifications.workoutCompleted.encouragement.${drawn}`)
  }

  function presentNextWorkoutCompletion() {
    if (pendingWorkoutDayIds.value.length === 0 || notices.notifications.some(isCelebration)) return
    pendingWorkoutDayIds.value.shift()
    const title = translate('notifications.workoutCompleted.title')
    notices.show(title, 'workout', 6500, { workoutDetail: drawEncouragement() })
  }

  function showWorkoutCompletion(dayId: string) {
    if (celebratedWorkoutDayIds.value.includes(dayId)) return
    celebratedWorkoutDayIds.value.push(dayId)
    pendingWorkoutDayIds.value.push(dayId)
    presentNextWorkoutCompletion()
  }

  watch(() => notices.notifications, presentNextWorkoutCompletion, { flush: 'sync' })
  onAccountBoundary(() => {
    celebratedWorkoutDayIds.value = []
    pendingWorkoutDayIds.value = []
    workoutEncouragementBag.value = []
    lastWorkoutEncouragement.value = null
  })

  return {
    celebratedWorkoutDayIds,
    pendingWorkoutDayIds,
    workoutEncouragementBag,
    lastWorkoutEncouragement,
    showWorkoutCompletion,
    presentNextWorkoutCompletion,
  }
})
