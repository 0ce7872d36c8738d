import { stroke, transformed } from '../artwork/pen'

/** Drawn between 20 and 58 about the middle of a sketch's box. */
export const digits = [
  'M50 20c-17 0 -17 38 0 38s17 -38 0 -38',
  'M43 27l9 -7v38',
  'M39 29c2 -13 24 -12 22 2c-1 9 -14 16 -22 27h23',
  'M40 25c8 -12 30 2 9 13c24 4 8 30 -10 16',
  'M55 58v-38l-18 26h26',
  'M61 20h-19l-2 16c11 -6 22 -1 22 10c0 13 -15 15 -23 8',
]

/** A whole number of these digits, centred on `x`. */
export function numeral(value: number, x: number, top: number, height: number): string {
  const scale = height / 38
  const text = [...String(value)]
  return text
    .map((digit, index) => {
      const middle = x + (index - (text.length - 1) / 2) * 33 * scale
      const place = `translate(${middle - 50 * scale} ${top - 20 * scale}) scale(${scale})`
      return transformed(place, stroke(digits[Number(digit)] ?? '', 7))
    })
    .join('')
}
