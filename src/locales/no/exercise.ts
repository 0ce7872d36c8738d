import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Exercise',
  note: {
    open: 'Show comment',
    setTitle: 'Set note',
    exerciseLabel: 'Exercise note',
  },
  stopReason: {
    interrupted: 'Interrupted',
  },
} as const satisfies Translation<typeof english>
