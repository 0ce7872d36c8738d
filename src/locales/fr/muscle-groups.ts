import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Abdos',
  chest: 'Poitrine',
  lowerBack: 'Lombaires',
  upperBack: 'Haut du dos',
  lats: 'Dorsaux',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Avant-bras',
  quads: 'Quadriceps',
  hamstrings: 'Ischio-jambiers',
  calves: 'Mollets',
  tibialis: 'Tibial',
  glutes: 'Fessiers',
  adductors: 'Intérieur de la cuisse',
  abductors: 'Abducteurs',
  obliques: 'Obliques',
  shoulders: 'Épaules',
  neck: 'Cou',
} as const satisfies Translation<typeof english>
