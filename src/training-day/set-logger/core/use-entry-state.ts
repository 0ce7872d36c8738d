import { computed, ref, shallowReadonly, shallowRef } from 'vue'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { WeightUnit } from '@/domain/units/load-value'
import type { SetEditDraft } from '../drafts/draft-types'

/** A logged set while its correction is being written. */
export interface SetCorrectionInPlace {
  set: LoggedSet
  draft: SetEditDraft
  /** The unit of the draft's weights. */
  weightUnit: WeightUnit
  setupId: string | null
  setupChanged: boolean
}

/** A setup that was chosen for a corrected set and has another unit than the set. */
export interface PendingUnitChange {
  setupId: string
  fromUnit: WeightUnit
  toUnit: WeightUnit
}

export type EntryState = ReturnType<typeof useEntryState>

/** Where the lifter is in the entry. None of it is stored. */
export function useEntryState() {
  const activeDraftId = ref<string | null>(null)
  const activeRowKey = ref<string | null>(null)
  const loggerMessage = ref('')
  const rirPadOpen = ref(false)
  const editorBusy = ref(false)
  const correction = shallowRef<SetCorrectionInPlace | null>(null)
  const pendingUnitChange = shallowRef<PendingUnitChange | null>(null)

  function setActiveEntry(draftId: string | null, rowKey: string | null): void {
    activeDraftId.value = draftId
    activeRowKey.value = rowKey
  }

  /** A running correction stays: its save tells success from failure by whether it has ended. */
  function reset(): void {
    setActiveEntry(null, null)
    loggerMessage.value = ''
    rirPadOpen.value = false
    pendingUnitChange.value = null
  }

  return {
    activeDraftId: shallowReadonly(activeDraftId),
    activeRowKey: shallowReadonly(activeRowKey),
    loggerMessage: shallowReadonly(loggerMessage),
    rirPadOpen: shallowReadonly(rirPadOpen),
    editorBusy: shallowReadonly(editorBusy),
    pendingUnitChange: shallowReadonly(pendingUnitChange),
    correctedSet: computed(() => correction.value?.set ?? null),
    correctionDraft: computed(() => correction.value?.draft ?? null),
    correctionWeightUnit: computed(() => correction.value?.weightUnit ?? null),
    correctionSetupId: computed(() => correction.value?.setupId ?? null),
    correctionSetupChanged: computed(() => correction.value?.setupChanged ?? false),

    setActiveEntry,
    clearActiveDraft: () => setActiveEntry(null, null),
    setLoggerMessage(text: string): void {
      loggerMessage.value = text
    },
    clearLoggerMessage(): void {
      loggerMessage.value = ''
    },
    setRirPadOpen(isOpen: boolean): void {
      rirPadOpen.value = isOpen
    },
    setEditorBusy(isBusy: boolean): void {
      editorBusy.value = isBusy
    },
    setPendingUnitChange(change: PendingUnitChange | null): void {
      pendingUnitChange.value = change
    },
    startCorrection(started: SetCorrectionInPlace): void {
      correction.value = started
    },
    patchCorrection(patch: Partial<Omit<SetCorrectionInPlace, 'set'>>): void {
      if (correction.value) correction.value = { ...correction.value, ...patch }
    },
    clearCorrection(): void {
      correction.value = null
      pendingUnitChange.value = null
    },
    reset,
  }
}
