import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Abs',
  chest: 'Chest',
  lowerBack: 'Lower back',
  upperBack: 'Upper back',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Forearms',
  quads: 'Quads',
  hamstrings: 'Hamstrings',
  calves: 'Calves',
  tibialis: 'Tibialis',
  glutes: 'Glutes',
  adductors: 'Inner thigh',
  abductors: 'Outer hip',
  obliques: 'Obliques',
  shoulders: 'Shoulders',
  neck: 'Neck',
} as const satisfies Translation<typeof english>
