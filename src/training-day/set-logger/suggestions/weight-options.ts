import { distinct, isPresent } from '@/domain/basics/lists'
import { finiteOrNull, isNonNegativeNumber } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import type { NeighbourLoads } from '@/domain/equipment/loads/ladder-neighbours'
import {
  filterAchievableLoads,
  findNeighbourLoads,
  listAdjacentLoads,
  minimumAchievableLoad,
} from '@/domain/equipment/loads/load-choices'
import { type LoadValue, unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { effectiveToInputKg, inputToEffectiveKg, type LoggerLoadContext } from '../equipment/carry-load'
import { displayedWeight } from './suggested-loads'

/** Weights as they are entered, ascending. */
export interface WeightOptions {
  all: number[]
  /** Those that are quick to load. */
  quickChoices: number[]
}

export const noWeightOptions: WeightOptions = { all: [], quickChoices: [] }

const neighbourCount = 512

const ascending = (weights: readonly number[]) => distinct(weights).sort((first, second) => first - second)

function enteredWeightOf(totalKg: number | null, loadContext: LoggerLoadContext, unit: WeightUnit): number | null {
  return totalKg === null ? null : displayedWeight(effectiveToInputKg(totalKg, loadContext), unit)
}

function totalKgOf(weight: number | null, loadContext: LoggerLoadContext, unit: WeightUnit): number | null {
  const kg = unitValueToKg(weight, unit)
  return kg === null ? null : finiteOrNull(inputToEffectiveKg(kg, loadContext))
}

/** A rack offers exactly what it holds, alike for all items of an entry. Null when it holds nothing in the unit. */
export function listedWeightOptions(
  values: readonly LoadValue[],
  unit: WeightUnit,
  itemsPerEntry: number,
): WeightOptions | null {
  const all = ascending(
    values
      .filter((load) => load.unit === unit)
      .map(({ value }) => value * itemsPerEntry)
      .filter(isNonNegativeNumber),
  )
  return all.length > 0 ? { all, quickChoices: all } : null
}

function ladderAround(centreKg: number, loadContext: LoggerLoadContext, unit: WeightUnit) {
  const { previous, next } = listAdjacentLoads(centreKg, loadContext, neighbourCount)
  const loadsKg = [...previous, centreKg, ...next]
  const asEntered = (totals: readonly number[]) =>
    ascending(totals.map((kg) => enteredWeightOf(kg, loadContext, unit)).filter(isPresent))
  const innerHalf = (side: readonly number[]) => side.slice(0, neighbourCount / 2)
  return {
    options: { all: asEntered(loadsKg), quickChoices: asEntered(filterAchievableLoads(loadsKg, loadContext)) },
    /** The weights that lie well inside the list. */
    middle: new Set(asEntered([...innerHalf(previous), centreKg, ...innerHalf(next)])),
  }
}

/**
 * Gives the loads that the equipment can make around an entered weight, or without one from its lightest load.
 * Listing them takes longer than a key press may, so a list serves until the weight comes near one of its ends.
 */
export function createWeightOptionsFinder(loadContext: LoggerLoadContext, unit: WeightUnit) {
  let ladder: ReturnType<typeof ladderAround> | null = null

  return (reference: number | null): WeightOptions => {
    const referenceKg = totalKgOf(reference, loadContext, unit) ?? minimumAchievableLoad(loadContext)
    if (referenceKg === null) return noWeightOptions
    const nearestKg = roundToAchievableLoad(referenceKg, loadContext)
    const nearest = enteredWeightOf(nearestKg, loadContext, unit)
    if (nearest === null || !ladder?.middle.has(nearest))
      ladder = ladderAround(nearestKg ?? referenceKg, loadContext, unit)

    const { all, quickChoices } = ladder.options
    if (nearest === null || quickChoices.includes(nearest)) return ladder.options
    return { all, quickChoices: ascending([...quickChoices, nearest]) }
  }
}

export function adjacentWeightsOf(
  weight: number | null,
  loadContext: LoggerLoadContext,
  unit: WeightUnit,
): NeighbourLoads {
  const { previous, next } = findNeighbourLoads(totalKgOf(weight ?? 0, loadContext, unit), loadContext)
  return { previous: enteredWeightOf(previous, loadContext, unit), next: enteredWeightOf(next, loadContext, unit) }
}
