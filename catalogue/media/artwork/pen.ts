import { iconToneColours } from '@/ui/icons/icon-colours'
import { palette } from '../figure/palette'

/** The marks of a flat drawing, back to front, in a box of 100 by 100. */
export type Sketch = readonly string[]

export const tones = {
  sky: iconToneColours.sky.light,
  amber: iconToneColours.amber.light,
  violet: iconToneColours.violet.light,
  coral: iconToneColours.coral.light,
  teal: iconToneColours.teal.light,
  rose: iconToneColours.rose.light,
  emerald: iconToneColours.emerald.light,
}

const inkWidth = 2

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`
/** Colour without an outline. */
export const patch = (d: string, fill: string) => `<path d="${d}" fill="${fill}" stroke="none"/>`
export const stroke = (d: string, width = inkWidth, colour: string = palette.ink) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`
/** A thick line with an outline. */
export const rod = (d: string, width: number, fill: string = palette.steel) =>
  stroke(d, width + 2 * inkWidth) + stroke(d, width, fill)
export const slab = (x: number, y: number, width: number, height: number, fill: string, radius = 2) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
export const oval = (x: number, y: number, radius: number, fill: string, upright = radius) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${upright}" fill="${fill}"/>`
export const shine = (d: string) => stroke(d, 2.6, '#ffffffb0')

export const transformed = (transform: string, ...marks: Sketch) => `<g transform="${transform}">${marks.join('')}</g>`
export const tilted = (degrees: number, ...marks: Sketch) => transformed(`rotate(${degrees} 50 50)`, ...marks)
/** The marks, and their mirror image about the box's middle. */
export const mirrored = (...marks: Sketch) => marks.join('') + transformed('matrix(-1 0 0 1 100 0)', ...marks)

/** Inks a sketch into the square of this size whose top left corner is given. */
export function sketchAt(sketch: Sketch, x: number, y: number, size: number): string {
  const pen = `stroke="${palette.ink}" stroke-width="${inkWidth}" stroke-linejoin="round" stroke-linecap="round"`
  return `<g transform="translate(${x} ${y}) scale(${size / 100})" ${pen}>${sketch.join('')}</g>`
}

export function sheet(width: number, height: number, ...layers: string[]): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${layers.join('')}</svg>`
}

/** A sketch alone on clear ground. */
export const sticker = (sketch: Sketch, size: number) =>
  sheet(size, size, sketchAt(sketch, size * 0.05, size * 0.05, size * 0.9))

/** Printed colour with a screen of dots. */
export function dottedGround(colour: string, pitch = 24): string {
  const dot = `<circle cx="${pitch / 2}" cy="${pitch / 2}" r="${pitch / 7}" fill="${palette.ink}" opacity=".13"/>`
  return `<pattern id="dots" width="${pitch}" height="${pitch}" patternUnits="userSpaceOnUse">${dot}</pattern>
    <rect width="100%" height="100%" fill="${colour}"/><rect width="100%" height="100%" fill="url(#dots)"/>`
}

/** From this height down to the sheet's lower edge. */
export const floorFrom = (y: number) =>
  `<rect x="-9" y="${y}" width="110%" height="100%" fill="${palette.paper}" stroke="${palette.ink}" stroke-width="4"/>`
