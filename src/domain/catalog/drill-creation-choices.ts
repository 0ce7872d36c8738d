/*
 * Narrows the choices for a new drill by its equipment: the catalogue lists the movement patterns,
 * while the tracking types follow from pattern and modality. Both yes-or-no checks look in the
 * same lists that are offered, so offer and check cannot disagree.
 */
import { isOneOf } from '../basics/unknown-values'
import type { UnitId } from '../units/tracking-types'
import { repsOnly, timeOnly, weightDistanceTime, weightReps } from '../units/unit-ids'
import type { MaybeCatalog } from './equipment-catalog'
import { getEquipmentMeta } from './equipment-meta'

type MaybeText = string | null | undefined

/**
 * An unlisted key, no key and no catalogue all give an empty list, which allows no pattern.
 */
export function movementPatternsForEquipment(key: MaybeText, catalog: MaybeCatalog): string[] {
  return (key && catalog?.drillCreateMovementPatternsByEquipmentKey[key]) || []
}

export function isMovementPatternAllowed(key: MaybeText, movementPattern: MaybeText, catalog: MaybeCatalog): boolean {
  return isOneOf(movementPatternsForEquipment(key, catalog), movementPattern)
}

/** The tracking types that a new drill may have, in the order they are offered. */
export function allowedUnitIdsForEquipment(
  key: MaybeText,
  movementPattern: MaybeText,
  catalog: MaybeCatalog,
  isBodyweight = false,
): UnitId[] {
  // Too little is known to rule anything out, so all four are offered; a bodyweight drill gets
  // past this without a key.
  if (!movementPattern || !catalog || (!key && !isBodyweight))
    return [weightReps, repsOnly, timeOnly, weightDistanceTime]
  if (movementPattern === 'carry') return [weightDistanceTime]
  const modality = isBodyweight ? 'bodyweight' : getEquipmentMeta(key, catalog)?.selectorModalityKey
  const hasNoMeasurableLoad =
    modality === 'band' || (modality === 'bodyweight' && movementPattern === 'explosive_full_body')
  return hasNoMeasurableLoad ? [repsOnly, timeOnly] : [weightReps, timeOnly]
}

export function isUnitAllowedForEquipment(
  unitId: number | null | undefined,
  key: MaybeText,
  movementPattern: MaybeText,
  catalog: MaybeCatalog,
  isBodyweight = false,
): boolean {
  return isOneOf(allowedUnitIdsForEquipment(key, movementPattern, catalog, isBodyweight), unitId)
}
