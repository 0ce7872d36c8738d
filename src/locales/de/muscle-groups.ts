import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Bauch',
  chest: 'Brust',
  lowerBack: 'Unterer Rücken',
  upperBack: 'Oberer Rücken',
  lats: 'Latissimus',
  biceps: 'Bizeps',
  triceps: 'Trizeps',
  forearms: 'Unterarme',
  quads: 'Quadrizeps',
  hamstrings: 'Beinbeuger',
  calves: 'Waden',
  tibialis: 'Tibialis',
  glutes: 'Gesäß',
  adductors: 'Adduktoren',
  abductors: 'Abduktoren',
  obliques: 'Seitlicher Bauch',
  shoulders: 'Schultern',
  neck: 'Nacken',
} as const satisfies Translation<typeof english>
