import { type LoadLadderSet, type LoadRoundingMode, snapLoadOnLadders } from './ladder-rounding'
import type { LoadContext } from './load-context'
import { buildLoadLadders } from './load-ladders'

export type MaybeKg = number | null | undefined

export function laddersOf(context: LoadContext): LoadLadderSet {
  return buildLoadLadders(context.equipmentKey, context)
}

/** The total in kg that the equipment can make; null for a load not above 0 or equipment without known loads. */
export function roundToAchievableLoad(
  kg: MaybeKg,
  context: LoadContext,
  mode: LoadRoundingMode = 'nearest',
): number | null {
  return snapLoadOnLadders(kg ?? 0, laddersOf(context), mode)
}
