import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'øvelser',
  sets: 'sett',
  workSets: 'arbeidssett',
  editSession: 'Rediger økt',
} as const satisfies Translation<typeof english>
