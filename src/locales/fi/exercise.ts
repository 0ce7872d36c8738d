import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Liike',
  note: {
    open: 'Näytä muistiinpano',
    setTitle: 'Sarjan muistiinpano',
    exerciseLabel: 'Liikkeen muistiinpano',
  },
  stopReason: {
    interrupted: 'Keskeytetty',
  },
} as const satisfies Translation<typeof english>
