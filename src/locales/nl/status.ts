import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Spierstatus',
  muscleLoadTitle: 'Spierbelasting',
  recoveryTitle: 'Herstel',
  seeMuscleLoad: 'Bekijk spierbelasting',
  seeRecovery: 'Herstel bekijken',
} as const satisfies Translation<typeof english>
