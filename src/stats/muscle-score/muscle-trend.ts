import { formatPercentChange } from '@/domain/units/percent-format'
import { currentLocale } from '@/services/i18n/translate'

/** A smaller change is no trend. */
const steadyPercent = 5

function colourOf(percent: number): string {
  if (Math.abs(percent) <= steadyPercent) return ''
  return percent > 0 ? 'text-positive' : 'text-danger'
}

/** "+12%"; a dash for a muscle that has nothing to compare with. */
export function describeMuscleTrend(percent: number | null): { text: string; colour: string } {
  if (percent === null) return { text: '—', colour: '' }
  const text = formatPercentChange(Math.abs(percent) < 1 ? 0 : percent, currentLocale.value, 0)
  return { text, colour: colourOf(percent) }
}
