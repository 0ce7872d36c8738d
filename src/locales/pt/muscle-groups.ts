import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Abdominais',
  chest: 'Peito',
  lowerBack: 'Parte inferior das costas',
  upperBack: 'Parte superior das costas',
  lats: 'Dorsais',
  biceps: 'Bíceps',
  triceps: 'Tríceps',
  forearms: 'Antebraços',
  quads: 'Quadríceps',
  hamstrings: 'Isquiotibiais',
  calves: 'Panturrilhas',
  tibialis: 'Tibial',
  glutes: 'Glúteos',
  adductors: 'Adutores',
  abductors: 'Abdutores',
  obliques: 'Oblíquos',
  shoulders: 'Ombros',
  neck: 'Pescoço',
} as const satisfies Translation<typeof english>
