import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'exercises',
  sets: 'sets',
  workSets: 'work sets',
  editSession: 'Edit workout',
} as const satisfies Translation<typeof english>
