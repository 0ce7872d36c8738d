import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Kan de training van deze oefening niet vinden',
  exerciseChangeUnavailable: 'Deze oefening kan nu niet worden gewisseld',
  createFreeSessionFailed: 'Kan vrije training niet aanmaken',
  createSessionFailed: 'Kan training niet aanmaken',
  missingSelectedExercises: 'Geen oefeningen geselecteerd',
  clientUpgradeRequired:
    'Deze versie van Tovrik wordt niet meer ondersteund. Werk de app bij of laad de website opnieuw om verder te gaan.',
  unexpectedWithCode: 'Er is iets misgegaan. Probeer het opnieuw. Foutcode: {errorId}',
} as const satisfies Translation<typeof english>
