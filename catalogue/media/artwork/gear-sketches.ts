/*
 * Holds the flat drawings of equipment as lists of SVG marks in a box of 100 by 100. Symmetrical
 * gear is drawn as its left half and completed by mirrored, and tilted then turns the result about
 * the middle of the box. The marks used more than once are built first and spread into the
 * sketches. The keys of gearSketches matter beyond this module: they name the pictures, and they
 * settle which equipment needs no scene in equipment-pictures.
 */
import { palette } from '../figure/palette'
import { mirrored, oval, rod, type Sketch, shape, shine, slab, stroke, tilted } from './pen'

const { ink, paper, weight, weightRim, pad, steel, darkSteel, band, shirt, shorts, wood } = palette

/**
 * Left end only, as mirrored supplies the right one. The collar covers x 20 to 24, which hides the
 * end of the barbell's thinner middle rod, so that rod has to be drawn before it.
 */
const sleeve = [rod('M1 50h22', 3.4), slab(20, 44, 4, 12, darkSteel, 1)]
/**
 * The plates stand flush, from x 5 to 12 and from 12 to 20, with the larger one next to the
 * collar. Both are centred on the bar at y 50: 37 + 26 / 2 and 30 + 40 / 2.
 */
const loadedEnd = [...sleeve, slab(5, 37, 7, 26, weight, 3), slab(12, 30, 8, 40, weight, 3)]
/**
 * A ring that stands on the height y and reaches 10 above it, so eye(19) spans 9 to 19 and meets a
 * collar whose top is at 19. The arc stops 0.1 short of its start because SVG draws nothing for an
 * arc whose two ends coincide. The wide ink stroke lies under the narrow steel one and shows on
 * both sides as the outline.
 */
const eye = (y: number) => stroke(`M50 ${y}a5 5 0 1 1 .1 0`, 5.6) + stroke(`M50 ${y}a5 5 0 1 1 .1 0`, 2, steel)
/**
 * Thicker than the bars it sits on, and drawn after them so that it covers the steel along its
 * length.
 */
const grip = (d: string) => rod(d, 7, pad)

/**
 * The handle runs from x 30 to 70 and the inner weights reach to 33 and 67, so its ends vanish
 * beneath them. The highlight is inside mirrored as well and therefore appears on both heads.
 */
const dumbbell = [
  rod('M30 50h40', 7),
  mirrored(slab(8, 37, 10, 26, weightRim, 4), slab(17, 29, 16, 42, weight, 5), shine('M23 36v10')),
]

/**
 * The step of 6 equals the height of a plate, so the five lie flush from y 58 down to 88. Change
 * one and the other has to follow.
 */
const pile = [0, 1, 2, 3, 4].map((index) => slab(9, 58 + index * 6, 18, 6, weight))
/**
 * The cable line starts at y 12 and runs 46 down to 58, exactly the top of the pile. The foot
 * comes last and covers the lower edge of the housing at 92. It is one side of the cable station,
 * which mirrors it for the other.
 */
const tower = [slab(5, 8, 26, 84, steel, 3), stroke('M18 12v46', 1.4), ...pile, rod('M2 93h32', 2.5, darkSteel)]

/** What is small enough to be drawn flat, and is told apart by its outline. */
export const gearSketches = {
  barbell: [tilted(-32, rod('M20 50h60', 2.6), mirrored(...loadedEnd))],
  ez_bar: [
    tilted(
      -32,
      rod('M14 50h14l8 -6l9 9h10l9 -9l8 6h14', 2.8),
      mirrored(rod('M0 50h12', 3.4), slab(8, 35, 9, 30, weight, 3)),
    ),
  ],
  hex_bar: [
    tilted(
      -25,
      rod('M37 33v34M63 33v34', 3.4, pad),
      rod('M21 50l17 -21h24l17 21l-17 21h-24z', 3),
      mirrored(rod('M2 50h18', 3.4), slab(8, 31, 9, 38, weight, 3)),
    ),
  ],
  dumbbell: [tilted(-28, ...dumbbell)],
  kettlebell: [
    rod('M33 48c-14 -28 -6 -36 17 -36s31 8 17 36', 7, weightRim),
    shape('M35 91a30 30 0 1 1 30 0z', weight),
    shine('M30 62q2 -12 12 -17'),
  ],
  weight_plate: [
    oval(55, 50, 38, weightRim, 41),
    oval(46, 50, 38, weight, 41),
    oval(46, 50, 28, weightRim, 31),
    oval(46, 50, 11, steel, 12),
    oval(46, 50, 4.5, ink, 5),
    shine('M15 38q5 -16 19 -22'),
  ],
  medicine_ball: [
    oval(50, 50, 39, weight),
    shape('M50 11c-26 18 -26 60 0 78c26 -18 26 -60 0 -78z', shorts),
    stroke('M50 34v32M45 39h10M45 50h10M45 61h10', 2.2, paper),
    shine('M18 44q2 -12 11 -19'),
  ],
  other_free_weight: [
    rod('M34 38c-2 -22 34 -22 32 0', 4, shorts),
    shape('M14 38q36 -9 72 0q13 20 0 42q-36 8 -72 0q-13 -22 0 -42z', weight),
    mirrored(shape('M29 35l9 -1v50l-9 -1z', shorts), stroke('M17 46q-4 13 0 26', 1.5)),
  ],
  resistance_band: [
    tilted(-38, rod('M22 31h56c20 0 20 22 0 20q-28 -7 -56 0c-20 2 -20 -20 0 -20z', 5, shirt)),
    tilted(-18, rod('M22 52q28 6 56 0c20 -2 20 24 0 22h-56c-20 2 -20 -24 0 -22z', 6.5, band)),
  ],
  ab_wheel: [
    tilted(
      -12,
      rod('M50 50h40', 4),
      grip('M74 50h17'),
      oval(56, 50, 18, shorts, 35),
      oval(47, 50, 18, shorts, 35),
      oval(45, 50, 11, weight, 25),
      rod('M44 50h-32', 4),
      grip('M9 50h20'),
    ),
  ],
  dip_belt: [
    shape('M14 24c0 -22 72 -22 72 0l-4 14c-4 -14 -60 -14 -64 0z', wood),
    mirrored(shape('M14 22q4 10 20 14l-2 8q-20 -4 -18 -22z', pad)),
    oval(50, 75, 20, weight),
    oval(50, 75, 5, steel),
    `<g stroke-dasharray="3 4.5">${mirrored(rod('M34 42l15 31', 1.6))}</g>`,
  ],
  cable: [
    rod('M18 9h64', 4),
    mirrored(
      ...tower,
      stroke('M33 24l8 28', 1.5),
      oval(33, 23, 4, darkSteel),
      stroke('M41 51l-5 11h11z'),
      rod('M36 63h11', 2.6, pad),
    ),
  ],
  landmine: [
    slab(4, 84, 34, 7, darkSteel),
    tilted(
      -42,
      rod('M6 50h96', 3),
      rod('M6 50h18', 7, darkSteel),
      slab(70, 44, 4, 12, darkSteel, 1),
      slab(74, 29, 9, 42, weight, 3),
      slab(83, 36, 7, 28, weight, 3),
    ),
    oval(18, 80, 6, steel),
  ],
  assisted_machine: [
    slab(39, 12, 22, 80, steel),
    ...[71, 77, 83].map((y) => slab(42, y, 16, 6, weight)),
    mirrored(
      rod('M24 92v-80M18 93h32', 3),
      rod('M50 11h-28l-10 7', 3),
      rod('M12 18l6 -4', 4, pad),
      rod('M24 40l11 4', 4, pad),
    ),
    slab(33, 56, 34, 9, pad, 4),
  ],
  preacher_bench: [
    rod('M12 91h72M26 90v-24M56 90v-56M56 68l26 -12v-9', 4),
    slab(10, 59, 32, 9, pad, 4),
    shape('M42 22q2 -6 8 -4l27 22q3 4 -1 8t-8 1l-24 -14q-4 -4 -2 -13z', pad),
  ],
  pull_up_bar: [
    mirrored(slab(22, 22, 10, 54, darkSteel), rod('M27 68l7 -28M27 30l7 10', 3)),
    rod('M6 50l12 -10h64l12 10', 4),
    mirrored(rod('M6 50l10 -8', 6, pad)),
  ],
  ski_machine: [
    slab(24, 88, 52, 6, darkSteel),
    rod('M50 86v-74', 7),
    mirrored(stroke('M33 11l-5 26', 1.5), rod('M28 37l-2 12', 4.5, pad), rod('M50 15l-17 -5', 4)),
    slab(42, 32, 16, 13, shorts),
    oval(50, 72, 15, weight),
    oval(50, 72, 5, steel),
  ],
  rope: [
    eye(19),
    mirrored(
      rod('M50 26c-18 0 -22 20 -25 50', 7, pad),
      stroke('M32 36l7 2M27 47l7 1M24 58h7M22 68h8', 1.4),
      oval(24, 82, 9, shorts, 7),
    ),
    slab(42, 19, 16, 14, steel, 3),
  ],
  straight_bar: [
    tilted(-14, eye(46), rod('M10 55h80', 4), mirrored(grip('M9 55h21')), slab(44, 46, 12, 15, darkSteel)),
  ],
  lat_bar: [
    tilted(
      -14,
      eye(40),
      rod('M6 62l17 -16h54l17 16', 3.4),
      mirrored(rod('M6 62l13 -12', 5.5, pad)),
      slab(45, 40, 10, 11, darkSteel),
    ),
  ],
  cable_curl_bar: [
    tilted(
      -14,
      eye(42),
      rod('M7 51h11l10 9l14 -11h16l14 11l10 -9h11', 3.6),
      mirrored(rod('M7 51h10', 5.5, pad)),
      slab(45, 42, 10, 12, darkSteel),
    ),
  ],
  w_grip: [
    eye(28),
    rod('M9 40l20 32l21 -36l21 36l20 -32', 4.4),
    mirrored(grip('M10 42l13 20')),
    slab(44, 28, 12, 12, darkSteel),
  ],
  v_bar: [
    eye(21),
    rod('M20 76l26 -48h8l26 48', 5),
    mirrored(grip('M22 73l13 -25'), rod('M10 74l19 11', 3, shorts)),
    slab(43, 21, 14, 11, darkSteel),
  ],
  d_handle: [
    eye(21),
    rod('M22 78c-2 -28 10 -44 28 -52c18 8 30 24 28 52', 4),
    rod('M26 79h48', 11, pad),
    slab(44, 21, 12, 10, darkSteel),
  ],
  jump_rope: [
    rod('M24 60c-26 -66 60 -62 42 -26c-8 14 -30 6 -20 -8c16 -20 54 -4 30 34', 2, weight),
    mirrored(grip('M25 63l9 25')),
  ],
  battle_rope: [
    rod('M88 30c-14 -2 -14 -14 -24 -14s-10 22 -22 22s-10 -18 -22 -14', 6, weight),
    rod('M88 32c-8 14 -4 40 -18 40s-8 -18 -20 -16s-8 26 -26 22', 6, weight),
    rod('M20 24l-10 5M24 78l-11 -4', 7, shorts),
    oval(88, 31, 7, steel),
  ],
} satisfies Record<string, Sketch>

/**
 * Both strokes of the plus belong to one path, so all of the ink is laid down before the paper
 * colour. As two separate rods, the second one's outline would cut across the first. It stands
 * outside gearSketches, whose entries all become equipment pictures.
 */
export const plusBadge: Sketch = [oval(50, 50, 40, pad), rod('M30 50h40M50 30v40', 8, paper)]
