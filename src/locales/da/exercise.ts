import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Øvelse',
  note: {
    open: 'Vis note',
    setTitle: 'Note til sættet',
    exerciseLabel: 'Note til øvelsen',
  },
  stopReason: {
    interrupted: 'Afbrudt',
  },
} as const satisfies Translation<typeof english>
