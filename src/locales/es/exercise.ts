import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Ejercicio',
  note: {
    open: 'Mostrar nota',
    setTitle: 'Nota de la serie',
    exerciseLabel: 'Nota del ejercicio',
  },
  stopReason: {
    interrupted: 'Interrumpida',
  },
} as const satisfies Translation<typeof english>
