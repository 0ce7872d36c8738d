/*
 * Names the muscle status views in Danish, pairing the titles for load and recovery with the link
 * texts that lead to them.
 */
import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

/**
 * The link texts repeat the nouns from the titles, Muskelbelastning and Restitution, so rename a
 * title and its link together.
 */
export const status = {
  muscleStatusTitle: 'Muskelstatus',
  muscleLoadTitle: 'Muskelbelastning',
  recoveryTitle: 'Restitution',
  seeMuscleLoad: 'Se muskelbelastning',
  seeRecovery: 'Se restitution',
} as const satisfies Translation<typeof english>
