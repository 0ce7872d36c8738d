/*
 * Draws each object in the domain's list of weight comparisons as a small flat picture with a
 * paper-coloured rim. A sketch is a list of SVG marks in a box of 100 by 100, which cutOut scales
 * and surrounds with the rim. comparisonPictures walks the domain's list, looks each sketch up by
 * its key and hands the finished SVG to svgPicture, under the path that the domain gives for that
 * key.
 */
import {
  type ComparisonObjectKey,
  comparisonImagePath,
  workoutComparisonObjects,
} from '@/domain/sets/volume/weight-comparison'
import { palette } from '../figure/palette'
import { type MediaSource, svgPicture } from '../media-source'
import { oval, patch, rod, type Sketch, shape, sheet, sketchAt, slab, stroke, tones } from './pen'

const { ink, paper, steel, darkSteel, shorts, hair, wood } = palette
const { sky, amber, violet, coral, teal, rose, emerald } = tones
const brown = '#b9794a'

/**
 * The hub is 42% of the wheel's radius, so a radius of 11 gets a hub of 4.62. It has to come
 * second, or the dark disc would cover it.
 */
const wheel = (x: number, y: number, radius: number, hub: string = steel) =>
  oval(x, y, radius, shorts) + oval(x, y, radius * 0.42, hub)
/**
 * The outline that sketchAt sets on the whole group counts here too: it is 2 wide and half of it
 * falls outside the edge, so the dot looks 1.9 in radius rather than 0.9. The plane uses the same
 * dot for its windows.
 */
const eye = (x: number, y: number) => oval(x, y, 0.9, ink)

/**
 * The Record type makes the compiler ask for a sketch whenever the domain gains a key. Within a
 * sketch the order is the depth, since later marks paint over earlier ones: the car's body comes
 * first, then its windows, and the wheels last. Coordinates run from the top left corner with y
 * downwards.
 */
const sketches: Record<ComparisonObjectKey, Sketch> = {
  moped: [
    wheel(25, 74, 11),
    wheel(80, 74, 11),
    rod('M80 72l-9 -46h-10', 3),
    shape(
      'M8 70c0 -16 8 -22 20 -22h18c-2 14 2 17 10 17c10 0 12 -14 10 -29l9 -2l5 24c-10 4 -12 10 -14 16h-26l-2 -4z',
      teal,
    ),
    shape('M68 70c2 -15 22 -16 25 -1z', teal),
    slab(15, 40, 33, 8, hair, 4),
    oval(77, 28, 4, amber, 5),
  ],
  piano: [
    slab(14, 20, 72, 60, brown),
    slab(10, 15, 80, 7, hair),
    slab(38, 28, 24, 17, paper, 1),
    stroke('M43 34h14M43 39h14', 1.2),
    slab(11, 60, 7, 26, hair),
    slab(82, 60, 7, 26, hair),
    slab(7, 49, 86, 14, '#fff'),
    stroke('M17 50v6M25 50v6M39 50v6M47 50v6M55 50v6M69 50v6M77 50v6', 3.2),
    rod('M44 79v3M56 79v3', 2.5, amber),
  ],
  horse: [
    shape('M22 42c-14 -2 -16 14 -15 28c9 -4 10 -14 15 -20z', hair),
    rod('M33 58l3 13l-2 13M58 58v26', 4, hair),
    shape('M74 14c-14 0 -20 14 -24 26l12 2z', hair),
    shape(
      'M20 48c0 -9 8 -11 16 -10l18 1c6 -8 10 -18 18 -21l2 -8l5 8l15 16c1 6 -6 9 -10 6l-8 -4c-2 8 -4 16 -7 22l-1 28h-7l-2 -24q-14 3 -25 -2l-8 12l1 14h-7l-2 -16l4 -10q-2 -6 -2 -12z',
      brown,
    ),
    eye(79, 26),
  ],
  ox: [
    stroke('M13 42q-8 8 -6 24', 3),
    rod('M31 66v15M54 66v15', 6, hair),
    shape('M12 46c0 -10 8 -12 20 -11c14 0 20 -10 32 -6l12 10v18l-7 11v17h-10l-1 -15q-16 3 -31 -2l-4 17h-10z', brown),
    shape('M70 37c-12 -2 -14 -12 -10 -20c2 8 6 11 14 12zM86 37c12 -2 13 -12 9 -20c-2 8 -6 11 -13 12z', paper),
    shape('M66 36q12 -12 24 0l-3 22h-18z', hair),
    oval(78, 58, 11, wood, 7),
    oval(72, 43, 2.6, paper),
    oval(84, 43, 2.6, paper),
    eye(74, 58),
    eye(82, 58),
  ],
  car: [
    shape('M5 68v-12q0 -6 10 -8l11 -16q2 -3 6 -3h26q4 0 7 4l11 14q19 2 19 12v9z', coral),
    shape('M23 48l8 -13h12v13zM49 35h10l10 13h-20z', sky),
    oval(90, 56, 3, amber),
    wheel(26, 69, 10),
    wheel(74, 69, 10),
  ],
  hippo: [
    stroke('M9 48l-5 9', 3),
    shape('M8 52c0 -28 44 -28 58 -16l2 30l-3 16h-13l-1 -9h-20l-2 9h-14c-2 -10 -7 -18 -7 -30z', violet),
    oval(62, 28, 4, rose, 5),
    shape('M56 44c0 -18 20 -20 24 -4c14 -4 18 6 16 16c-2 14 -18 14 -28 9c-8 -3 -12 -11 -12 -21z', violet),
    stroke('M72 56q10 6 22 3'),
    shape('M83 60v5h4v-5', paper),
    eye(71, 39),
    eye(89, 46),
  ],
  rhino: [
    stroke('M9 46l-5 13', 3),
    shape(
      'M8 50c0 -22 18 -20 30 -18c10 -6 22 -4 28 4l-2 32l-2 14h-12l-1 -11h-20l-2 11h-13c-2 -10 -6 -18 -6 -32z',
      steel,
    ),
    shape('M83 52c6 -6 9 -14 9 -25c7 10 6 22 1 31zM74 45l6 -10l3 15z', paper),
    shape('M58 38l-1 -15l9 11c10 6 18 14 27 20c4 10 -2 15 -12 14c-16 -2 -28 -10 -23 -30z', steel),
    stroke('M45 38q-5 14 0 26M84 63h8', 1.5),
    eye(72, 51),
  ],
  truck: [
    slab(6, 62, 86, 8, darkSteel),
    slab(5, 24, 56, 40, paper, 3),
    patch('M6 44h54v8h-54z', coral),
    shape('M63 68v-33h16q3 0 5 4l6 12q5 1 5 6v11z', sky),
    shape('M69 41h9l5 11h-14z', paper),
    wheel(24, 71, 9),
    wheel(77, 71, 9),
  ],
  elephant: [
    stroke('M9 42l-5 18', 3),
    shape(
      'M8 46c0 -26 30 -28 48 -22c12 -12 32 -6 33 14c0 12 -2 26 2 32l5 -2l1 8c-14 6 -18 -8 -19 -22l-12 4l-1 27h-14l-1 -17h-20l-2 17h-15c0 -14 -5 -24 -5 -39z',
      steel,
    ),
    shape('M66 26c-26 -12 -28 26 -8 32c8 -2 12 -20 8 -32z', darkSteel),
    shape('M76 50q8 8 21 3q-8 13 -24 3z', paper),
    eye(78, 36),
  ],
  tractor: [
    rod('M76 46v-18', 3, darkSteel),
    shape('M20 52l3 -32h27l5 25h33q5 0 5 6v17h-60z', emerald),
    shape('M28 26h17l4 19h-23z', sky),
    slab(18, 15, 37, 6, amber),
    stroke('M78 51v8M84 51v8'),
    wheel(28, 65, 21, amber),
    wheel(80, 74, 12, amber),
  ],
  bus: [
    shape('M4 69v-35q0 -6 6 -6h76q7 0 8 8l2 16v17z', amber),
    ...[9, 25, 41, 57].map((x) => slab(x, 35, 12, 14, sky)),
    shape('M75 35h13l2 18h-15z', sky),
    stroke('M5 56h64'),
    wheel(23, 70, 8),
    wheel(76, 70, 8),
  ],
  semi: [
    slab(4, 61, 90, 6, darkSteel),
    slab(3, 31, 64, 30, paper),
    patch('M4 43h62v7h-62z', teal),
    rod('M71 56v-28', 2),
    shape('M73 66v-30h11l4 13l9 2v15z', coral),
    shape('M77 41h4l3 9h-7z', sky),
    ...[12, 26, 64, 87].map((x) => wheel(x, 68, 6.5)),
  ],
  whale: [
    rod('M70 32v-10q-2 -8 -10 -5M70 22q2 -8 10 -5', 2.4, sky),
    shape(
      'M96 60c0 -34 -42 -28 -56 -12c-8 8 -18 8 -19 -4c8 -2 11 -8 11 -15q-9 1 -14 7q-6 -6 -15 -5c1 8 4 12 10 14c0 44 83 46 83 15z',
      '#5aa6d6',
    ),
    shape('M95 64c-6 16 -36 18 -52 13c14 -2 20 -14 52 -13z', paper),
    shape('M56 66q-2 14 -14 18q-2 -10 3 -18', '#5aa6d6'),
    eye(75, 54),
  ],
  plane: [
    shape('M46 46l-8 -20h8l18 20z', coral),
    shape('M8 48l-4 -23h9l15 21z', coral),
    shape('M5 47l70 -3c12 0 20 6 22 11c-2 6 -12 7 -22 7h-42c-12 0 -22 -6 -28 -15z', paper),
    shape('M82 46l9 5h-10z', sky),
    ...[32, 40, 48, 56, 64, 72].map((x) => eye(x, 51)),
    slab(50, 65, 15, 8, steel, 4),
    shape('M42 57h20l-24 25h-10z', coral),
  ],
}

const size = 192

/** A rim of paper keeps the ink visible on a dark card. */
function cutOut(sketch: Sketch): string {
  // The blur spreads the drawing's outline softly, and the slope of 12 makes everything above a
  // twelfth of full opacity solid, which turns the haze into a nearly hard edge almost three
  // pixels out. The flood of paper colour is then cut to that wider form. The filter's result is
  // this paper form alone, without the drawing itself.
  const rim = `<filter id="rim"><feGaussianBlur in="SourceAlpha" stdDeviation="2"/>
    <feComponentTransfer result="wider"><feFuncA type="linear" slope="12"/></feComponentTransfer>
    <feFlood flood-color="${paper}"/><feComposite in2="wider" operator="in"/></filter>`
  // The margin of 4 on each side leaves room for the rim. The sketch gets 184 pixels, so its
  // middle at 50 lands on 4 + 50 * 1.84 = 96, the middle of the sheet.
  const drawing = sketchAt(sketch, 4, 4, size - 8)
  // The drawing goes in twice: the first copy is replaced by its paper form through the filter,
  // and the second lies on top in its own colours.
  return sheet(size, size, rim, `<g filter="url(#rim)">${drawing}</g>`, drawing)
}

export function comparisonPictures(): MediaSource[] {
  // The domain's list decides which pictures are made and in what order, so a sketch alone
  // produces nothing until its key is on that list.
  return workoutComparisonObjects.map(({ key }) => svgPicture(comparisonImagePath(key), cutOut(sketches[key])))
}
