import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'oefeningen',
  sets: 'sets',
  workSets: 'werksets',
  editSession: 'Training bewerken',
} as const satisfies Translation<typeof english>
