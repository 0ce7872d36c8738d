import { hasRepeats } from '@/domain/basics/lists'

/** `full` with the places of `subset` filled in the order of `reordered`; null when the three don't fit together. */
export function reorderSubset(
  full: readonly string[],
  subset: readonly string[],
  reordered: readonly string[],
): string[] | null {
  const isSameSubset = reordered.length === subset.length && reordered.every((id) => subset.includes(id))
  if (hasRepeats(subset) || hasRepeats(reordered) || !isSameSubset || !subset.every((id) => full.includes(id)))
    return null
  const waiting = [...reordered]
  return full.map((id) => (subset.includes(id) ? (waiting.shift() ?? id) : id))
}
