/*
 * Builds the stages of the deck and passes on what they need from one another. The order of the
 * calls follows those needs: rounds take the validity of the repetitions, tips take the RIR stage,
 * the layout takes rounds, repetitions and tips, and the comments take the layout's answer.
 */
import type { DeckCore } from '../core/use-deck-core'
import type { Registration } from '../flow/use-registration'
import { useDeckTips } from './effort/use-deck-tips'
import { useRepetitionsStage } from './effort/use-repetitions-stage'
import { useRirStage } from './effort/use-rir-stage'
import { useSetComments } from './effort/use-set-comments'
import { useRoundStage } from './rounds/use-round-stage'
import { useStageLayout } from './use-stage-layout'
import { useWeightStage } from './weight/use-weight-stage'

/** The stages know nothing of each other; what one needs of another is handed over here. */
export function useDeckStages(core: DeckCore, registration: Registration) {
  const weight = useWeightStage(core)
  const repetitions = useRepetitionsStage(core, registration)
  const rounds = useRoundStage(core, registration, repetitions.repetitionsValid)
  const rir = useRirStage(core)
  const tips = useDeckTips(core, rir)
  const layout = useStageLayout(core, { rounds, repetitions, tips })
  // The permission is handed over as a computed, so it can change as the card moves between
  // stages.
  const comments = useSetComments(core, layout.commentsAllowed, repetitions)

  // Repetitions and RIR share one object, in which an equal name from RIR would win.
  return { weight, rounds, effort: { ...repetitions, ...rir }, tips, comments, layout }
}

export type DeckStages = ReturnType<typeof useDeckStages>
