import { isRecord } from './unknown-values'

// The device checks hashes that the backend made, so the order must not follow the device's language.
const fieldOrder = new Intl.Collator('en')

function canonicalForm(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(canonicalForm)
  if (!isRecord(value)) return value
  const names = Object.keys(value).sort(fieldOrder.compare)
  return Object.fromEntries(names.map((name) => [name, canonicalForm(value[name])]))
}

const toHex = (lane: number) => (lane >>> 0).toString(16).padStart(8, '0')

/** A fingerprint of JSON-like content that ignores the order of fields. Null is content, undefined is not. */
export function canonicalHash(value: unknown): string {
  const text = JSON.stringify(canonicalForm(value) ?? null)
  let laneA = 2166136261
  let laneB = 2654435769
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index)
    laneA = Math.imul(laneA ^ unit, 16777619)
    laneB = Math.imul(laneB ^ (unit + index), 2246822507)
  }
  return `v1-${toHex(laneA)}${toHex(laneB)}`
}
