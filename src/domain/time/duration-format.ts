import { twoDigits } from '../basics/numbers'

/** "5:09" and "1:05:09" on a clock; "9s", "5m 9s" and "1h 5m 9s" for people. */
export function formatDurationSeconds(duration: number | null | undefined, style: 'clock' | 'human' = 'clock'): string {
  const total = duration || 0
  const hours = Math.floor(total / 3600)
  const minutes = Math.floor((total % 3600) / 60)
  const seconds = total % 60
  if (style === 'clock') {
    return hours > 0 ? `${hours}:${twoDigits(minutes)}:${twoDigits(seconds)}` : `${minutes}:${twoDigits(seconds)}`
  }
  if (hours > 0) return `${hours}h ${minutes}m ${seconds}s`
  return minutes > 0 ? `${minutes}m ${seconds}s` : `${seconds}s`
}

/** The time of a round in minutes and seconds, also from an hour on: "01:30", "75:00". */
export function formatRoundDuration(seconds: number): string {
  return [Math.floor(seconds / 60), Math.floor(seconds) % 60].map(twoDigits).join(':')
}
