/*
 * Labels the muscle status views in French.
 */
import type { status as english } from '../en/status'
import type { Translation } from '../message-types'

/**
 * Each `see…` label names the view whose title it leads to, so reword them in pairs.
 */
export const status = {
  muscleStatusTitle: 'Statut musculaire',
  muscleLoadTitle: 'Charge musculaire',
  recoveryTitle: 'Récupération',
  seeMuscleLoad: 'Afficher la charge musculaire',
  seeRecovery: 'Afficher la récupération',
} as const satisfies Translation<typeof english>
