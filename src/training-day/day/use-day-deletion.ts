import { type Ref, ref, watch } from 'vue'
import { useAuthStore } from '@/services/auth/auth-store'
import { firstDayId } from '@/services/day-ids'
import { noteFailure } from '@/services/i18n/note-failure'
import { useTrainingShell } from '@/shell/training-shell'

/** The question before a workout is deleted, and the deletion. */
export function useDayDeletion(dayId: Readonly<Ref<string | null>>) {
  const auth = useAuthStore()
  const shell = useTrainingShell()
  const showDelete = ref(false)
  const deleting = ref(false)
  const deleteError = ref('')

  function setDialog(isOpen: boolean): void {
    deleteError.value = ''
    showDelete.value = isOpen
  }

  async function confirmDeleteDay(): Promise<void> {
    if (!dayId.value || !auth.credential || deleting.value) return
    deleting.value = true
    deleteError.value = ''
    try {
      await shell.deleteDay(dayId.value)
      showDelete.value = false
    } catch (error) {
      deleteError.value = noteFailure('[DayOverview] Failed to delete workout:', error, 'day.deleteFailed')
    } finally {
      deleting.value = false
    }
  }

  // The question was asked about one day, and must not be answered for the next.
  watch(
    () => firstDayId(dayId.value),
    () => setDialog(false),
  )

  return {
    showDelete,
    deleting,
    deleteError,
    confirmDeleteDay,
    openDelete: () => setDialog(true),
    closeDelete() {
      if (!deleting.value) setDialog(false)
    },
  }
}
