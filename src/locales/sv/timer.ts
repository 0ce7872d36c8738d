import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Rekommenderad vila: {time}',
  warmupLabel: 'Uppvärmning',
  restStatus: 'Vila',
  restCompleteStatus: 'Vilan är klar',
  readyStatus: 'Redo',
} as const satisfies Translation<typeof english>
