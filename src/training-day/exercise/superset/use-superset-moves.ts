/*
 * Saves which drills of a superset are finished and moves the page between its two drills, to the
 * partner's setup tab or back to the day. Saving and moving to the partner share one busy flag,
 * which is also returned, so a press that comes while such a task runs is dropped. Finishing saves
 * first and moves afterwards. Since the lifter can go elsewhere during a wait, work on the page
 * that follows one first asks whether the same drill is still showing.
 */
import { nextTick, type Ref, ref } from 'vue'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureClientError } from '@/services/errors/capture-client-error'
import { useModeStore } from '@/services/mode/mode-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { awaitNextExercise } from '@/training-day/day/drills/next-exercise'
import type { DraftLeaving } from '@/training-day/set-logger/use-set-logger'
import { cancelRestAlert } from '@/training-log/rest/rest-alerts'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseTabs } from '../tabs/use-exercise-tabs'
import type { ExerciseContext } from '../use-exercise-context'

export interface SupersetMovesSetting {
  context: ExerciseContext
  leaving: DraftLeaving
  liveStart: LiveStart
  tabs: ExerciseTabs
  isPartnerComplete: Readonly<Ref<boolean>>
}

/** Finishing an exercise, and the ways between the two drills of a superset. */
export function useSupersetMoves({ context, leaving, liveStart, tabs, isPartnerComplete }: SupersetMovesSetting) {
  const { day, dayId, drill, superset, partnerDrillId, isShowing } = context
  const log = useTrainingLogStore()
  const mode = useModeStore()
  const navigation = useTrainingNavigation()
  const isBusy = ref(false)
  /** The finish button stands until the day does, and a second press must not go back once more. */
  let isLeaving = false

  /** Whether the task went through. */
  async function whileBusy(source: string, task: () => Promise<unknown>): Promise<boolean> {
    // Set before the task starts, so a press right after the first already finds it. The callers
    // check the flag, not this function. A failed task is reported and becomes false, so callers
    // need no catch.
    isBusy.value = true
    try {
      await task()
      return true
    } catch (error) {
      captureClientError(error, { source, severity: 'error' })
      return false
    } finally {
      isBusy.value = false
    }
  }

  // The partner id turns null once a drill of the pair is finished, so finishDayDrill reads it
  // before saving and passes it in.
  async function goToSupersetPartner(targetId = partnerDrillId.value): Promise<void> {
    const fromDayId = day.value?.dayId
    if (!fromDayId || targetId === null || isBusy.value) return
    await whileBusy('day-drill.superset-next', async () => {
      // Drafts are stored and the live start closed while the route still names the drill they
      // belong to.
      leaving.persistDrafts()
      liveStart.closeLiveStart()
      await navigation.replaceRouteToDayDrill(fromDayId, targetId)
      await nextTick()
      if (!isShowing(fromDayId, targetId)) return
      // Must come before the tab choice, because "add" can open the live start at once.
      liveStart.advanceSummaryOnStart.value = true
      tabs.selectDayDrillTab('add')
    })
  }

  async function openSupersetPartnerSetup(): Promise<void> {
    const fromDayId = day.value?.dayId
    const targetId = partnerDrillId.value
    if (!fromDayId || targetId === null || isBusy.value || liveStart.isActive.value) return
    await whileBusy('day-drill.superset-setup', () => {
      leaving.persistDrafts()
      // The context still names the current drill here, so the partner's id is passed explicitly,
      // and its tab is ready when the route changes.
      mode.setDayDrillTab('setup', fromDayId, targetId)
      // As on the deck, so that going to and fro piles up no pages on the way back to the day.
      return navigation.replaceRouteToDayDrill(fromDayId, targetId)
    })
  }

  function markFinished(onDay: TrainingDay, pair: DaySuperset, finishedDrillIds: number[]) {
    // The update carries the day's whole list of supersets, so the other pairs go along unchanged.
    const supersets = onDay.supersets.map((each) => (each.id === pair.id ? { ...each, finishedDrillIds } : each))
    return whileBusy('day-drill.finish-superset', () => log.apiUpdateDay({ dayId: onDay.dayId, supersets }))
  }

  /** No round follows a finished superset, so nothing should call the lifter back to it. */
  function silenceRestOf(pair: DaySuperset, onDayId: string): void {
    // A rest that follows a set of another day or of a drill outside the pair keeps its alert.
    if (log.lastSetDayId === onDayId && pair.drillIds.some((id) => id === log.lastSetDrillId)) void cancelRestAlert()
  }

  async function leaveExercise(): Promise<void> {
    isLeaving = true
    awaitNextExercise()
    try {
      await liveStart.leaveLiveStartBy(() =>
        dayId.value ? navigation.returnToDayOverview(dayId.value) : navigation.goBackToCurrentDayOrTrainingHome(),
      )
    } catch (error) {
      captureClientError(error, { source: 'day-drill.finish-exercise', severity: 'warning' })
    } finally {
      isLeaving = false
    }
  }

  async function finishDayDrill(scope: 'exercise' | 'superset'): Promise<void> {
    const isWhole = scope === 'superset'
    if (isBusy.value || isLeaving || (isWhole && !isPartnerComplete.value)) return
    // Read once before the save, because the route and the day can change while it runs.
    const [onDay, pair, drillId] = [day.value, superset.value, drill.value?.id]
    // With no superset, or with this drill already finished, there is nothing to save and the
    // exercise is simply left.
    if (!onDay || !pair || drillId === undefined || pair.finishedDrillIds.includes(drillId)) return leaveExercise()

    const nextDrillId = isWhole ? null : partnerDrillId.value
    // For a pair of drills 4 and 9 with none finished, "exercise" on 4 saves [4] and goes on to 9,
    // while "superset" saves [4, 9] and leaves.
    const isSaved = await markFinished(onDay, pair, isWhole ? [...pair.drillIds] : [...pair.finishedDrillIds, drillId])
    // Comes before the check of what is showing: the alert has to go even if the lifter has
    // already moved to another page.
    if (isSaved && isWhole) silenceRestOf(pair, onDay.dayId)
    if (!isShowing(onDay.dayId, drillId)) return
    // After a failed save the page stays on this drill, with only the live start closed.
    if (!isSaved) return liveStart.closeLiveStart()
    return nextDrillId === null ? leaveExercise() : goToSupersetPartner(nextDrillId)
  }

  return { isBusy, finishDayDrill, goToSupersetPartner, openSupersetPartnerSetup }
}
