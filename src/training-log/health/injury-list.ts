import type { DeleteByIdRequest, SaveInjuryRequest, UpdateInjuryRequest } from '@/domain/api/health-wire'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { Injury } from '@/domain/health/injury'
import { applyInjuryPatch } from '@/domain/health/injury-patch'
import { neverAttempted } from '../queues/entry-fields'
import type { Identified } from '../queues/queue-entries'
import {
  type HealthDelete,
  type HealthEntry,
  type HealthSave,
  withDeleteAfterCreate,
  withOnlyEntry,
} from './health-queue'

export type PendingInjuryMutation =
  | (HealthSave<SaveInjuryRequest, UpdateInjuryRequest> & { optimisticInjury: Injury })
  | ((HealthEntry<'update', UpdateInjuryRequest> | HealthDelete) & { previousInjury: Injury })

function onsetMsOf({ startedAt, createdAt, lastPainAt, updatedAt }: Injury): number {
  const timeMs = Date.parse(startedAt || createdAt || lastPainAt || updatedAt)
  return Number.isNaN(timeMs) ? Number.MAX_SAFE_INTEGER : timeMs
}

/** The oldest first; one without a readable time last. */
export function sortInjuries(injuries: readonly Injury[]): Injury[] {
  return [...injuries].sort(
    (first, second) => onsetMsOf(first) - onsetMsOf(second) || first.id.localeCompare(second.id),
  )
}

export function injuredMuscleGroupIds(injuries: readonly Injury[]): ReadonlySet<number> {
  return new Set(injuries.flatMap((injury) => injury.muscleGroupIds).filter(isPositiveSafeInteger))
}

/** The injuries once a queued change has been made. */
export function withInjuryMutation(
  injuries: readonly Injury[],
  queued: PendingInjuryMutation,
  nowIso: string,
): Injury[] {
  const others = injuries.filter(({ id }) => id !== queued.id)
  if (queued.kind === 'update') {
    const injury = injuries.find(({ id }) => id === queued.id) ?? queued.previousInjury
    others.push(applyInjuryPatch(injury, queued.payload, nowIso))
  } else if (queued.kind === 'save' && !queued.deleteAfterCreate) others.push(queued.optimisticInjury)
  return sortInjuries(others)
}

export function withInjuryDelete(
  queue: readonly PendingInjuryMutation[],
  input: Identified<DeleteByIdRequest>,
  previousInjury: Injury | undefined,
): PendingInjuryMutation[] {
  const { id, clientMutationId } = input
  if (previousInjury && !queue.some((entry) => entry.kind === 'save' && entry.id === id)) {
    return withOnlyEntry(queue, { kind: 'delete', id, payload: input, previousInjury, ...neverAttempted })
  }
  return queue.map((entry) =>
    entry.kind === 'save' && entry.id === id ? withDeleteAfterCreate(entry, clientMutationId) : entry,
  )
}
