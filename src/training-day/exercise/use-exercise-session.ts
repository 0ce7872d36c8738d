/*
 * Joins the prescription, the set logger, the superset moves and the live deck into one session
 * for the page. The loads feed the logger, the logger's drafts go to the superset moves, and the
 * deck takes the logger together with those moves, so they have to be created in this order. A
 * watcher closes the circle by passing the setup in use back to the loads. Logger and deck are
 * also provided to the components below the page.
 */
import { computed, proxyRefs, watch } from 'vue'
import { provideLiveDeck, useLiveDeck } from '../live-deck/use-live-deck'
import { provideScoredDay } from '../set-logger/feedback/use-exercise-feedback'
import { provideSetLogger, useSetLogger } from '../set-logger/use-set-logger'
import type { InjuryWarnings } from './injuries/use-injury-warnings'
import type { LiveStart } from './live-start/use-live-start'
import { useExerciseLoads } from './logger/use-exercise-loads'
import { useSupersetMoves } from './superset/use-superset-moves'
import type { SupersetView } from './superset/use-superset-view'
import type { ExerciseTabs } from './tabs/use-exercise-tabs'
import type { ExerciseContext } from './use-exercise-context'

export interface ExerciseSessionSetting {
  context: ExerciseContext
  liveStart: LiveStart
  tabs: ExerciseTabs
  supersetView: SupersetView
  injuries: InjuryWarnings
}

/**
 * The exercise in hand, for as long as its page is open: its prescription, its drafts, the equipment in use, and where
 * the lifter stands on the deck. Everything on the page reads it and calls it.
 */
export function useExerciseSession({ context, liveStart, tabs, supersetView, injuries }: ExerciseSessionSetting) {
  const loads = useExerciseLoads({ context, liveStart })
  // The logger is in view on the setup tab and in the live start, which can be open over any tab.
  const isShown = computed(() => context.tab.value === 'setup' || liveStart.isActive.value)

  // proxyRefs lets the logger read plain properties that stay reactive, so a new drill or
  // prescription reaches it without a new logger.
  const logger = useSetLogger(
    proxyRefs({
      exercisePrescription: loads.prescription,
      drillCapacity: loads.capacity,
      manualOptionalLoad: computed(() => loads.optionalLoad.value.mode === 'manual'),
      optionalLoadWeightUnit: loads.optionalLoadWeightUnit,
      fullRestSuggestionExplanation: injuries.fullRestSuggestionExplanation,
      presentation: context.presentation,
      startActive: liveStart.isActive,
    }),
    {
      onReviewConfirmed: liveStart.refreshReview,
      onOptionalLoadChange: loads.saveOptionalLoadChoice,
      // Wrapped so that no argument from the logger is taken for closing options.
      onLiveStartCancelled: () => liveStart.closeLiveStart(),
    },
  )

  const supersetMoves = useSupersetMoves({
    context,
    leaving: logger.leaving,
    liveStart,
    tabs,
    isPartnerComplete: supersetView.supersetPartnerComplete,
  })

  const deck = useLiveDeck(
    logger,
    proxyRefs({
      isResumed: liveStart.isResumed,
      supersetActive: computed(() => context.superset.value !== null),
      supersetPartnerComplete: supersetView.supersetPartnerComplete,
      supersetRest: supersetView.supersetRest,
      supersetPartnerDue: supersetView.supersetPartnerDue,
      supersetBusy: supersetMoves.isBusy,
      supersetNextLabel: supersetView.supersetNextLabel,
      takeSupersetEntry: liveStart.takeSupersetEntry,
      start: liveStart.resumeLiveStart,
      finish: supersetMoves.finishDayDrill,
      // Wrapped so that an argument from the caller can't pass for the target drill's id; the
      // current partner is used.
      goToSupersetPartner: () => supersetMoves.goToSupersetPartner(),
      skipPartnerWarmups: supersetView.skipPartnerWarmups,
    }),
  )

  // The exercise is prescribed for the equipment in use, whose choice in turn needs the prescription's drafts.
  watch(
    [() => context.drill.value?.id, () => logger.loadSetups.setupInUse.value?.id ?? null],
    ([, setupId]) => loads.chooseSetup(setupId),
    { immediate: true },
  )
  // Runs only on a change: closing the live start over the setup tab keeps the logger out, while
  // closing it over the history tab puts it away.
  watch(isShown, (shown) => shown || logger.putAway())

  // Provided during the page's setup, as Vue requires, for the components below it to inject.
  provideSetLogger(logger)
  provideLiveDeck(deck)
  provideScoredDay()
  return { loads, logger, deck, supersetMoves }
}
