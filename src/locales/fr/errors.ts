import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Séance introuvable pour ce changement d’exercice',
  exerciseChangeUnavailable: 'Impossible de changer cet exercice pour le moment',
  createFreeSessionFailed: 'Impossible de créer la séance libre',
  createSessionFailed: 'Impossible de créer la séance',
  missingSelectedExercises: 'Aucun exercice sélectionné',
  clientUpgradeRequired:
    'Cette version de Tovrik n’est plus prise en charge. Mettez l’application à jour ou rechargez le site pour continuer.',
  unexpectedWithCode: 'Un problème est survenu. Réessayez. Code d’erreur : {errorId}',
} as const satisfies Translation<typeof english>
