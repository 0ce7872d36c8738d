import { roundTo, sumOf } from '@/domain/basics/numbers'

export const noValue = '–'

/** A value as it is set in large type: the number, with small words before and after it. */
export interface HeroFigure {
  lead: string
  figure: string
  unit: string
}

/** "2 × 22.5 kg", "BW +10 kg" and "8–10 reps" each have one number that matters. */
export function heroFigureOf(label: string): HeroFigure {
  const match = /^(.*[×+−]\s?|\D*)(\d(?:[\d.,–\s]*\d)?)(.*)$/.exec(label)
  if (!match) return { lead: '', figure: label, unit: '' }
  const [, lead = '', figure = '', unit = ''] = match
  return { lead: lead.trim(), figure, unit: unit.trim() }
}

const emWidths = { digit: 0.5, mark: 0.26, letter: 0.62, smallLetter: 0.19, air: 0.15 }

function characterWidth(character: string): number {
  if (/[\d–]/.test(character)) return emWidths.digit
  return /[.,:\s-]/.test(character) ? emWidths.mark : emWidths.letter
}

/** About how wide the value is, in em, so that it can fill its card without being measured. */
export function heroWidthEm({ lead, figure, unit }: HeroFigure): number {
  const large = sumOf([...figure], characterWidth)
  return roundTo(large + (lead.length + unit.length) * emWidths.smallLetter + emWidths.air, 2)
}
