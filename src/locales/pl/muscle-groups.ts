import type { muscleGroups as english } from '../en/muscle-groups'
import type { Translation } from '../message-types'

export const muscleGroups = {
  abs: 'Brzuch',
  chest: 'Klatka piersiowa',
  lowerBack: 'Dolna część pleców',
  upperBack: 'Górna część pleców',
  lats: 'Najszersze mięśnie grzbietu',
  biceps: 'Biceps',
  triceps: 'Triceps',
  forearms: 'Przedramiona',
  quads: 'Mięśnie czworogłowe',
  hamstrings: 'Tył ud',
  calves: 'Łydki',
  tibialis: 'Mięsień piszczelowy',
  glutes: 'Pośladki',
  adductors: 'Wewnętrzna część uda',
  abductors: 'Odwodziciele',
  obliques: 'Skośne',
  shoulders: 'Barki',
  neck: 'Szyja',
} as const satisfies Translation<typeof english>
