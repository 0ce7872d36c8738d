import { defineStore } from 'pinia'
import { createCelebrationCards } from './celebration-cards'
import { createNoticeList, type NoticeList } from './notice-list'
import { createWorkoutCompletions } from './workout-completions'

/** The app's passing notices: confirmations, error and warning toasts, and celebration cards. */
export const useNotificationStore = defineStore('notification', () => {
  const list: NoticeList = createNoticeList(() => workouts.members.presentNextWorkoutCompletion())
  const cards = createCelebrationCards(list)
  const workouts = createWorkoutCompletions(list)

  /** The reset at an account boundary. Ids keep counting, so that an old timer can't hit a new notice. */
  function clear() {
    list.notifications.value = []
    cards.reset()
    workouts.reset()
  }

  return { ...list, ...cards.members, ...workouts.members, clear }
})
