import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Empfohlene Pause: {time}',
  warmupLabel: 'Aufwärmen',
  restStatus: 'Pause',
  restCompleteStatus: 'Pause vorbei',
  readyStatus: 'Bereit',
} as const satisfies Translation<typeof english>
