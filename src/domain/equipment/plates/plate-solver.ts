/*
 * Turns a target weight into plates for each loading end. Both public solvers choose the plates
 * that may be used and pass them on with the weight that plates have to supply. The shared last
 * step deals with empty loads, divides the weight over the ends, runs the search in ticks and
 * translates the counts it returns back into plates.
 */
import type { PlateLoadingGeometry, PlateLoadingMeta } from '../../catalog/equipment-catalog'
import type { LoadValue, WeightUnit } from '../../units/load-value'
import { type BarLoadSetup, type EquipmentLoadSettings, setupUnit } from '../load-settings'
import { restrictPlatesToUnit } from '../setup-resolution'
import {
  type AvailablePlate,
  isSingleEnded,
  listAvailablePlates,
  listPlatesForLoading,
  loadingEndCount,
  plateUnitAt,
} from './available-plates'
import { searchPlateCombinations } from './plate-search'
import { kgOrZero, microUnitsPerKg, ticksPerMicroKg } from './plate-weights'

/** A total this near the target counts as reaching it. */
export const plateToleranceMicroKg = 50_100

/** One way to load plates. */
export interface PlateCombination {
  /** Heaviest first. */
  plates: { weightKg: number; markedWeight: LoadValue; countPerEnd: number }[]
  plateCountPerEnd: number
  singleEnded: boolean
}

/** Up to three ways to load a bar to a total that includes the bar, best first. */
export function solveBarPlateCombinations({
  targetWeightKg,
  equipmentKey,
  plateLoading,
  setup,
  settings,
}: {
  targetWeightKg: number
  equipmentKey: string | null | undefined
  plateLoading: Pick<PlateLoadingMeta, 'geometry' | 'maxPlatesPerEnd'>
  setup: BarLoadSetup
  settings: EquipmentLoadSettings | null | undefined
}): PlateCombination[] {
  const barKg = kgOrZero(setup.emptyWeight)
  // A missing bar weight becomes 0 here and gives no loadings, as does a setup that belongs to
  // other equipment.
  if (setup.equipmentKey !== equipmentKey || barKg <= 0) return []
  const plates = listPlatesForLoading(plateLoading, restrictPlatesToUnit(settings, setupUnit(setup)))
  return solvePlateLoad(
    targetWeightKg - barKg,
    plates,
    isSingleEnded(plateLoading.geometry),
    plateLoading.maxPlatesPerEnd,
  )
}

/** Up to three ways to load equipment that has no bar of its own, best first. */
export function solvePlateCombinations({
  targetWeightKg,
  geometry,
  settings,
  weightUnit,
}: {
  /**
   * The weight of the plates on all ends together.
   */
  targetWeightKg: number
  geometry: PlateLoadingGeometry | null | undefined
  settings: EquipmentLoadSettings | null | undefined
  weightUnit?: WeightUnit | null
}): PlateCombination[] {
  // Without this check a target just below zero, such as -0.03 kg, would pass as an empty load
  // further on.
  if (targetWeightKg < 0) return []
  const singleEnded = isSingleEnded(geometry)
  // The wanted unit gives way to the other one when only that has plates. Without a wanted unit
  // both can be mixed, and there is no limit on plates per end.
  return solvePlateLoad(
    targetWeightKg,
    listAvailablePlates(singleEnded, restrictPlatesToUnit(settings, weightUnit && plateUnitAt(settings, weightUnit))),
    singleEnded,
  )
}

function solvePlateLoad(
  loadKg: number,
  plates: AvailablePlate[],
  singleEnded: boolean,
  maxPlates = Infinity,
): PlateCombination[] {
  const loadMicroKg = loadKg * microUnitsPerKg
  // A bar target may fall short by the tolerance: 19.96 kg on a 20 kg bar leaves -0.04 kg and
  // still means the empty bar.
  if (!Number.isFinite(loadMicroKg) || loadMicroKg < -plateToleranceMicroKg) return []
  if (loadMicroKg <= plateToleranceMicroKg) return [{ plates: [], plateCountPerEnd: 0, singleEnded }]

  const ends = loadingEndCount(singleEnded)
  // For 80 kg on two ends this is 40,000,000 micro-kilograms an end, or 400,000,000,000 ticks.
  const total = Math.round(loadMicroKg / ends) * ticksPerMicroKg
  // The tolerance is for the whole load, so each of two ends gets half, 25,050 micro-kilograms.
  const tolerance = Math.ceil(plateToleranceMicroKg / ends) * ticksPerMicroKg
  // Counts are matched to plates by index, so the search and the mapping must use the same list in
  // the same order.
  return searchPlateCombinations(plates, { total, tolerance, maxPlates }).map(({ counts, plateCount }) => ({
    plates: plates
      .map(({ weightKg, markedWeight }, index) => ({ weightKg, markedWeight, countPerEnd: counts[index] ?? 0 }))
      .filter((plate) => plate.countPerEnd > 0),
    plateCountPerEnd: plateCount,
    singleEnded,
  }))
}
