/*
 * Words the injury status as a list of names and as a rounded number of hours left to rest.
 */
import { toIntlLocale } from '@/domain/units/number-format'
import type { Translate } from '@/locales/message-types'

/** "Biceps, quads and calves". */
export function injurySummaryLine(labels: readonly string[], locale: string, translate: Translate): string {
  const names = labels.map((label) => label.trim()).filter(Boolean)
  // Taking the last name off leaves the ones to join with commas; a single name needs no "and",
  // and an empty list ends as an empty line.
  const last = names.pop() ?? ''
  const line = names.length > 0 ? `${names.join(', ')} ${translate('common.and')} ${last}` : last
  return line.charAt(0).toLocaleUpperCase(toIntlLocale(locale)) + line.slice(1)
}

/** Empty when no whole hour of rest is left. */
export function injuryRestLine(remainingHours: number, translate: Translate): string {
  // Rounds to the nearest hour, so 0.4 gives no line, 0.5 and 1.2 give the singular text, and 1.5
  // gives 2 hours.
  const count = Math.round(remainingHours)
  if (count <= 0) return ''
  return count === 1
    ? translate('injuries.homeRestRemainingOne')
    : translate('injuries.homeRestRemainingMany', { count })
}
