import type { DrillRecord, TimeEstimateProfile } from '@/domain/catalog/drill-record'
import { durationSecondsOf } from '@/domain/sets/logged-set'
import { inDayOrder } from '../day-plans/drill-order'
import { estimateWorkoutMinutes } from './time-estimate'

/** An exercise of any plan. */
export interface PlannedWork {
  drillId: number
  sets: number
  repMin: number | null
  repMax: number | null
  suggestedRepetitions?: number | null
  /** The planned time of a round. */
  suggestedMinute?: number | null
  suggestedSecond?: number | null
  suggestedMeter?: number | null
}

const joggingSecondsPerKm = 400

/** Of one round with a time or a distance; 0 for any other. */
function roundSeconds(
  { suggestedMinute, suggestedSecond, suggestedMeter }: PlannedWork,
  { workSecondsPerKm = joggingSecondsPerKm }: TimeEstimateProfile,
): number {
  const seconds = durationSecondsOf({ minute: suggestedMinute, second: suggestedSecond })
  return seconds || ((suggestedMeter ?? 0) / 1000) * workSecondsPerKm
}

/**
 * How long a workout takes, as every screen tells it: in steps of five minutes. The generator of programs fills its
 * workouts by an estimate of its own, which is stored with them.
 */
export function plannedMinutes(
  exercises: readonly PlannedWork[],
  findDrill: (drillId: number) => DrillRecord | null | undefined,
): number {
  const timed = inDayOrder(exercises, findDrill).map((work) => {
    const drill = findDrill(work.drillId)
    const profile = drill?.timeEstimateProfile
    const workSecondsPerSet = profile ? roundSeconds(work, profile) : 0
    return profile && workSecondsPerSet
      ? { sets: work.sets, timeEstimateProfile: { ...profile, workSecondsPerSet } }
      : { ...drill, sets: work.sets, targetReps: work.repMin ?? work.repMax ?? work.suggestedRepetitions }
  })
  return Math.ceil(estimateWorkoutMinutes(timed) / 5) * 5
}
