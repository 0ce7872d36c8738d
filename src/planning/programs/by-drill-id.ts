import { isPresent } from '@/domain/basics/lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'

/** Values by drill id: a map, or an object keyed by the id's text. */
export type ByDrillId<Value> = ReadonlyMap<number, Value> | Readonly<Record<string, Value | null | undefined>>

/** A new map without the empty values and the keys that are no drill id. */
export function toDrillIdMap<Value>(values: ByDrillId<Value> | null | undefined): Map<number, Value> {
  const map = new Map<number, Value>()
  if (!values) return map
  for (const [key, value] of isMap(values) ? values : Object.entries(values)) {
    const drillId = positiveWholeOrNull(key)
    if (drillId !== null && isPresent(value)) map.set(drillId, value)
  }
  return map
}

export function isMap<Value>(values: ByDrillId<Value>): values is ReadonlyMap<number, Value> {
  return values instanceof Map
}
