import { sumOf } from '../basics/numbers'
import { positiveOrZero } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'
import type { LoggedSet } from '../sets/logged-set'
import { isStrengthSet, roundLoadKg, roundRepetitions } from './activity-rounds'
import type { DatedSets, StrengthVolume, StrengthVolumeSummary } from './activity-types'
import { splitIntoWindows } from './activity-windows'

type MuscledDrill = Pick<DrillRecord, 'muscleGroups'>
type MuscleGroupsById = ReadonlyMap<number, MuscleGroupRecord>

export function isShownInFeedback(group: MuscleGroupRecord): boolean {
  return group.stimulusAreaRole !== 'hidden' && group.visibleInMainFeedback !== false
}

/** Each from 0 to 1. What falls on the core belongs to neither, so the two may add up to less than 1. */
function upperLowerBodyShares(
  drill: MuscledDrill,
  muscleGroupsById: MuscleGroupsById,
): { upperBodyShare: number; lowerBodyShare: number } {
  const percentOn = (displayGroupKey: string) =>
    sumOf(drill.muscleGroups, ({ muscleGroupId, percentage }) =>
      muscleGroupsById.get(muscleGroupId)?.displayGroupKey === displayGroupKey ? positiveOrZero(percentage) : 0,
    )
  const [upper, lower] = [percentOn('upper_body'), percentOn('lower_body')]
  const whole = Math.max(100, upper + lower)
  return { upperBodyShare: upper / whole, lowerBodyShare: lower / whole }
}

const liftedKg = (set: LoggedSet) => (isStrengthSet(set) ? roundLoadKg(set) * roundRepetitions(set) : 0)

/** Null without strength work in either week. */
export function buildStrengthVolumeSummary(
  days: readonly DatedSets[],
  referenceDate: string,
  drillsById: ReadonlyMap<number, MuscledDrill>,
  muscleGroups: readonly MuscleGroupRecord[],
): StrengthVolumeSummary | null {
  const windows = splitIntoWindows(days, referenceDate)
  if (!windows) return null
  const muscleGroupsById = new Map(muscleGroups.map((group) => [group.id, group]))

  function volumeOf(sets: readonly LoggedSet[]): StrengthVolume {
    const volume = { totalKg: 0, upperBodyKg: 0, lowerBodyKg: 0 }
    for (const set of sets) {
      const kg = liftedKg(set)
      const drill = drillsById.get(set.drillId)
      volume.totalKg += kg
      if (!drill) continue
      const { upperBodyShare, lowerBodyShare } = upperLowerBodyShares(drill, muscleGroupsById)
      volume.upperBodyKg += kg * upperBodyShare
      volume.lowerBodyKg += kg * lowerBodyShare
    }
    return volume
  }

  // Sets without a load lift nothing, but they do work muscles.
  const hasWork = (sets: readonly LoggedSet[]) => sets.some((set) => isStrengthSet(set) && roundRepetitions(set) > 0)
  if (!hasWork(windows.current) && !hasWork(windows.previous)) return null
  const daily = windows.daily.map(({ date, exercises }) => ({ date, totalKg: sumOf(exercises, liftedKg) }))
  return { current: volumeOf(windows.current), previous: volumeOf(windows.previous), daily }
}
