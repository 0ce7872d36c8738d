/**
 * Remembers what was worked out from a catalogue record, for as long as the record lives.
 * The wizard mounts anew on every step, so its own computed values would not last.
 */
export function createCatalogMemory<Value>() {
  const valuesBySource = new WeakMap<object, Map<string, Value>>()
  return (source: object, variant: string, workOut: () => Value): Value => {
    const values = valuesBySource.get(source) ?? new Map<string, Value>()
    const value = values.get(variant) ?? workOut()
    valuesBySource.set(source, values.set(variant, value))
    return value
  }
}
