import { clamp } from '../../basics/numbers'

export const scoreRampStartColor = '#f7d7a8'
export const scoreRampEndColor = '#c75b24'

export interface RgbColor {
  r: number
  g: number
  b: number
}

interface HslColor {
  hue: number
  saturation: number
  lightness: number
}

/** Six hexadecimal digits with or without "#"; anything else is black. */
export function parseHexColor(color: string | null | undefined): RgbColor {
  const digits = /^#?([\da-f]{6})$/i.exec(color ?? '')?.[1]
  const value = digits ? Number.parseInt(digits, 16) : 0
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 }
}

function toHsl({ r, g, b }: RgbColor): HslColor {
  const highest = Math.max(r, g, b)
  const lowest = Math.min(r, g, b)
  const chroma = highest - lowest
  const lightness = (highest + lowest) / 510
  if (chroma === 0) return { hue: 0, saturation: 0, lightness }
  let sixths = (r - g) / chroma + 4
  if (highest === r) sixths = (g - b) / chroma + 6
  else if (highest === g) sixths = (b - r) / chroma + 2
  return { hue: (sixths % 6) * 60, saturation: chroma / 255 / (1 - Math.abs(2 * lightness - 1)), lightness }
}

function toHex({ hue, saturation, lightness }: HslColor): string {
  const reach = saturation * Math.min(lightness, 1 - lightness)
  const channel = (twelfths: number) => {
    const position = (twelfths + hue / 30) % 12
    const level = lightness - reach * clamp(Math.min(position - 3, 9 - position), -1, 1)
    return Math.round(level * 255)
      .toString(16)
      .padStart(2, '0')
  }
  return `#${channel(0)}${channel(8)}${channel(4)}`
}

/** The colour of a score from 0 to 100, as "#rrggbb". The hue takes the short way round the colour circle. */
export function scoreRampColor(
  score: number | null | undefined,
  startColor = scoreRampStartColor,
  endColor = scoreRampEndColor,
  exponent = 1.15,
): string {
  const position = clamp((score || 0) / 100, 0, 1) ** exponent
  const start = toHsl(parseHexColor(startColor))
  const end = toHsl(parseHexColor(endColor))
  let turn = end.hue - start.hue
  if (Math.abs(turn) > 180) turn -= Math.sign(turn) * 360
  return toHex({
    hue: (start.hue + turn * position + 360) % 360,
    saturation: start.saturation + (end.saturation - start.saturation) * position,
    lightness: start.lightness + (end.lightness - start.lightness) * position,
  })
}
