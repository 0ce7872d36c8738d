import type { TrainingDay } from '@/domain/training-days/training-day'
import { evidenceOfDay } from '@/planning/suggestion/evidence/replica-day'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { whenIdle } from '@/services/after-paint'
import { useTrainingLogStore } from '../training-log-store'
import { useLocalRecommendationStore } from './local-recommendation-store'

// Idle spells come some 50 ms apart, however little is done in one. This many days nearly fill one on a slow phone.
const daysPerStep = 150

/** The first prescription after a start goes through the whole log. This does that ahead, a little in each idle spell. */
export async function warmOpenWorkout(workout: TrainingDay): Promise<void> {
  const log = useTrainingLogStore()
  const recommendation = useLocalRecommendationStore()
  const isSameAccount = captureAccountGeneration()
  const daySteps = Array.from({ length: Math.ceil(log.days.length / daysPerStep) }, (_, step) => () => {
    for (const day of log.days.slice(step * daysPerStep, (step + 1) * daysPerStep)) evidenceOfDay(day)
  })
  for (const step of [
    ...daySteps,
    () => recommendation.evidenceForDate(),
    () => log.muscleWorkHistoryForDay(workout),
  ]) {
    await new Promise<void>(whenIdle)
    if (!isSameAccount()) return
    step()
  }
}
