import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

export const status = {
  muscleStatusTitle: 'Lihasten tila',
  muscleLoadTitle: 'Lihaskuormitus',
  recoveryTitle: 'Palautuminen',
  seeMuscleLoad: 'Näytä lihaskuormitus',
  seeRecovery: 'Näytä palautuminen',
} as const satisfies Translation<typeof english>
