import { type InjectionKey, inject, provide } from 'vue'
import type { SetLogger } from '@/training-day/set-logger/use-set-logger'
import { type DeckPage, useDeckCore } from './core/use-deck-core'
import { useDeckProgress } from './flow/use-deck-progress'
import { useFooterActions } from './flow/use-footer-actions'
import { useRegistration } from './flow/use-registration'
import { useRoundModeChoice } from './flow/use-round-mode-choice'
import { useStageFlow } from './flow/use-stage-flow'
import { useStageSteps } from './flow/use-stage-steps'
import { useSummaryMoves } from './flow/use-summary-moves'
import { useWarmupSkip } from './flow/use-warmup-skip'
import { useWorkSetTarget } from './flow/use-work-set-target'
import { useDeckStages } from './stages/use-deck-stages'

export type LiveDeck = ReturnType<typeof useLiveDeck>

/** The deck of the exercise in hand: where the lifter stands on it, its stages, and what each press does. */
export function useLiveDeck(logger: SetLogger, page: DeckPage) {
  const core = useDeckCore(logger, page)
  const registration = useRegistration(core)
  const target = useWorkSetTarget(core)
  const stages = useDeckStages(core, registration)
  const flow = useStageFlow(core, { weight: stages.weight, registration, target })
  const moves = useSummaryMoves(core, { flow, registration, target })

  return {
    core,
    registration,
    target,
    stages,
    moves,
    steps: useStageSteps(core, stages),
    roundModeChoice: useRoundModeChoice(core, stages.rounds),
    warmup: useWarmupSkip(core, flow, registration),
    progress: useDeckProgress(core, target, registration.summarySet),
    footer: useFooterActions(core, { stages, registration, moves, target }),
  }
}

const liveDeckKey: InjectionKey<LiveDeck> = Symbol('live-deck')

export function provideLiveDeck(deck: LiveDeck): void {
  provide(liveDeckKey, deck)
}

/** The deck of the exercise in hand, for every view that stands in its page. */
export function useProvidedLiveDeck(): LiveDeck {
  const deck = inject(liveDeckKey)
  if (!deck) throw new Error('A view of the live deck must stand in the exercise page')
  return deck
}
