/*
 * Merges a partial change into an injury and returns a new object. The status is settled first,
 * because it decides whether a resolution time is kept.
 */
import type { Injury, InjuryStatus } from './injury'

export type InjuryPatch = Partial<Omit<Injury, 'status'>> & { status?: string | null }

/**
 * Reads 'improving' as 'reload'; an unknown value becomes 'rest'.
 */
function normalizeInjuryStatus(value: unknown): InjuryStatus {
  if (value === 'reload' || value === 'improving') return 'reload'
  return value === 'resolved' ? 'resolved' : 'rest'
}

export function applyInjuryPatch(injury: Injury, patch: InjuryPatch, nowIso: string): Injury {
  const status = normalizeInjuryStatus(patch.status ?? injury.status)
  // Naming one of these fields is enough to clear it.
  const clearable = (field: 'bodyAreaKey' | 'note' | 'lastPainAt') =>
    field in patch ? (patch[field] ?? null) : injury[field]
  // `id`, `startedAt` and `createdAt` come from the injury even if the patch names them. Resolving
  // an already resolved injury keeps its first `resolvedAt` unless the patch brings one, and any
  // other status clears it.
  return {
    ...injury,
    status,
    severity: patch.severity ?? injury.severity,
    muscleGroupIds: patch.muscleGroupIds ?? injury.muscleGroupIds,
    side: patch.side ?? injury.side,
    bodyAreaKey: clearable('bodyAreaKey'),
    note: clearable('note'),
    lastPainAt: clearable('lastPainAt'),
    resolvedAt: status === 'resolved' ? (patch.resolvedAt ?? injury.resolvedAt ?? nowIso) : null,
    updatedAt: nowIso,
  }
}
