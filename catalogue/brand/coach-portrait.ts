import { iconGroundColours, iconToneColours } from '@/ui/icons/icon-colours'
import { svgDocument } from './brand-drawings'

const { ink, paper, highlight } = iconGroundColours

export const faceColours = { skin: '#fbd9b4', shadedSkin: '#eeb98c', hair: '#7a4a2b', blush: '#f7b494' }
const { skin, shadedSkin, hair, blush } = faceColours

const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`
const patch = (d: string, fill: string) => `<path d="${d}" fill="${fill}" stroke="none"/>`
const line = (d: string, width: number, colour: string = ink) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`

const shoulders = [
  shape('M6 100c0-20 12-29 30-32h24c18 3 30 12 30 32Z', iconToneColours.teal.light),
  line('M22 88v10M74 88v10', 2.2),
]

export const neckAndCollar = [
  shape('M33 69c3 15 27 15 30 0l-6-2H39Z', paper),
  shape('M39 58h18v10c-3 9-15 9-18 0Z', shadedSkin),
]

export const bareHead = [
  shape('M30 36c-8-4-9 11 0 12ZM66 36c8-4 9 11 0 12Z', shadedSkin),
  shape('M29 27h38v20c0 12-8 20-19 20s-19-8-19-20Z', skin),
]

const beardAndHeadband = [
  shape('M29 42c2 6 5 9 9 8 3-2 7-2 10-1 3-1 7-1 10 1 4 1 7-2 9-8v6c0 13-8 21-19 21s-19-8-19-21Z', hair),
  shape('M28 27c-3-10 3-17 11-17 5-5 14-5 19-1 9 0 13 9 10 18Z', hair),
  line('M40 16c3-3 7-4 11-3', 2, '#a36c42'),
  shape('M27.5 23c12-5 29-5 41 0v8c-12-5-29-5-41 0Z', iconToneColours.coral.light),
  line('M32 25.5c10-3 22-3 32 0', 1.8, paper),
]

export const face = [
  line('M36 34.5q3.5-2.2 7-.6M60 34.5q-3.5-2.2-7-.6', 2.4, hair),
  line('M40 39v2.2M56 39v2.2', 3.8),
  patch('M32 44.5a3 2 0 1 0 6 0 3 2 0 1 0-6 0M58 44.5a3 2 0 1 0 6 0 3 2 0 1 0-6 0', blush),
  line('M45.5 45q2.5 2.2 5 0', 1.9),
  shape('M39.5 54c5.5 1.2 11.5 1.2 17 0-1 10-16 10-17 0Z', highlight),
]

export const coachHead = [...bareHead, ...beardAndHeadband, ...face]

/** Tovi. The avatar enlarges the picture from its top edge, so the face stands high. */
export const coachPortrait = svgDocument(
  96,
  96,
  `<g stroke="${ink}" stroke-width="2.6">${[...shoulders, ...neckAndCollar, ...coachHead].join('')}</g>`,
)
