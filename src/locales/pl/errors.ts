import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Nie udało się znaleźć treningu, w którym zmieniasz ćwiczenie',
  exerciseChangeUnavailable: 'Nie można teraz zmienić tego ćwiczenia',
  createFreeSessionFailed: 'Nie udało się utworzyć treningu swobodnego',
  createSessionFailed: 'Nie udało się utworzyć treningu',
  missingSelectedExercises: 'Nie wybrano żadnych ćwiczeń',
  clientUpgradeRequired:
    'Ta wersja Tovrik nie jest już obsługiwana. Zaktualizuj aplikację lub odśwież stronę, aby kontynuować.',
  unexpectedWithCode: 'Coś poszło nie tak. Spróbuj ponownie. Kod błędu: {errorId}',
} as const satisfies Translation<typeof english>
