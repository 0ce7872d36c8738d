import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrackingMode } from '@/domain/units/tracking-types'
import { repsTime } from '@/domain/units/unit-ids'
import {
  type ConditioningGoal,
  type ConditioningTargets,
  normalizeMinuteSecond,
} from '@/planning/drafts/conditioning-targets'

/** What an exercise can aim at. Only two of them leave a choice. */
export const conditioningGoals: Readonly<Record<TrackingMode, readonly ConditioningGoal[]>> = {
  weight_reps: [],
  time_distance: ['distance', 'time'],
  weight_distance_time: ['distance', 'time'],
  reps_only: ['repetitions'],
  time_only: ['time'],
  reps_time: ['repetitions', 'time'],
}

export function takesWeightTarget(mode: TrackingMode, drill: DrillRecord | null | undefined): boolean {
  return mode === 'weight_distance_time' || (drill?.unitId === repsTime && drill.loadModifier === 'weighted')
}

/** An exercise has one goal at a time, so each of the following also takes off the targets of the other goals. */
const noTargets: Readonly<Required<ConditioningTargets>> = {
  suggestedMeter: null,
  suggestedMinute: null,
  suggestedSecond: null,
  suggestedRepetitions: null,
  repMin: null,
  repMax: null,
}

export function distanceTarget(suggestedMeter: number | null): ConditioningTargets {
  return { ...noTargets, suggestedMeter }
}

/** 75 seconds at 1 minute are 2:15. */
export function timeTarget(minutes: number | null, seconds: number | null): ConditioningTargets {
  const { minute, second } = normalizeMinuteSecond(minutes, seconds)
  return { ...noTargets, suggestedMinute: minute, suggestedSecond: second }
}

export function repetitionsTarget(suggestedRepetitions: number): ConditioningTargets {
  return { ...noTargets, suggestedRepetitions }
}

/** What an exercise aims at when the goal has just been chosen. */
export function startingTarget(goal: ConditioningGoal): ConditioningTargets {
  return goal === 'time' ? timeTarget(1, 0) : noTargets
}
