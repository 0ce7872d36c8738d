import { isPresent } from '@/domain/basics/lists'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { rirScale } from '@/domain/sets/rir-scale'

export interface RirTargetRange {
  targetRirMin: number
  targetRirMax: number
}

type MaybeNumber = number | null | undefined

const rirTargetRangeLadder: readonly Readonly<RirTargetRange>[] = Object.freeze([
  ...[0, 1, 2, 3, 4].map((min) => ({ targetRirMin: min, targetRirMax: min + 2 })),
  ...rirScale
    .filter(({ min, max }) => min < max)
    .map(({ min, max }) => ({ targetRirMin: min, targetRirMax: max }))
    .reverse(),
])

const repRangeLadder: readonly Readonly<RepRange>[] = Object.freeze([
  { repMin: 4, repMax: 6 },
  { repMin: 6, repMax: 10 },
  { repMin: 8, repMax: 12 },
  { repMin: 10, repMax: 15 },
  { repMin: 12, repMax: 20 },
  { repMin: 15, repMax: 25 },
])

/** Midpoints are compared unrounded, so a range between two rungs snaps to the one in the direction of the step. */
function neighbouringRung<Rung extends object>(
  ladder: readonly Rung[],
  midpointOf: (rung: Rung) => number,
  midpoint: number,
  direction: number,
): Rung | null {
  const rung =
    direction === 1
      ? ladder.find((entry) => midpointOf(entry) > midpoint)
      : ladder.findLast((entry) => midpointOf(entry) < midpoint)
  return rung ? { ...rung } : null
}

/** Direction 1 steps up and any other down; null at the end of the ladder or without a whole range. */
export function stepRirTargetRange(min: MaybeNumber, max: MaybeNumber, direction: number): RirTargetRange | null {
  if (!isPresent(min) || !isPresent(max)) return null
  const midpointOf = ({ targetRirMin, targetRirMax }: RirTargetRange) => (targetRirMin + targetRirMax) / 2
  return neighbouringRung(rirTargetRangeLadder, midpointOf, (min + max) / 2, direction)
}

/** Direction 1 steps up and any other down. One end stands in for a missing other; no range lies below the ladder. */
export function stepRepRange(
  { repMin, repMax }: { repMin?: MaybeNumber; repMax?: MaybeNumber },
  direction: number,
): RepRange | null {
  const low = repMin ?? repMax ?? 0
  const high = repMax ?? low
  return neighbouringRung(repRangeLadder, (rung) => (rung.repMin + rung.repMax) / 2, (low + high) / 2, direction)
}
