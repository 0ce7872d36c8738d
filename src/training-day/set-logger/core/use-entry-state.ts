import { ref, shallowReadonly } from 'vue'

export type EntryState = ReturnType<typeof useEntryState>

/** Where the lifter is in the entry. None of it is stored. */
export function useEntryState() {
  const activeDraftId = ref<string | null>(null)
  const loggerMessage = ref('')
  const editorBusy = ref(false)

  function clearActiveDraft(): void {
    activeDraftId.value = null
  }

  function reset(): void {
    clearActiveDraft()
    loggerMessage.value = ''
  }

  return {
    activeDraftId: shallowReadonly(activeDraftId),
    loggerMessage: shallowReadonly(loggerMessage),
    editorBusy: shallowReadonly(editorBusy),

    setActiveDraft(draftId: string): void {
      activeDraftId.value = draftId
    },
    clearActiveDraft,
    setLoggerMessage(text: string): void {
      loggerMessage.value = text
    },
    clearLoggerMessage(): void {
      loggerMessage.value = ''
    },
    setEditorBusy(isBusy: boolean): void {
      editorBusy.value = isBusy
    },
    reset,
  }
}
