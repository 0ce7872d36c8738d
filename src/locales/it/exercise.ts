import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Esercizio',
  note: {
    open: 'Mostra nota',
    setTitle: 'Nota sulla serie',
    exerciseLabel: "Nota sull'esercizio",
  },
  stopReason: {
    interrupted: 'Interrotto',
  },
} as const satisfies Translation<typeof english>
