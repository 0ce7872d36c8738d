/** The distinct items, each where it first stood. */
export function distinct<T>(items: Iterable<T>): T[] {
  return [...new Set(items)]
}

export function isPresent<T>(value: T | null | undefined): value is T {
  return value !== null && value !== undefined
}

export function groupBy<T, K>(items: Iterable<T>, keyOf: (item: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>()
  for (const item of items) {
    const key = keyOf(item)
    const group = groups.get(key)
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return groups
}

/** Orders texts by their code units, the same in every language. */
export function compareText(first: string, second: string): number {
  return first < second ? -1 : Number(first > second)
}

export function hasRepeats(items: readonly unknown[]): boolean {
  return new Set(items).size < items.length
}

/** `list`, or the former one while it holds the same items, so that nothing built on it is built again. */
export function keepIfSame<Item>(list: Item[], former: Item[] | undefined): Item[] {
  return former?.length === list.length && list.every((item, index) => item === former[index]) ? former : list
}

/** The first item of each key. */
export function distinctBy<T>(items: readonly T[], keyOf: (item: T) => unknown): T[] {
  const seen = new Set<unknown>()
  return items.filter((item) => {
    const key = keyOf(item)
    return !seen.has(key) && seen.add(key)
  })
}

/** By bisection, how many items pass a test that holds for a leading run of the list and for nothing after it. */
export function countLeading<T>(sorted: readonly T[], holds: (item: T) => boolean): number {
  let low = 0
  let high = sorted.length
  while (low < high) {
    const middle = (low + high) >>> 1
    const item = sorted[middle]
    if (item !== undefined && holds(item)) low = middle + 1
    else high = middle
  }
  return low
}

/** The last in text order, which for ISO dates and instants is the latest; null when all are missing or empty. */
export function latestText(texts: readonly (string | null | undefined)[]): string | null {
  return texts.reduce<string | null>((latest, text) => (text && text > (latest ?? '') ? text : latest), null)
}

export function addCount<K>(counts: Map<K, number>, key: K, amount = 1): void {
  counts.set(key, (counts.get(key) ?? 0) + amount)
}
