import { computed } from 'vue'
import { toIntlLocale } from '@/domain/units/number-format'
import { currentLocale } from '@/services/i18n/translate'

const formatters = computed(() => {
  const inUnit = (unit: 'hour' | 'minute') =>
    new Intl.NumberFormat(toIntlLocale(currentLocale.value), { style: 'unit', unit, unitDisplay: 'narrow' })
  return { hour: inUnit('hour'), minute: inUnit('minute') }
})

/** Whole minutes with the language's own letters: "45m", "1h 5m". */
export function formatShortDuration(minutes: number): string {
  const { hour, minute } = formatters.value
  const rest = minute.format(minutes % 60)
  return minutes >= 60 ? `${hour.format(Math.floor(minutes / 60))} ${rest}` : rest
}
