import { isFiniteNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import { smallestScoreChangePercent } from '@/domain/summary/score-change'
import { formatWholeNumber } from '@/domain/units/number-format'
import { changeDecimals, formatPercentChange, withSign } from '@/domain/units/percent-format'

type MaybeNumber = number | null | undefined

export type ChangeDirection = 'positive' | 'negative' | 'neutral'

export interface SummaryChange {
  label: string
  direction: ChangeDirection
}

const smallestTrendPercent = 0.05

export function directionOf(difference: number): ChangeDirection {
  if (difference === 0) return 'neutral'
  return difference > 0 ? 'positive' : 'negative'
}

/** `amount` is the size of the difference, already written. No difference reads "+0". */
export function signedChange(difference: number, amount: string): SummaryChange {
  return { label: withSign(difference, amount), direction: directionOf(difference) }
}

function percentChange(today: number, previous: number): number {
  return ((today - previous) / previous) * 100
}

/** The change as it reads when its size has been counted up to `counted`, with the decimals that it ends with. */
export function countedChangeText(percent: number, counted: number, locale: string): string {
  return formatPercentChange(percent < 0 ? -counted : counted, locale, changeDecimals(percent))
}

function changeFrom(smallest: number, percent: MaybeNumber, locale: string): SummaryChange | null {
  if (!isFiniteNumber(percent) || Math.abs(percent) < smallest) return null
  return { label: formatPercentChange(percent, locale), direction: directionOf(percent) }
}

export function percentTrend(today: MaybeNumber, previous: MaybeNumber, locale: string): SummaryChange | null {
  if (!isPositiveNumber(today) || !isPositiveNumber(previous)) return null
  return changeFrom(smallestTrendPercent, percentChange(today, previous), locale)
}

/** Without a previous score, the backend's own trend stands in. Sets without RIR have no score to compare. */
export function muscleScoreChange(
  today: number,
  previous: MaybeNumber,
  dayTrend: MaybeNumber,
  locale: string,
): SummaryChange | null {
  if (!isPositiveNumber(today)) return null
  const percent = isPositiveNumber(previous) ? percentChange(today, previous) : dayTrend
  return changeFrom(smallestScoreChangePercent, percent, locale)
}

function wholeNumberDifference(today: MaybeNumber, previous: MaybeNumber): number | null {
  return isFiniteNumber(today) && isFiniteNumber(previous) ? Math.round(today) - Math.round(previous) : null
}

export function countChange(today: number, previous: MaybeNumber, locale: string): SummaryChange | null {
  const difference = wholeNumberDifference(today, previous)
  return difference === null ? null : signedChange(difference, formatWholeNumber(Math.abs(difference), locale))
}
