/*
 * Supplies the Italian labels for the states of the rest timer.
 */
import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

/**
 * `recommendedRest` takes `{time}` as ready-made text, since `formatMessage` inserts a value
 * without formatting it.
 */
export const timer = {
  recommendedRest: 'Riposo consigliato: {time}',
  warmupLabel: 'Riscaldamento',
  restStatus: 'Riposo',
  restCompleteStatus: 'Riposo completato',
  readyStatus: 'Tutto pronto',
} as const satisfies Translation<typeof english>
