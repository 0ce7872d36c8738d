import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Mage',
  chest: 'Bryst',
  lowerBack: 'Nedre rygg',
  upperBack: 'Øvre rygg',
  lats: 'Lats',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Underarmer',
  quads: 'Forside lår',
  hamstrings: 'Bakside lår',
  calves: 'Legger',
  tibialis: 'Forside legg',
  glutes: 'Sete',
  adductors: 'Innside lår',
  abductors: 'Utside hofte',
  obliques: 'Skrå magemuskler',
  shoulders: 'Skuldre',
  neck: 'Nakke',
} as const satisfies Translation<typeof english>
