/*
 * Turns a percentage change into its text, a direction and the text colour class that goes with
 * it.
 */
import { roundTo } from '@/domain/basics/numbers'
import { formatPercentChange } from '@/domain/units/percent-format'
import { currentLocale } from '@/services/i18n/translate'

const colours = { progress: 'text-positive', decline: 'text-danger', neutral: '' }

function directionOf(shownPercent: number): keyof typeof colours {
  if (shownPercent === 0) return 'neutral'
  return shownPercent > 0 ? 'progress' : 'decline'
}

/** How an exercise's strength changed: "+12.3%". What rounds to nothing is no change. */
export function describeProgress(increasePercent: number) {
  // The direction comes from the rounded figure, so that colour and text agree: 0.04 is neutral
  // and not progress.
  const direction = directionOf(roundTo(increasePercent, 1))
  const text = formatPercentChange(increasePercent, currentLocale.value, 1)
  return { text, direction, colour: colours[direction] }
}
