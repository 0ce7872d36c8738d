import { computed, ref } from 'vue'
import { dismissRirSkipExplanation, isRirSkipExplanationDismissed } from '@/services/account/concept-intros'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetDraftValues } from '../drafts/draft-types'
import { rowDraft } from '../rows/logger-rows'
import type { ActiveEntry } from './use-active-entry'
import type { LoadSanity } from './use-load-sanity'
import { type EffortAnswer, usePainPrompts } from './use-pain-prompts'
import { useQuestion } from './use-question'

export interface EffortPromptsDeps {
  loggerRows: LoggerRows
  activeEntry: ActiveEntry
  loadSanity: LoadSanity
}

export type EffortPrompts = ReturnType<typeof useEffortPrompts>

/** The question how hard the active set was, and the ways around it. */
export function useEffortPrompts({ loggerRows, activeEntry, loadSanity }: EffortPromptsDeps) {
  /** The guide lies over the estimate. */
  const question = useQuestion<'rir-pad' | 'estimate' | 'guide' | 'skip-explanation', 'given'>()
  const step = question.asked
  const rirSkipDontShowAgain = ref(false)

  function answer({ rir, stopReason, painMuscleGroupIds }: EffortAnswer): void {
    activeEntry.setActiveDraftField('stopReason', stopReason)
    activeEntry.setActiveDraftField('painMuscleGroupIds', painMuscleGroupIds)
    activeEntry.setActiveDraftField('rir', rir)
    question.answer('given')
  }

  const skipRir = () => answer({ rir: null, stopReason: 'skip_rir', painMuscleGroupIds: [] })

  function backToRirPad(): void {
    step.value = 'rir-pad'
  }

  const pain = usePainPrompts({ answer, backToRirPad })

  return {
    pain,
    rirPadOpen: computed(() => step.value === 'rir-pad'),
    rirEstimateOpen: computed(() => step.value === 'estimate' || step.value === 'guide'),
    rirGuideOpen: computed(() => step.value === 'guide'),
    rirSkipExplanationOpen: computed(() => step.value === 'skip-explanation'),
    isPromptOpen: computed(() => step.value !== null || pain.painLocationOpen.value || pain.painStopCoachOpen.value),
    rirSkipDontShowAgain,
    unknownRirOffer: computed(() =>
      loadSanity.unknownRirOfferFor(loggerRows.activeDraft.value ?? rowDraft(loggerRows.activeRow.value)),
    ),

    /** True once the active set has an answer. */
    async askForEffort(): Promise<boolean> {
      activeEntry.closeKeypad()
      return (await question.ask('rir-pad')) === 'given'
    },
    chooseRir: (rir: number) => answer({ rir, stopReason: null, painMuscleGroupIds: [] }),
    writeComment: (note: SetDraftValues['note']) => activeEntry.setActiveDraftField('note', note),
    openRirEstimate(): void {
      step.value = 'estimate'
    },
    openRirGuide(): void {
      step.value = 'guide'
    },
    closePrompt: () => question.answer(null),
    backToRirPad,

    requestRirSkip(): void {
      rirSkipDontShowAgain.value = false
      if (isRirSkipExplanationDismissed()) skipRir()
      else step.value = 'skip-explanation'
    },

    confirmRirSkip(): void {
      if (rirSkipDontShowAgain.value) dismissRirSkipExplanation()
      skipRir()
    },

    reset(): void {
      question.answer(null)
      pain.reset()
    },
  }
}
