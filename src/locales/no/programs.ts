import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Kunne ikke laste programmet',
  eachSessionNeedsExercise: 'Hver økt må ha minst én øvelse',
  previewFailed: 'Kunne ikke lage programforslag',
  saveFailed: 'Kunne ikke lagre programmet',
  deleteFailed: 'Kunne ikke slette programmet',
  restartFailed: 'Kunne ikke starte programmet på nytt',
  withoutSessions: 'Programmet har ingen økter.',
  deloadChoiceRequired: 'Velg om du vil starte den lettere uken eller hoppe over den før neste økt.',
  completed: 'Programmet er gjennomført',
  allMusclesResting: 'Programøkten trener bare muskelgrupper som er satt til full hvile.',
} as const satisfies Translation<typeof english>
