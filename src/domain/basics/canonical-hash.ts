import { isRecord } from './unknown-values'

// The device checks hashes that the backend made, so the order must not follow the device's language.
const fieldOrder = new Intl.Collator('en')

/** A large value is a record of lists, whose entries are small. */
const pieceDepth = 2
const unitsPerStep = 50_000

/** Collating is most of the work, and the thousands of records in a large value have only a few shapes. */
type FieldOrders = Map<string, readonly string[]>

function orderedNames(record: Record<string, unknown>, known: FieldOrders): readonly string[] {
  const names = Object.keys(record)
  const shape = JSON.stringify(names)
  // Through a record, which puts the names that are whole numbers first.
  const ordered =
    known.get(shape) ?? Object.keys(Object.fromEntries(names.sort(fieldOrder.compare).map((name) => [name, null])))
  known.set(shape, ordered)
  return ordered
}

function canonicalForm(value: unknown, known: FieldOrders): unknown {
  if (Array.isArray(value)) return value.map((entry) => canonicalForm(entry, known))
  if (!isRecord(value)) return value
  return Object.fromEntries(orderedNames(value, known).map((name) => [name, canonicalForm(value[name], known)]))
}

/** The JSON text of the canonical form, in pieces. */
function* canonicalText(value: unknown, depth: number, known: FieldOrders): Generator<string> {
  if (depth > 0 && Array.isArray(value)) {
    yield '['
    for (const [place, entry] of value.entries()) {
      if (place > 0) yield ','
      yield* canonicalText(entry, depth - 1, known)
    }
    yield ']'
  } else if (depth > 0 && isRecord(value)) {
    yield '{'
    const names = orderedNames(value, known).filter((name) => value[name] !== undefined)
    for (const [place, name] of names.entries()) {
      yield `${place > 0 ? ',' : ''}${JSON.stringify(name)}:`
      yield* canonicalText(value[name], depth - 1, known)
    }
    yield '}'
  } else {
    yield JSON.stringify(canonicalForm(value, known) ?? null)
  }
}

interface Lanes {
  laneA: number
  laneB: number
  length: number
}

function mixedIn({ laneA, laneB, length }: Lanes, text: string): Lanes {
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index)
    laneA = Math.imul(laneA ^ unit, 16777619)
    laneB = Math.imul(laneB ^ (unit + length + index), 2246822507)
  }
  return { laneA, laneB, length: length + text.length }
}

const startLanes: Lanes = { laneA: 2166136261, laneB: 2654435769, length: 0 }
const toHex = (lane: number) => (lane >>> 0).toString(16).padStart(8, '0')
const hashOf = ({ laneA, laneB }: Lanes) => `v1-${toHex(laneA)}${toHex(laneB)}`

/** A fingerprint of JSON-like content that ignores the order of fields. Null is content, undefined is not. */
export function canonicalHash(value: unknown): string {
  return hashOf(mixedIn(startLanes, JSON.stringify(canonicalForm(value, new Map()) ?? null)))
}

/** The same hash of a large value, with a `pause` after every few milliseconds of work. */
export async function canonicalHashInSteps(value: unknown, pause: () => Promise<void>): Promise<string> {
  let lanes = startLanes
  let pausedAt = 0
  for (const piece of canonicalText(value, pieceDepth, new Map())) {
    lanes = mixedIn(lanes, piece)
    if (lanes.length - pausedAt < unitsPerStep) continue
    pausedAt = lanes.length
    await pause()
  }
  return hashOf(lanes)
}
