import type { PlateLoadingGeometry, PlateLoadingMeta } from '../../catalog/equipment-catalog'
import type { LoadValue, WeightUnit } from '../../units/load-value'
import { type MaybeSettings, plateLoadingModeFor } from '../load-settings'
import { microUnitsPerKg, toMicroKg } from './plate-weights'

/** One size of plate, as it can go on one loading end. */
export interface AvailablePlate {
  weightKg: number
  markedWeight: LoadValue
  /** Null for any number. */
  maxCountPerEnd: number | null
}

export function isSingleEnded(geometry: PlateLoadingGeometry | null | undefined): boolean {
  return geometry === 'single_ended'
}

export function loadingEndCount(singleEnded: boolean): number {
  return singleEnded ? 1 : 2
}

/** The location's plates, heaviest first. Two ends are loaded alike, so three plates are one a side. */
export function listAvailablePlates(singleEnded: boolean, settings: MaybeSettings): AvailablePlate[] {
  const plates = new Map<number, AvailablePlate>()
  for (const { weight, quantity } of settings?.plateInventory ?? []) {
    const microKg = toMicroKg(weight)
    const count = Math.floor(quantity / loadingEndCount(singleEnded))
    if (plateLoadingModeFor(settings, weight.unit) !== 'limited' || microKg === null || count <= 0) continue
    const known = plates.get(microKg)
    plates.set(microKg, availablePlate(microKg, known?.markedWeight ?? weight, (known?.maxCountPerEnd ?? 0) + count))
  }
  for (const weight of settings?.plateWeights ?? []) {
    const microKg = toMicroKg(weight)
    if (plateLoadingModeFor(settings, weight.unit) !== 'unlimited' || microKg === null) continue
    plates.set(microKg, availablePlate(microKg, weight, null))
  }
  return [...plates.values()].sort((first, second) => second.weightKg - first.weightKg)
}

/** Equipment without a bar takes the plates that there are: those in the wanted unit or, without any, the others. */
export function plateUnitAt(settings: MaybeSettings, wanted: WeightUnit): WeightUnit {
  const units = listAvailablePlates(true, settings).map(({ markedWeight }) => markedWeight.unit)
  return units.includes(wanted) ? wanted : (units[0] ?? wanted)
}

export function listPlatesForLoading(
  plateLoading: Pick<PlateLoadingMeta, 'geometry'> | null | undefined,
  settings: MaybeSettings,
): AvailablePlate[] {
  return listAvailablePlates(isSingleEnded(plateLoading?.geometry), settings)
}

function availablePlate(microKg: number, markedWeight: LoadValue, maxCountPerEnd: number | null): AvailablePlate {
  return { weightKg: microKg / microUnitsPerKg, markedWeight: { ...markedWeight }, maxCountPerEnd }
}
