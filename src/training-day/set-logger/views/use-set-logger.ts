/*
 * Builds the logger by making its pieces in order of dependence and handing each the growing
 * record of earlier ones. `useSets` makes the data side; entry, equipment, correction and
 * registration are laid on top. Once everything exists, a watcher on the exercise context clears
 * the entry state and restores the drafts, at once for the first context and again for each later
 * one. Moving a piece up or down therefore changes what it can be given.
 */
import { type EmitFn, onScopeDispose, shallowRef, watch } from 'vue'
import { useTrainingShell } from '@/shell/training-shell'
import type { LiveDeckHandle } from '@/training-day/live-deck/core/deck-types'
import { useEntryState } from '../core/use-entry-state'
import { useLoggerDrafts } from '../core/use-logger-drafts'
import { useLoggerDrill } from '../core/use-logger-drill'
import { useLoggerRows } from '../core/use-logger-rows'
import { useEditorBindings } from '../editor/use-editor-bindings'
import { useSetCorrection } from '../editor/use-set-correction'
import { useActiveEntry } from '../entry/use-active-entry'
import { useEffortPrompts } from '../entry/use-effort-prompts'
import { useLoadSanity } from '../entry/use-load-sanity'
import { useRowActions } from '../entry/use-row-actions'
import { useSetRegistration } from '../entry/use-set-registration'
import { useSetupMenu } from '../equipment/menu/use-setup-menu'
import { useLoadSetups } from '../equipment/use-load-setups'
import { usePlateGuide } from '../equipment/use-plate-guide'
import { usePresetOffer } from '../equipment/use-preset-offer'
import { useGuidanceCard } from '../feedback/guidance/use-guidance-card'
import type { SetLoggerEmits, SetLoggerProps } from '../logger-types'
import { useSuggestionValues } from '../values/use-suggestion-values'
import { useLoggerSurfaces } from './use-logger-surfaces'

export type SetLogger = ReturnType<typeof useSetLogger>

/** The exercise, its drafts, its equipment and its rows. */
function useSets(props: SetLoggerProps) {
  const shell = useTrainingShell()
  const deck = shallowRef<LiveDeckHandle | null>(null)
  const base = { props, deck, loggerDrill: useLoggerDrill({ props }), entryState: useEntryState() }
  // Wrapped in an arrow function, so `addExercise` is looked up on the shell when it is called and
  // keeps the shell as its receiver.
  const loggerDrafts = useLoggerDrafts({ ...base, addExercise: (payload) => shell.addExercise(payload) })
  const loadSetups = useLoadSetups({ ...base, loggerDrafts })
  const loggerRows = useLoggerRows({ ...base, loggerDrafts, loadSetups })
  const suggestionValues = useSuggestionValues({ ...base, loadSetups, loggerRows })
  return { ...base, loggerDrafts, loadSetups, loggerRows, suggestionValues }
}

/** All pieces of the logger. Each knows only those that are made before it. */
export function useSetLogger(props: SetLoggerProps, emit: EmitFn<SetLoggerEmits>) {
  const sets = useSets(props)
  const entry = { ...sets, activeEntry: useActiveEntry(sets) }
  const rowActions = useRowActions(entry)

  // The menu reports to the host through these callbacks and doesn't know `emit` itself.
  const setupMenu = useSetupMenu({
    ...entry,
    onReviewConfirmed: () => emit('equipment-review-confirmed'),
    onOptionalLoadChange: (choice) => emit('optional-load-equipment-change', choice),
    onLiveStartCancelled: () => emit('liveStartCancelled'),
    // `surfaces` is declared further down, which works because this runs only when a pad closes.
    // Called while `useSetupMenu` is still setting up, it would throw a ReferenceError. Height and
    // drag both go back to 0, so the host gives the room back.
    onPadClosed() {
      surfaces.touchPadHeightChanged(0)
      surfaces.touchPadDragged(0)
    },
  })
  const presetOffer = usePresetOffer(entry)
  const plateGuide = usePlateGuide(entry)

  const guidanceCard = useGuidanceCard(sets)
  const setCorrection = useSetCorrection({ ...entry, guidanceCard })
  const checks = { ...entry, presetOffer, guidanceCard, setCorrection, loadSanity: useLoadSanity(sets) }
  // Registration gets all the checks made so far, and the effort prompts after it get registration
  // too.
  const logging = { ...checks, setRegistration: useSetRegistration(checks) }
  const effortPrompts = useEffortPrompts(logging)
  const surfaces = useLoggerSurfaces({ ...logging, emit })

  /** Closes every pad and question, so that no answer can land in another exercise. The drafts stay. */
  function resetEntry(): void {
    const { loadSanity, setRegistration, entryState, activeEntry } = logging
    const pieces = [
      guidanceCard,
      setRegistration,
      loadSanity,
      effortPrompts,
      rowActions,
      activeEntry,
      presetOffer,
      setupMenu,
      entryState,
    ]
    // Each piece listed must offer a `reset` without arguments. `loggerDrafts` is left out on
    // purpose, so that typed values outlive the reset.
    for (const piece of pieces) piece.reset()
  }

  // The reset goes first, so that the drafts of the new context are restored into an entry without
  // leftovers from the last one.
  function openContext(): void {
    resetEntry()
    sets.loggerDrafts.restore(sets.loggerRows.suggestionsActive.value)
  }
  // Being immediate, this calls `openContext` during setup, so it has to stay below the pieces
  // that `resetEntry` touches.
  watch(sets.loggerDrill.contextKey, openContext, { immediate: true })
  // Registration is also reset when the owning scope ends, as no change of context will come then.
  onScopeDispose(logging.setRegistration.reset)

  return {
    ...logging,
    rowActions,
    setupMenu,
    plateGuide,
    effortPrompts,
    ...useEditorBindings(logging),
    surfaces,
    resetEntry,
    // Ends a running correction and clears the old message before the editor opens, so that it
    // starts fresh.
    openSetCorrections(): void {
      setCorrection.endCorrection()
      sets.entryState.clearLoggerMessage()
      surfaces.openEditor()
    },
  }
}
