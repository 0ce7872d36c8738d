/*
 * Builds one deck controller by calling the flow composables in dependency order over a shared
 * core. Registration and the work set target need only the core; the stages take two callbacks,
 * and steps, flow and moves then build on those results. The returned object carries these parts,
 * two overview computeds and the composables for round mode, warm-up, progress and footer.
 */
import { computed } from 'vue'
import type { SetOverviewSlotProps } from '../core/deck-types'
import type { DeckFlowCalls, StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import { useDeckProgress } from './use-deck-progress'
import { useFooterActions } from './use-footer-actions'
import { useRegistration } from './use-registration'
import { useRoundModeChoice } from './use-round-mode-choice'
import { useStageFlow } from './use-stage-flow'
import { useStageSteps } from './use-stage-steps'
import { useSummaryMoves } from './use-summary-moves'
import { useWarmupSkip } from './use-warmup-skip'
import { useWorkSetTarget } from './use-work-set-target'

/** Joins the deck's flow with its stages. Each needs the other, so the stages are made in the middle. */
export function useDeckController<Stages extends StageControls>(
  core: DeckCore,
  useStages: (core: DeckCore, flow: DeckFlowCalls) => Stages,
) {
  const registration = useRegistration(core)
  const target = useWorkSetTarget(core)
  const stages: Stages = useStages(core, {
    registerActiveWithSummary: registration.registerActiveWithSummary,
    // steps is declared further down, so the arrow looks it up at call time. Passing
    // steps.confirmWeight directly would throw here, and so would calling this while useStages is
    // still running.
    confirmWeight: () => steps.confirmWeight(),
  })
  const steps = useStageSteps(core, stages)
  // useStageFlow starts an immediate watcher, so it may open a card or show a summary during this
  // very call. The weight stage, registration and target must exist before it.
  const flow = useStageFlow(core, { weight: stages.weight, registration, target })
  const moves = useSummaryMoves(core, { flow, registration, target })

  const startOverview = computed(() => ({
    plannedSetNumbers: target.plannedSetNumbers.value,
    exerciseLabel: core.props.setupExerciseLabel,
    setupControls: target.setupControls.value,
  }))
  const summaryOverview = computed<SetOverviewSlotProps>(() => ({
    plannedSetNumbers: target.plannedSetNumbers.value,
    exerciseLabel: '',
    setupControls: null,
    latestRegisteredSetKey: registration.latestRegisteredSetKey.value,
    latestSetAnimationKey: registration.landing.latestSetAnimationKey.value,
    completeLatestSetAnimation: registration.landing.completeLatestSetAnimation,
    registering: core.deckBusy.value,
  }))

  return {
    stages,
    registration,
    target,
    steps,
    flow,
    moves,
    startOverview,
    summaryOverview,
    roundModeChoice: useRoundModeChoice(core, stages.rounds),
    warmup: useWarmupSkip(core, flow, registration),
    progress: useDeckProgress(core, target, registration.summarySet),
    footer: useFooterActions(core, { stages, moves, target, confirmWeight: steps.confirmWeight }),
  }
}
