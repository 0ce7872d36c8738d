import { clamp } from '@/domain/basics/numbers'
import {
  isFiniteNumber,
  isNonNegativeNumber,
  isPositiveNumber,
  isPositiveSafeInteger,
} from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { neighbourLoads } from '@/domain/equipment/loads/ladder-neighbours'
import { loadTieKg, snapLoadOnLadders } from '@/domain/equipment/loads/ladder-rounding'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { buildLoadLadders } from '@/domain/equipment/loads/load-ladders'
import { positiveRepCount, repsAtLoad } from '@/domain/prescription/reps-at-load'
import { estimateOneRepMax, weightForRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions, warmupRir } from '@/domain/sets/rir-scale'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { loadToleranceKg } from '@/domain/units/load-value'

export interface SnappedLoad {
  /** In the space of the wanted load. */
  totalLoadKg: number
  repetitions: number | null
  adjustedLoad: boolean
  adjustedRepetitions: boolean
}

export interface SnapEquipment {
  targetLoadContext: LoadContext
  /** The body-weight share of an assisted drill. With it, the loads that go in and come out are assistances. */
  assistanceBaseLoadKg?: number | null
}

export interface LoadSnapRequest extends SnapEquipment {
  currentTotalLoadKg: number | null | undefined
  repetitions?: number | null
  targetRir?: number | null
}

export interface RepetitionSnapRequest extends SnapEquipment {
  capacityOneRm: number
  repetitions: number
  targetRir: number
}

interface NearestLoadRequest extends RepetitionSnapRequest {
  currentTotalLoadKg: number
}

/** Null when an assisted drill's body-weight share is unusable. */
function loadModelOf({ assistanceBaseLoadKg: baseLoadKg }: SnapEquipment): LoadModel | null {
  if (baseLoadKg === undefined || baseLoadKg === null) return { mode: 'weight', baseLoadKg: null }
  return isPositiveNumber(baseLoadKg) ? { mode: 'assisted', baseLoadKg } : null
}

const hasMoved = (kg: number, wantedKg: number) => Math.abs(kg - wantedKg) > loadToleranceKg

/** The achievable loads around a wanted one, nearest first, and the lighter of two that are equally far. */
function* loadsByDistance(wantedKg: number, context: LoadContext): Generator<number> {
  const ladders = buildLoadLadders(context.equipmentKey, context)
  let { previous, next } = neighbourLoads(wantedKg, ladders)
  const nearest = snapLoadOnLadders(wantedKg, ladders)
  if (nearest !== null && nearest !== previous && nearest !== next) yield nearest

  let lighterLeft = maxAskedRepetitions
  let heavierLeft = maxAskedRepetitions
  while (previous !== null || next !== null) {
    if (previous !== null && (next === null || wantedKg - previous <= next - wantedKg + loadTieKg)) {
      yield previous
      previous = --lighterLeft > 0 ? neighbourLoads(previous, ladders).previous : null
    } else if (next !== null) {
      yield next
      next = --heavierLeft > 0 ? neighbourLoads(next, ladders).next : null
    }
  }
}

/** The achievable load nearest the wanted one at which the capacity leaves the RIR after 1 to 30 repetitions. */
function findNearestLoadWithReps(request: NearestLoadRequest): SnappedLoad | null {
  const { currentTotalLoadKg: wantedKg, capacityOneRm, targetRir } = request
  const model = loadModelOf(request)
  if (!model || !isNonNegativeNumber(wantedKg)) return null
  for (const kg of loadsByDistance(wantedKg, request.targetLoadContext)) {
    const selectedLoadKg = convertLoadSpace(kg, 'input', 'effective', model)
    const repetitions = repsAtLoad({ capacityOneRm, selectedLoadKg, targetRir })
    if (repetitions === null) continue
    return {
      totalLoadKg: kg,
      repetitions,
      adjustedLoad: hasMoved(kg, wantedKg),
      adjustedRepetitions: repetitions !== request.repetitions,
    }
  }
  return null
}

/** Moves a load to one that the equipment can make, and the repetitions with it so that the effort stays. */
export function snapLoadToEquipment(request: LoadSnapRequest): SnappedLoad | null {
  const wantedKg = request.currentTotalLoadKg
  const model = loadModelOf(request)
  if (!model || !isPositiveNumber(wantedKg)) return null
  const nearestKg = roundToAchievableLoad(wantedKg, request.targetLoadContext)
  if (nearestKg === null) return null

  const repetitions = positiveRepCount(request.repetitions)
  const adjustedLoad = hasMoved(nearestKg, wantedKg)
  const nearest = { totalLoadKg: nearestKg, repetitions, adjustedLoad, adjustedRepetitions: false }
  if (repetitions === null) return nearest

  const targetRir = isFiniteNumber(request.targetRir) ? clamp(Math.round(request.targetRir), 0, warmupRir) : 0
  const effectiveKg = convertLoadSpace(wantedKg, 'input', 'effective', model) ?? 0
  const capacityOneRm = estimateOneRepMax(repetitions + targetRir, effectiveKg)
  if (!isPositiveNumber(capacityOneRm)) return null
  // Nothing to make up for. Beyond 30 repetitions the maximum hardly tells one count from the next.
  if (!adjustedLoad) return nearest
  return findNearestLoadWithReps({ ...request, currentTotalLoadKg: wantedKg, repetitions, targetRir, capacityOneRm })
}

/** The achievable load that comes nearest to giving these repetitions at this RIR. */
export function snapLoadForRepetitions(request: RepetitionSnapRequest): SnappedLoad | null {
  const { capacityOneRm, repetitions, targetRir } = request
  const model = loadModelOf(request)
  if (!model || !isPositiveNumber(capacityOneRm) || !isPositiveSafeInteger(repetitions)) return null
  if (!isNonNegativeNumber(targetRir) || targetRir > warmupRir) return null
  const wantedKg = convertLoadSpace(
    weightForRepMax(repetitions + targetRir, capacityOneRm),
    'effective',
    'input',
    model,
  )
  return wantedKg === null ? null : findNearestLoadWithReps({ ...request, currentTotalLoadKg: wantedKg })
}
