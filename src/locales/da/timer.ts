/*
 * Supplies the Danish status words for the rest timer and its recommended pause.
 */
import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

/**
 * `restCompleteStatus` uses the same sentence as `finishedTitle` in the rest notifications, so
 * timer and notification agree as long as both are edited together. `{time}` is filled in by the
 * reader of the text.
 */
export const timer = {
  recommendedRest: 'Anbefalet pause: {time}',
  warmupLabel: 'Opvarmning',
  restStatus: 'Pause',
  restCompleteStatus: 'Pausen er slut',
  readyStatus: 'Klar',
} as const satisfies Translation<typeof english>
