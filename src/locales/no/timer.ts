import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Recommended rest: {time}',
  warmupLabel: 'Warm-up',
  restStatus: 'Rest',
  restCompleteStatus: 'Rest complete',
  readyStatus: 'Ready',
} as const satisfies Translation<typeof english>
