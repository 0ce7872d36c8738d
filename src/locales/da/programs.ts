/*
 * Supplies the Danish wording for training programs: failures while loading, previewing, saving,
 * deleting or restarting one, and notices about a program's state. The English catalogue is
 * imported purely as a type, so it serves as the yardstick for this object without being loaded at
 * runtime.
 */
import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

/**
 * `as const` keeps each sentence as a read-only literal, and `satisfies` checks the object against
 * the translation type without widening those literals. A mismatch therefore surfaces when
 * compiling, not when a screen asks for the text.
 */
export const programs = {
  loadProgramError: 'Programmet kunne ikke indlæses',
  eachSessionNeedsExercise: 'Hver træning skal have mindst én øvelse',
  previewFailed: 'Programforslaget kunne ikke oprettes',
  saveFailed: 'Programmet kunne ikke gemmes',
  deleteFailed: 'Programmet kunne ikke slettes',
  restartFailed: 'Programmet kunne ikke startes forfra',
  withoutSessions: 'Programmet har ingen træninger.',
  deloadChoiceRequired: 'Vælg, om du vil starte den lettere uge eller springe den over før din næste træning.',
  completed: 'Programmet er gennemført',
  allMusclesResting: 'Programtræningen rammer kun muskelgrupper, der er sat til fuld hvile.',
} as const satisfies Translation<typeof english>
