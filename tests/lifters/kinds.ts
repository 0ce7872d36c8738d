import type { ExperienceLevel } from '@/domain/profile/user-profile'
import type { WeightUnit } from '@/domain/units/load-value'
import type { Preset } from '../../server/history/preset-location'
import type { Body } from './body'

export interface LifterKind {
  level: ExperienceLevel
  body: Body
  place: Preset
  unit: WeightUnit
  /** From the first day of the week. */
  trainingDays: readonly number[]
  /** What he answers when asked how many repetitions were left. */
  answersRir: 'honestly' | 'never' | 'always 0'
  followsProgram?: boolean
}

const novice: LifterKind = {
  level: 'beginner',
  body: { bodyVariant: 'male', weightKg: 80, strength: 1, gain: { share: 0.55, weeks: 20 } },
  place: 'full_gym',
  unit: 'kg',
  trainingDays: [0, 2, 4],
  answersRir: 'honestly',
}
const intermediate: LifterKind = {
  ...novice,
  level: 'intermediate',
  body: { bodyVariant: 'male', weightKg: 82, strength: 1.7, gain: { share: 0.12, weeks: 26 } },
  trainingDays: [0, 1, 3, 4],
}
const woman: Body = { ...novice.body, bodyVariant: 'female', weightKg: 60 }

export const lifterKinds = {
  novice,
  'novice-at-home': { ...novice, body: woman, place: 'dumbbells_home' },
  intermediate,
  advanced: {
    ...intermediate,
    level: 'advanced',
    body: { bodyVariant: 'male', weightKg: 88, strength: 2.35, gain: { share: 0.04, weeks: 26 } },
  },
  pounds: { ...intermediate, unit: 'lb', trainingDays: [0, 2, 4] },
  'once-a-week': { ...novice, trainingDays: [2] },
  'never-rir': { ...novice, answersRir: 'never' },
  'always-0': { ...novice, answersRir: 'always 0' },
  // One per cent a week.
  weaker: { ...intermediate, body: { ...intermediate.body, gain: { share: -1, weeks: 100 } } },
  // So light that the next dumbbell weighs half as much again.
  'program-at-home': {
    ...intermediate,
    body: { ...woman, strength: 0.5 },
    place: 'dumbbells_home',
    followsProgram: true,
  },
} as const satisfies Record<string, LifterKind>

export type LifterName = keyof typeof lifterKinds

export const isLifterName = (name: string): name is LifterName => name in lifterKinds
