import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'ćwiczenia',
  sets: 'serie',
  workSets: 'serie robocze',
  editSession: 'Edytuj trening',
} as const satisfies Translation<typeof english>
