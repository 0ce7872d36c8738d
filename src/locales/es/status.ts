import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Estado muscular',
  muscleLoadTitle: 'Carga muscular',
  recoveryTitle: 'Recuperación',
  seeMuscleLoad: 'Ver la carga muscular',
  seeRecovery: 'Ver la recuperación',
} as const satisfies Translation<typeof english>
