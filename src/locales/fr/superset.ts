/*
 * Provides the French wording for pairing two exercises into a superset, moving through its rounds
 * and ending it.
 */
import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

/**
 * `switchHint` and `restHint` mirror `description`: one set of A, straight on to one set of B,
 * then rest. `finish` ends a single exercise, `finishPair` the whole pair. `{exercise}` and
 * `{label}` must keep their names.
 */
export const superset = {
  modeForExercise: 'Mode d’entraînement : {exercise}',
  create: 'Créer un superset',
  choose: 'Choisissez deux exercices',
  description:
    'Dans un superset, vous enchaînez deux exercices : une série de chacun, puis le repos. L’échauffement se fait séparément.',
  label: 'Superset {label}',
  remove: 'Séparer',
  resume: 'Reprendre le superset',
  next: 'Prochain tour : {exercise}',
  direct: 'Passer directement à {exercise}',
  same: 'Encore une série ici',
  finish: 'Terminer cet exercice',
  finishPair: 'Terminer le superset',
  switchHint: 'Pas de repos entre les exercices',
  restHint: 'Repos entre les tours',
  error: 'Impossible d’enregistrer le superset. Réessayez.',
} as const satisfies Translation<typeof english>
