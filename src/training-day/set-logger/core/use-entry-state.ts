import { ref, shallowReadonly } from 'vue'

export type EntryState = ReturnType<typeof useEntryState>

/** Where the lifter is in the entry. None of it is stored. */
export function useEntryState() {
  const activeDraftId = ref<string | null>(null)
  const activeRowKey = ref<string | null>(null)
  const loggerMessage = ref('')
  const editorBusy = ref(false)

  function setActiveEntry(draftId: string | null, rowKey: string | null): void {
    activeDraftId.value = draftId
    activeRowKey.value = rowKey
  }

  function reset(): void {
    setActiveEntry(null, null)
    loggerMessage.value = ''
  }

  return {
    activeDraftId: shallowReadonly(activeDraftId),
    activeRowKey: shallowReadonly(activeRowKey),
    loggerMessage: shallowReadonly(loggerMessage),
    editorBusy: shallowReadonly(editorBusy),

    setActiveEntry,
    clearActiveDraft: () => setActiveEntry(null, null),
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
