import { type Entry, madeByDeeds, type Notebook } from './notebook'
import { valuesOfRivalOrders } from './rival-orders'

/** What a workout starts with, and only a deed changes. What is neither this nor made by a deed follows from other facts. */
const keptSinceStart = /^(state|note|remark on \d+|guidance|entry mode|own weight|supersets) of /

/** Whether the app may have given the fact this value, without any deed. */
export function mayBeAsMade({ firstValues }: Notebook, key: string, value: string | undefined): boolean {
  if (!keptSinceStart.test(key)) return !madeByDeeds.test(key)
  return !firstValues.has(key) || firstValues.get(key) === value
}

/** A workout's deletion that a kill cut short may have taken its unsent changes along, and nothing else. */
function mayBeDropped({ device, atMs, deliveredAtMs = Infinity }: Entry, deletions: readonly Entry[]): boolean {
  return deletions.some(
    (day) => day.key.startsWith('day ') && day.device === device && atMs <= day.atMs && day.atMs < deliveredAtMs,
  )
}

/** A later change of which this one was known. A server that was set back may take the earlier one anew, after it. */
const replaces = (later: Entry, entry: Entry) =>
  later.overwrites.has(entry) && !(entry.arrivesAnew && later.device !== entry.device)

/**
 * A workout that another tab has cleared away as empty goes on as a free one for a set that is still unsent. The server
 * has kept its plan, and gives that back with the set.
 */
function plansGivenBack({ firstValues, clearedDayIds }: Notebook, key: string): string[] {
  const firstKind = firstValues.get(key)
  const isOfClearedDay = key.startsWith('kind of ') && clearedDayIds.has(key.replace('kind of ', ''))
  return firstKind && isOfClearedDay ? [firstKind] : []
}

/** The values that the fact may have, undefined for none, when the entries that `binds` must have taken effect. */
export function allowedValues(
  notebook: Notebook,
  key: string,
  binds: (entry: Entry) => boolean,
): (string | undefined)[] {
  const entries = notebook.entriesOf(key)
  const deletions = notebook.deletionsOf(key)
  if (deletions.some(binds)) return [undefined]
  const binding = entries.filter((entry) => binds(entry) && !mayBeDropped(entry, deletions))
  const standing = entries.filter((entry) => !binding.some((later) => replaces(later, entry)))
  const mayBeAbsent = deletions.length > 0 || binding.length === 0 || entries.some((entry) => entry.mayVanish)
  return [
    ...standing.flatMap((entry) => [entry.value, ...valuesOfRivalOrders(notebook, entry)]),
    ...plansGivenBack(notebook, key),
    ...(mayBeAbsent ? [undefined] : []),
  ]
}
