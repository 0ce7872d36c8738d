import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Exercício',
  note: {
    open: 'Mostrar anotação',
    setTitle: 'Anotação da série',
    exerciseLabel: 'Anotação do exercício',
  },
  stopReason: {
    interrupted: 'Interrompido',
  },
} as const satisfies Translation<typeof english>
