import { iconGroundColours, iconToneColours } from '@/ui/icons/icon-colours'
import { wordmarkLetters } from './wordmark'

const { ink, paper } = iconGroundColours
const coral = iconToneColours.coral.light
const gold = iconToneColours.amber.light

export function svgDocument(width: number, height: number, content: string): string {
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} stroke-linejoin="round" stroke-linecap="round">${content}</svg>\n`
}

/** A T that is a barbell on a stem, centred in a box of 48. */
function mark(scale = 1, outline = 2.6): string {
  const plate = (x: number) => `<rect x="${x}" y="3.5" width="7" height="22" rx="2.5" fill="${gold}"/>`
  const letter = `<path d="M9 9.5h30v10h-9.5v22a2.5 2.5 0 0 1-2.5 2.5h-6a2.5 2.5 0 0 1-2.5-2.5v-22H9Z" fill="${coral}"/>`
  const place = `translate(24 24.5) scale(${scale}) translate(-24 -24)`
  return `<g transform="${place}" stroke="${ink}" stroke-width="${outline}">${letter}${plate(2.5)}${plate(38.5)}</g>`
}

const tile = `<rect x="1" y="1" width="46" height="46" rx="12" fill="${paper}" stroke="${ink}" stroke-width="2"/>`

/** At 16 px an outline only smears, so the smallest mark has none and lies on whole pixels. */
const microMark = [
  `<rect width="48" height="48" rx="9" fill="${paper}"/>`,
  `<path d="M9 12h30v9h-9v21H18V21H9Z" fill="${coral}"/>`,
  `<path d="M6 6h6v21H6ZM36 6h6v21h-6Z" fill="${ink}"/>`,
].join('')

export const marks = {
  plain: svgDocument(48, 48, mark()),
  backed: svgDocument(48, 48, tile + mark(0.68)),
  small: svgDocument(48, 48, tile + mark(0.76, 3)),
  micro: svgDocument(48, 48, microMark),
  /** Paper to the edges, with the mark inside the circle that a launcher may cut it to. */
  launcher: svgDocument(48, 48, `<rect width="48" height="48" fill="${paper}"/>${mark(0.6)}`),
}

export function lockup(ground: 'dark' | 'light'): string {
  const letters = `<path d="${wordmarkLetters.join('')}" fill="${ground === 'dark' ? paper : ink}"/>`
  return svgDocument(156, 48, `${mark()}<g transform="translate(58 37) scale(.036)">${letters}</g>`)
}
