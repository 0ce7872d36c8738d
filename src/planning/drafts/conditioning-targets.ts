import { isPresent } from '@/domain/basics/lists'
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { TrackingMode } from '@/domain/units/tracking-types'

export type ConditioningGoal = 'time' | 'distance' | 'repetitions'

/** The targets of a saved exercise, of which only those of one goal may be set. */
export type ConditioningTargets = Partial<
  Pick<
    SessionTemplateExercise,
    'suggestedMeter' | 'suggestedMinute' | 'suggestedSecond' | 'suggestedRepetitions' | 'repMin' | 'repMax'
  >
>

type TimePart = number | null | undefined

/** Whole minutes and seconds below 60. A part that was missing stays missing, unless seconds carry into the minutes. */
export function normalizeMinuteSecond(
  minute: TimePart,
  second: TimePart,
): { minute: number | null; second: number | null } {
  const whole = (part: TimePart) => (isFiniteNumber(part) ? Math.floor(part) : 0)
  const total = Math.max(0, whole(minute) * 60 + whole(second))
  return {
    minute: isPresent(minute) || total >= 60 ? Math.floor(total / 60) : null,
    second: isPresent(second) ? total % 60 : null,
  }
}

/** What a saved exercise aims at; null for weight and repetitions. A time that is set wins over the alternative. */
export function templateConditioningGoal(exercise: ConditioningTargets, mode: TrackingMode): ConditioningGoal | null {
  if (mode === 'weight_reps') return null
  if (mode === 'reps_only') return 'repetitions'
  const { minute, second } = normalizeMinuteSecond(exercise.suggestedMinute, exercise.suggestedSecond)
  if (mode === 'time_only' || minute || second) return 'time'
  return mode === 'reps_time' ? 'repetitions' : 'distance'
}

/** The fields to overwrite so that only the targets of the exercise's goal remain. */
export function normalizeConditioningTargets(exercise: ConditioningTargets, mode: TrackingMode): ConditioningTargets {
  const goal = templateConditioningGoal(exercise, mode)
  if (!goal) return {}
  const time = goal === 'time' ? normalizeMinuteSecond(exercise.suggestedMinute, exercise.suggestedSecond) : null
  return {
    suggestedMeter: goal === 'distance' ? (exercise.suggestedMeter ?? null) : null,
    suggestedMinute: time?.minute ?? null,
    suggestedSecond: time?.second ?? null,
    ...(goal !== 'repetitions' && { suggestedRepetitions: null, repMin: null, repMax: null }),
  }
}
