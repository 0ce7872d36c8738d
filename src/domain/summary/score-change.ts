import { sumOf } from '../basics/numbers'
import { isPositiveNumber } from '../basics/unknown-values'
import type { TrainingDay } from '../training-days/training-day'
import type { DayDrillProgress } from './day-summary-types'

/** Muscle scores are whole numbers, so a smaller change is only rounding. */
export const smallestScoreChangePercent = 0.5

type PlannedDay = Pick<TrainingDay, 'activeProgramSession'>

/** It is planned to be less than the others, so it is compared with none of them, and they aren't with it. */
export const isEasierWorkout = ({ activeProgramSession }: Partial<PlannedDay>) =>
  activeProgramSession?.phase === 'deload'

/**
 * By how many percent a day's muscle score changed, each drill against its own previous session. Neither sum has a drill
 * done for the first time, or one without a score because its sets were logged without RIR. Null when none is left,
 * and for an easier workout.
 */
export function scoreChangePercent(day: PlannedDay, drillProgress: readonly DayDrillProgress[] | null): number | null {
  if (isEasierWorkout(day)) return null
  const scores = (drillProgress ?? []).flatMap(({ todayHSS: today, previousSessionHss: previous }) =>
    isPositiveNumber(today) && isPositiveNumber(previous) ? { today, previous } : [],
  )
  const previousSum = sumOf(scores, ({ previous }) => previous)
  if (previousSum === 0) return null
  const percent = ((sumOf(scores, ({ today }) => today) - previousSum) / previousSum) * 100
  return Math.abs(percent) < smallestScoreChangePercent ? 0 : percent
}
