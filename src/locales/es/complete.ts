import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'ejercicios',
  sets: 'series',
  workSets: 'series de trabajo',
  editSession: 'Editar entrenamiento',
} as const satisfies Translation<typeof english>
