import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Suositeltu lepo: {time}',
  warmupLabel: 'Lämmittely',
  restStatus: 'Lepo',
  restCompleteStatus: 'Lepo ohi',
  readyStatus: 'Valmis',
} as const satisfies Translation<typeof english>
