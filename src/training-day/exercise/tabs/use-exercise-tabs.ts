/*
 * Decides which view of the exercise shows and where back leads. Choosing "add" opens the live
 * start on a deck and the setup tab elsewhere, unless an equipment review has to come first. A
 * view opened from the live start leaves a mark, and while it holds, back returns to the live
 * start before it leaves the page. The page's own back button and the overlay back stack share
 * that step.
 */
import { computed, ref, watch } from 'vue'
import { captureClientError } from '@/services/errors/capture-client-error'
import type { DayDrillTab } from '@/services/mode/day-drill-tab'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useOverlayBackClose } from '@/ui/overlays/overlay-back-stack'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseContext, ExerciseTab } from '../use-exercise-context'

/** "add" is the start of the exercise. */
export type ExerciseTabChoice = DayDrillTab | 'add'

/** Which view of the exercise shows, and where back leads from each. */
export function useExerciseTabs({ context, liveStart }: { context: ExerciseContext; liveStart: LiveStart }) {
  const { routeName, dayId, drillId, tab, setTab, isDeck, isDayClosed, isKnown } = context
  const navigation = useTrainingNavigation()
  const cameFromLiveStart = ref(false)
  /** The workout may have ended while the lifter looked at the view. */
  const leadsToLiveStart = computed(
    () => isDeck.value && !isDayClosed.value && cameFromLiveStart.value && tab.value !== 'setup',
  )

  function showTab(next: ExerciseTab): void {
    // Setup is no side view of the live start, so going there drops the way back to it.
    if (next === 'setup') cameFromLiveStart.value = false
    if (next !== tab.value) setTab(next)
  }

  function startExercise(): void {
    // True means that a review has to be done first. Nothing else changes then, and
    // onReviewComplete calls this function again if the start is still waiting.
    if (liveStart.requestEquipmentReview()) return
    cameFromLiveStart.value = false
    if (isDeck.value && isKnown.value) liveStart.openLiveStart()
    else showTab('setup')
  }

  function selectDayDrillTab(choice: ExerciseTabChoice): void {
    if (choice === 'add') startExercise()
    else showTab(choice === 'info' ? 'howto' : choice)
  }

  function showTabFromLiveStart(next: ExerciseTab): void {
    cameFromLiveStart.value = true
    // The tab is chosen by the next line, so closing must not bring back an earlier one.
    liveStart.closeLiveStart({ skipRestore: true })
    showTab(next)
  }

  /** Whether it took the back press. */
  function returnToLiveStart(): boolean {
    if (!leadsToLiveStart.value) return false
    // When a review comes first, the press still counts as taken, and the mark stays for a later
    // try.
    if (!liveStart.requestEquipmentReview()) {
      cameFromLiveStart.value = false
      liveStart.openLiveStart({ isReturn: true })
    }
    return true
  }

  function goBack(): void {
    if (returnToLiveStart()) return
    void navigation.goBackToCurrentDayOrTrainingHome(dayId.value)
  }

  function onReviewComplete(): void {
    if (liveStart.startWaitsForReview.value) startExercise()
  }

  /** The progress address is only a way in: it must not stay in the history. */
  function leaveProgressRoute(): void {
    if (routeName.value !== 'training-day-drill-progress' || !dayId.value || !drillId.value) return
    // The tab is remembered for this day and drill, so it still holds once the address is
    // replaced.
    setTab('graph')
    navigation
      .replaceRouteToDayDrill(dayId.value, drillId.value)
      .catch((error) => captureClientError(error, { source: 'day-drill.progress-route', severity: 'warning' }))
  }

  useOverlayBackClose(leadsToLiveStart, returnToLiveStart)
  // Immediate, because the page may be opened on the progress address itself. After the
  // replacement the route name no longer matches, so the next run ends at the first check.
  watch([routeName, dayId, drillId], leaveProgressRoute, { immediate: true })

  return { selectDayDrillTab, showTabFromLiveStart, goBack, onReviewComplete }
}

export type ExerciseTabs = ReturnType<typeof useExerciseTabs>
