import { roundTo } from '../basics/numbers'
import type { LoadValue } from '../units/load-value'
import type { FixedIncrementLoadSetup } from './load-settings'

/** Where the pin of a weight stack sits. */
export interface StackPosition {
  /** Counted from the minimum, from 0. */
  index: number
  /** The marking on the primary scale, then the one on the secondary scale when there is one. */
  markings: LoadValue[]
}

/** Between two numbers that were worked out in different ways. */
const tolerance = 1e-6

type Scale = Pick<FixedIncrementLoadSetup, 'minimum' | 'maximum' | 'increment'>

/**
 * The position of the maximum. The steps go up from the minimum, and the last one may be shorter. Where a machine made in
 * pounds is marked in rounded kilograms, it may be a little longer too.
 */
export function lastStackIndex(minimum: number, maximum: number, increment: number): number {
  return Math.max(1, Math.ceil((maximum - minimum) / increment - 0.1))
}

/** Null for a range without a maximum. */
export function stackPositionCount({ minimum, maximum, increment }: Scale): number | null {
  return maximum ? lastStackIndex(minimum.value, maximum.value, increment.value) + 1 : null
}

/** Null when the load is not one of the stack's positions, as marked on its primary scale. */
export function locateStackPosition(
  setup: FixedIncrementLoadSetup,
  markedLoad: LoadValue | null | undefined,
): StackPosition | null {
  const { minimum, maximum, increment, secondaryScale } = setup
  if (!maximum || markedLoad?.unit !== minimum.unit) return null
  const lastIndex = lastStackIndex(minimum.value, maximum.value, increment.value)
  const markingAt = (index: number, scale: Scale) =>
    index === lastIndex && scale.maximum
      ? scale.maximum.value
      : roundTo(scale.minimum.value + index * scale.increment.value, 6)

  const steps = Math.round((markedLoad.value - minimum.value) / increment.value) || 0
  const index = markedLoad.value < maximum.value - tolerance ? steps : lastIndex
  if (index < 0 || Math.abs(markingAt(index, setup) - markedLoad.value) > tolerance) return null
  const scales = secondaryScale ? [setup, secondaryScale] : [setup]
  return { index, markings: scales.map((scale) => ({ value: markingAt(index, scale), unit: scale.minimum.unit })) }
}
