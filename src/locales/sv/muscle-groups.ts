import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Mage',
  chest: 'Bröst',
  lowerBack: 'Ländrygg',
  upperBack: 'Övre rygg',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Underarmar',
  quads: 'Framsida lår',
  hamstrings: 'Baksida lår',
  calves: 'Vader',
  tibialis: 'Tibialis',
  glutes: 'Säte',
  adductors: 'Insida lår',
  abductors: 'Utsida höft',
  obliques: 'Sneda magmuskler',
  shoulders: 'Axlar',
  neck: 'Nacke',
} as const satisfies Translation<typeof english>
