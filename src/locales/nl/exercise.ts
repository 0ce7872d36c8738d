import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Oefening',
  note: {
    open: 'Toon notitie',
    setTitle: 'Notitie bij de set',
    exerciseLabel: 'Oefennotitie',
  },
  stopReason: {
    interrupted: 'Onderbroken',
  },
} as const satisfies Translation<typeof english>
