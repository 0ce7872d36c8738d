import { coreCategoryId, fullBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { ProgramSessionExercise, SessionFeasibility, SlotPriority } from '@/domain/plans/program-types'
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

/** Takes away exercises and sets, the least important first, until the session fits or nothing more can go. */
export function trimSessionToMinutes(
  exercises: Exercises,
  minutesPerSession: number,
  categoryId: number,
  protectedDrillIds: ReadonlySet<number> = new Set(),
): Exercise[] {
  let session = [...exercises]
  while (estimateProgramSessionMinutes(session) > minutesPerSession) {
    const shorter = trimOnce(session, minutesPerSession, categoryId, ({ drillId }) => protectedDrillIds.has(drillId))
    if (!shorter) break
    session = shorter
  }
  return session
}

const longestFirst = (first: Exercise, second: Exercise) => second.estimatedMinutes - first.estimatedMinutes
const largestFirst = (first: Exercise, second: Exercise) => longestFirst(first, second) || second.sets - first.sets

function trimOnce(
  session: Exercises,
  minutes: number,
  categoryId: number,
  isProtected: (exercise: Exercise) => boolean,
): Exercise[] | null {
  const ofPriority = (priority: SlotPriority) => session.filter((exercise) => exercise.priority === priority)
  const [aboveFloor] = session
    .filter(({ sets, priority }) => sets > setFloor(priority, minutes))
    .sort(
      (first, second) =>
        Number(isProtected(first)) - Number(isProtected(second)) ||
        second.priority - first.priority ||
        largestFirst(first, second),
    )
  // While sets can still be cut, no exercise that matters has to go.
  const isProtecting = aboveFloor !== undefined && session.some(isProtected)

  const [isolation] = ofPriority(3)
    .filter((exercise) => !isProtecting || !isProtected(exercise))
    .sort(largestFirst)
  const [support] =
    !isProtecting && session.length > minimumExerciseCount(categoryId, minutes) ? ofPriority(2).sort(longestFirst) : []
  const removed = isolation ?? support
  if (removed) return session.filter((exercise) => exercise !== removed)

  const cut =
    aboveFloor ??
    [...ofPriority(2).sort(largestFirst), ...ofPriority(1).sort(largestFirst)].find(({ sets }) => sets > 1)
  return cut ? session.map((exercise) => (exercise === cut ? withSets(cut, cut.sets - 1) : exercise)) : null
}

function minimumExerciseCount(categoryId: number, minutes: number): number {
  if (categoryId === coreCategoryId) return minutes <= 30 ? 1 : 2
  return categoryId === fullBodyCategoryId ? 4 : 3
}

function setFloor(priority: SlotPriority, minutes: number): number {
  return priority === 1 || (priority === 2 && minutes <= 45) ? 2 : 1
}

/** Adds sets, each where it uses the most of the time left, until the session is about as long as was asked for. */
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
  const [best] = session
    .filter((exercise) => exercise.sets < setCap(exercise, minutes))
    .map((exercise) => {
      const grown = withSets(exercise, exercise.sets + 1)
      return { exercise, grown, total: estimate - exercise.estimatedMinutes + grown.estimatedMinutes }
    })
    .filter(({ total }) => total <= minutes)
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
