import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Kunde inte byta övning eftersom träningspasset saknas',
  exerciseChangeUnavailable: 'Den här övningen kan inte bytas just nu',
  createFreeSessionFailed: 'Kunde inte skapa ett fritt pass',
  createSessionFailed: 'Kunde inte skapa träningspasset',
  missingSelectedExercises: 'Inga övningar valda',
  clientUpgradeRequired:
    'Den här versionen av Tovrik stöds inte längre. Uppdatera appen eller ladda om webbplatsen för att fortsätta.',
  unexpectedWithCode: 'Något gick fel. Försök igen. Felkod: {errorId}',
} as const satisfies Translation<typeof english>
