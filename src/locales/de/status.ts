import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Muskelstatus',
  muscleLoadTitle: 'Muskelbelastung',
  recoveryTitle: 'Erholung',
  seeMuscleLoad: 'Muskelbelastung ansehen',
  seeRecovery: 'Erholung ansehen',
} as const satisfies Translation<typeof english>
