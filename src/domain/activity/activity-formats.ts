/*
 * Writes activity quantities as text and judges the change between two of them. activityFormats
 * binds the number, distance and duration writers to one wording, so that callers can pass them on
 * as plain functions. formatDifference takes such a writer and compares two amounts as the reader
 * would see them; paceChange builds on it with the direction reversed. formatPercentTrend stands
 * apart and works on the ratio instead of the difference.
 */
import type { Wording } from '@/locales/message-types'
import { roundTo } from '../basics/numbers'
import { amountWord, repetitionsText } from '../naming/counted-words'
import { formatLiftedWeight } from '../sets/volume/lifted-volume'
import { formatDuration, formatDurationSeconds } from '../time/duration-format'
import { formatNumber } from '../units/number-format'
import { formatPercent, withSign } from '../units/percent-format'
import type { ActivityChange } from './activity-types'

export const noFigure = '—'

export function formatActivityNumber(value: number, locale: string, maximumFractionDigits = 1): string {
  return formatNumber(value, locale, { maximumFractionDigits })
}

/** Metric, whatever the user's weight unit. */
export function formatActivityDistance(meters: number, locale: string): string {
  // 1250 becomes "1.25 km" and 850 becomes "850 m" in English. The choice of unit looks at the
  // unrounded metres, so 999.96 is still written in metres, as "1,000 m".
  return meters >= 1000
    ? `${formatActivityNumber(meters / 1000, locale, 2)} km`
    : `${formatActivityNumber(meters, locale)} m`
}

function formatLoadDistance(kgMeters: number, locale: string): string {
  return `${formatActivityNumber(kgMeters, locale)} kg·m`
}

/**
 * The distance must be above zero, as it is the divisor. 290 seconds over 900 metres give 322.2
 * and are written as 322 seconds per kilometre.
 */
export function formatPacePerKm(seconds: number, meters: number): string {
  return `${formatDurationSeconds(Math.max(0, Math.round((seconds * 1000) / meters)))}/km`
}

export function formatVolumeKg(kg: number, wording: Wording): string {
  const { value, unit } = formatLiftedWeight(kg, wording.locale)
  // The word for tonnes depends on the amount, so amountWord receives the figure in tonnes: 2500
  // kg are passed as 2.5.
  return `${value} ${unit === 'tonnes' ? amountWord('day.sessionTonnesUnit', kg / 1000, wording) : unit}`
}

/** How each quantity is written in one language. */
export function activityFormats(wording: Wording) {
  const { locale, translate } = wording
  return {
    count: (value: number) => formatActivityNumber(value, locale),
    distance: (meters: number) => formatActivityDistance(meters, locale),
    // Stays in metres at any length and drops decimals, unlike `distance`, which changes to
    // kilometres from 1000 on.
    wholeMeters: (meters: number) => `${formatActivityNumber(meters, locale, 0)} m`,
    loadDistance: (kgMeters: number) => formatLoadDistance(kgMeters, locale),
    duration: (seconds: number) => formatDuration(seconds, locale),
    repetitions: (count: number) => repetitionsText(formatActivityNumber(count, locale), wording),
    repetitionsPerSecond: (rate: number) =>
      `${formatActivityNumber(rate, locale, 2)} ${translate('drill.repetitionsShort')}/s`,
  }
}

export type ActivityFormats = ReturnType<typeof activityFormats>

/**
 * The signed difference; `better` says which way is good. One that would be written as zero is no difference.
 * Null when either side is unknown.
 */
export function formatDifference(
  current: number | null,
  previous: number | null,
  format: (amount: number) => string,
  better: 'higher' | 'lower' | 'neutral' = 'higher',
): ActivityChange | null {
  // The finite check also turns away NaN and infinite amounts, which would otherwise end up in a
  // label.
  if (current === null || previous === null || !Number.isFinite(current - previous)) return null
  const difference = current - previous
  const amount = format(Math.abs(difference))
  // Compared as text, so the writer's own rounding decides. With `count`, 12.04 against 12 is
  // written "0" and is therefore neutral and without a sign.
  if (amount === format(0)) return { label: amount, tone: 'neutral' }
  const label = withSign(difference, amount)
  if (better === 'neutral') return { label, tone: 'neutral' }
  // True on both sides or false on both sides is good. For a pace of 280 against 300 with 'lower',
  // the difference of -20 is not above zero and higher is not better, so the tone is positive.
  return { label, tone: difference > 0 === (better === 'higher') ? 'positive' : 'negative' }
}

/** A faster pace is the better one. Null unless both sides have a time and a distance. */
export function paceChange(
  currentSeconds: number,
  currentMeters: number,
  previousSeconds: number,
  previousMeters: number,
): ActivityChange | null {
  // Also keeps the divisions below from dividing by zero, and refuses NaN, for which the
  // comparison is false.
  if (![currentSeconds, currentMeters, previousSeconds, previousMeters].every((value) => value > 0)) return null
  return formatDifference(
    (currentSeconds * 1000) / currentMeters,
    (previousSeconds * 1000) / previousMeters,
    (secondsPerKm) => formatPacePerKm(secondsPerKm, 1000),
    'lower',
  )
}

/** "↑ 12.5%"; null unless there is something on both sides, as "↓ 100%" says no more than the zero beside it. */
export function formatPercentTrend(current: number, previous: number, locale: string): ActivityChange | null {
  if (current <= 0 || previous <= 0) return null
  // Rounded before the test for zero, so 10,004 after 10,000, a rise of 0.04%, gets the level
  // arrow. 1125 after 1000 gives 12.5 with the arrow up.
  const percent = roundTo(Math.abs(current / previous - 1) * 100, 1)
  const text = formatPercent(percent, locale, 1)
  if (percent === 0) return { label: `→ ${text}`, tone: 'neutral' }
  return current > previous ? { label: `↑ ${text}`, tone: 'positive' } : { label: `↓ ${text}`, tone: 'negative' }
}
