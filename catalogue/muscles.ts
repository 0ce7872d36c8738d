import type { FatigueProfileKey, StimulusAreaRole } from '@/domain/catalog/muscle-group-record'
import type { Wording } from './wording'

export interface MuscleSource {
  id: number
  name: Wording
  region: 'upper_body' | 'lower_body' | 'core'
  role: StimulusAreaRole
  fatigue: FatigueProfileKey
  /** The hard sets that one session can make good use of. */
  sessionSets: number
  /** The weekly sets at which "low", "on target" and "high" begin. */
  weeklySets: readonly [low: number, onTarget: number, high: number]
  isGoal: boolean
}

/** The big movers, which grow on 10 to 20 hard sets a week. */
const mover = {
  role: 'primary_area',
  fatigue: 'standard',
  sessionSets: 8,
  weeklySets: [5, 10, 21],
  isGoal: true,
} as const
/** Smaller muscles, which reach their fill a little sooner. */
const smallMover = { ...mover, sessionSets: 6, weeklySets: [4, 8, 19] } as const
/** Muscles that most lifts work on the side. */
const assistant = { ...mover, role: 'secondary_area', sessionSets: 5, weeklySets: [3, 6, 15] } as const
/** Muscles that few people train, shown only to those who do. */
const specialty = { ...mover, role: 'special', sessionSets: 4, weeklySets: [2, 4, 11], isGoal: false } as const

/** In the order of display. Logged data refers to the ids, so they never change; 17 is unused. */
export const muscles = {
  bryst: { ...mover, id: 1, name: ['Chest', 'Bryst'], region: 'upper_body' },
  ovreRygg: { ...mover, id: 2, name: ['Upper back', 'Øvre rygg'], region: 'upper_body', fatigue: 'fatigue_resistant' },
  lats: { ...mover, id: 16, name: ['Lats', 'Lats'], region: 'upper_body' },
  skulder: { ...mover, id: 12, name: ['Shoulders', 'Skuldre'], region: 'upper_body', fatigue: 'fatigue_resistant' },
  biceps: { ...smallMover, id: 3, name: ['Biceps', 'Biceps'], region: 'upper_body' },
  triceps: { ...smallMover, id: 4, name: ['Triceps', 'Triceps'], region: 'upper_body' },
  underarmer: {
    ...assistant,
    id: 5,
    name: ['Forearms', 'Underarmer'],
    region: 'upper_body',
    fatigue: 'fatigue_resistant',
  },
  mage: { ...smallMover, id: 6, name: ['Abs', 'Mage'], region: 'core', fatigue: 'fatigue_resistant' },
  skraMage: {
    ...assistant,
    id: 18,
    name: ['Obliques', 'Skrå magemuskler'],
    region: 'core',
    fatigue: 'fatigue_resistant',
  },
  nedreRygg: { ...assistant, id: 7, name: ['Lower back', 'Nedre rygg'], region: 'core', fatigue: 'fatigue_sensitive' },
  fremreLar: { ...mover, id: 8, name: ['Quads', 'Forside lår'], region: 'lower_body' },
  bakreLar: {
    ...smallMover,
    id: 9,
    name: ['Hamstrings', 'Bakside lår'],
    region: 'lower_body',
    fatigue: 'fatigue_sensitive',
  },
  rompe: { ...mover, id: 10, name: ['Glutes', 'Sete'], region: 'lower_body' },
  legger: { ...smallMover, id: 11, name: ['Calves', 'Legger'], region: 'lower_body', fatigue: 'fatigue_resistant' },
  adduktorer: { ...assistant, id: 14, name: ['Inner thigh', 'Innside lår'], region: 'lower_body', isGoal: false },
  abduktorer: { ...assistant, id: 15, name: ['Outer hip', 'Utside hofte'], region: 'lower_body', isGoal: false },
  tibialis: { ...specialty, id: 19, name: ['Tibialis', 'Forside legg'], region: 'lower_body' },
  nakke: { ...specialty, id: 13, name: ['Neck', 'Nakke'], region: 'upper_body', fatigue: 'fatigue_sensitive' },
} as const satisfies Record<string, MuscleSource>

export type MuscleKey = keyof typeof muscles

/** A number for some of the muscles. */
export type ByMuscle = Partial<Record<MuscleKey, number>>
