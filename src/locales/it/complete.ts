import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'esercizi',
  sets: 'serie',
  workSets: 'serie di lavoro',
  editSession: 'Modifica allenamento',
} as const satisfies Translation<typeof english>
