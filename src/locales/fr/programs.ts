/*
 * Holds the French messages for training programs that fail to load, preview, save, delete or
 * restart, or that cannot go ahead in their current state.
 */
import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

/**
 * `eachSessionNeedsExercise` covers a session with no exercise, `withoutSessions` a program with
 * no session at all. `deloadChoiceRequired` names two ways out, starting the easier week or
 * skipping it, so its wording depends on both being offered.
 */
export const programs = {
  loadProgramError: 'Impossible de charger le programme',
  eachSessionNeedsExercise: 'Chaque séance doit contenir au moins un exercice',
  previewFailed: 'Impossible de créer une suggestion de programme',
  saveFailed: 'Impossible d’enregistrer le programme',
  deleteFailed: 'Impossible de supprimer le programme',
  restartFailed: 'Impossible de redémarrer le programme',
  withoutSessions: 'Le programme ne contient aucune séance.',
  deloadChoiceRequired: 'Choisissez de commencer la semaine plus facile ou de la sauter avant votre prochaine séance.',
  completed: 'Le programme est terminé',
  allMusclesResting: 'La séance du programme ne cible que des groupes musculaires en repos complet.',
} as const satisfies Translation<typeof english>
