import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Abs',
  chest: 'Bryst',
  lowerBack: 'Lænd',
  upperBack: 'Øvre ryg',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Underarme',
  quads: 'Quads',
  hamstrings: 'Hamstrings',
  calves: 'Lægge',
  tibialis: 'Tibialis',
  glutes: 'Glutes',
  adductors: 'Inderlår',
  abductors: 'Ydre hofte',
  obliques: 'Skrå mavemuskler',
  shoulders: 'Skuldre',
  neck: 'Nakke',
} as const satisfies Translation<typeof english>
