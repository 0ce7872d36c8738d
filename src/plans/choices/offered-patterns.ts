import type { MovementPattern } from '@/domain/naming/movement-patterns'

/** The slot's movements that any of its exercises does: where one is "vertical push or isolation", all may be for the abs. */
export function offeredPatterns(
  slotPatterns: readonly MovementPattern[],
  exercisePatterns: readonly (string | null | undefined)[],
): MovementPattern[] {
  const offered = slotPatterns.filter((pattern) => exercisePatterns.includes(pattern))
  return offered.length > 0 ? offered : [...slotPatterns]
}
