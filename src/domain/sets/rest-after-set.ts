import { isNonNegativeNumber } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import { toEpochMs } from '../time/timestamps'
import { warmupRestSeconds } from '../time/warmup-rest'
import type { GuidedDrillPreloadEntry } from '../training-days/training-day'
import type { LoggedSet } from './logged-set'
import { isWarmupSet } from './rir-scale'

export type SetType = 'warmup' | 'work'

const longestRestSeconds = 3600

export function setTypeOf(set: Pick<LoggedSet, 'rir' | 'repetitions'>): SetType {
  return isWarmupSet(set) ? 'warmup' : 'work'
}

/** When the set was logged; 0 where that is unknown. */
export const registeredMsOf = (set: Pick<LoggedSet, 'registered'>) => toEpochMs(set.registered) ?? 0

/** The rest that the backend recommends for a planned drill, else the drill's own. */
export function restSecondsForSet(
  drill: Pick<DrillRecord, 'timeEstimateProfile'> | null | undefined,
  preload: GuidedDrillPreloadEntry | null | undefined,
  setType: SetType,
): number | null {
  const recommended = setType === 'warmup' ? preload?.recommendedWarmupRestSeconds : preload?.recommendedWorkRestSeconds
  if (isNonNegativeNumber(recommended)) return recommended
  const workRest = drill?.timeEstimateProfile?.restSecondsBetweenSets
  if (!isNonNegativeNumber(workRest)) return null
  return setType === 'warmup' ? warmupRestSeconds(workRest) : workRest
}

/** The whole seconds since the last set. More than an hour was no rest between two sets. */
export function completedRestSeconds(nowMs: number, lastSetMs: number): number | null {
  if (!(lastSetMs > 0 && nowMs > lastSetMs)) return null
  const seconds = Math.floor((nowMs - lastSetMs) / 1000)
  return seconds <= longestRestSeconds ? seconds : null
}
