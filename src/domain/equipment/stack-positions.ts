import { roundTo } from '@/domain/basics/numbers'
import type { LoadValue } from '@/domain/units/load-value'
import type { FixedIncrementLoadSetup } from './load-settings'

/** Where the pin of a weight stack sits. */
export interface StackPosition {
  /** Counted from the minimum, from 0. */
  index: number
  /** The marking on the primary scale, then the one on the secondary scale when there is one. */
  markings: LoadValue[]
}

type Scale = Pick<FixedIncrementLoadSetup, 'minimum' | 'maximum' | 'increment'>

/** Null for a range without a maximum, or one whose maximum is not a whole number of steps away. */
export function stackPositionCount(range: Scale): number | null {
  const steps = range.maximum ? wholeStepsTo(range.maximum, range) : null
  return steps !== null && steps >= 1 ? steps + 1 : null
}

/** Null when the load is not one of the stack's positions, as marked on its primary scale. */
export function locateStackPosition(
  setup: FixedIncrementLoadSetup,
  markedLoad: LoadValue | null | undefined,
): StackPosition | null {
  if (markedLoad?.unit !== setup.minimum.unit) return null
  const count = stackPositionCount(setup)
  const index = wholeStepsTo(markedLoad, setup)
  if (count === null || index === null || index < 0 || index >= count) return null

  const scales = setup.secondaryScale ? [setup, setup.secondaryScale] : [setup]
  const markings = scales.map(({ minimum, increment }) => ({
    value: roundTo(minimum.value + index * increment.value, 6),
    unit: minimum.unit,
  }))
  return { index, markings }
}

function wholeStepsTo(load: LoadValue, { minimum, increment }: Scale): number | null {
  const steps = (load.value - minimum.value) / increment.value
  const wholeSteps = Math.round(steps) || 0
  return Math.abs(steps - wholeSteps) < 1e-6 ? wholeSteps : null
}
