import type { complete as english } from '../en/complete'
import type { Translation } from '../message-types'

export const complete = {
  exercisePlural: 'övningar',
  sets: 'set',
  workSets: 'arbetsset',
  editSession: 'Redigera träningspasset',
} as const satisfies Translation<typeof english>
