import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Exercice',
  note: {
    open: 'Afficher la note',
    setTitle: 'Note sur la série',
    exerciseLabel: "Note d'exercice",
  },
  stopReason: {
    interrupted: 'Interrompu',
  },
} as const satisfies Translation<typeof english>
