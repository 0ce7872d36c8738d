import { isPresent } from '../basics/lists'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'
import { listVisibleMuscleGroups, muscleKeyById } from './muscle-visibility'
import type { RecoveryStatus, RecoverySummary } from './recovery'

export interface ShownRecoveryMuscle {
  muscleKey: string
  status: RecoveryStatus
  /** Since the training that decides the status; null without any. */
  hoursSince: number | null
  lastNormalizedScore: number | null
  isInjured: boolean
}

/** The visible muscles with their recovery. A special one shows only when it was trained or is injured. */
export function listRecoveryMuscles(
  muscleGroups: readonly MuscleGroupRecord[],
  summary: RecoverySummary | null,
  injuredGroupIds: readonly number[],
): ShownRecoveryMuscle[] {
  const entries = summary?.muscles ?? {}
  const injuredKeys = injuredGroupIds.map((id) => muscleKeyById(muscleGroups, id)).filter(isPresent)
  return listVisibleMuscleGroups(muscleGroups, new Set([...Object.keys(entries), ...injuredKeys]))
    .map((group) => group.muscleKey)
    .filter(isPresent)
    .map((muscleKey) => ({
      muscleKey,
      status: entries[muscleKey]?.status ?? 'not_trained',
      hoursSince: entries[muscleKey]?.hoursSince ?? null,
      lastNormalizedScore: entries[muscleKey]?.lastNormalizedScore ?? null,
      isInjured: injuredKeys.includes(muscleKey),
    }))
}

export function isReadyToTrain(status: RecoveryStatus): boolean {
  return status === 'recovered' || status === 'not_trained'
}
