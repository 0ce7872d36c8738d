/*
 * Builds the exercise page's parts in the order they depend on each other and returns them as one
 * object. The context comes first, as it tells which drill and day are meant; the live start, tabs
 * and superset view build on it, and the session joins them into the logger and the deck. The
 * remaining parts take what they need from these.
 */
import type { Ref } from 'vue'
import { useDayRefresh } from '../day/header/use-day-refresh'
import { useDayReopening } from '../day/use-day-reopening'
import { useDrillRemoval } from './actions/use-drill-removal'
import { useHeaderActions } from './actions/use-header-actions'
import { useVariantPicker } from './actions/use-variant-picker'
import { useInjuryWarnings } from './injuries/use-injury-warnings'
import { type ReviewGate, useLiveStart } from './live-start/use-live-start'
import { useLiveStartMenu } from './live-start/use-live-start-menu'
import { useSupersetView } from './superset/use-superset-view'
import { useExerciseTabs } from './tabs/use-exercise-tabs'
import { useExerciseContext } from './use-exercise-context'
import { useExerciseSession } from './use-exercise-session'
import { usePageExits } from './use-page-exits'

/** Puts the parts of the exercise page together. */
export function useExercisePage(reviewSheet: Readonly<Ref<ReviewGate | null>>) {
  const context = useExerciseContext()
  // The variant picker needs the live start and the logger, so it is made further down. The arrow
  // function reads it only on closing, which must not happen before that line has run.
  const liveStart = useLiveStart({ context, reviewSheet, onClose: (): void => variants.hideVariantPicker() })
  const tabs = useExerciseTabs({ context, liveStart })
  const supersetView = useSupersetView(context)
  const injuries = useInjuryWarnings(context)
  const session = useExerciseSession({ context, liveStart, tabs, supersetView, injuries })
  const { logger, deck } = session
  const variants = useVariantPicker({ context, leaving: logger.leaving, liveStart })
  const removal = useDrillRemoval(context)
  const { refreshCurrentDay } = useDayRefresh(context.dayId)

  return {
    context,
    liveStart,
    tabs,
    session,
    exits: usePageExits({ surfaces: logger.surfaces, liveStart, tabs }),
    reopening: useDayReopening(context.dayId),
    variants,
    removal,
    supersetView,
    header: useHeaderActions({ context, logger, liveStart, variants, removal }),
    liveMenu: useLiveStartMenu({ context, deck, tabs }),
    injuries,
    // Typed drafts are stored before the day is fetched anew.
    pullRefresh() {
      logger.leaving.persistDrafts()
      return refreshCurrentDay()
    },
  }
}

export type ExercisePage = ReturnType<typeof useExercisePage>
