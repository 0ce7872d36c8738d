import type { ProgramSessionExercise, SessionFeasibility } from '@/domain/plans/program-types'
import { estimateExerciseMinutes, estimateWorkoutMinutes, sessionFillTargetMinutes } from '../time/time-estimate'
import { lightReload } from './session-exercise'

type Exercise = ProgramSessionExercise
type Exercises = readonly ProgramSessionExercise[]

const longSessionSlackMinutes = 15

/** Work and warm-up minutes. Program exercises have a range and no single target, so repetitions don't count. */
export function estimateProgramSessionMinutes(exercises: Exercises): number {
  return estimateWorkoutMinutes(exercises)
}

export function sessionFeasibility(estimatedMinutes: number, minutesPerSession: number): SessionFeasibility {
  if (estimatedMinutes <= minutesPerSession) return 'realistic'
  return estimatedMinutes <= minutesPerSession + longSessionSlackMinutes ? 'long' : 'too_long'
}

/** What trimming heeds beside the session itself. */
interface TrimmingLimits {
  minutesPerSession: number
  protectedDrillIds?: ReadonlySet<number>
  /** The exercises of the program's other sessions. */
  elsewhere?: Exercises
}

/**
 * Takes away exercises and sets, the least important first, until the session fits or nothing more can go. A short
 * session has fewer exercises rather than one set of each.
 */
export function trimSessionToMinutes(exercises: Exercises, limits: TrimmingLimits): Exercise[] {
  let session = [...exercises]
  while (estimateProgramSessionMinutes(session) > limits.minutesPerSession) {
    const shorter = trimOnce(session, limits)
    if (!shorter) break
    session = shorter
  }
  return session
}

const fewestExercises = 3
const fewestSets = 2
/** A session may be this much longer before a lift that matters has to go. */
const toleratedExcess = 1.1

type Order = (first: Exercise, second: Exercise) => number

const lessImportantFirst: Order = (first, second) => second.priority - first.priority
const largestFirst: Order = (first, second) =>
  second.estimatedMinutes - first.estimatedMinutes || second.sets - first.sets

function trimOnce(
  session: Exercises,
  { minutesPerSession, protectedDrillIds, elsewhere = [] }: TrimmingLimits,
): Exercise[] | null {
  const isProtected = ({ drillId }: Exercise) => protectedDrillIds?.has(drillId) === true
  const without = (removed: Exercise) => session.filter((exercise) => exercise !== removed)
  const removable = session.length > fewestExercises ? session.filter((exercise) => !isProtected(exercise)) : []

  const [isolation] = removable.filter(({ priority }) => priority === 3).sort(largestFirst)
  if (isolation) return without(isolation)

  const [cut] = session
    .filter((exercise) => exercise.sets > fewestSets && isShorterBySet(exercise))
    .sort(
      (first, second) =>
        Number(isProtected(first)) - Number(isProtected(second)) ||
        lessImportantFirst(first, second) ||
        largestFirst(first, second),
    )
  if (cut) return session.map((exercise) => (exercise === cut ? withSets(cut, cut.sets - 1) : exercise))

  if (estimateProgramSessionMinutes(session) <= toleratedExcess * minutesPerSession) return null
  const [lift] = removable.sort(
    (first, second) =>
      lessImportantFirst(first, second) ||
      timesCovered(second, elsewhere) - timesCovered(first, elsewhere) ||
      largestFirst(first, second),
  )
  return lift ? without(lift) : null
}

/** The estimate is in whole minutes, and never below four. */
const isShorterBySet = (exercise: Exercise) =>
  withSets(exercise, exercise.sets - 1).estimatedMinutes < exercise.estimatedMinutes

/** How many main lifts of other sessions train what this one does; of its muscles, the one with the fewest counts. */
function timesCovered({ slotMuscleGroupIds }: Exercise, elsewhere: Exercises): number {
  const mainLifts = elsewhere.filter(({ priority }) => priority === 1)
  return Math.min(
    ...slotMuscleGroupIds.map((id) => mainLifts.filter((lift) => lift.slotMuscleGroupIds.includes(id)).length),
  )
}

/**
 * Adds sets, each where it uses the most of the time left, until the session is about as long as was asked for. Exercises
 * that matter alike grow alike: no five sets of presses beside three of rows.
 */
export function expandSessionToMinutes(exercises: Exercises, minutesPerSession: number): Exercise[] {
  let session = [...exercises]
  while (estimateProgramSessionMinutes(session) < sessionFillTargetMinutes(minutesPerSession)) {
    const longer = expandOnce(session, minutesPerSession)
    if (!longer) break
    session = longer
  }
  return session
}

function expandOnce(session: Exercises, minutes: number): Exercise[] | null {
  const estimate = estimateProgramSessionMinutes(session)
  const rank = minutes <= 45 ? { 1: 3, 2: 2, 3: 1 } : { 1: 2, 2: 3, 3: 1 }
  const choices = session
    .filter((exercise) => exercise.sets < setCap(exercise, minutes))
    .map((exercise) => {
      const grown = withSets(exercise, exercise.sets + 1)
      return { exercise, grown, total: estimate - exercise.estimatedMinutes + grown.estimatedMinutes }
    })
    .filter(({ total }) => total <= minutes)
  const isAhead = ({ priority, sets }: Exercise) =>
    choices.some(({ exercise }) => exercise.priority === priority && exercise.sets < sets)
  const [best] = choices
    .filter(({ exercise }) => !isAhead(exercise))
    .sort(
      (first, second) => second.total - first.total || rank[second.exercise.priority] - rank[first.exercise.priority],
    )
  return best ? session.map((exercise) => (exercise === best.exercise ? best.grown : exercise)) : null
}

function setCap({ priority, suggestionReasons }: Exercise, minutes: number): number {
  if (suggestionReasons.some(({ label }) => label === lightReload.reason)) return lightReload.maxSets
  const mainLiftBonus = priority === 1 ? 1 : 0
  if (minutes <= 30) return 2 + mainLiftBonus
  return (minutes <= 45 ? 3 : 4) + mainLiftBonus
}

function withSets(exercise: Exercise, sets: number): Exercise {
  return { ...exercise, sets, estimatedMinutes: estimateExerciseMinutes({ ...exercise, sets }) }
}
