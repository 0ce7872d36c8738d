import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { clamp } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { normalizeRirValue, warmupRir } from '@/domain/sets/rir-scale'
import { convertLoadSpace } from '@/domain/units/load-modes'
import { loadToleranceKg } from '@/domain/units/load-value'
import { storedRirOf } from '@/planning/prescription/easy-work'
import { enteredLoadWindow } from '@/planning/prescription/load-target'
import type { WorkStep } from '@/planning/prescription/prescription-types'
import { type Random, seededRandom } from '../../server/history/seeded-random'
import { createBody } from './body'
import { type Advice, type OpenWorkout, openDiary } from './diary'
import { type LifterKind, type LifterName, lifterKinds } from './kinds'

/** A work set: what the app asked for, what would have been right, and what came of it. Loads are those really moved. */
export interface WorkSet {
  asked: { repMin: number; repMax: number; rir: number }
  /** Null where the lifter had to choose. */
  proposedKg: number | null
  /** Whether the equipment can make the proposed load. */
  isMakeable: boolean
  /** Leaves exactly the asked reserve in the middle of the asked range, when fresh. */
  rightKg: number
  /** As it was entered. */
  enteredKg: number
  movedKg: number
  possibleRepetitions: number
  repetitions: number
  /** What was answered. */
  rir: number | null
}

export interface TrainedExercise {
  drill: DrillRecord
  plannedSetCount: number
  warmups: { kg: number | null; repetitions: number }[]
  sets: WorkSet[]
}

export interface TrainedDay {
  date: string
  /** Without the weeks away. */
  trainingDay: number
  /** In the week after a program's training. */
  isEasier: boolean
  /** Empty when the app had no workout. */
  exercises: TrainedExercise[]
}

const firstDate = '2026-01-05'
/** A missed week, and three of illness. */
const weeksAway = [9, 15, 16, 17]
const mostSetsOfExercise = 12

/** Normally distributed around 0, most of it within 1. */
const spread = (random: Random) => Math.sqrt(-2 * Math.log(1 - random())) * Math.cos(2 * Math.PI * random())

const isSameLoad = (kg: number | null, other: number) => kg !== null && Math.abs(kg - other) <= loadToleranceKg

/** How much a set takes from the strength for the next. */
function strengthLeftAfter(repetitionsLeft: number): number {
  if (repetitionsLeft <= 0) return 0.94
  if (repetitionsLeft === 1) return 0.96
  return repetitionsLeft <= 3 ? 0.975 : 0.99
}

/** Trains by the app's advice alone, for half a year or less. The seed is the luck: form, misjudgement, talents. */
export function train(name: LifterName, weeks: number, seed: number): TrainedDay[] {
  const kind: LifterKind = lifterKinds[name]
  const random = seededRandom(seed)
  const body = createBody(kind.body, seed)
  const diary = openDiary(kind, firstDate)
  const weeksOfTraining = Array.from({ length: weeks }, (_, week) => week).filter((week) => !weeksAway.includes(week))
  if (kind.followsProgram) diary.createProgram(weeksOfTraining.length - 1)
  let weeksTrained = 0

  function choosesLoad({ loading }: Advice, wantedKg: number, last: WorkSet | undefined): number {
    const { mode } = loading.model
    if (mode === 'bodyweight') return 0
    // Who has to guess begins a little light.
    const share = (kind.level === 'beginner' ? 0.85 : 0.93) * (1 + 0.08 * spread(random))
    // After a far too easy set he knows that he has to take more.
    const leastKg = last?.rir === warmupRir ? 1.15 * last.movedKg : 0
    const chosenKg = Math.max(leastKg, wantedKg * share)
    const kg = convertLoadSpace(chosenKg, 'effective', 'input', loading.model) ?? chosenKg
    return roundToAchievableLoad(kg, loading.context) ?? Math.round(kg / 2.5) * 2.5
  }

  function doSet(
    drill: DrillRecord,
    advice: Advice,
    step: WorkStep,
    fresh: number,
    strength: number,
    last: WorkSet | undefined,
  ): WorkSet {
    const { model } = advice.loading
    const { repMin, repMax, targetRirMin, targetRirMax } = step
    const asked = {
      repMin: repMin ?? 8,
      repMax: repMax ?? 12,
      rir: Math.round(((targetRirMin ?? 2) + (targetRirMax ?? 2)) / 2),
    }
    const middle = (asked.repMin + asked.repMax) / 2
    const proposed = step.load && enteredLoadWindow(step.load).suggestedKg
    const enteredKg = proposed ?? choosesLoad(advice, body.loadFor(drill, strength, middle + asked.rir), last)
    const movedKg = convertLoadSpace(enteredKg, 'input', 'effective', model) ?? enteredKg
    const possibleRepetitions = body.possibleRepetitions(drill, strength, movedKg)

    // He misjudges what is left, and stops where he feels the asked reserve.
    const error = 0.9 * spread(random)
    const untilReserve = Math.ceil(possibleRepetitions + error - asked.rir - 0.5)
    const repetitions = Math.min(possibleRepetitions, clamp(untilReserve, asked.repMin, asked.repMax))
    const left = possibleRepetitions - repetitions
    const felt = Math.max(0, Math.round(left + error))
    const honest = normalizeRirValue(Math.min(warmupRir, left === 0 ? Math.min(1, felt) : felt))
    return {
      asked,
      proposedKg: proposed === null ? null : movedKg,
      isMakeable:
        model.mode === 'bodyweight' || isSameLoad(roundToAchievableLoad(enteredKg, advice.loading.context), enteredKg),
      rightKg: body.loadFor(drill, fresh, middle + asked.rir),
      enteredKg,
      movedKg,
      possibleRepetitions,
      repetitions,
      rir: kind.answersRir === 'honestly' ? honest : kind.answersRir === 'never' ? null : 0,
    }
  }

  function doExercise(workout: OpenWorkout, drill: DrillRecord, form: number): TrainedExercise {
    const fresh = body.maximumKg(drill, weeksTrained) * form * (1 + 0.02 * spread(random))
    const exercise: TrainedExercise = { drill, plannedSetCount: 0, warmups: [], sets: [] }
    let strength = fresh
    while (exercise.sets.length < mostSetsOfExercise) {
      const advice = workout.adviseOn(drill)
      const warmup = exercise.sets.length === 0 && advice?.prescription.remainingWarmupSteps[0]
      if (warmup && exercise.warmups.length < 5) {
        const kg = warmup.load && enteredLoadWindow(warmup.load).suggestedKg
        exercise.warmups.push({ kg, repetitions: warmup.targetReps })
        if (kg !== null) workout.logSet(drill, advice, { kg, repetitions: warmup.targetReps, rir: warmupRir })
        if (kg !== null) continue
      }
      const step = advice?.prescription.remainingWorkSteps.find(({ optional }) => !optional)
      if (!advice || !step) break
      exercise.plannedSetCount ||= advice.prescription.effectiveTarget.plannedWorkSetCount
      const set = doSet(drill, advice, step, fresh, strength, exercise.sets.at(-1))
      exercise.sets.push(set)
      if (set.repetitions === 0) break
      const { enteredKg: kg, movedKg: effectiveKg, repetitions } = set
      const rir = storedRirOf({ rir: set.rir, effectiveKg, repetitions }, advice.prescription.easyWork)
      workout.logSet(drill, advice, { kg, repetitions, rir, stopReason: rir === null ? 'skip_rir' : null })
      strength *= strengthLeftAfter(set.possibleRepetitions - repetitions)
    }
    return exercise
  }

  const days: TrainedDay[] = []
  for (const week of weeksOfTraining) {
    const isEasier = kind.followsProgram === true && week === weeksOfTraining.at(-1)
    if (isEasier) diary.startEasierWeek()
    for (const weekday of kind.trainingDays) {
      const date = shiftIsoDate(firstDate, 7 * week + weekday)
      const workout = kind.followsProgram
        ? diary.startProgramWorkout(date, days.length)
        : diary.startSuggestedWorkout(date)
      const form = (1 + 0.03 * spread(random)) * (random() < 0.05 ? 0.9 : 1)
      const exercises = workout?.drills.map((drill) => doExercise(workout, drill, form)) ?? []
      workout?.finish()
      days.push({ date, trainingDay: 7 * weeksTrained + weekday, isEasier, exercises })
    }
    weeksTrained++
  }
  return days
}
