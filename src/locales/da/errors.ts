import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Træningen, hvor øvelsen skulle skiftes, blev ikke fundet',
  exerciseChangeUnavailable: 'Øvelsen kan ikke skiftes lige nu',
  createFreeSessionFailed: 'Fri træning kunne ikke oprettes',
  createSessionFailed: 'Træningen kunne ikke oprettes',
  missingSelectedExercises: 'Ingen øvelser er valgt',
  clientUpgradeRequired:
    'Denne version af Tovrik understøttes ikke længere. Opdater appen, eller genindlæs hjemmesiden for at fortsætte.',
  unexpectedWithCode: 'Noget gik galt. Prøv igen. Fejlkode: {errorId}',
} as const satisfies Translation<typeof english>
