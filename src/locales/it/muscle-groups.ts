import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Addominali',
  chest: 'Petto',
  lowerBack: 'Parte bassa della schiena',
  upperBack: 'Parte superiore della schiena',
  lats: 'Dorsali',
  biceps: 'Bicipiti',
  triceps: 'Tricipiti',
  forearms: 'Avambracci',
  quads: 'Quadricipiti',
  hamstrings: 'Femorali',
  calves: 'Polpacci',
  tibialis: 'Tibiale',
  glutes: 'Glutei',
  adductors: 'Interno coscia',
  abductors: 'Abduttori',
  obliques: 'Obliqui',
  shoulders: 'Spalle',
  neck: 'Collo',
} as const satisfies Translation<typeof english>
