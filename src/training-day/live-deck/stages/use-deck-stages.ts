import type { DeckFlowCalls, StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import { useDeckTips } from './effort/use-deck-tips'
import { useRepetitionsStage } from './effort/use-repetitions-stage'
import { useRirStage } from './effort/use-rir-stage'
import { useSetComments } from './effort/use-set-comments'
import { useRoundStage } from './rounds/use-round-stage'
import { useStageLayout } from './use-stage-layout'
import { useWeightStage } from './weight/use-weight-stage'

/** The stages know nothing of each other; what one needs of another is handed over here. */
export function useDeckStages(core: DeckCore, flow: DeckFlowCalls) {
  const weight = useWeightStage(core, flow)
  const repetitions = useRepetitionsStage(core, flow)
  const rounds = useRoundStage(core, flow, repetitions.repetitionsValid)
  const rir = useRirStage(core, flow)
  const tips = useDeckTips(core, rir)
  const layout = useStageLayout(core, { rounds, repetitions, tips })
  const comments = useSetComments(core, layout.commentsAllowed, repetitions)

  const stages = { weight, rounds, effort: { ...repetitions, ...rir } } satisfies StageControls
  return { ...stages, tips, comments, layout }
}

export type DeckStages = ReturnType<typeof useDeckStages>
