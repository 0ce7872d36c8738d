import { distinct } from '../basics/lists'
import { isRecord } from '../basics/unknown-values'
import { idOf, isListWithIds, isOneValue, isSame } from './settings-change'

/**
 * By the path of a setting ("profile/height"), the revision of its last change. One that isn't listed has that of what it
 * is a part of.
 */
export type LastChanges = Readonly<Record<string, number>>

export interface DatedSettings<Settings> {
  settings: Settings
  changes: LastChanges
}

/** The order of a list is a part of it too. */
const orderPart = ''
const orderSeparator = '\n'

/** Null for what only changes as a whole. */
function partsOf(value: unknown): Map<string, unknown> | null {
  if (!isListWithIds(value)) return isRecord(value) && !isOneValue(value) ? new Map(Object.entries(value)) : null
  const items = value.map((item): [string, unknown] => [String(idOf(item)), item])
  return new Map([...items, [orderPart, items.map(([id]) => id).join(orderSeparator)]])
}

function listOf(parts: ReadonlyMap<string, unknown>): unknown[] {
  const order = String(parts.get(orderPart)).split(orderSeparator)
  const ids = distinct([...order, ...parts.keys()]).filter((id) => id !== orderPart)
  return ids.map((id) => parts.get(id)).filter((item) => item !== undefined)
}

const pathOf = (whole: string, part: string) => (whole ? `${whole}/${part}` : part)

const isWithin = (whole: string, path: string) => path === whole || path.startsWith(`${whole}/`)

function lastChangeOf(changes: LastChanges, path: string): number {
  return changes[path] ?? (path ? lastChangeOf(changes, path.slice(0, Math.max(0, path.lastIndexOf('/')))) : 0)
}

/** The last changes after one that took `revision`. Settings that neither `before` nor `after` names stay as they are. */
export function withChangeAt(
  revision: number,
  changes: LastChanges,
  before: unknown,
  after: unknown,
  path = '',
): LastChanges {
  if (isSame(before, after)) return changes
  const [partsBefore, partsAfter] = [partsOf(before), partsOf(after)]
  if (!partsBefore || !partsAfter) {
    const others = Object.entries(changes).filter(([other]) => !isWithin(path, other))
    return { ...Object.fromEntries(others), [path]: revision }
  }
  return distinct([...partsBefore.keys(), ...partsAfter.keys()]).reduce(
    (noted, part) => withChangeAt(revision, noted, partsBefore.get(part), partsAfter.get(part), pathOf(path, part)),
    changes,
  )
}

/** The parts that a device has heard of, removed ones included. */
function namedParts(changes: LastChanges, whole: string): string[] {
  const start = whole && `${whole}/`
  const paths = Object.keys(changes).filter((path) => path !== whole && path.startsWith(start))
  return paths.map((path) => path.slice(start.length).split('/', 1)[0] ?? '')
}

/**
 * Of each setting the one that was changed later, whichever of the two holds it. Where both name the same change, the
 * device has sent another since, and has not kept the answer.
 */
export function laterSettings<Settings>(
  here: DatedSettings<Settings>,
  onDevice: DatedSettings<Settings>,
): DatedSettings<Settings> {
  let changes = here.changes

  function later(path: string, value: unknown, given: unknown): unknown {
    const [parts, givenParts] = [partsOf(value), partsOf(given)]
    if (parts && givenParts) {
      const names = distinct([...parts.keys(), ...givenParts.keys(), ...namedParts(onDevice.changes, path)])
      const merged = names.map(
        (name) => [name, later(pathOf(path, name), parts.get(name), givenParts.get(name))] as const,
      )
      return Array.isArray(value) ? listOf(new Map(merged)) : Object.fromEntries(merged)
    }
    const [change, givenChange] = [lastChangeOf(here.changes, path), lastChangeOf(onDevice.changes, path)]
    const isSentSince = change === givenChange && !isSame(value, given)
    if (givenChange <= change && !isSentSince) return value
    const others = Object.entries(changes).filter(([other]) => !isWithin(path, other))
    const ofPart = Object.entries(onDevice.changes).filter(([other]) => isWithin(path, other))
    changes = Object.fromEntries([...others, ...ofPart, [path, isSentSince ? change + 1 : givenChange]])
    return given
  }

  const settings = later('', here.settings, onDevice.settings) as Settings
  return { settings, changes }
}
