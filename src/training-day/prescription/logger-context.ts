import { canonicalHash } from '@/domain/basics/canonical-hash'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type FreeDay, freeInstanceOf } from '@/domain/plans/free-segments'
import type { OptimisticSyncFields, OptimisticSyncStatus } from '@/domain/sets/logged-set'
import { getOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { withFirstDayId } from '@/services/day-ids'

/** The identity under which the set logger and the live deck keep their state. */
export interface SetLoggerContext {
  dayId: string
  drillId: number
  sourceExerciseInstanceId: string
  sourceRevision: string
}

export function prescriptionSourceForDrill<Prescription extends Pick<ExercisePrescription, 'drillId'>>(
  prescription: Prescription | null | undefined,
  drillId: number | null | undefined,
): Prescription | null {
  return prescription && prescription.drillId === drillId ? prescription : null
}

export function setLoggerContextForDrill(
  day: FreeDay,
  drill: Pick<DrillRecord, 'id' | 'unitId'>,
  prescription:
    | Pick<ExercisePrescription, 'drillId' | 'sourceExerciseInstanceId' | 'sourceRevision'>
    | null
    | undefined,
): SetLoggerContext {
  const source = prescriptionSourceForDrill(prescription, drill.id)
  return {
    dayId: day.dayId,
    drillId: drill.id,
    sourceExerciseInstanceId: source?.sourceExerciseInstanceId ?? freeInstanceOf(day, drill.id),
    sourceRevision: source?.sourceRevision ?? `manual:${drill.unitId}`,
  }
}

export function setLoggerContextKey(context: SetLoggerContext): string {
  const { dayId, drillId, sourceExerciseInstanceId, sourceRevision } = withFirstDayId(context)
  return `set-logger-v2:${canonicalHash({ dayId, drillId, sourceExerciseInstanceId, sourceRevision })}`
}

export function matchSetLoggerState<State extends { contextKey: string }>(
  state: State | null | undefined,
  context: SetLoggerContext,
): State | null {
  return state?.contextKey === setLoggerContextKey(context) ? state : null
}

export function loggedSetSyncState(set: OptimisticSyncFields): OptimisticSyncStatus {
  return getOptimisticSyncStatus(set) ?? 'synced'
}
