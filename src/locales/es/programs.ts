import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'No se pudo cargar el programa',
  eachSessionNeedsExercise: 'Cada entrenamiento debe tener al menos un ejercicio',
  previewFailed: 'No se pudo crear la sugerencia de programa',
  saveFailed: 'No se pudo guardar el programa',
  deleteFailed: 'No se pudo eliminar el programa',
  restartFailed: 'No se pudo reiniciar el programa',
  withoutSessions: 'El programa no tiene ningún entrenamiento.',
  deloadChoiceRequired: 'Antes del próximo entrenamiento, elige si haces la semana suave o la omites.',
  completed: 'El programa está completado',
  allMusclesResting: 'Este entrenamiento del programa solo trabaja grupos musculares que están en reposo total.',
} as const satisfies Translation<typeof english>
