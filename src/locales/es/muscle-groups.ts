import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Abdominales',
  chest: 'Pecho',
  lowerBack: 'Lumbares',
  upperBack: 'Espalda alta',
  lats: 'Dorsales',
  biceps: 'Bíceps',
  triceps: 'Tríceps',
  forearms: 'Antebrazos',
  quads: 'Cuádriceps',
  hamstrings: 'Femorales',
  calves: 'Pantorrillas',
  tibialis: 'Tibial anterior',
  glutes: 'Glúteos',
  adductors: 'Aductores',
  abductors: 'Abductores',
  obliques: 'Oblicuos',
  shoulders: 'Hombros',
  neck: 'Cuello',
} as const satisfies Translation<typeof english>
