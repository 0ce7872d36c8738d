import { easiestWorkRir, warmupRir } from '@/domain/sets/rir-scale'
import { typedToleranceKg } from '@/domain/units/load-value'
import { drillLoadingOf } from './drill-loading'
import type { ExercisePrescriptionInput } from './prescription-input-types'
import type { EasyWork, SafetyState, WorkStep } from './prescription-types'
import { leastLoadKg } from './steps/todays-strength'
import { isDeload } from './targets/planned-exercise'

interface DoneSet {
  rir: number | null
  effectiveKg: number
  repetitions: number
}

export function easyWorkOf(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  safetyState: SafetyState,
): EasyWork | null {
  const leavesEightOrMore = steps.some(({ targetRirMax }) => (targetRirMax ?? 0) >= easiestWorkRir)
  if (!leavesEightOrMore && !isDeload(input.source) && safetyState !== 'reload_adjusted') return null
  const loading = drillLoadingOf(input)
  return {
    effectiveKg: Math.min(...steps.map((step) => leastLoadKg(step, loading) ?? 0)),
    repetitions: Math.min(...steps.map(({ repMin }) => repMin ?? 1)),
  }
}

/**
 * The reserve to store. Work that is meant to be easy often leaves eight or more. As the warm-up that this means elsewhere,
 * it would be asked for again and again.
 */
export function storedRirOf({ rir, effectiveKg, repetitions }: DoneSet, easyWork: EasyWork | null): number | null {
  const isWork =
    easyWork && repetitions >= easyWork.repetitions && effectiveKg >= easyWork.effectiveKg - typedToleranceKg
  return rir === warmupRir && isWork ? easiestWorkRir : rir
}
