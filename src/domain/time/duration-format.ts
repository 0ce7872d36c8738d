import { twoDigits } from '../basics/numbers'
import { formatWholeNumber } from '../units/number-format'

/** Minutes and seconds have the same short names everywhere; the hour is "h" unless a language says otherwise. */
const hourNames: Readonly<Record<string, string>> = {
  da: 't',
  de: 'Std.',
  fi: 't',
  nl: 'u',
  no: 't',
  pl: 'godz.',
  sv: 'tim',
}

/** How long something takes, in its two largest units: "53 s", "44 min", "1 h 6 min". */
export function formatDuration(duration: number, locale: string): string {
  const seconds = Math.round(duration)
  const amounts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
  const names = [hourNames[locale] ?? 'h', 'min', 's']
  const largest = amounts.findIndex((amount) => amount > 0)
  const parts = amounts.map((amount, unit) => (amount > 0 ? `${formatWholeNumber(amount, locale)} ${names[unit]}` : ''))
  return largest < 0
    ? '0 s'
    : parts
        .slice(largest, largest + 2)
        .filter(Boolean)
        .join(' ')
}

/** The time of a set, or what a clock shows: "5:09", "1:05:09". */
export function formatDurationSeconds(duration: number | null | undefined): string {
  const total = Math.floor(duration || 0)
  const hours = Math.floor(total / 3600)
  const minutes = Math.floor(total / 60) % 60
  const start = hours > 0 ? `${hours}:${twoDigits(minutes)}` : minutes
  return `${start}:${twoDigits(total % 60)}`
}
