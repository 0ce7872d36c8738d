/*
 * Turns the body outlines into two products: an SVG picture for a sex and side, and the source
 * text of the module that holds the muscle polygons. For the latter, packedPolygons gathers the
 * outlines, lets saved redrawings replace them, and hands strings of points to entryLines, which
 * shortens them to steps or to a mirror line. Both products start from the same bodies, so picture
 * and polygons agree as long as they are written together.
 */
import { existsSync, readFileSync } from 'node:fs'
import type { MuscleMaskMap, MuscleMaskReference } from '@/domain/api/account-wire'
import {
  type FigureSex,
  type FigureSide,
  figurePictureArea,
  muscleFigureImages,
} from '@/widgets/muscles/figure/figure-geometry'
import { drawablePolygons } from '@/widgets/muscles/figure/muscle-polygons'
import { type HalfOutline, linesOf, type Point, polygonsOf, shapesOf } from './curves'
import { femaleBody } from './female-body'
import { maleBody } from './male-body'

/**
 * The order here is the order of the entries in the written module, so swapping the names changes
 * its text.
 */
export const figureSexes = ['male', 'female'] as const
export const figureSides = ['front', 'back'] as const

const bodies = { male: maleBody, female: femaleBody }
/**
 * Counts the whole line, including the four spaces of indent and the closing comma.
 */
const formatterLineWidth = 120
const colors = { ink: '#172016', paper: '#fff2d9', hair: '#d9bf8f' }

/**
 * Joining turns each inner pair into "x,y" by itself, so [[60,120],[70,140]] becomes "60,120
 * 70,140". SVG accepts that form, and tenthsOf splits it again.
 */
const pointsText = (points: readonly Point[]) => points.join(' ')
const closed = (outline: HalfOutline) =>
  shapesOf(outline)
    .map((shape) => `<polygon points="${pointsText(shape)}"/>`)
    .join('')
/**
 * A line that lies wholly on the centre line comes back once, others come back as a left and a
 * right one.
 */
const open = (outline: HalfOutline) =>
  linesOf(outline)
    .map((line) => `<polyline points="${pointsText(line)}"/>`)
    .join('')

/** The bare body as SVG: paper with an ink outline, its muscles faintly traced. */
export function figurePicture(sex: FigureSex, side: FigureSide): string {
  // The outline, head and ear are shared by both sides; muscles, lines and hair come from the
  // chosen one.
  const { outline, head, ear, [side]: view } = bodies[sex]
  const { x, y, width, height } = figurePictureArea(sex, side)
  const { sourceWidth, sourceHeight } = muscleFigureImages[sex]
  const silhouette = [outline, ear, head].map(closed).join('')
  const hair = view.hair.map(closed).join('')
  // The order of the layers matters. The ink goes down first for all parts, with a stroke of 4.4
  // that reaches 2.2 units beyond the edge; the paper then covers the inside, including the seams
  // where arm, ear and head overlap the body. That leaves one contour around the whole. The front
  // gets the head's edge drawn again, since the paper hid it, and the hair comes last to lie on
  // top.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${sourceWidth}" height="${sourceHeight}"
    viewBox="${x} ${y} ${width} ${height}" stroke-linejoin="round" stroke-linecap="round">
    <g fill="${colors.ink}" stroke="${colors.ink}" stroke-width="4.4">${silhouette}${hair}</g>
    <g fill="${colors.paper}">${silhouette}</g>
    <g fill="none" stroke="${colors.ink}" stroke-width=".8" opacity=".3">${Object.values(view.muscles).flat().map(closed).join('')}</g>
    <g fill="none" stroke="${colors.ink}" stroke-width=".9" opacity=".45">${view.lines.map(open).join('')}</g>
    <g fill="none" stroke="${colors.ink}" stroke-width="1.1">${side === 'front' ? closed(head) : ''}</g>
    <g fill="${colors.hair}" stroke="${colors.ink}" stroke-width="1.1">${hair}</g>
  </svg>`
}

/** What the owner has redrawn in the app's own editor, under `npm run dev`. */
const savedPolygonsFile = 'catalogue/figure/saved-polygons.json'

/**
 * The path is relative to the working directory. A missing file means nothing was redrawn, while
 * one that isn't valid JSON throws.
 */
function savedPolygons(): Partial<MuscleMaskReference> {
  return existsSync(savedPolygonsFile) ? JSON.parse(readFileSync(savedPolygonsFile, 'utf8')) : {}
}

/** One body's polygons by mask key, each as "x,y x,y …". Redrawn ones take the place of the outlines. */
export function packedPolygons(sex: FigureSex, redrawn: MuscleMaskMap = savedPolygons()[sex] ?? {}) {
  // An outline off the centre line yields its left polygon and then its right one, next to each
  // other. mirrorLineOf relies on that order.
  const outlined = figureSides.flatMap((side) =>
    Object.entries(bodies[sex][side].muscles).map(([muscle, outlines]): [string, string[]] => [
      `${side}:${muscle}`,
      outlines.flatMap(polygonsOf).map(pointsText),
    ]),
  )
  // Redrawn points are objects and become pairs here. A key with no drawable polygon left is
  // dropped, so an empty list brings the outline back instead of erasing the muscle.
  const drawn = Object.entries(redrawn)
    .map(([maskKey, polygons]): [string, string[]] => [
      maskKey,
      drawablePolygons(polygons).map((polygon) => pointsText(polygon.map(({ x, y }) => [x, y]))),
    ])
    .filter(([, polygons]) => polygons.length > 0)
  // The later entry wins under a repeated key but keeps the place of the first, so redrawing a
  // muscle doesn't reorder the module.
  return Object.fromEntries([...outlined, ...drawn])
}

/**
 * Gives one flat list, x and y in turn. Rounding removes floating-point noise, so that the steps
 * are whole numbers and mirrored values can be compared exactly.
 */
const tenthsOf = (polygon: string) => polygon.split(/[ ,]/).map((coordinate) => Math.round(Number(coordinate) * 10))

/** Each point as its step from the one before, in tenths: small numbers that repeat, and so compress well. */
function asSteps(polygon: string): string {
  const tenths = tenthsOf(polygon)
  // Two places back is the same axis of the previous point. The first point has none and is
  // written as it stands: "60,120 70,140 80,160" becomes "600 1200 100 200 100 200".
  return tenths.map((value, index) => value - (tenths[index - 2] ?? 0)).join(' ')
}

/** The x, in tenths, about which the polygon mirrors the other one exactly; null when it doesn't. */
function mirrorLineOf(polygon: string, other = ''): number | null {
  // The first x of both polygons fixes the line, and then the rest must agree with it point for
  // point, in the same order. With first x values of 92.5 and 112.5 the line is (925 + 1125) / 2 =
  // 1025.
  const tenths = tenthsOf(polygon)
  const otherTenths = tenthsOf(other)
  const line = ((tenths[0] ?? 0) + (otherTenths[0] ?? 0)) / 2
  const mirrored = otherTenths.map((value, index) => (index % 2 ? value : 2 * line - value))
  return mirrored.join() === tenths.join() ? line : null
}

/**
 * The nullish fallback matters: a mirror line of 0 is a valid number and must not be taken for a
 * missing one.
 */
function entryLines([maskKey, polygons]: [string, string[]]): string[] {
  const items = polygons.map((polygon, index) => mirrorLineOf(polygon, polygons[index - 1]) ?? `'${asSteps(polygon)}'`)
  const oneLine = `    '${maskKey}': [${items.join(', ')}],`
  if (oneLine.length <= formatterLineWidth) return [oneLine]
  return [`    '${maskKey}': [`, ...items.map((item) => `      ${item},`), '    ],']
}

/** The source of the app's built-in polygons, laid out as the formatter would. */
export function polygonModule(): string {
  // The empty string at the end gives the text its final newline. The test compares the module
  // character by character, so spacing counts too.
  return [
    '// Written by `npm run figure` from the outlines in catalogue/figure. Change those, not this file.',
    '',
    '/**',
    ' * The polygons of each mask key, each as "x y x y …": steps from point to point, in tenths of a figure unit.',
    ' * A number stands for the polygon before it, mirrored about that x.',
    ' */',
    "export const builtInMusclePolygons: Record<'male' | 'female', Record<string, (string | number)[]>> = {",
    ...figureSexes.flatMap((sex) => [
      `  ${sex}: {`,
      ...Object.entries(packedPolygons(sex)).flatMap(entryLines),
      '  },',
    ]),
    '}',
    '',
  ].join('\n')
}
