/*
 * Supplies the Italian titles and link texts for muscle load and recovery.
 */
import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

/**
 * `Translation` turns each plain English text into `string`, so a key that is added or dropped
 * breaks the build, while a wrong wording does not.
 */
export const status = {
  muscleStatusTitle: 'Stato muscolare',
  muscleLoadTitle: 'Carico muscolare',
  recoveryTitle: 'Recupero',
  seeMuscleLoad: 'Visualizza carico muscolare',
  seeRecovery: 'Visualizza recupero',
} as const satisfies Translation<typeof english>
