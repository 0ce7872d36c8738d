import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Ćwiczenie',
  note: {
    open: 'Pokaż notatkę',
    setTitle: 'Notatka do serii',
    exerciseLabel: 'Notatka do ćwiczenia',
  },
  stopReason: {
    interrupted: 'Przerwano',
  },
} as const satisfies Translation<typeof english>
