import { onTestFinished } from 'vitest'
import { effectScope } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { installDays } from '@/training-log/store/day-list'
import { routeTo } from '@/training-log/store/training-log.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useGuidedSessionOverview } from './drills/use-guided-session-overview'
import { useDayState } from './use-day-state'

export function inTestScope<Result>(setUp: () => Result): Result {
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const [result] = scope.run(() => [setUp()] as const) ?? []
  if (result === undefined) throw new Error('Nothing was set up')
  return result
}

/** A log of these days, routed to the first. */
export function openDayScreen(day: TrainingDay, ...otherDays: TrainingDay[]) {
  const log = useTrainingLogStore()
  installDays(log, [day, ...otherDays], 'build')
  routeTo(log, day.dayId)
  const state = useDayState()
  return { log, state, guided: useGuidedSessionOverview(state) }
}
