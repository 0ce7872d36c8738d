import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Impossibile caricare il programma',
  eachSessionNeedsExercise: 'Ogni allenamento deve avere almeno un esercizio',
  previewFailed: 'Impossibile creare il programma suggerito',
  saveFailed: 'Impossibile salvare il programma',
  deleteFailed: 'Impossibile eliminare il programma',
  restartFailed: 'Impossibile ricominciare il programma',
  withoutSessions: 'Il programma non contiene allenamenti.',
  deloadChoiceRequired: 'Prima del prossimo allenamento scegli se iniziare la settimana più facile o saltarla.',
  completed: 'Il programma è completato',
  allMusclesResting: "L'allenamento del programma riguarda solo gruppi muscolari in riposo completo.",
} as const satisfies Translation<typeof english>
