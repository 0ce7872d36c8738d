/*
 * Builds a recovery summary for tests from one status per muscle; all muscles share the same fixed
 * times, date and score, so only the status varies.
 */
import type { RecoveryStatus, RecoverySummary } from '@/domain/muscles/recovery'

export function recoveryOf(statuses: Record<string, RecoveryStatus>): RecoverySummary {
  const entry = { hoursSince: 24, recoveredAtHours: 48, lastTrainedDate: '2026-03-28', lastNormalizedScore: 50 }
  const muscles = Object.entries(statuses).map(([muscle, status]) => [muscle, { ...entry, muscle, status }])
  return { daysSinceLastSession: 1, lastSessionDate: entry.lastTrainedDate, muscles: Object.fromEntries(muscles) }
}
