import type { CapacityBand, RepRange, TargetRir } from '@/domain/prescription/prescription-types'
import { findSetLoadTarget, loadSourceOf } from '@/domain/prescription/set-load-target'
import { convertLoadSpace } from '@/domain/units/load-modes'
import { midpointReps, recenterRepRange } from '@/planning/programs/program-loads'
import type { DrillLoading } from '../drill-loading'
import { hasAnyLoad, singleLoadWindow } from '../load-target'
import type { PrescriptionSource } from '../prescription-input-types'
import type { CapacityState } from '../prescription-types'
import type { FittedLoads } from './equipment-fit'
import { isDeload } from './planned-exercise'

/** The repetitions stay as planned unless the equipment has nothing heavy enough for them. */
function findSupportedLoad(
  { capacityOneRm, capacityOneRmMin, capacityOneRmMax }: CapacityBand,
  reps: RepRange,
  rir: TargetRir,
  loading: DrillLoading,
): FittedLoads | null {
  const found = findSetLoadTarget({
    ...loadSourceOf(loading.prescribedDrill),
    ...reps,
    ...rir,
    capacityOneRm,
    capacityOneRmMin,
    capacityOneRmMax,
    preferredReps: midpointReps(reps.repMin, reps.repMax),
  })
  const kg = convertLoadSpace(found?.suggestedWeight, 'effective', loading.workingSpace, loading.model)
  if (!found || kg === null) return null
  const isAsPlanned = found.targetReps >= reps.repMin && found.targetReps <= reps.repMax
  return { loads: singleLoadWindow(kg), reps: isAsPlanned ? reps : recenterRepRange(reps, found.targetReps) }
}

/**
 * The loads that a plan leaves to the lifter's capacity, in the working space; null where it names its own or capacity
 * supports none. A saved workout for several training locations names none at all, and a program none for a drill that has
 * taken another's place; a tentative capacity will do for these, as in a free session. For drills that move the body, a
 * program goes by it also in a deload.
 */
export function loadsFromCapacity(
  source: PrescriptionSource,
  { state, summary }: CapacityState,
  { loads, reps }: FittedLoads,
  rir: TargetRir | null,
  loading: DrillLoading,
): FittedLoads | null {
  const { mode, baseLoadKg } = loading.model
  if (!summary) return null
  const movesBody = mode === 'bodyweight' || mode === 'assisted'
  const isWeightOfProgram = source.kind === 'program' && !movesBody && !isDeload(source)
  if ((source.kind === 'template' || isWeightOfProgram) && !hasAnyLoad(loads)) {
    const bodyAlone =
      mode === 'bodyweight' && baseLoadKg !== null ? { loads: singleLoadWindow(baseLoadKg), reps } : null
    return findSupportedLoad(summary, reps, rir ?? summary, loading) ?? bodyAlone
  }
  const isLeftOpen = source.kind === 'program' && movesBody && (loads.suggestedKg === null || isDeload(source))
  if (!isLeftOpen || !rir || state !== 'ready') return null
  const supported = findSupportedLoad(summary, reps, rir, loading)
  return supported?.reps === reps ? supported : null
}
