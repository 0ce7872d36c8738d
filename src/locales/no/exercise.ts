import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Øvelse',
  note: {
    open: 'Vis notat',
    setTitle: 'Notat til settet',
    exerciseLabel: 'Notat til øvelsen',
  },
  stopReason: {
    interrupted: 'Avbrutt',
  },
} as const satisfies Translation<typeof english>
