import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'liikettä',
  sets: 'sarjaa',
  workSets: 'työsarjaa',
  editSession: 'Muokkaa harjoitusta',
} as const satisfies Translation<typeof english>
