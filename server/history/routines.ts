import type { DrillRecord } from '@/domain/catalog/drill-record'
import { systemCatalogue } from '../account/catalogue/system-catalogue'

/** A day of the lifter's week, in keys of system drills. */
export interface Routine {
  name: string
  main: string
  second: string
  /** Each is kept for a block of weeks. */
  accessories: readonly string[]
  /** These take turns, and bring the tracking types other than weight and repetitions. */
  finishers: readonly string[]
}

export const routines: readonly Routine[] = [
  {
    name: 'Bench day',
    main: 'barbell_bench_press',
    second: 'barbell_bent_over_row',
    accessories: ['dumbbell_incline_press', 'cable_chest_fly', 'bodyweight_dip', 'cable_triceps_pushdown'],
    finishers: ['band_pull_apart', 'lever_rowing'],
  },
  {
    name: 'Squat day',
    main: 'barbell_squat',
    second: 'barbell_romanian_deadlift',
    accessories: ['lever_leg_extension', 'dumbbell_walking_lunge', 'lever_calf_raise', 'lever_leg_press'],
    finishers: ['bodyweight_plank', 'bodyweight_jump_rope'],
  },
  {
    name: 'Press day',
    main: 'barbell_overhead_press',
    second: 'cable_lat_pulldown',
    accessories: ['dumbbell_lateral_raise', 'bodyweight_pull_up', 'dumbbell_biceps_curl', 'cable_face_pull'],
    finishers: ['bodyweight_running', 'bodyweight_dead_bug'],
  },
  {
    name: 'Deadlift day',
    main: 'barbell_deadlift',
    second: 'dumbbell_bulgarian_split_squat',
    accessories: ['lever_seated_leg_curl', 'barbell_hip_thrust', 'cable_crunch', 'cable_seated_row'],
    finishers: ['dumbbell_farmers_carry', 'bodyweight_burpee'],
  },
]

export function systemDrill(key: string): DrillRecord {
  const drill = systemCatalogue().describedDrills.find((candidate) => candidate.key === key)
  if (!drill) throw new Error(`The catalogue has no drill "${key}"`)
  return drill
}
