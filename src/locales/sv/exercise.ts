import type { exercise as english } from '../en/exercise'
import type { Translation } from '../message-types'

export const exercise = {
  exercise: 'Övning',
  note: { open: 'Visa anteckning', setTitle: 'Anteckning till setet', exerciseLabel: 'Övningsanteckning' },
  stopReason: { interrupted: 'Avbrutet' },
} as const satisfies Translation<typeof english>
