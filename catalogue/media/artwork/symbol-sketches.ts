/*
 * Small symbols built from the shared pen strokes and palette, each a list of markup in painting
 * order, so later pieces cover earlier ones. Most are constants; the diary is a function because
 * its number of ticks varies.
 */
import { palette } from '../figure/palette'
import { gearSketches } from './gear-sketches'
import { oval, patch, rod, type Sketch, shape, shine, slab, stroke, tilted, tones, transformed } from './pen'

const { paper, skin, shirt, weight, pad, steel, wood } = palette

/**
 * The given point is where the short stroke begins; the tip ends 11 to the right and 5 higher.
 */
export const tick = (x: number, y: number) => stroke(`M${x} ${y}l4 4l7 -9`, 3.2, tones.emerald)

/**
 * Ticks fill the three rows from the top: 2 marks the rows at 38 and 55, 0 marks none, and
 * anything above 3 looks like 3.
 */
export function diary(ticks: number): Sketch {
  const rows = [38, 55, 72].map((y, row) => stroke(`M48 ${y}h21`, 3) + (row < ticks ? tick(30, y) : ''))
  return [slab(18, 12, 64, 80, wood, 6), slab(24, 20, 52, 66, paper), slab(37, 7, 26, 16, steel, 4), ...rows]
}

/**
 * `satisfies` checks each entry as a sketch yet keeps the exact names, so a misspelt symbol fails
 * to compile.
 */
export const symbols = {
  flexedArm: [
    shape(
      'M14 54c10 -14 34 -16 44 4c4 -8 4 -16 2 -24c-8 4 -18 2 -19 -6c-1 -10 8 -17 20 -16c8 0 12 4 15 12c8 16 14 36 12 52c-10 14 -50 14 -74 8z',
      skin,
    ),
    stroke('M58 58q3 4 3 8M34 72q12 5 22 1M49 23l3 9M57 21l3 8'),
    shape('M6 50l16 -4c6 12 6 30 0 42l-16 -2z', shirt),
    shine('M33 51q8 -3 14 2'),
  ],
  stopwatch: [
    rod('M50 24v-12M42 11h16M75 31l6 -6', 4),
    oval(50, 57, 35, weight),
    oval(50, 57, 27, paper),
    patch('M50 57v-24a24 24 0 0 1 21 36z', pad),
    stroke('M50 36v21l16 9', 3),
  ],
  tally: [
    slab(10, 18, 80, 64, paper, 8),
    stroke('M28 33v34M42 33v34M56 33v34M70 33v34', 4.5),
    rod('M20 61l59 -22', 3, weight),
  ],
  route: [
    `<g stroke-dasharray="1 8">${stroke('M14 86c40 6 60 -6 30 -16s0 -14 24 -12', 4.5)}</g>`,
    shape('M68 58c-30 -30 -16 -50 0 -50s30 20 0 50z', weight),
    oval(68, 26, 7, paper),
    oval(14, 86, 6, paper),
  ],
  calendar: [
    slab(10, 16, 80, 72, paper, 7),
    shape('M10 36v-13q0 -7 7 -7h66q7 0 7 7v13z', weight),
    rod('M30 10v13M70 10v13', 3),
    ...[0, 1, 2, 3, 4, 5].map((day) =>
      slab(19 + (day % 3) * 23, 44 + Math.floor(day / 3) * 20, 16, 14, day % 2 ? paper : shirt, 3),
    ),
  ],
  magnifier: [
    tilted(-45, rod('M50 72v26', 9, pad)),
    oval(42, 42, 33, steel),
    oval(42, 42, 27, paper),
    transformed('translate(17 17) scale(.5)', ...gearSketches.dumbbell),
  ],
} satisfies Record<string, Sketch>
