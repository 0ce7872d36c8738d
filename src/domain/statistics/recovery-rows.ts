/*
 * Prepares the muscles of the recovery view: their state, their order and how long ago something
 * happened. Injuries name muscle groups by id while rows go by muscle key, so `hoursSinceInjury`
 * translates between them and its hours can then be worded by `recoveryAge`. Nothing here keeps
 * state or changes its input.
 */
import type { MessageKey } from '@/locales/message-types'
import { millisecondsPerHour } from '../basics/calendar-dates'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'
import type { Injury } from '../health/injury'
import { muscleKeyById } from '../muscles/muscle-visibility'
import { recoveryStatusRanks } from '../muscles/recovery'
import type { ShownRecoveryMuscle } from '../muscles/recovery-overview'
import { toEpochMs } from '../time/timestamps'
import { toIntlLocale } from '../units/number-format'

export interface RecoveryMuscleRow extends ShownRecoveryMuscle {
  name: string
}

export type RecoveryState = 'injured' | 'ready' | 'possible' | 'fresh'

/** An injured muscle counts only as injured. */
export function recoveryStateOf({ isInjured, status }: ShownRecoveryMuscle): RecoveryState {
  if (isInjured) return 'injured'
  // Both `recovered` and `not_trained` end up as `ready`.
  return status === 'fresh' || status === 'possible' ? status : 'ready'
}

/** What needs attention comes first: injured muscles, then the least recovered and hardest trained. */
export function sortRecoveryRows(rows: readonly RecoveryMuscleRow[], locale: string): RecoveryMuscleRow[] {
  const names = new Intl.Collator(toIntlLocale(locale))
  // Each comparison decides only when those before it give 0. A missing score counts as 0, so it
  // ties with a real 0 and the name settles it.
  return rows.toSorted(
    (first, second) =>
      Number(second.isInjured) - Number(first.isInjured) ||
      recoveryStatusRanks[second.status] - recoveryStatusRanks[first.status] ||
      (second.lastNormalizedScore ?? 0) - (first.lastNormalizedScore ?? 0) ||
      names.compare(first.name, second.name),
  )
}

/** The hours since each injured muscle last hurt, by muscle key. */
export function hoursSinceInjury(
  injuries: readonly Injury[],
  muscleGroups: readonly MuscleGroupRecord[],
  nowMs: number,
): Map<string, number> {
  const hoursByMuscle = new Map<string, number>()
  for (const { lastPainAt, startedAt, createdAt, muscleGroupIds } of injuries) {
    // `||` rather than `??`, so that an empty text also falls through to the next date.
    const injuredMs = toEpochMs(lastPainAt || startedAt || createdAt)
    if (injuredMs === null) continue
    // A time later than `nowMs` counts as 0 hours, not as a negative age.
    const hours = Math.max(0, (nowMs - injuredMs) / millisecondsPerHour)
    for (const id of muscleGroupIds) {
      const muscle = muscleKeyById(muscleGroups, id)
      // The smallest number of hours wins, so the order of the injuries does not matter. An id
      // without a muscle key is skipped.
      if (muscle) hoursByMuscle.set(muscle, Math.min(hours, hoursByMuscle.get(muscle) ?? hours))
    }
  }
  return hoursByMuscle
}

/** Whole hours for three days, then days for four weeks, then months. */
export function recoveryAge(hoursSince: number | null): { value: number | null; unitKey: MessageKey } {
  if (hoursSince === null) return { value: null, unitKey: 'hypertrophy.recoveryHoursAgoShort' }
  const hours = Math.max(0, Math.round(hoursSince))
  if (hours <= 72) return { value: hours, unitKey: 'hypertrophy.recoveryHoursAgoShort' }
  // Days come from the rounded hours: 84 hours are 3.5 days and read as 4.
  const days = Math.round(hours / 24)
  if (days <= 28) return { value: days, unitKey: 'hypertrophy.recoveryDaysAgoShort' }
  return { value: Math.max(1, Math.round(days / 30)), unitKey: 'hypertrophy.recoveryMonthsAgoShort' }
}
