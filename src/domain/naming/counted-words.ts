import type { Wording } from '@/locales/message-types'
import { roundTo } from '../basics/numbers'
import { isOneOf } from '../basics/unknown-values'
import { formatNumber, formatWholeNumber, toIntlLocale } from '../units/number-format'

const pluralSuffixes = { zero: 'Other', one: 'One', two: 'Other', few: 'Few', many: 'Many', other: 'Other' } as const

/** Their word for repetitions takes another ending behind a number, or keeps its capital letter, so it is cut short. */
const abbreviatingLocales = ['de', 'fi', 'pl'] as const

const pluralRules = new Map<string, Intl.PluralRules>()

function pluralSuffixOf(count: number, locale: string) {
  const rules = pluralRules.get(locale) ?? new Intl.PluralRules(toIntlLocale(locale))
  pluralRules.set(locale, rules)
  return pluralSuffixes[rules.select(count)]
}

/** "1 set", "1,200 sets". */
export function countText(
  thing: 'exercise' | 'set' | 'workSet' | 'workout',
  count: number,
  { locale, translate }: Wording,
): string {
  const values = { count: formatWholeNumber(count, locale) }
  if (thing === 'workout') return translate('session.homeLiftedVolumeSessions', values, count)
  if (thing === 'workSet') return translate('drill.suggestionBasisEvidenceSets', values, count)
  return translate(`session.homeDayStrengthCounts.${thing}${pluralSuffixOf(count, locale)}`, values)
}

/** The word for work sets where their number stands by itself. Polish has all the endings only for plain sets. */
export function workSetsWord(count: number, wording: Wording): string {
  const isPolish = wording.locale === 'pl'
  if (count !== 1 && !isPolish) return wording.translate('complete.workSets')
  return countText(isPolish ? 'set' : 'workSet', count, wording).replace(/^[\d\s]+/, '')
}

/** The word behind a number of repetitions, or behind a range of them. */
function repetitionsWord(repetitions: number | string, { locale, translate }: Wording): string {
  if (isOneOf(abbreviatingLocales, locale)) return translate('drill.repetitionsShort')
  const isOne = String(repetitions) === '1'
  return translate(isOne ? 'drill.requiredRirEstimateRepSingular' : 'drill.setTableReps').toLocaleLowerCase(
    toIntlLocale(locale),
  )
}

/** "1 rep", "8–12 reps". */
export function repetitionsText(repetitions: number | string, wording: Wording): string {
  const figure = typeof repetitions === 'number' ? formatNumber(repetitions, wording.locale) : repetitions
  return `${figure} ${repetitionsWord(repetitions, wording)}`
}

const inWords = (unit: string, locale: string) =>
  new Intl.NumberFormat(toIntlLocale(locale), { style: 'unit', unit, unitDisplay: 'long' })

/** The word behind a number that is written with up to two decimals. French and Brazilian Portuguese keep the singular up to two. */
export function amountWord(
  key: 'day.sessionTonnesUnit' | 'hypertrophy.setEquivalentShort',
  amount: number,
  { locale, translate }: Wording,
): string {
  return translate(key, {}, pluralSuffixOf(roundTo(amount, 2), locale) === 'One' ? 1 : 2)
}

/** "180 days". The platform's Norwegian and Swedish words mean days and nights. */
export function daysText(days: number, locale: string): string {
  return inWords('day', locale).format(days).replace('døgn', 'dager').replace('dygn', 'dagar')
}

/** The word behind a number of metres. */
export function metersWord(meters: number, locale: string): string {
  const parts = inWords('meter', locale).formatToParts(meters)
  return parts.find(({ type }) => type === 'unit')?.value ?? 'm'
}
