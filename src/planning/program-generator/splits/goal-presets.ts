import type { ProgramObjective } from '@/domain/plans/program-types'

/** How an objective changes the templates (sets, slots) and the scores of drills. */
export interface ProgramGoalPreset {
  objective: ProgramObjective
  supportSetsBonus: number
  isolationSetsBonus: number
  addExtraIsolationSlot: boolean
  stapleExtraBonus: number
  commonExtraBonus: number
  /** For drills on machines, cables or dumbbells. */
  hypertrophyEquipBonus: number
  /** For each muscle of a drill that the session trains already. */
  overlapPenalty: number
  /** For each muscle of a drill that the session does not train yet. */
  gapBonus: number
  focusMuscleBonus: number
}

const neutral: Omit<ProgramGoalPreset, 'objective'> = {
  supportSetsBonus: 0,
  isolationSetsBonus: 0,
  addExtraIsolationSlot: false,
  stapleExtraBonus: 0,
  commonExtraBonus: 0,
  hypertrophyEquipBonus: 0,
  overlapPenalty: 0,
  gapBonus: 0,
  focusMuscleBonus: 0,
}

export function resolveProgramGoalPreset(
  objective: ProgramObjective,
  minutesPerSession: number,
  age: number | null,
): ProgramGoalPreset {
  switch (objective) {
    case 'balanced':
      return { ...neutral, objective, overlapPenalty: -2, gapBonus: 3 }
    case 'muscle_focus':
      return { ...neutral, objective, focusMuscleBonus: 3 }
    case 'hypertrophy':
      return {
        ...neutral,
        ...hypertrophyVolume(minutesPerSession, age ?? 0),
        objective,
        stapleExtraBonus: 2,
        commonExtraBonus: 1,
        hypertrophyEquipBonus: 2,
      }
  }
}

/** Older lifters need a longer session before it takes more work. */
function hypertrophyVolume(minutes: number, age: number) {
  const threshold = age >= 45 ? { sets: 75, slot: 90 } : { sets: 60, slot: 75 }
  const setsBonus = minutes >= threshold.sets ? 1 : 0
  return {
    supportSetsBonus: setsBonus,
    isolationSetsBonus: setsBonus,
    addExtraIsolationSlot: age < 55 && minutes >= threshold.slot,
  }
}
