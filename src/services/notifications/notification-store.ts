import { defineStore } from 'pinia'
import { ref } from 'vue'
import type { RecordSurface } from './app-notification'
import { createNoticeList } from './notice-list'

/** The app's passing notices: confirmations, error and warning toasts, and what is celebrated. */
export const useNotificationStore = defineStore('notification', () => {
  const list = createNoticeList()
  const recordSurface = ref<RecordSurface>('default')

  function setRecordSurface(surface: RecordSurface) {
    recordSurface.value = surface
  }

  /** The reset at an account boundary. Ids keep counting, so that an old timer can't hit a new notice. */
  function clear() {
    list.notifications.value = []
    setRecordSurface('default')
  }

  return { ...list, recordSurface, setRecordSurface, clear }
})
