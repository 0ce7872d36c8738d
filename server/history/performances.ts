import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { warmupRir } from '@/domain/sets/rir-scale'
import { resolveLoadMode } from '@/domain/units/load-modes'
import type { LoadValue } from '@/domain/units/load-value'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import type { AddSetInput } from '../training/sets/set-shapes'
import { type Random, wholeBetween } from './seeded-random'

/** What the lifter enters for a set. */
export type Performance = Omit<AddSetInput, 'dayId' | 'drillId'>

/** The lifter on one day. */
export interface Form {
  /** 1 on the first day of the history. */
  strength: number
  random: Random
}

/** The first day's load for eight repetitions, by drill, else by equipment: of each dumbbell. */
const startingKg: Readonly<Record<string, number>> = {
  barbell_bench_press: 55,
  barbell_squat: 70,
  barbell_deadlift: 90,
  barbell_overhead_press: 32.5,
  barbell_romanian_deadlift: 60,
  barbell_bent_over_row: 47.5,
  barbell_hip_thrust: 80,
  cable_lat_pulldown: 45,
  cable_seated_row: 42.5,
  lever_leg_press: 110,
  dumbbell_bench_press: 20,
  dumbbell_incline_press: 17,
  dumbbell_farmers_carry: 22,
  dumbbell_lateral_raise: 6,
  barbell: 35,
  dumbbell: 10,
}
const otherStartingKg = 25

/** Gains come fast in the first months and ever more slowly after that. */
export function formAfter(workoutCount: number, random: Random): Form {
  return { strength: 1 + 0.17 * Math.log1p(workoutCount / 40), random }
}

function loadOf(drill: DrillRecord, share: number): Performance {
  const kg = (value: number): LoadValue => ({ value, unit: 'kg' })
  const mode = resolveLoadMode(drill)
  if (mode === 'assisted') return { assistanceLoad: kg(Math.round(6 / share) * 5) }
  if (mode !== 'weight') return {}
  const equipmentKey = primaryEquipmentKey(drill) ?? ''
  const exactKg = (startingKg[drill.key] ?? startingKg[equipmentKey] ?? otherStartingKg) * share
  const stepKg = equipmentKey === 'pin_loaded_machine' ? 5 : 2.5
  if (equipmentKey !== 'dumbbell') return { load: kg(Math.round(exactKg / stepKg) * stepKg) }
  const dumbbellCount = drill.defaultEquipmentCount ?? 2
  return { load: kg(Math.round(exactKg) * dumbbellCount), dumbbellCount }
}

export function warmups(drill: DrillRecord, { strength }: Form): Performance[] {
  return [
    { ...loadOf(drill, strength * 0.6), repetitions: 8, rir: warmupRir },
    { ...loadOf(drill, strength * 0.8), repetitions: 4, rir: warmupRir },
  ]
}

/** The work set at `place`, from 0: later ones are closer to failure. */
export function workSet(drill: DrillRecord, { strength, random }: Form, place: number): Performance {
  const about = (amount: number) => Math.round(amount * strength * (0.9 + random() * 0.2))
  const rir = Math.max(0, wholeBetween(random, 2, 3) - place)
  switch (trackingModeForUnit(drill)) {
    case 'weight_reps':
      return { ...loadOf(drill, strength), repetitions: wholeBetween(random, 8, 9) - Math.min(place, 2), rir }
    case 'reps_only':
      return { repetitions: about(12), rir }
    case 'time_only':
      return { second: about(45) }
    case 'reps_time':
      return { repetitions: about(20), second: 60 }
    case 'time_distance':
      return { meter: about(180) * 10, second: 720 }
    case 'weight_distance_time':
      return { ...loadOf(drill, strength), meter: 40, second: wholeBetween(random, 30, 45) }
  }
}
