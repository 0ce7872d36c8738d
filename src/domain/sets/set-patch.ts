import type { UpdateExerciseRequest } from '../api/set-wire'
import { textOrNull } from '../basics/unknown-values'
import { scoreSetHss } from '../muscles/hard-set-score'
import { totalLoadKg } from '../units/load-value'
import { unitTracksRir } from '../units/tracking-types'
import { durationSecondsOf, type LoggedSet } from './logged-set'
import { withOptimisticSyncStatus } from './optimistic-sync'
import type { SetChanges } from './set-change'

export type SetPatch = Partial<LoggedSet>

export interface OptimisticPatchOptions {
  clientId?: string | null
  updatedAtMs: number
  /** False once the backend has judged these values. */
  clearPersonalRecord?: boolean
}

const loadFields = ['load', 'assistanceLoad', 'addonLoad'] as const

const verbatimFields = [
  ...loadFields,
  'equipmentLoadSetupId',
  'dumbbellCount',
  'setNumber',
  'stopReason',
  'anomalyReview',
] as const

const requestFields = [
  ...verbatimFields,
  'repetitions',
  'rir',
  'painMuscleGroupIds',
  'second',
  'minute',
  'meter',
] as const

function givenFields<Field extends keyof SetChanges>(changes: SetChanges, fields: readonly Field[]) {
  const given: Partial<Pick<SetChanges, Field>> = {}
  for (const field of fields) if (changes[field] !== undefined) given[field] = changes[field]
  return given
}

/** A snapshot describes one load on one setup, so it goes when either changes without bringing its own. */
export function loadSetupSnapshotPatch(
  set: LoggedSet,
  changes: SetChanges,
): Pick<SetChanges, 'equipmentLoadSetupSnapshot'> {
  const { equipmentLoadSetupSnapshot, equipmentLoadSetupId } = changes
  if (equipmentLoadSetupSnapshot !== undefined) return { equipmentLoadSetupSnapshot }
  const hasOtherSetup = equipmentLoadSetupId !== undefined && equipmentLoadSetupId !== set.equipmentLoadSetupId
  const hasOtherLoad = loadFields.some((field) => changes[field] !== undefined)
  return hasOtherSetup || hasOtherLoad ? { equipmentLoadSetupSnapshot: null } : {}
}

function durationPatch(set: LoggedSet, changes: SetChanges): SetPatch {
  if (changes.minute === undefined && changes.second === undefined) return {}
  const current = durationSecondsOf(set)
  const { minute = Math.floor(current / 60), second = current % 60 } = changes
  return { minute: null, second: durationSecondsOf({ minute, second }) }
}

/** The fields that a checked edit writes into a set. */
export function buildSetPatch(set: LoggedSet, changes: SetChanges): SetPatch {
  const { repetitions, rir, painMuscleGroupIds, note, meter, unitId = set.unitId } = changes
  return {
    ...givenFields(changes, verbatimFields),
    ...(repetitions !== undefined && { repetitions: repetitions ?? 0 }),
    ...(rir !== undefined && { rir: unitTracksRir(unitId) ? rir : null }),
    ...(painMuscleGroupIds !== undefined && { painMuscleGroupIds: painMuscleGroupIds ?? [] }),
    ...(note !== undefined && { note: textOrNull(note) }),
    ...(meter !== undefined && { meter: meter ?? 0 }),
    ...loadSetupSnapshotPatch(set, changes),
    ...durationPatch(set, changes),
  }
}

/** Shows an edit at once, marked as waiting for the backend. */
export function buildOptimisticSetPatch(
  set: LoggedSet,
  changes: SetChanges,
  { clearPersonalRecord = true, ...status }: OptimisticPatchOptions,
): SetPatch {
  return {
    ...withOptimisticSyncStatus({ optimisticClientId: set.optimisticClientId }, 'pending', status),
    ...(clearPersonalRecord && { personalRecord: null }),
    ...buildSetPatch(set, changes),
  }
}

/** The patch, with the scores that follow from the patched values. */
export function withSetScores(set: LoggedSet, patch: SetPatch): SetPatch {
  const patched = { ...set, ...patch }
  const { unitId, repetitions, rir } = patched
  const scores = scoreSetHss({ unitId, repetitions: repetitions ?? 0, totalWeightKg: totalLoadKg(patched), rir })
  return { ...patch, hss: scores.hss, performedOneRm: scores.performedOneRm }
}

export function buildSetUpdateRequest(exerciseId: string, changes: SetChanges): UpdateExerciseRequest {
  return {
    exerciseId,
    ...givenFields(changes, ['expectedRevision', 'clientMutationId', ...requestFields]),
    ...(changes.note !== undefined && { note: textOrNull(changes.note) }),
  }
}
