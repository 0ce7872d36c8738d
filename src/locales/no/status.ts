import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Muskelstatus',
  muscleLoadTitle: 'Muskelbelastning',
  recoveryTitle: 'Restitusjon',
  seeMuscleLoad: 'Se muskelbelastning',
  seeRecovery: 'Se restitusjon',
} as const satisfies Translation<typeof english>
