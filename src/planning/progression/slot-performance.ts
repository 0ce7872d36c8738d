import { distinct } from '@/domain/basics/lists'
import { roundTo } from '@/domain/basics/numbers'
import { isFiniteNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { PlannedExerciseIdentity } from '@/domain/plans/planned-exercise-types'
import type { ProgramPerformance } from '@/domain/plans/program-run-types'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import { loggedLoadForMode } from '@/domain/units/load-modes'

export type SetAndRepTargets = Pick<ProgramSessionExercise, 'sets' | 'repMin' | 'repMax'>

export type PerformedSet = Omit<ProgramPerformance, 'drillId' | 'plannedDrillId'>

/** How the planned sets of one slot went. Sets beyond the plan don't count. */
export interface SlotPerformanceSummary {
  /** In their order. */
  sets: readonly PerformedSet[]
  lastLoggedSet: PerformedSet | null
  /** The weight of all the sets; null when they differ. */
  referenceWeight: number | null
  consistentWeight: boolean
  consistentEquipmentLoadSetup: boolean
  /** The setup of all the sets; null when they differ. */
  equipmentLoadSetupId: string | null
  /** Whether none is missing or below the range's end. */
  allSetsAtOrAboveRepMax: boolean
  /** Whether the last set left anything. Who went beyond the range until nothing was left had a reserve at its end. */
  endedWithReserve: boolean
  anySetBelowRepMin: boolean
}

type DaySet = Pick<
  LoggedSet,
  | 'drillId'
  | 'setNumber'
  | 'sourceExerciseInstanceId'
  | 'equipmentLoadSetupId'
  | 'repetitions'
  | 'rir'
  | 'load'
  | 'addonLoad'
  | 'assistanceLoad'
>

/** The work sets of a program day, each tied to the drill that the plan had in its place. */
export function buildProgramPerformances(
  daySets: readonly DaySet[],
  sessionExercises: readonly Pick<ProgramSessionExercise, 'drillId' | 'loadMode'>[],
  plannedExercises: readonly Pick<PlannedExerciseIdentity, 'sourceExerciseInstanceId' | 'plannedDrillId'>[] = [],
): ProgramPerformance[] {
  const loadModes = new Map(sessionExercises.map(({ drillId, loadMode }) => [drillId, loadMode]))
  return listWorkOfPlan(daySets).map((set) => {
    const { drillId, setNumber } = set
    if (!isPositiveSafeInteger(drillId)) throw new Error(`Program performance has invalid drillId ${drillId}`)
    if (!isPositiveSafeInteger(setNumber)) throw new Error(`Program performance has invalid setNumber ${setNumber}`)
    const planned = plannedExercises.find(
      (exercise) => exercise.sourceExerciseInstanceId === set.sourceExerciseInstanceId,
    )
    return {
      drillId,
      plannedDrillId: planned?.plannedDrillId ?? drillId,
      equipmentLoadSetupId: set.equipmentLoadSetupId ?? null,
      setIndex: setNumber - 1,
      actualWeight: loggedLoadForMode(set, loadModes.get(drillId) ?? 'weight'),
      actualReps: set.repetitions,
      actualRir: set.rir,
    }
  })
}

/** A count rounded and raised to `minimum`, which also stands in for a missing one. */
export function wholeAtLeast(minimum: number, count: number | null | undefined): number {
  return isFiniteNumber(count) ? Math.max(minimum, Math.round(count)) : minimum
}

export function summarizeSlotPerformance(
  exercise: SetAndRepTargets,
  performances: readonly PerformedSet[],
): SlotPerformanceSummary {
  const plannedSets = wholeAtLeast(1, exercise.sets)
  const repMin = wholeAtLeast(1, exercise.repMin)
  const repMax = wholeAtLeast(repMin, exercise.repMax)
  const sets = performances
    .filter(({ setIndex }) => Number.isInteger(setIndex) && setIndex >= 0)
    .sort((first, second) => first.setIndex - second.setIndex)
    .slice(0, plannedSets)

  const lastLoggedSet = sets.at(-1) ?? null
  const weights = sets.map(({ actualWeight }) => (isFiniteNumber(actualWeight) ? roundTo(actualWeight, 2) : null))
  const consistentWeight = distinct(weights).length <= 1
  const consistentEquipmentLoadSetup = distinct(sets.map((set) => set.equipmentLoadSetupId ?? null)).length <= 1
  const repetitions = sets.map(({ actualReps }) => actualReps ?? 0)
  return {
    sets,
    lastLoggedSet,
    referenceWeight: consistentWeight ? (lastLoggedSet?.actualWeight ?? null) : null,
    consistentWeight,
    consistentEquipmentLoadSetup,
    equipmentLoadSetupId: consistentEquipmentLoadSetup ? (lastLoggedSet?.equipmentLoadSetupId ?? null) : null,
    allSetsAtOrAboveRepMax: sets.length >= plannedSets && repetitions.every((reps) => reps >= repMax),
    endedWithReserve: lastLoggedSet?.actualRir !== 0 || (repetitions.at(-1) ?? 0) > repMax,
    anySetBelowRepMin: repetitions.some((reps) => reps < repMin),
  }
}
