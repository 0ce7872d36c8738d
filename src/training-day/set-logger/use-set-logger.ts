import { computed, type InjectionKey, inject, provide, watch } from 'vue'
import { doneWorkSetCount } from './core/draft-upkeep'
import { useDeckRecord } from './core/use-deck-record'
import { useEntryState } from './core/use-entry-state'
import { useLoggerDrafts } from './core/use-logger-drafts'
import { useLoggerDrill } from './core/use-logger-drill'
import { useLoggerRows } from './core/use-logger-rows'
import { useEditorBindings } from './editor/use-editor-bindings'
import { useSetCorrection } from './editor/use-set-correction'
import { createCardEntry } from './entry/card-entry'
import { useActiveEntry } from './entry/use-active-entry'
import { useDayBodyweight } from './entry/use-day-bodyweight'
import { useEffortPrompts } from './entry/use-effort-prompts'
import { useLoadSanity } from './entry/use-load-sanity'
import { useRowActions } from './entry/use-row-actions'
import { useSetRegistration } from './entry/use-set-registration'
import { useSetupMenu } from './equipment/menu/use-setup-menu'
import { useLoadSetups } from './equipment/use-load-setups'
import { usePlateGuide } from './equipment/use-plate-guide'
import { usePresetOffer } from './equipment/use-preset-offer'
import type { ExerciseInHand } from './exercise-in-hand'
import { useGuidanceCard } from './feedback/guidance/use-guidance-card'
import { useGoalExplanation } from './goals/use-goal-explanation'
import { useSuggestionValues } from './suggestions/use-suggestion-values'
import { useLoggerSurfaces } from './use-logger-surfaces'

export type SetLogger = ReturnType<typeof useSetLogger>
export type DraftLeaving = SetLogger['leaving']

/** What the equipment menu asks of the exercise page. */
export interface LoggerEvents {
  onReviewConfirmed(): void
  onOptionalLoadChange(choice: 'manual' | null): void
  onLiveStartCancelled(): void
}

/** The exercise, its drafts, its equipment and its rows. */
function useSets(hand: ExerciseInHand) {
  const loggerDrill = useLoggerDrill({ hand })
  const base = { hand, loggerDrill, entryState: useEntryState(), deckRecord: useDeckRecord(loggerDrill) }
  const loggerDrafts = useLoggerDrafts(base)
  const loadSetups = useLoadSetups({ ...base, loggerDrafts })
  const loggerRows = useLoggerRows({ ...base, loggerDrafts, loadSetups })
  const suggestionValues = useSuggestionValues({ ...base, loadSetups, loggerRows })
  return { ...base, loggerDrafts, loadSetups, loggerRows, suggestionValues }
}

/** All that is entered and known while an exercise is being logged. Each piece knows only those made before it. */
export function useSetLogger(hand: ExerciseInHand, events: LoggerEvents) {
  const sets = useSets(hand)
  const entry = { ...sets, activeEntry: useActiveEntry(sets) }
  const rowActions = useRowActions(entry)

  const setupMenu = useSetupMenu({
    ...entry,
    ...events,
    onPadClosed() {
      surfaces.touchPadHeightChanged(0)
    },
  })
  const presetOffer = usePresetOffer(entry)

  const guidanceCard = useGuidanceCard(sets)
  const setCorrection = useSetCorrection({ ...entry, guidanceCard })
  const loadSanity = useLoadSanity(sets)
  const effortPrompts = useEffortPrompts({ ...entry, loadSanity })
  const questions = { loadSanity, effortPrompts, dayBodyweight: useDayBodyweight(sets) }
  const checks = { ...entry, ...questions, presetOffer, guidanceCard, setCorrection }
  const logging = { ...checks, setRegistration: useSetRegistration(checks) }
  const surfaces = useLoggerSurfaces(logging)

  function closeQuestions(): void {
    for (const question of Object.values(questions)) question.reset()
  }
  // The deck that asked can go without an answer: the workout ends on another phone, or by itself.
  watch(
    () => hand.startActive,
    (isActive) => isActive || closeQuestions(),
  )

  /** Closes every pad and question, so that no answer can land in another exercise. The drafts stay. */
  function resetEntry(): void {
    closeQuestions()
    for (const piece of [guidanceCard, rowActions, entry.activeEntry, presetOffer, setupMenu, entry.entryState])
      piece.reset()
  }

  function openContext(): void {
    resetEntry()
    const { loggerDrafts, loggerRows, loadSetups, deckRecord } = sets
    const workSetCount = loggerDrafts.restore(loggerRows.suggestionsActive.value, loadSetups.weightNotation)
    if (workSetCount !== null) deckRecord.setFreeWorkSetTarget(workSetCount)
  }
  watch(sets.loggerDrill.contextKey, openContext, { immediate: true })

  return {
    ...logging,
    cardEntry: createCardEntry(entry),
    rowActions,
    setupMenu,
    plateGuide: usePlateGuide(entry),
    goal: useGoalExplanation(sets),
    ...useEditorBindings(logging),
    surfaces,
    /** A pad, or any dialog or menu. */
    isEntryOverlayOpen: computed(
      () =>
        entry.activeEntry.keypadShown.value ||
        effortPrompts.isPromptOpen.value ||
        questions.dayBodyweight.isAsked.value ||
        setupMenu.hasOpenSurface.value ||
        presetOffer.selectablePresetOffer.value !== null ||
        surfaces.tableEditing.value,
    ),

    openSetCorrections(): void {
      sets.entryState.clearLoggerMessage()
      surfaces.openEditor()
    },
    /** For when its views go: a pad that goes with them cannot tell that it no longer covers the page. */
    putAway(): void {
      resetEntry()
      surfaces.reset()
    },
    /** What leaving the exercise means for its drafts. */
    leaving: {
      persistDrafts: sets.loggerDrafts.persistDraftsBeforeDayRefresh,
      /**
       * Stores the drafts and hands their numbers to the variant that is about to be opened. Sets that were only logged under
       * the wrong variant are to be as many as before.
       */
      prepareForVariantChange(targetDrillId?: number | null, { isCorrection = false } = {}): void {
        const { loggerDrill, loggerDrafts, loggerRows, deckRecord } = sets
        const isFree = loggerRows.guidanceMode.mode.value === 'free'
        const target = isFree ? deckRecord.freeWorkSetTarget.value : loggerRows.workSetTarget.value
        const workSetsLeft =
          isCorrection && target !== null ? Math.max(0, target - doneWorkSetCount(loggerDrill)) : null
        loggerDrafts.handOverToVariant(targetDrillId, deckRecord.warmupSkipped.value, workSetsLeft)
        resetEntry()
      },
      cancelPreparedVariantChange: sets.loggerDrafts.cancelPreparedVariantChange,
    },
  }
}

const setLoggerKey: InjectionKey<SetLogger> = Symbol('set-logger')

export function provideSetLogger(logger: SetLogger): void {
  provide(setLoggerKey, logger)
}

/** The logger of the exercise in hand, for every view that stands in its page. */
export function useProvidedSetLogger(): SetLogger {
  const logger = inject(setLoggerKey)
  if (!logger) throw new Error('A set logger view must stand in the exercise page')
  return logger
}
