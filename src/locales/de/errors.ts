import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Das Training zu diesem Übungswechsel wurde nicht gefunden',
  exerciseChangeUnavailable: 'Diese Übung lässt sich gerade nicht wechseln',
  createFreeSessionFailed: 'Das freie Training konnte nicht angelegt werden',
  createSessionFailed: 'Das Training konnte nicht angelegt werden',
  missingSelectedExercises: 'Keine Übungen ausgewählt',
  clientUpgradeRequired:
    'Diese Version von Tovrik wird nicht mehr unterstützt. Aktualisieren Sie die App oder laden Sie die Website neu, um fortzufahren.',
  unexpectedWithCode: 'Etwas ist schiefgegangen. Versuchen Sie es erneut. Fehlercode: {errorId}',
} as const satisfies Translation<typeof english>
