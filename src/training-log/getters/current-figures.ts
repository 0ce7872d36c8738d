import { computed } from 'vue'
import { buildCurrentRecoverySummary, type RecoveryDayInput, type RecoverySummary } from '@/domain/muscles/recovery'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { requireOwnWeightKg } from '@/domain/units/body-weight'
import { loadValueToKg } from '@/domain/units/load-value'
import { routedDay } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'

const ownWeightKgOf = (day: TrainingDay) => requireOwnWeightKg(day.ownWeight, `Day ${day.dayId}`)

/** The routed day's own weight, else the user's present one, else that of the latest day; 0 when none is known. */
export function currentOwnWeightKg(state: TrainingLogState): number {
  const day = routedDay(state)
  if (day) return ownWeightKgOf(day)
  const presentKg = [state.currentOwnWeight, loadValueToKg(state.userProfile?.ownWeight)].find((kg) => kg && kg > 0)
  const latestDay = state.days[0]
  return presentKg ?? (latestDay ? ownWeightKgOf(latestDay) : 0)
}

/** Whole seconds since the last set. A function, since a cached value would stand still. */
export function getElapsedSeconds(state: TrainingLogState, nowMs: number = Date.now()): number {
  return state.lastSetTimestamp > 0 ? Math.max(0, Math.floor((nowMs - state.lastSetTimestamp) / 1000)) : 0
}

function hasLoggedActivity(day: TrainingDay): boolean {
  const { startedAt, endedAt, exercises, cardMetrics } = day
  const counts = [exercises.length, cardMetrics?.workSetCount ?? 0, cardMetrics?.warmupSetCount ?? 0]
  if (startedAt || endedAt || counts.some((count) => count > 0)) return true
  return Object.keys(day.muscleScoresV2).length > 0
}

function recoveryInputOf(day: TrainingDay): RecoveryDayInput {
  return {
    date: day.date,
    lastActivityAt: day.endedAt ?? day.startedAt,
    hasLoggedActivity: hasLoggedActivity(day),
    muscleScoresV2: day.muscleScoresV2,
  }
}

const recoveryLifetimeMs = 60_000

/** Recovery moves on with the clock, so the reader is a function; it computes anew at most once a minute. */
export function createRecoveryReader(state: TrainingLogState): (nowMs?: number) => RecoverySummary | null {
  const inputs = computed(() => ({ days: state.days.map(recoveryInputOf), profile: state.userProfile }))
  let last: { of: typeof inputs.value; atMs: number; summary: RecoverySummary | null } | undefined

  return (nowMs = Date.now()) => {
    const of = inputs.value
    if (last?.of !== of || Math.abs(nowMs - last.atMs) >= recoveryLifetimeMs) {
      last = { of, atMs: nowMs, summary: buildCurrentRecoverySummary(of.days, of.profile, nowMs) }
    }
    return last.summary ?? state.recoverySummary
  }
}
