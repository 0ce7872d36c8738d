import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Vatsalihakset',
  chest: 'Rintakehä',
  lowerBack: 'Alaselkä',
  upperBack: 'Yläselkä',
  lats: 'Leveät selkälihakset',
  biceps: 'Hauislihas',
  triceps: 'Triceps',
  forearms: 'Kyynärvarret',
  quads: 'Etureidet',
  hamstrings: 'Takareidet',
  calves: 'Pohkeet',
  tibialis: 'Etummainen säärilihas',
  glutes: 'Pakarat',
  adductors: 'Sisäreidet',
  abductors: 'Ulompi lonkka',
  obliques: 'Vinot vatsalihakset',
  shoulders: 'Olkapäät',
  neck: 'Kaula',
} as const satisfies Translation<typeof english>
