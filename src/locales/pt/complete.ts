/*
 * Supplies the Portuguese labels for a finished workout's summary.
 */
import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

/**
 * The nouns are plural only, so a count of 1 would read "1 exercícios".
 */
export const complete = {
  exercisePlural: 'exercícios',
  sets: 'séries',
  workSets: 'séries de trabalho',
  editSession: 'Editar treino',
} as const satisfies Translation<typeof english>
