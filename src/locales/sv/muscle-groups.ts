import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Abs',
  chest: 'Bröst',
  lowerBack: 'Nedre delen av ryggen',
  upperBack: 'Övre rygg',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Underarmar',
  quads: 'Quads',
  hamstrings: 'Hamstrings',
  calves: 'Vader',
  tibialis: 'Tibialis',
  glutes: 'Glutes',
  adductors: 'Innerlår',
  abductors: 'Yttre höft',
  obliques: 'Obliques',
  shoulders: 'Axlar',
  neck: 'Hals',
} as const satisfies Translation<typeof english>
