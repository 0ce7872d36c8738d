import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Modo de entrenamiento: {exercise}',
  create: 'Crear superserie',
  choose: 'Elige dos ejercicios',
  description:
    'En una superserie haces dos ejercicios seguidos: una serie de cada uno y después descansas. El calentamiento se hace por separado.',
  label: 'Superserie {label}',
  remove: 'Separar',
  resume: 'Seguir con la superserie',
  next: 'Próxima ronda: {exercise}',
  direct: 'Sin pausa, ahora: {exercise}',
  same: 'Otra serie aquí',
  finish: 'Terminar este ejercicio',
  finishPair: 'Terminar la superserie',
  switchHint: 'Sin descanso entre ejercicios',
  restHint: 'Descanso entre rondas',
  error: 'No se pudo guardar la superserie. Inténtalo de nuevo.',
} as const satisfies Translation<typeof english>
