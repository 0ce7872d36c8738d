/*
 * Supplies the Polish labels for the rest timer and its states.
 */
import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

/**
 * `{time}` is a slot to be filled, so its name stays as it is.
 */
export const timer = {
  recommendedRest: 'Zalecany odpoczynek: {time}',
  warmupLabel: 'Rozgrzewka',
  restStatus: 'Odpoczynek',
  restCompleteStatus: 'Odpoczynek zakończony',
  readyStatus: 'Gotowe',
} as const satisfies Translation<typeof english>
