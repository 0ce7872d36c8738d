import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Muscle status',
  muscleLoadTitle: 'Muscle load',
  recoveryTitle: 'Recovery',
  seeMuscleLoad: 'View muscle load',
  seeRecovery: 'View recovery',
} as const satisfies Translation<typeof english>
