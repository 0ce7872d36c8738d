import type { DrillRecord } from '../catalog/drill-record'
import { weightReps } from '../units/unit-ids'

type StrengthProfile = 'few_reps' | 'heavy_compound' | 'compound' | 'isolation' | 'general'

export interface DefaultStrengthPrescription {
  profile: StrengthProfile
  sets: number
  repMin: number
  repMax: number
  targetRirMin: number
  targetRirMax: number
  targetRir: number
}

type ProfiledDrill = Partial<Pick<DrillRecord, 'restProfileKey' | 'movementPattern'>>
type PrescribedDrill = Pick<DrillRecord, 'unitId'> & ProfiledDrill

/** What the sets of an easier week leave in reserve. Every start needs this, and none of the other rules for such a week. */
export const deloadTargetRir = 4

const targetsByProfile: Readonly<Record<StrengthProfile, Omit<DefaultStrengthPrescription, 'profile'>>> = {
  few_reps: { sets: 3, repMin: 3, repMax: 5, targetRirMin: 2, targetRirMax: 4, targetRir: 3 },
  heavy_compound: { sets: 2, repMin: 6, repMax: 10, targetRirMin: 2, targetRirMax: 4, targetRir: 3 },
  compound: { sets: 3, repMin: 6, repMax: 12, targetRirMin: 1, targetRirMax: 3, targetRir: 2 },
  isolation: { sets: 3, repMin: 10, repMax: 15, targetRirMin: 0, targetRirMax: 2, targetRir: 1 },
  general: { sets: 3, repMin: 8, repMax: 12, targetRirMin: 1, targetRirMax: 3, targetRir: 2 },
}

/** Sets, repetitions and RIR for when nothing better is known; null unless the drill is tracked by weight and repetitions. */
export function defaultStrengthPrescription(drill: PrescribedDrill): DefaultStrengthPrescription | null {
  return Number(drill.unitId) === weightReps ? strengthPrescriptionOf(drill) : null
}

/** The defaults of a drill that is known to be tracked by weight and repetitions. */
export function strengthPrescriptionOf(drill: ProfiledDrill): DefaultStrengthPrescription {
  const profile = strengthProfileOf(drill)
  return { profile, ...targetsByProfile[profile] }
}

function strengthProfileOf({ restProfileKey, movementPattern }: ProfiledDrill): StrengthProfile {
  if (restProfileKey === 'few_reps') return 'few_reps'
  if (restProfileKey === 'heavy_lower') return 'heavy_compound'
  if (restProfileKey === 'isolation' || movementPattern === 'isolation') return 'isolation'
  return restProfileKey === 'compound' ? 'compound' : 'general'
}
