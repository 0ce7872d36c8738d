import { isOneOf } from '../basics/unknown-values'
import { repsOnly, weightDistanceTime, weightReps } from '../units/unit-ids'
import type { DrillRecord, TimeEstimateProfile } from './drill-record'

function restSecondsOf({ unitId, movementPattern }: DrillRecord): number {
  if (unitId === weightDistanceTime) return 90
  if (!isOneOf([weightReps, repsOnly], unitId)) return 60
  return movementPattern === 'isolation' ? 75 : 120
}

/** Nobody is asked how long to rest after an exercise of their own, so it is timed as the system's of its kind. */
export function ownDrillTimes(drill: DrillRecord): TimeEstimateProfile {
  return { setupSeconds: 40, workSecondsPerSet: 40, restSecondsBetweenSets: restSecondsOf(drill) }
}
