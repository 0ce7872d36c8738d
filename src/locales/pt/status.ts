import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Estado muscular',
  muscleLoadTitle: 'Carga muscular',
  recoveryTitle: 'Recuperação',
  seeMuscleLoad: 'Ver carga muscular',
  seeRecovery: 'Ver recuperação',
} as const satisfies Translation<typeof english>
