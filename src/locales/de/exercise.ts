import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Übung',
  note: {
    open: 'Notiz anzeigen',
    setTitle: 'Notiz zum Satz',
    exerciseLabel: 'Notiz zur Übung',
  },
  stopReason: {
    interrupted: 'Abgebrochen',
  },
} as const satisfies Translation<typeof english>
