import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { pickAchievableLoad } from '@/domain/equipment/loads/load-picking'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { loadToleranceKg } from '@/domain/units/load-value'
import { midpointReps } from '@/planning/programs/program-loads'
import type { DrillLoading } from '../drill-loading'
import { type SnappedLoad, snapLoadToEquipment } from '../load-snapping'
import { type LoadWindow, mapLoadWindow, singleLoadWindow } from '../load-target'
import { spanOfRepetitions } from './planned-exercise'

export interface FittedLoads {
  loads: LoadWindow
  reps: RepRange
}

function carriesBody(kg: number, { model }: DrillLoading): boolean {
  return model.baseLoadKg !== null && kg >= model.baseLoadKg
}

function snapWithinWindow(kg: number, window: LoadWindow, loading: DrillLoading): number | null {
  if (loading.isFreelyLoaded) return carriesBody(kg, loading) ? kg : null
  return pickAchievableLoad(kg, window.minimumKg, window.maximumKg, loading.context)
}

/** Where the next lighter load allows more repetitions than are ever asked for, it is taken for as many as that. */
function lighterInstead(kg: number, { context, model }: DrillLoading): SnappedLoad | null {
  const lighterKg = model.mode === 'assisted' ? null : roundToAchievableLoad(kg, context, 'down')
  // Beyond the lightest load, rounding down gives that.
  if (lighterKg === null || lighterKg > kg) return null
  return { totalLoadKg: lighterKg, repetitions: maxAskedRepetitions, adjustedLoad: true, adjustedRepetitions: true }
}

function snapWithRepetitions(
  kg: number | null,
  repetitions: number,
  targetRir: number | null,
  loading: DrillLoading,
): SnappedLoad | null {
  if (kg === null || targetRir === null) return null
  if (loading.isFreelyLoaded && carriesBody(kg, loading)) {
    return { totalLoadKg: kg, repetitions, adjustedLoad: false, adjustedRepetitions: false }
  }
  const snapped = snapLoadToEquipment({ ...loading.snapEquipment, currentTotalLoadKg: kg, repetitions, targetRir })
  if (!snapped) return lighterInstead(kg, loading)
  const isAsHeavy = takesSameRepetitions(snapped.totalLoadKg, kg)
  return isAsHeavy ? { ...snapped, repetitions, adjustedRepetitions: false } : snapped
}

/**
 * Moves planned loads onto the equipment. A load inside the planned window is preferred; where there is none,
 * the nearest outside it is taken and the repetitions make up the difference.
 */
export function fitLoadsToEquipment(
  planned: FittedLoads,
  targetRir: number | null,
  loading: DrillLoading,
): FittedLoads {
  const { minimumKg, maximumKg, suggestedKg } = planned.loads
  const { repMin, repMax } = planned.reps
  const light = snapWithRepetitions(minimumKg, repMax, targetRir, loading)
  const heavy = snapWithRepetitions(maximumKg, repMin, targetRir, loading)
  const middle = snapWithRepetitions(suggestedKg, midpointReps(repMin, repMax), targetRir, loading)
  // The ends of one load's range may lie nearest to two loads, and 6 repetitions with one and 27 with the other are no range.
  const isSplit = minimumKg === maximumKg && light?.totalLoadKg !== heavy?.totalLoadKg
  const ends = isSplit
    ? [light, middle, heavy].filter((end) => end?.totalLoadKg === middle?.totalLoadKg)
    : [light, heavy]
  const reps = spanOfRepetitions(ends.map((end) => end?.repetitions)) ?? planned.reps
  if (minimumKg === null || maximumKg === null || suggestedKg === null) return { loads: singleLoadWindow(null), reps }
  if (isSplit) return { loads: singleLoadWindow(middle?.totalLoadKg ?? null), reps }

  const inside = mapLoadWindow(planned.loads, (kg) => snapWithinWindow(kg, planned.loads, loading))
  const loads = {
    minimumKg: inside.minimumKg ?? light?.totalLoadKg ?? null,
    maximumKg: inside.maximumKg ?? heavy?.totalLoadKg ?? null,
    suggestedKg: inside.suggestedKg ?? middle?.totalLoadKg ?? null,
  }
  return { loads, reps }
}

export function isSameLoadWindow(first: LoadWindow, second: LoadWindow): boolean {
  return (['minimumKg', 'maximumKg', 'suggestedKg'] as const).every((field) => {
    const [one, other] = [first[field], second[field]]
    return one === null || other === null ? one === other : Math.abs(one - other) <= loadToleranceKg
  })
}
