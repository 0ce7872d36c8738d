import type { Ref } from 'vue'
import { useDayRefresh } from '../day/header/use-day-refresh'
import { useDayReopening } from '../day/use-day-reopening'
import { useDayTrainingGuidance } from '../prescription/use-day-training-guidance'
import { useDrillRemoval } from './actions/use-drill-removal'
import { useHeaderActions } from './actions/use-header-actions'
import { useVariantPicker } from './actions/use-variant-picker'
import { useInjuryWarnings } from './injuries/use-injury-warnings'
import { type ReviewGate, useLiveStart } from './live-start/use-live-start'
import { useLiveStartMenu } from './live-start/use-live-start-menu'
import { useExerciseLoads } from './logger/use-exercise-loads'
import { useLoggerReports } from './logger/use-logger-reports'
import { useSupersetMoves } from './superset/use-superset-moves'
import { useSupersetView } from './superset/use-superset-view'
import { useExerciseTabs } from './tabs/use-exercise-tabs'
import { type LoggerRef, useExerciseContext } from './use-exercise-context'
import { usePageExits } from './use-page-exits'

/** Puts the parts of the exercise page together. */
export function useExercisePage(logger: LoggerRef, reviewSheet: Readonly<Ref<ReviewGate | null>>) {
  const context = useExerciseContext()
  const liveStart = useLiveStart({ context, reviewSheet, onClose: (): void => variants.hideVariantPicker() })
  const tabs = useExerciseTabs({ context, liveStart })
  const reports = useLoggerReports({ context, logger })
  const variants = useVariantPicker({ context, logger, liveStart })
  const removal = useDrillRemoval(context)
  const supersetView = useSupersetView(context)
  const { refreshCurrentDay } = useDayRefresh(context.dayId)

  // Called for what it provides: the days whose guidance is being saved must outlast a logger that comes and goes.
  useDayTrainingGuidance(context.day)

  function pullRefresh() {
    logger.value?.persistDraftsBeforeDayRefresh()
    return refreshCurrentDay()
  }

  return {
    context,
    liveStart,
    tabs,
    exits: usePageExits({ logger, liveStart, tabs }),
    reopening: useDayReopening(context.dayId),
    reports,
    variants,
    removal,
    supersetView,
    supersetMoves: useSupersetMoves({
      context,
      logger,
      liveStart,
      tabs,
      isPartnerComplete: supersetView.supersetPartnerComplete,
    }),
    loads: useExerciseLoads({ context, liveStart }),
    header: useHeaderActions({ context, logger, liveStart, reports, variants, removal }),
    liveMenu: useLiveStartMenu({ context, logger, reports, tabs }),
    injuries: useInjuryWarnings(context),
    pullRefresh,
  }
}

export type ExercisePage = ReturnType<typeof useExercisePage>
