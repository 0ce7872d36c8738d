/*
 * Turns a count of minutes into a short text with Intl unit formatters, which a computed keeps
 * until the current locale changes.
 */
import { computed } from 'vue'
import { toIntlLocale } from '@/domain/units/number-format'
import type { AppLocale } from '@/locales/manifest'
import { currentLocale } from '@/services/i18n/translate'

/** Where "45 m" can only be metres. */
const localesWithLongerMinutes: readonly AppLocale[] = ['da', 'nl', 'sv']

const formatters = computed(() => {
  const inUnit = (unit: 'hour' | 'minute', unitDisplay: 'narrow' | 'short') =>
    new Intl.NumberFormat(toIntlLocale(currentLocale.value), { style: 'unit', unit, unitDisplay })
  const minuteDisplay = localesWithLongerMinutes.includes(currentLocale.value) ? 'short' : 'narrow'
  return { hour: inUnit('hour', 'narrow'), minute: inUnit('minute', minuteDisplay) }
})

/** Whole minutes with the language's own letters: "45m", "1h 5m", "1 u 5 min". */
export function formatShortDuration(minutes: number): string {
  const { hour, minute } = formatters.value
  // 65 gives 1 hour and a rest of 5. The rest is written even when it is zero, so 60 reads "1h
  // 0m".
  const rest = minute.format(minutes % 60)
  return minutes >= 60 ? `${hour.format(Math.floor(minutes / 60))} ${rest}` : rest
}
