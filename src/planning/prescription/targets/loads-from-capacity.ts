import type {
  CapacityBand,
  LoadPrescriptionSummary,
  RepRange,
  TargetRir,
} from '@/domain/prescription/prescription-types'
import { repsToFailure } from '@/domain/prescription/reps-at-load'
import { findLoadAboveRange, findSetLoadTarget, loadSourceOf } from '@/domain/prescription/set-load-target'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { convertLoadSpace } from '@/domain/units/load-modes'
import { loadToleranceKg } from '@/domain/units/load-value'
import { midpointReps, recenterRepRange } from '@/planning/programs/program-loads'
import type { DrillLoading } from '../drill-loading'
import { hasAnyLoad, type LoadWindow, singleLoadWindow } from '../load-target'
import type { PrescriptionSource } from '../prescription-input-types'
import type { CapacityState } from '../prescription-types'
import { isFarTooFew } from '../steps/step-rep-ranges'
import type { FittedLoads } from './equipment-fit'
import { isDeload } from './planned-exercise'

/** The repetitions stay as planned unless the equipment has nothing that fits them. */
function findSupportedLoad(
  { capacityOneRm, capacityOneRmMin, capacityOneRmMax }: CapacityBand,
  reps: RepRange,
  rir: TargetRir,
  loading: DrillLoading,
  findLoad = findSetLoadTarget,
): FittedLoads | null {
  const found = findLoad({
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
 * The weight that a saved workout names is that of the day it was made from, and no screen takes another. So who has grown
 * stronger since gets more, and who could do far too few repetitions with it gets less. In between it holds, for it may
 * come from either end of the range. It also does as long as one day is all that is known, and where no reserve was saved:
 * it may have been light on purpose.
 */
function findLoadInsteadOfSaved(
  summary: LoadPrescriptionSummary,
  { loads, reps }: FittedLoads,
  rir: TargetRir | null,
  loading: DrillLoading,
): FittedLoads | null {
  if (!rir || summary.basedOnDayCount < 2) return null
  const supported = findSupportedLoad(summary, reps, rir, loading)
  // The less assistance, the heavier.
  const movedKg = ({ suggestedKg }: LoadWindow) =>
    convertLoadSpace(suggestedKg, loading.workingSpace, 'effective', loading.model) ?? 0
  const savedKg = movedKg(loads)
  const isAsHeavy = supported !== null && movedKg(supported.loads) > savedKg - loadToleranceKg
  const possible = repsToFailure(summary.capacityOneRm, savedKg, maxAskedRepetitions)
  return isAsHeavy || isFarTooFew(possible, reps.repMin + rir.targetRirCenter) ? supported : null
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
  if (source.kind === 'template' && mode !== 'bodyweight' && hasAnyLoad(loads))
    return findLoadInsteadOfSaved(summary, { loads, reps }, rir, loading)
  if ((source.kind === 'template' || isWeightOfProgram) && !hasAnyLoad(loads)) {
    const bodyAlone =
      mode === 'bodyweight' && baseLoadKg !== null ? { loads: singleLoadWindow(baseLoadKg), reps } : null
    // The estimates end there, and who has saved forty push-ups wants forty.
    if (bodyAlone && reps.repMax > maxAskedRepetitions) return bodyAlone
    const wanted = [summary, reps, rir ?? summary, loading] as const
    return findSupportedLoad(...wanted) ?? bodyAlone ?? findSupportedLoad(...wanted, findLoadAboveRange)
  }
  const isLeftOpen = source.kind === 'program' && movesBody && (loads.suggestedKg === null || isDeload(source))
  if (!isLeftOpen || !rir || state !== 'ready') return null
  const supported = findSupportedLoad(summary, reps, rir, loading)
  return supported && supported.reps.repMin <= reps.repMin ? { loads: supported.loads, reps } : null
}
