import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Descanso recomendado: {time}',
  warmupLabel: 'Aquecimento',
  restStatus: 'Descanso',
  restCompleteStatus: 'Fim do descanso',
  readyStatus: 'Tudo pronto',
} as const satisfies Translation<typeof english>
