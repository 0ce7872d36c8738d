/*
 * Supplies the Polish headings and links for muscle load and recovery.
 */
import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

/**
 * The `see…` texts use the accusative "regenerację", so they can't be built from the titles.
 */
export const status = {
  muscleStatusTitle: 'Stan mięśni',
  muscleLoadTitle: 'Obciążenie mięśni',
  recoveryTitle: 'Regeneracja',
  seeMuscleLoad: 'Zobacz obciążenie mięśni',
  seeRecovery: 'Zobacz regenerację',
} as const satisfies Translation<typeof english>
