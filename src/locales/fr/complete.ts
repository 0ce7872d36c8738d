import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'exercices',
  sets: 'séries',
  workSets: 'séries de travail',
  editSession: 'Modifier la séance',
} as const satisfies Translation<typeof english>
