import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Anbefalt pause: {time}',
  warmupLabel: 'Oppvarming',
  restStatus: 'Pause',
  restCompleteStatus: 'Pausen er over',
  readyStatus: 'Klar',
} as const satisfies Translation<typeof english>
