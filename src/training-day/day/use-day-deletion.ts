import { type Ref, ref, watch } from 'vue'
import { useAuthStore } from '@/services/auth/auth-store'
import { firstDayId } from '@/services/day-ids'
import { useTrainingShell } from '@/shell/training-shell'

/** The question before a workout is deleted, and the deletion. */
export function useDayDeletion(dayId: Readonly<Ref<string | null>>) {
  const auth = useAuthStore()
  const shell = useTrainingShell()
  const showDelete = ref(false)

  function setDialog(isOpen: boolean): void {
    showDelete.value = isOpen
  }

  async function confirmDeleteDay(): Promise<void> {
    if (!dayId.value || !auth.credential) return
    await shell.deleteDay(dayId.value)
    setDialog(false)
  }

  // The question was asked about one day, and must not be answered for the next.
  watch(
    () => firstDayId(dayId.value),
    () => setDialog(false),
  )

  return { showDelete, confirmDeleteDay, openDelete: () => setDialog(true), closeDelete: () => setDialog(false) }
}
