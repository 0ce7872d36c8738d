import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Vatsalihakset',
  chest: 'Rinta',
  lowerBack: 'Alaselkä',
  upperBack: 'Yläselkä',
  lats: 'Leveät selkälihakset',
  biceps: 'Hauikset',
  triceps: 'Ojentajat',
  forearms: 'Kyynärvarret',
  quads: 'Etureidet',
  hamstrings: 'Takareidet',
  calves: 'Pohkeet',
  tibialis: 'Etummainen säärilihas',
  glutes: 'Pakarat',
  adductors: 'Sisäreidet',
  abductors: 'Lonkan loitontajat',
  obliques: 'Vinot vatsalihakset',
  shoulders: 'Olkapäät',
  neck: 'Kaula',
} as const satisfies Translation<typeof english>
