import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Descanso recomendado: {time}',
  warmupLabel: 'Calentamiento',
  restStatus: 'Descanso',
  restCompleteStatus: 'Fin del descanso',
  readyStatus: 'Todo listo',
} as const satisfies Translation<typeof english>
