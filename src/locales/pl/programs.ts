/*
 * Supplies the Polish wording for loading, saving, deleting and restarting training programs. The
 * English import is type-only, so it serves the compile-time check and adds nothing at run time.
 */
import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

/**
 * `satisfies` checks the object against a type built from the English messages, while `as const`
 * keeps each text as a readonly literal. The texts have no placeholders, so they can be shown as
 * they stand.
 */
export const programs = {
  loadProgramError: 'Nie udało się wczytać programu',
  eachSessionNeedsExercise: 'Każdy trening musi mieć co najmniej jedno ćwiczenie',
  previewFailed: 'Nie udało się utworzyć propozycji programu',
  saveFailed: 'Nie udało się zapisać programu',
  deleteFailed: 'Nie udało się usunąć programu',
  restartFailed: 'Nie udało się rozpocząć programu od nowa',
  withoutSessions: 'Program nie zawiera żadnych treningów.',
  deloadChoiceRequired: 'Przed następnym treningiem wybierz, czy rozpoczynasz łatwiejszy tydzień, czy go pomijasz.',
  completed: 'Program jest ukończony',
  allMusclesResting: 'Ten trening z programu obejmuje tylko grupy mięśni, które mają ustawiony pełny odpoczynek.',
} as const satisfies Translation<typeof english>
