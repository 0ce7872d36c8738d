/*
 * Holds the handles of the editors that lie over or among the sets, and routes each request to
 * edit to the right one. The refs are null while no editor is attached, so calls through them are
 * optional and then do nothing. Pad height passes through here too, to be kept for the logger and
 * emitted to the host in one step.
 */
import { computed, type EmitFn, ref, shallowRef } from 'vue'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { EditorField } from '../editor/editor-types'
import type { SetCorrection } from '../editor/use-set-correction'
import type { ActiveEntry } from '../entry/use-active-entry'
import type { FeedbackHelpRequest } from '../feedback/feedback-types'
import type { SetLoggerEmits, SetLoggerProps } from '../logger-types'

type OpenEditor = (setId?: string, field?: EditorField) => unknown

/** A set editor that stands in the page. */
interface InlineEditor {
  /**
   * `saveTypedSets` passes on the boolean that `leave` resolves to.
   */
  hasChanges: boolean
  leave(): Promise<boolean>
}

export interface LoggerSurfacesDeps {
  props: SetLoggerProps
  emit: EmitFn<SetLoggerEmits>
  loggerDrill: LoggerDrill
  activeEntry: ActiveEntry
  setCorrection: SetCorrection
}

/** The editors, pads and help that lie over the sets, and the room that they take. */
export function useLoggerSurfaces({ props, emit, loggerDrill, activeEntry, setCorrection }: LoggerSurfacesDeps) {
  const correctionSheet = shallowRef<{ openEditor: OpenEditor } | null>(null)
  const overviewTable = shallowRef<{ openEditor: OpenEditor; setEditor: InlineEditor | null } | null>(null)
  const registrationEditor = shallowRef<(InlineEditor & { focus: OpenEditor }) | null>(null)
  // The registration editor goes before the editor inside the overview table when both exist.
  const inlineEditor = computed(() => registrationEditor.value ?? overviewTable.value?.setEditor ?? null)
  const { correctionSheetOpen } = setCorrection
  const touchPadHeight = ref(0)

  // The pads are closed before the sheet opens, so that no pad stays up over it. Without a field,
  // the entry's default at the moment of the call is used.
  const editCompletedSet: OpenEditor = (setId, field = activeEntry.defaultField.value) => {
    activeEntry.closePads()
    correctionSheet.value?.openEditor(setId, field)
  }

  // A historical exercise uses only the registration editor. Otherwise the overview table is taken
  // if it is there and the logger isn't in an active start; in all other cases the correction
  // sheet opens.
  function openEditor(): void {
    if (loggerDrill.isHistorical.value) registrationEditor.value?.focus()
    else if (overviewTable.value && !props.startActive) overviewTable.value.openEditor()
    else correctionSheet.value?.openEditor()
  }

  return {
    correctionSheet,
    overviewTable,
    registrationEditor,
    tableEditing: ref(false),
    helpTopic: shallowRef<FeedbackHelpRequest | null>(null),
    /** Dialogs have to come up over the start screen and the correction sheet. */
    raisesDialogs: computed(() => !!props.startActive || correctionSheetOpen.value),
    touchPadHeight: computed(() => touchPadHeight.value),
    editCompletedSet,
    openEditor,
    hasTypedSets: computed(() => inlineEditor.value?.hasChanges ?? false),
    // With no inline editor there is nothing to save, which counts as success.
    saveTypedSets: async (): Promise<boolean> => inlineEditor.value?.leave() ?? true,
    // The one place that writes the height. Callers see a read-only computed, so the stored height
    // and the emitted one can't drift apart.
    touchPadHeightChanged(heightPx: number): void {
      touchPadHeight.value = heightPx
      emit('touch-pad-height-change', heightPx)
    },
    touchPadDragged: (offsetPx: number) => emit('touch-pad-drag-offset-change', offsetPx),
  }
}
