import { distinct, groupBy, isPresent } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import { mainMuscleGroupIds } from '@/planning/suggestion/generator/trained-muscles'
import { systemCatalogue } from '../../server/account/catalogue/system-catalogue'
import type { TrainedDay, TrainedExercise, WorkSet } from './train'

/** How the app's advice served a lifter. Shares are from 0 to 1. */
export interface Findings {
  /** The share of the days on which the app had a workout. */
  daysWithWorkout: number
  /** The share of the first two weeks' exercises that were done again later. */
  firstExercisesBack: number
  /** The load that an exercise began with, against the right one: the mean. */
  loadAgainstRight: number
  /** The share of those loads with which the fewest asked repetitions were impossible. */
  tooHeavy: number
  /** The same share of the loads for the later sets. */
  laterTooHeavy: number
  /** The share of all proposed loads that the equipment can't make. */
  impossibleLoads: number
  /** How far the load that an exercise began with fell below one lifted before for as many repetitions: the mean of the worst. */
  lowestLoadAgainstDone: number
  /** The days that a large muscle went without an exercise of its own. Weeks away don't count. */
  longestMuscleWait: number
  /** Of the sets that left eight or more, the share after which the very same was asked again. */
  easySetsRepeated: number
  /** The share of the exercises that end at a load which has been far too light for the last three workouts. */
  stuckTooLight: number
  /** The sets of a program's easier week, against those that it had planned. */
  easierWeekSets: number
  /** The repetitions of that week, against those of the week before. */
  easierWeekRepetitions: number
}

/** Left in reserve. */
const farTooMany = 8

type ProposedSet = WorkSet & { proposedKg: number }

const mean = (values: readonly number[]) => sumOf(values, (value) => value) / values.length
const shareOf = <Item>(items: readonly Item[], holds: (item: Item) => boolean) =>
  items.length > 0 ? items.filter(holds).length / items.length : 0

function firstProposal({ sets: [first] }: TrainedExercise): ProposedSet | null {
  return first && first.proposedKg !== null ? { ...first, proposedKg: first.proposedKg } : null
}

const isTooHeavy = ({ possibleRepetitions, asked }: WorkSet) => possibleRepetitions < asked.repMin

/** The workouts of one exercise, in their order. */
function lowestShareOfDone(workouts: readonly TrainedExercise[]): number {
  const shares = workouts.map((workout, place) => {
    const proposed = firstProposal(workout)
    if (!proposed) return 1
    const { repMin, repMax } = proposed.asked
    const doneKg = workouts
      .slice(0, place)
      .flatMap(({ sets }) => sets)
      .filter(({ repetitions }) => repetitions >= (repMin + repMax) / 2)
      .map(({ movedKg }) => movedKg)
    return proposed.proposedKg / Math.max(proposed.proposedKg, ...doneKg)
  })
  return Math.min(...shares)
}

function longestWaitOf(muscleGroupId: number, days: readonly TrainedDay[]): number {
  const trained = days.filter(({ exercises }) =>
    exercises.some(({ drill }) => mainMuscleGroupIds(drill).includes(muscleGroupId)),
  )
  const moments = [0, ...trained.map((day) => day.trainingDay), days.at(-1)?.trainingDay ?? 0]
  return Math.max(...moments.slice(1).map((moment, place) => moment - (moments[place] ?? 0)))
}

function isStuckTooLight(workouts: readonly TrainedExercise[]): boolean {
  const last = workouts.slice(-3).map(firstProposal)
  return (
    last.length === 3 &&
    last.every(
      (set) => set && set.movedKg === last[0]?.movedKg && set.possibleRepetitions - set.asked.repMax >= farTooMany,
    )
  )
}

function firstExercisesBack(days: readonly TrainedDay[]): number {
  const drillIdsOf = (some: readonly TrainedDay[]) =>
    distinct(some.flatMap(({ exercises }) => exercises.map(({ drill }) => drill.id)))
  const later = drillIdsOf(days.filter(({ trainingDay }) => trainingDay >= 14))
  return shareOf(drillIdsOf(days.filter(({ trainingDay }) => trainingDay < 14)), (id) => later.includes(id))
}

const repetitionsOf = (days: readonly TrainedDay[]) =>
  sumOf(
    days.flatMap(({ exercises }) => exercises.flatMap(({ sets }) => sets)),
    ({ repetitions }) => repetitions,
  )

export function findingsOf(days: readonly TrainedDay[]): Findings {
  const easierDays = days.filter(({ isEasier }) => isEasier)
  const easierExercises = easierDays.flatMap((day) => day.exercises)
  const exercises = days.filter(({ isEasier }) => !isEasier).flatMap((day) => day.exercises)
  const byDrill = [...groupBy(exercises, ({ drill }) => drill.id).values()]
  const proposals = exercises.map(firstProposal).filter(isPresent)
  const afterEasySets = exercises.flatMap(({ sets }) =>
    sets.flatMap((easy, place) => {
      const next = sets[place + 1]
      // A load of his own choice is not the app's, and thirty repetitions are the most that it asks for.
      return next && next.proposedKg !== null && listWorkOfPlan([easy]).length === 0 ? [{ easy, next }] : []
    }),
  )
  const largeMuscles = systemCatalogue().payload.muscle_groups.filter(
    ({ stimulusAreaRole }) => stimulusAreaRole === 'primary_area',
  )
  return {
    daysWithWorkout: shareOf(days, (day) => day.exercises.length > 0),
    firstExercisesBack: firstExercisesBack(days),
    loadAgainstRight: mean(proposals.map(({ proposedKg, rightKg }) => proposedKg / rightKg)),
    tooHeavy: shareOf(proposals, isTooHeavy),
    laterTooHeavy: shareOf(
      exercises.flatMap(({ sets }) => sets.slice(1).filter(({ proposedKg }) => proposedKg !== null)),
      isTooHeavy,
    ),
    impossibleLoads: shareOf(
      exercises.flatMap(({ sets }) => sets.filter(({ proposedKg }) => proposedKg !== null)),
      ({ isMakeable }) => !isMakeable,
    ),
    lowestLoadAgainstDone: mean(byDrill.map(lowestShareOfDone)),
    longestMuscleWait: Math.max(...largeMuscles.map(({ id }) => longestWaitOf(id, days))),
    easySetsRepeated: shareOf(
      afterEasySets,
      ({ easy, next }) => next.movedKg === easy.movedKg && next.asked.repMax <= easy.repetitions,
    ),
    stuckTooLight: shareOf(byDrill, isStuckTooLight),
    easierWeekSets:
      sumOf(easierExercises, ({ sets }) => sets.length) /
      sumOf(easierExercises, ({ plannedSetCount }) => plannedSetCount),
    easierWeekRepetitions:
      repetitionsOf(easierDays) / repetitionsOf(days.slice(-2 * easierDays.length, -easierDays.length)),
  }
}
