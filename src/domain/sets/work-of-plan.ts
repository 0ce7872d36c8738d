import { totalLoadKg } from '../units/load-value'
import type { LoggedSet } from './logged-set'
import { isWarmupSet, maxAskedRepetitions } from './rir-scale'

export type DoneSet = Pick<LoggedSet, 'rir' | 'repetitions'> &
  Partial<Pick<LoggedSet, 'drillId' | 'load' | 'addonLoad'>>

/**
 * The sets that count towards a plan. Nobody is asked for more than thirty repetitions: who did as many has done the set,
 * however many were left, unless it only warmed up for more weight.
 */
export function listWorkOfPlan<Done extends DoneSet>(sets: readonly Done[]): Done[] {
  const isHeaviest = (set: Done) =>
    sets.every((other) => other.drillId !== set.drillId || totalLoadKg(other) <= totalLoadKg(set))
  return sets.filter((set) => !isWarmupSet(set) || ((set.repetitions ?? 0) >= maxAskedRepetitions && isHeaviest(set)))
}
