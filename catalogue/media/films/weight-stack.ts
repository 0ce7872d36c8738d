import { oval, rod, type Sketch, slab, stroke } from '../artwork/pen'
import { palette } from '../figure/palette'
import { ball, block, lifted, line, type Part, pad } from '../figure/shapes'
import { numeral } from './numerals'

/** What the plates of a stack are marked with, from the top. */
const stackWeights = [10, 20, 30, 40, 50]

/** The tower of a machine. Its plates down to the pin are lifted by `rise`. */
export function workingStack(x: number, height: number, pinned: number, rise: number): Part[] {
  const heightOf = (index: number) => 10 + (stackWeights.length - 1 - index) * 7.6 + (index <= pinned ? rise : 0)
  const plates = stackWeights.map((_, index) =>
    pad([x - 7, heightOf(index)], [x + 7, heightOf(index)], 20, palette.weight, 3),
  )
  const parts = [
    block([x - 12, 0, -12], [x + 12, height, 12], palette.steel),
    ...line([x, height - 8, 12], [x, heightOf(0), 12], 0.3, 1),
    ...plates,
    ball([x, heightOf(pinned), 14], 2.2, palette.pad),
  ]
  return lifted(-120, parts).map((part) => ({ ...part, anchors: [[x, 0, 0]] }))
}

/** The same plates, near enough to read. Between two of them the pin is pulled out. */
export function stackCloseUp(pin: number, rise: number): Sketch {
  const pinned = Math.round(pin)
  const topOf = (index: number) => 62 + index * 18 - (index <= pinned ? rise : 0)
  const plates = stackWeights.map(
    (weight, index) => slab(10, topOf(index), 62, 16, palette.weight, 3) + numeral(weight, 41, topOf(index) + 3, 10),
  )
  const pulled = 24 * Math.abs(pin - pinned)
  const pinHeight = 70 + pin * 18 - rise
  return [
    slab(0, 4, 82, 152, palette.steel, 6),
    stroke(`M41 8V${topOf(0)}`, 3),
    ...plates,
    rod(`M${72 + pulled} ${pinHeight}h14`, 3, palette.pad),
    oval(88 + pulled, pinHeight, 6, palette.pad),
  ]
}
