import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'No se encontró el entrenamiento en el que cambiar el ejercicio',
  exerciseChangeUnavailable: 'Este ejercicio no se puede cambiar en este momento',
  createFreeSessionFailed: 'No se pudo crear el entrenamiento libre',
  createSessionFailed: 'No se pudo crear el entrenamiento',
  missingSelectedExercises: 'No hay ejercicios elegidos',
  clientUpgradeRequired:
    'Esta versión de Tovrik ya no funciona. Actualiza la app, o recarga el sitio web, para continuar.',
  unexpectedWithCode: 'Algo salió mal. Inténtalo de nuevo. Código de error: {errorId}',
} as const satisfies Translation<typeof english>
