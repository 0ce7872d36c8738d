import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Muskelstatus',
  muscleLoadTitle: 'Muskelbelastning',
  recoveryTitle: 'Återhämtning',
  seeMuscleLoad: 'Visa muskelbelastning',
  seeRecovery: 'Visa återhämtning',
} as const satisfies Translation<typeof english>
