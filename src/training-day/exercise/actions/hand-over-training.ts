import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveTrainingMode } from '@/domain/plans/training-mode'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { canBePrescribed } from '@/training-day/day/drills/suggested-rows'
import { setLoggerContextForDrill } from '@/training-day/prescription/logger-context'
import {
  liveDeckContextKey,
  normalizeWorkSetTarget,
  readLiveDeckViewState,
  storeLiveDeckChanges,
} from '@/training-day/set-logger/core/view-state'
import { loggedSetsForContext } from '@/training-day/set-logger/rows/logger-rows'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { keepDrillNote } from './keep-drill-note'
import { keepTrainingMode } from './keep-training-mode'

type DeckInHand = ReturnType<typeof deckOf>

function deckOf(day: TrainingDay, drill: DrillRecord) {
  const context = setLoggerContextForDrill(day, drill, null)
  const doneSets = listWorkOfPlan(loggedSetsForContext(day.exercises, context))
  return { doneCount: doneSets.length, state: readLiveDeckViewState(liveDeckContextKey(context)) }
}

function handOverSetsLeft(former: DeckInHand, next: DeckInHand): void {
  // One that was in the workout with sets of its own keeps those, and so does the former one.
  const hasSetsLeft = (next.state.workSetTarget ?? 0) > next.doneCount
  if (former.state.workSetTarget === null || hasSetsLeft) return
  const leftCount = Math.max(0, former.state.workSetTarget - former.doneCount)
  storeLiveDeckChanges(former.state, { workSetTarget: normalizeWorkSetTarget(former.doneCount) })
  storeLiveDeckChanges(next.state, { workSetTarget: normalizeWorkSetTarget(next.doneCount + leftCount) })
}

/**
 * A drill that takes over from another is trained in the same way. In free training, or where nothing is prescribed, no plan
 * hands on the sets that are left, so they go along here. Only the day before the change still knows the former drill's deck.
 */
export async function handOverTraining(dayBefore: TrainingDay, from: DrillRecord, to: DrillRecord): Promise<void> {
  const day = useTrainingLogStore().getDayById(dayBefore.dayId)
  if (!day) return
  const isFree = resolveTrainingMode(day, from.id) === 'free'
  if (isFree || !canBePrescribed(day, { drillId: from.id, unitId: from.unitId }))
    handOverSetsLeft(deckOf(dayBefore, from), deckOf(day, to))
  await keepTrainingMode(day.dayId, from.id, to.id)
  await keepDrillNote(day.dayId, from.id, to.id)
}
