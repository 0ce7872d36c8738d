import { roundTo } from '@/domain/basics/numbers'
import { formatNumber } from '@/domain/units/number-format'
import { currentLocale } from '@/services/i18n/translate'

const colours = { progress: 'text-positive', decline: 'text-danger', neutral: '' }

function directionOf(shownPercent: number): keyof typeof colours {
  if (shownPercent === 0) return 'neutral'
  return shownPercent > 0 ? 'progress' : 'decline'
}

/** How an exercise's strength changed: "+12.3", to be followed by "%". What rounds to nothing is no change. */
export function describeProgress(increasePercent: number) {
  const shownPercent = roundTo(increasePercent, 1)
  const direction = directionOf(shownPercent)
  const sign = direction === 'progress' ? '+' : ''
  return { number: sign + formatNumber(shownPercent, currentLocale.value), direction, colour: colours[direction] }
}
