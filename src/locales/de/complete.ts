/*
 * Provides the German labels for a finished workout's summary.
 */
import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

/**
 * `sets` and `workSets` are separate terms, so keep Sätze and Arbeitssätze distinct.
 * `exercisePlural` has only the plural form and does not fit a count of one.
 */
export const complete = {
  exercisePlural: 'Übungen',
  sets: 'Sätze',
  workSets: 'Arbeitssätze',
  editSession: 'Training bearbeiten',
} as const satisfies Translation<typeof english>
