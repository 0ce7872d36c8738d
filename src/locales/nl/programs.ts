import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Kan programma niet laden',
  eachSessionNeedsExercise: 'Elke training moet minstens één oefening hebben',
  previewFailed: 'Kan programmasuggestie niet maken',
  saveFailed: 'Kan programma niet opslaan',
  deleteFailed: 'Kan programma niet verwijderen',
  restartFailed: 'Kan programma niet opnieuw starten',
  withoutSessions: 'Het programma heeft geen trainingen.',
  deloadChoiceRequired: 'Kies voor je volgende training of je de lichtere week start of overslaat.',
  completed: 'Het programma is voltooid',
  allMusclesResting: 'De programmatraining traint alleen spiergroepen die op volledige rust staan.',
} as const satisfies Translation<typeof english>
