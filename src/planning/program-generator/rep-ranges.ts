import type { DrillRecord } from '@/domain/catalog/drill-record'
import { strengthPrescriptionOf } from '@/domain/plans/default-prescription'
import type { ProgramObjective, ProgramSessionExercise } from '@/domain/plans/program-types'
import type { RepRange } from '@/domain/prescription/prescription-types'

type ProfiledDrill = Partial<Pick<DrillRecord, 'restProfileKey' | 'movementPattern'>>
type RangedSlot = Pick<ProgramSessionExercise, 'repMin' | 'repMax' | 'priority'>

/** What a lift of several joints may be given, and what it gets when its slot asks for something else. */
const compoundLimits: RepRange = { repMin: 6, repMax: 12 }
const compoundRange: RepRange = { repMin: 8, repMax: 12 }
const hypertrophyIsolationRepMax = 20

/** The slot's range, as far as it suits the drill. The drill is taken to be tracked by weight and repetitions. */
export function resolveProgramRepRange(drill: ProfiledDrill, slot: RangedSlot, objective: ProgramObjective): RepRange {
  const { profile, ...defaults } = strengthPrescriptionOf(drill)
  if (profile === 'few_reps') return { repMin: defaults.repMin, repMax: defaults.repMax }
  const repMin = slot.repMin ?? (profile === 'compound' ? compoundRange : defaults).repMin
  const repMax = slot.repMax ?? defaults.repMax
  if (profile === 'isolation') {
    return { repMin, repMax: objective === 'hypertrophy' && slot.priority === 3 ? hypertrophyIsolationRepMax : repMax }
  }
  if (repMin >= compoundLimits.repMin && repMax <= compoundLimits.repMax) return { repMin, repMax }
  const fallback = profile === 'heavy_compound' ? defaults : compoundRange
  return { repMin: fallback.repMin, repMax: fallback.repMax }
}

/** The range for a drill that takes over an exercise: the same one when it is the same kind of lift. */
export function carryRepRangeToReplacement(
  replacementDrill: ProfiledDrill,
  exercise: ProfiledDrill & RangedSlot,
  objective: ProgramObjective,
): RepRange {
  const { repMin, repMax, priority } = exercise
  const { profile } = strengthPrescriptionOf(replacementDrill)
  if (profile === strengthPrescriptionOf(exercise).profile && repMin !== null && repMax !== null)
    return { repMin, repMax }
  const slot = profile === 'isolation' ? { repMin: null, repMax: null, priority } : exercise
  return resolveProgramRepRange(replacementDrill, slot, objective)
}
