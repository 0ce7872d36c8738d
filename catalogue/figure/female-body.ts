/*
 * Builds the female body by reshaping his outlines, point by point, as a function of height. Trunk
 * and leg points are scaled about the centre line by a width looked up from y, while arm points
 * are scaled evenly and then pushed outwards. Both leave y alone, so her muscles stay level with
 * his. Head, ear and hair bypass the reshaping and are given in their final size. It all runs
 * once, on import.
 */
import { type HalfOutline, half } from './curves'
import { type Body, maleBody, shoulderAndArm, trunkAndLeg } from './male-body'

/** Her width against his, from the shoulders down. */
const widthByHeight = [
  [0, 0.86],
  [108, 0.86],
  [146, 0.78],
  [200, 1.06],
  [232, 1.03],
  [288, 0.93],
  [330, 0.92],
  [402, 0.88],
] as const

/**
 * Eases between the two rows around y, using a half cosine that is flat at both ends, so the
 * body's edge gets no kink where one row hands over to the next. At y 127, halfway between 108 and
 * 146, eased is 0.5 and the width 0.86 - 0.08 * 0.5 = 0.82.
 */
function widthAt(y: number): number {
  // The rows must stay sorted by height, since the first one at or below y on the page ends the
  // pair. At y 0 that is row 0, which has none before it, so the index is raised to 1.
  const index = Math.max(
    1,
    widthByHeight.findIndex(([height]) => height >= y),
  )
  const [top, topWidth] = widthByHeight[index - 1] ?? widthByHeight[0]
  const [bottom, bottomWidth] = widthByHeight[index] ?? widthByHeight[0]
  const eased = (1 - Math.cos((Math.PI * (y - top)) / (bottom - top))) / 2
  return topWidth + (bottomWidth - topWidth) * eased
}

/**
 * A point with x 0 stays at 0, so a shape that closes on the centre line still does after the
 * scaling.
 */
const asTrunk = (outline: HalfOutline): HalfOutline => outline.map(([x, y]) => [x * widthAt(y), y])

/** Slimmer throughout, and held a little further out to clear the hips. */
const asArm = (outline: HalfOutline): HalfOutline =>
  outline.map(([x, y]) => [x * 0.86 + Math.max(0, y - 105) * 0.07, y])

/**
 * These must match the muscle keys exactly. An arm muscle left out would be scaled as trunk and
 * slide off the arm outline, which goes through asArm.
 */
const armMuscles = ['skulder', 'biceps', 'triceps', 'underarmer']

/** Both bodies are drawn on his proportions, so her muscles follow every change to his. */
function reshaped(muscles: Record<string, HalfOutline[]>): Record<string, HalfOutline[]> {
  // The outlines written out below pass through here too, so their coordinates are on his
  // proportions: a bust point at 32,78 ends up at x 32 * 0.86 = 27.52.
  return Object.fromEntries(
    Object.entries(muscles).map(([muscle, outlines]) => [
      muscle,
      outlines.map(armMuscles.includes(muscle) ? asArm : asTrunk),
    ]),
  )
}

/**
 * Takes lats out of the front view only; the back view has its own entry under that key.
 */
const { lats: _hiddenByTheBust, ...sharedFrontMuscles } = maleBody.front.muscles
/**
 * Starts and ends at x 0, so it becomes one closed shape instead of a pair.
 */
const bun = half('0,-0.5 4,0 7,3.5 6.5,8.5 0,11')

/**
 * The arm comes before the trunk because the two lists form a single path that the curve follows
 * in order. In the muscle records his entries are spread first, so that hers win under the same
 * key. The front lines borrow his last three by position, which makes the order of his list matter
 * here.
 */
export const femaleBody: Body = {
  outline: [...asArm(shoulderAndArm), ...asTrunk(trunkAndLeg)],
  head: half('0,8 7.5,9.5 12.3,15.5 13,25 11.3,34 6.5,41.5 2.5,44 0,44.3'),
  ear: half('12,25 14.6,24.5 15,28.5 13.3,32.5 11,32'),
  front: {
    muscles: reshaped({
      ...sharedFrontMuscles,
      bryst: [
        half('0,71.5 6,68.8 17,67.5 28,70.5 32,78 21,77.5 8,80.5 0,85'),
        half('2,89 9,82.5 21,79.5 32.5,81 35.3,93 32.5,106 21,114 8.5,111.5 2.3,101'),
      ],
      mage: [half('0,110 5,113 13,116.5 14.3,128 14.2,143 13,161 9,180 4,190.5 0,192')],
      skraMage: [half('17,117.5 25,115.5 32,111 30,130 25.7,151 26.3,166 20,177 13.5,181 15.4,162 16.6,140')],
    }),
    lines: [
      half('0,111 0,178'),
      half('0,130 7,130 14.3,131.5'),
      half('0,145 7,145.5 14.2,146'),
      half('0,161 7,161.5 13,160'),
      ...maleBody.front.lines.slice(-3),
    ].map(asTrunk),
    hair: [bun, half('0,6.3 8.5,7.8 13.8,14.5 14.2,26 11.8,25.5 7,20.5 2.5,17 0,14')],
  },
  back: {
    muscles: reshaped({
      ...maleBody.back.muscles,
      ovreRygg: [half('1.3,61 5.5,57.8 11,54.8 20,60 29.5,64.5 29.5,71 32.5,80 21,88 11,105 4,118 1.2,117 1,90')],
      lats: [
        half('22,90 33.3,82.5 36.3,91 33,96.5 24,96.5 18.5,97'),
        half('16.5,100 25,98.7 33.8,99.5 33,113 29.8,132 24,150 16,160 9.8,141 6.3,122 11.5,108.5'),
      ],
      triceps: [half('41.5,99 47,105 52.3,104.5 54.5,117 53.6,132 47.9,136 45.2,128 43.1,114')],
      biceps: [half('39,100.5 41.1,112 42.8,125 43.8,135 41.5,128 39.4,115')],
    }),
    lines: maleBody.back.lines.map(asTrunk),
    hair: [half('0,6.3 8.5,7.8 13.8,14.5 14,26 11,34 6,38.8 0,40'), half('0,-0.5 4.5,0.3 7.8,5 7,12 3.5,15 0,15.5')],
  },
}
