import { isPresent } from '../basics/lists'
import { isRecord } from '../basics/unknown-values'

export const isSame = (first: unknown, second: unknown) => JSON.stringify(first) === JSON.stringify(second)

/** A number means nothing without its unit, nor a weight stack without all of its steps. */
export const isOneValue = (record: Record<string, unknown>) => 'unit' in record || 'revision' in record

export const idOf = (item: unknown) => (isRecord(item) ? item.id : item)

export const isListWithIds = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.every((item) => isPresent(idOf(item)))

const byId = (list: readonly unknown[]) => new Map(list.map((item) => [idOf(item), item]))

/** `items` in the order of `ids`, and then those that are not among them. */
function inOrder(items: readonly unknown[], ids: readonly unknown[]): unknown[] {
  const itemById = byId(items)
  const listed = ids.filter((id) => itemById.has(id)).map((id) => itemById.get(id))
  const isListed = new Set(ids)
  return [...listed, ...items.filter((item) => !isListed.has(idOf(item)))]
}

function mergeLists(knownList: unknown[], changedList: unknown[], heldList: unknown[]): unknown[] {
  const [known, changed, held] = [byId(knownList), byId(changedList), byId(heldList)]
  const kept = [...held]
    .filter(([id]) => changed.has(id) || !known.has(id))
    .map(([id, item]) => (changed.has(id) ? merge(known.get(id), changed.get(id), item) : item))
  const added = [...changed].filter(([id]) => !known.has(id) && !held.has(id)).map(([, item]) => item)

  const changedIds = [...changed.keys()]
  const isAppended = isSame(changedIds, [
    ...[...known.keys()].filter((id) => changed.has(id)),
    ...changedIds.filter((id) => !known.has(id)),
  ])
  const merged = [...kept, ...added]
  return isAppended ? merged : inOrder(merged, changedIds)
}

function merge(known: unknown, changed: unknown, held: unknown): unknown {
  if (isSame(known, changed)) return held
  if (isListWithIds(known) && isListWithIds(changed) && isListWithIds(held)) return mergeLists(known, changed, held)
  if (!isRecord(known) || !isRecord(changed) || !isRecord(held) || isOneValue(changed)) return changed
  const fields = Object.keys({ ...held, ...changed })
  return Object.fromEntries(fields.map((field) => [field, merge(known[field], changed[field], held[field])]))
}

/**
 * The settings that are `held` after a change that a device made to those that it `known`: only what it has changed is
 * taken over. Lists are merged item by item, and what either side has removed stays removed.
 */
export function withSettingsChange<Settings>(known: Settings, changed: Settings, held: Settings): Settings {
  return merge(known, changed, held) as Settings
}
