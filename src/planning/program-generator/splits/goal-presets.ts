import type { ProgramObjective } from '@/domain/plans/program-types'

/** How an objective changes the templates (sets, slots) and the scores of drills. */
export interface ProgramGoalPreset {
  objective: ProgramObjective
  supportSetsBonus: number
  isolationSetsBonus: number
  extraIsolationSlots: number
  /** What is extra in a full-body session is then for the arms or shoulders. */
  isOlder: boolean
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

const neutral: Omit<ProgramGoalPreset, 'objective' | 'extraIsolationSlots' | 'isOlder'> = {
  supportSetsBonus: 0,
  isolationSetsBonus: 0,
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
  const common = {
    ...neutral,
    objective,
    extraIsolationSlots: extraIsolationSlots(objective, minutesPerSession, age ?? 0),
    isOlder: isOlder(age ?? 0),
  }
  switch (objective) {
    case 'balanced':
      return { ...common, overlapPenalty: -2, gapBonus: 3 }
    case 'muscle_focus':
      return { ...common, focusMuscleBonus: 3 }
    case 'hypertrophy': {
      const setsBonus = minutesPerSession >= (common.isOlder ? 75 : 60) ? 1 : 0
      return {
        ...common,
        supportSetsBonus: setsBonus,
        isolationSetsBonus: setsBonus,
        stapleExtraBonus: 2,
        commonExtraBonus: 1,
        hypertrophyEquipBonus: 2,
      }
    }
  }
}

/** Older lifters need a longer session before it takes more work. */
const isOlder = (age: number) => age >= 45

function extraIsolationSlots(objective: ProgramObjective, minutes: number, age: number): number {
  if (isOlder(age)) return objective === 'hypertrophy' && age < 55 && minutes >= 90 ? 1 : 0
  if (minutes >= 75) return 2
  return minutes >= 60 ? 1 : 0
}
