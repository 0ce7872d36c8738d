import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Mave',
  chest: 'Bryst',
  lowerBack: 'Lænd',
  upperBack: 'Øvre ryg',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Underarme',
  quads: 'Forlår',
  hamstrings: 'Baglår',
  calves: 'Lægge',
  tibialis: 'Tibialis',
  glutes: 'Baller',
  adductors: 'Inderlår',
  abductors: 'Ydre hofte',
  obliques: 'Skrå mavemuskler',
  shoulders: 'Skuldre',
  neck: 'Nakke',
} as const satisfies Translation<typeof english>
