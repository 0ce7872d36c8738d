import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Buikspieren',
  chest: 'Borst',
  lowerBack: 'Onderrug',
  upperBack: 'Bovenrug',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Onderarmen',
  quads: 'Quads',
  hamstrings: 'Hamstrings',
  calves: 'Kuiten',
  tibialis: 'Tibialis',
  glutes: 'Bilspieren',
  adductors: 'Binnenkant van de dij',
  abductors: 'Buitenheup',
  obliques: 'Schuine buikspieren',
  shoulders: 'Schouders',
  neck: 'Nek',
} as const satisfies Translation<typeof english>
