/*
 * Computes ahead what an open workout will ask for: each drill's evidence beside the workout's own
 * day, then its muscle history.
 */
import { distinct } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { whenIdle } from '@/services/after-paint'
import { useTrainingLogStore } from '../training-log-store'
import { useLocalRecommendationStore } from './local-recommendation-store'

/** The first prescription of a drill goes through its whole history. This does that ahead, one in each idle spell. */
export async function warmOpenWorkout(workout: TrainingDay): Promise<void> {
  const log = useTrainingLogStore()
  const recommendation = useLocalRecommendationStore()
  const isSameAccount = captureAccountGeneration()
  const drillIds = distinct([...workout.pendingDrillIds, ...workout.exercises.map((set) => set.drillId)])
  // Functions, so that nothing is computed before its turn.
  for (const step of [
    ...drillIds.map((drillId) => () => recommendation.evidenceForDate(null, workout.dayId)?.findDrillEvidence(drillId)),
    () => log.muscleWorkHistoryForDay(workout),
  ]) {
    await new Promise<void>(whenIdle)
    // Asked after each wait, since the account can change meanwhile; the remaining steps are then
    // dropped.
    if (!isSameAccount()) return
    step()
  }
}
