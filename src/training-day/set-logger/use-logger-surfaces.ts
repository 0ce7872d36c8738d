import { computed, onScopeDispose, type Ref, ref, shallowRef, watch } from 'vue'
import type { LoggerDrill } from './core/use-logger-drill'
import type { EditorField } from './editor/editor-types'
import type { SetCorrection } from './editor/use-set-correction'
import type { ActiveEntry } from './entry/use-active-entry'
import type { ExerciseInHand } from './exercise-in-hand'
import type { FeedbackHelpRequest } from './feedback/feedback-types'

type OpenEditor = (setId?: string, field?: EditorField) => unknown

/** A set editor that stands in the page. */
interface InlineEditor {
  hasChanges: boolean
  canSave: boolean
  leave(): Promise<boolean>
}

export interface LoggerSurfacesDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  activeEntry: ActiveEntry
  setCorrection: SetCorrection
}

const wholePixels = (pixels: number) => Math.max(0, Math.ceil(pixels))

/** Lets the logger reach a component that one of its views draws, for as long as it is drawn. */
export function shareHandle<Handle>(drawn: Readonly<Ref<NoInfer<Handle> | null>>, shared: Ref<Handle | null>): void {
  const share = (handle: Handle | null) => {
    shared.value = handle
  }
  watch(() => drawn.value, share, { flush: 'sync' })
  onScopeDispose(() => share(null))
}

/** The editors, pads and help that lie over the sets, and the room that they take. */
export function useLoggerSurfaces({ hand, loggerDrill, activeEntry, setCorrection }: LoggerSurfacesDeps) {
  const correctionSheet = shallowRef<{ openEditor: OpenEditor } | null>(null)
  const overviewTable = shallowRef<{ openEditor: OpenEditor; setEditor: InlineEditor | null } | null>(null)
  const registrationEditor = shallowRef<(InlineEditor & { focus: OpenEditor }) | null>(null)
  const inlineEditor = computed(() => registrationEditor.value ?? overviewTable.value?.setEditor ?? null)
  const { correctionSheetOpen } = setCorrection
  const padHeightPx = ref(0)
  const padDragOffsetPx = ref(0)

  const editCompletedSet: OpenEditor = (setId, field = activeEntry.defaultField.value) => {
    activeEntry.closeKeypad()
    correctionSheet.value?.openEditor(setId, field)
  }

  function openEditor(): void {
    if (loggerDrill.isHistorical.value) registrationEditor.value?.focus()
    else if (overviewTable.value && !hand.startActive) overviewTable.value.openEditor()
    else correctionSheet.value?.openEditor()
  }

  return {
    correctionSheet,
    overviewTable,
    registrationEditor,
    tableEditing: ref(false),
    helpTopic: shallowRef<FeedbackHelpRequest | null>(null),
    /** Dialogs have to come up over the start screen and the correction sheet. */
    raisesDialogs: computed(() => !!hand.startActive || correctionSheetOpen.value),
    padHeightPx: computed(() => padHeightPx.value),
    /** What a pad covers at the bottom of the page. */
    padOcclusionPx: computed(() => Math.max(0, padHeightPx.value - padDragOffsetPx.value)),
    editCompletedSet,
    openEditor,
    hasTypedSets: computed(() => inlineEditor.value?.hasChanges ?? false),
    canSaveTypedSets: computed(() => inlineEditor.value?.canSave ?? false),
    saveTypedSets: async (): Promise<boolean> => inlineEditor.value?.leave() ?? true,
    touchPadHeightChanged(heightPx: number): void {
      padHeightPx.value = wholePixels(heightPx)
      if (padHeightPx.value === 0) padDragOffsetPx.value = 0
    },
    touchPadDragged(offsetPx: number): void {
      padDragOffsetPx.value = wholePixels(offsetPx)
    },
    reset(): void {
      padHeightPx.value = 0
      padDragOffsetPx.value = 0
    },
  }
}
