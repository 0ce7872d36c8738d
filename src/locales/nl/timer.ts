import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Aanbevolen rust: {time}',
  warmupLabel: 'Warming-up',
  restStatus: 'Rust',
  restCompleteStatus: 'Rust voltooid',
  readyStatus: 'Klaar',
} as const satisfies Translation<typeof english>
