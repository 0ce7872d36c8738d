/*
 * Guards the step from outlines to app: the written module must be current, the muscles must have
 * the expected number of polygons, lie within the rendered body and keep clear of one another. The
 * second and third checks work on packedPolygons, so saved redrawings are tested as well, and the
 * third reads the picture files from disk. After a change to an outline, the figure script
 * therefore has to run before these tests.
 */
import { readFileSync } from 'node:fs'
import sharp from 'sharp'
import { expect, test } from 'vitest'
import { figurePictureArea, muscleFigureImages } from '@/widgets/muscles/figure/figure-geometry'
import { figureShapes } from '@/widgets/muscles/figure/figure-shapes'
import { figureSexes, figureSides, packedPolygons, polygonModule } from './figure-files'

test('the built-in polygons are those of the outlines (else: npm run figure)', () => {
  // Redrawings saved by the editor are part of polygonModule, so saving one without writing the
  // module again fails here as well.
  expect(readFileSync('src/widgets/muscles/figure/built-in-polygons.ts', 'utf8')).toBe(polygonModule())
})

// Lists the keys whose count differs from two. Her bryst has 3: one shape across the centre line
// plus a pair. Her back lats have 4, from two pairs.
test.each([
  ['male', { 'front:bryst': 1, 'front:mage': 1, 'back:nakke': 1, 'back:nedreRygg': 1, 'back:ovreRygg': 1 }],
  ['female', { 'front:bryst': 3, 'front:mage': 1, 'back:nakke': 1, 'back:nedreRygg': 1, 'back:lats': 4 }],
] as const)('the %s body has 25 muscle shapes, each a pair but for a few', (sex, unpaired) => {
  const counts = Object.entries(packedPolygons(sex)).map(([maskKey, polygons]) => [maskKey, polygons.length])

  expect(counts).toHaveLength(25)
  expect(Object.fromEntries(counts.filter(([, count]) => count !== 2))).toEqual(unpaired)
})

test.each(figureSexes.flatMap((sex) => figureSides.map((side) => [sex, side] as const)))(
  'every %s muscle lies inside the %s picture of the body',
  async (sex, side) => {
    const area = figurePictureArea(sex, side)
    const file = `public${muscleFigureImages[sex][`${side}Href`].replace('png', 'webp')}`
    // One byte per pixel, row after row, which is why a pixel is found at y * width + x.
    const { data: alpha, info } = await sharp(file).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true })
    // The height sets the scale for both axes, so the picture must have the same proportions as
    // its area.
    const pixel = (units: number) => Math.round((units / area.height) * info.height)

    function isInside(point: string): boolean {
      const [x = 0, y = 0] = point.split(',').map(Number)
      // Tested before the alpha lookup, because an x beyond the edge would otherwise read a pixel
      // from a neighbouring row.
      const isInBounds = x >= 27.1 && x <= 178.4 && y >= 41.8 && y <= 354
      return isInBounds && alpha[pixel(y - area.y) * info.width + pixel(x - area.x)] === 255
    }

    // Collects the offenders instead of stopping at the first, so a failure shows their keys and
    // points. The corners are checked, not the edges between them.
    const faults = Object.entries(packedPolygons(sex))
      .filter(([maskKey]) => maskKey.startsWith(side))
      .flatMap(([maskKey, polygons]) => polygons.map((polygon) => ({ maskKey, points: polygon.split(' ') })))
      .filter(({ points }) => points.length < 5 || points.length > 49 || !points.every(isInside))
    expect(faults).toEqual([])
  },
)

test.each(figureSexes.flatMap((sex) => figureSides.map((side) => [sex, side] as const)))(
  'no %s muscle reaches into another from the %s, so that the app need not tell who owns the overlap',
  async (sex, side) => {
    const paths = figureShapes(sex, side).map(({ path }) => `<path d="${path}"/>`)
    // Four pixels to a unit, and crisp edges so that no half-covered pixels add alpha values of
    // their own.
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="1664" viewBox="0 0 200 416"
      shape-rendering="crispEdges" fill-opacity=".4">${paths.join('')}</svg>`
    const alpha = await sharp(Buffer.from(picture)).extractChannel('alpha').raw().toBuffer()
    // One layer gives 0.4 * 255 = 102. Where two muscles overlap, the alpha would be 1 - 0.6 * 0.6
    // = 0.64, or about 163, and show up as a third value. Each muscle is a single path, so
    // overlaps within it don't count.
    expect([...new Set(alpha)].sort()).toEqual([0, 0.4 * 255])
  },
)

test('a muscle that was redrawn in the editor takes the place of its outline', () => {
  const triangle = [60, 70, 80].map((x) => ({ x, y: 2 * x }))
  // Three cases at once: a polygon that is kept, one of two points that is dropped, and an empty
  // list that leaves the outline in place.
  const redrawn = packedPolygons('male', { 'front:bryst': [triangle, triangle.slice(1)], 'back:lats': [] })
  // Passing an empty map keeps any saved redrawings out of the comparison.
  expect(redrawn).toEqual({ ...packedPolygons('male', {}), 'front:bryst': ['60,120 70,140 80,160'] })
})
