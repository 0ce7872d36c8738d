import { computed, nextTick, ref } from 'vue'
import { dismissRirSkipExplanation, isRirSkipExplanationDismissed } from '@/services/account/concept-intros'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetDraftValues } from '../drafts/draft-types'
import { rowDraft } from '../rows/logger-rows'
import type { ActiveEntry } from './use-active-entry'
import type { LoadSanity } from './use-load-sanity'
import { type EffortAnswer, usePainPrompts } from './use-pain-prompts'
import type { SetRegistration } from './use-set-registration'

export interface EffortPromptsDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loggerRows: LoggerRows
  activeEntry: ActiveEntry
  loadSanity: LoadSanity
  setRegistration: SetRegistration
}

/** The question how hard a set was, and the ways around it. Every answer logs the set. */
export function useEffortPrompts(deps: EffortPromptsDeps) {
  const { loggerDrill, entryState, loggerRows, activeEntry, loadSanity, setRegistration } = deps
  /** The guide lies over the estimate. */
  const step = ref<'estimate' | 'guide' | 'skip-explanation' | null>(null)
  const rirSkipDontShowAgain = ref(false)

  function goTo(next: typeof step.value): void {
    entryState.setRirPadOpen(false)
    step.value = next
  }

  async function answer({ rir, stopReason, painMuscleGroupIds }: EffortAnswer): Promise<void> {
    const contextKey = loggerDrill.contextKey.value
    goTo(null)
    if (!loggerRows.activeDraft.value) return
    activeEntry.setActiveDraftField('stopReason', stopReason)
    activeEntry.setActiveDraftField('painMuscleGroupIds', painMuscleGroupIds)
    activeEntry.setActiveDraftField('rir', rir)
    await nextTick()
    if (loggerDrill.contextKey.value === contextKey) await setRegistration.registerActiveSet()
  }

  const skipRir = () => answer({ rir: null, stopReason: 'skip_rir', painMuscleGroupIds: [] })

  function backToRirPad(): void {
    step.value = null
    activeEntry.openRirPad()
  }

  const pain = usePainPrompts({ answer, backToRirPad })

  return {
    pain,
    rirEstimateOpen: computed(() => step.value === 'estimate' || step.value === 'guide'),
    rirGuideOpen: computed(() => step.value === 'guide'),
    rirSkipExplanationOpen: computed(() => step.value === 'skip-explanation'),
    isPromptOpen: computed(() => step.value !== null || pain.painLocationOpen.value || pain.painStopCoachOpen.value),
    rirSkipDontShowAgain,
    unknownRirOffer: computed(() =>
      loadSanity.unknownRirOfferFor(loggerRows.activeDraft.value ?? rowDraft(loggerRows.activeRow.value)),
    ),

    chooseRir: (rir: number) => answer({ rir, stopReason: null, painMuscleGroupIds: [] }),
    writeComment: (note: SetDraftValues['note']) => activeEntry.setActiveDraftField('note', note),
    openRirEstimate: () => goTo('estimate'),
    openRirGuide: () => goTo('guide'),
    closePrompt: () => goTo(null),
    backToRirPad,

    async requestRirSkip(): Promise<void> {
      if (isRirSkipExplanationDismissed()) return skipRir()
      rirSkipDontShowAgain.value = false
      goTo('skip-explanation')
    },

    confirmRirSkip(): Promise<void> {
      if (rirSkipDontShowAgain.value) dismissRirSkipExplanation()
      return skipRir()
    },

    reset(): void {
      step.value = null
      pain.reset()
    },
  }
}
