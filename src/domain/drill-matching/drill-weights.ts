/*
 * Turns a drill's commonness and difficulty into numbers that can be compared or added.
 */
import type { CommonnessLevel, DrillDifficulty, DrillRecord } from '../catalog/drill-record'

const commonnessWeightByLevel: Readonly<Record<CommonnessLevel, number>> = {
  staple: 4,
  common: 3,
  custom: 3,
  uncommon: 2,
  niche: 1,
}

/** Each use decides for itself where a missing difficulty belongs. */
export const rankByDifficulty: Readonly<Record<DrillDifficulty, number>> = { beginner: 0, intermediate: 1, advanced: 2 }

/**
 * A drill without a level weighs 0, below even a niche one at 1.
 */
export function commonnessWeight({ commonnessLevel }: Pick<DrillRecord, 'commonnessLevel'>): number {
  return commonnessLevel ? commonnessWeightByLevel[commonnessLevel] : 0
}

/**
 * A missing difficulty counts as intermediate, so it weighs 1.
 */
export function difficultyWeight({ difficulty }: Pick<DrillRecord, 'difficulty'>): number {
  return rankByDifficulty[difficulty ?? 'intermediate']
}
