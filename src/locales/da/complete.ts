import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'øvelser',
  sets: 'sæt',
  workSets: 'arbejdssæt',
  editSession: 'Rediger træning',
} as const satisfies Translation<typeof english>
