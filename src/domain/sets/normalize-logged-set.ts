import { distinct, isPresent } from '../basics/lists'
import {
  finiteOrNull,
  isFiniteNumber,
  isOneOf,
  isRecord,
  listOrEmpty,
  positiveWholeOrNull,
  recordOrEmpty,
  textOrNull,
} from '../basics/unknown-values'
import { parseLoadSetupSnapshot } from '../equipment/load-setup-snapshot'
import { requireOwnWeight } from '../units/body-weight'
import { parseLoadValue } from '../units/load-value'
import { type AnomalyReview, anomalyReasons, type LoggedSet, stopReasons } from './logged-set'

function parseAnomalyReview(raw: unknown): AnomalyReview | null {
  if (!isRecord(raw) || !isOneOf(anomalyReasons, raw.reason)) return null
  return {
    source: 'load_sanity',
    reason: raw.reason,
    severity: raw.severity === 'danger' ? 'danger' : 'warning',
    totalWeightKg: finiteOrNull(raw.totalWeightKg),
    repetitions: finiteOrNull(raw.repetitions),
    possibleReps: finiteOrNull(raw.possibleReps),
    capacityOneRm: finiteOrNull(raw.capacityOneRm),
    ratio: finiteOrNull(raw.ratio),
    deltaPercent: finiteOrNull(raw.deltaPercent),
    createdAt: raw.createdAt ? String(raw.createdAt) : null,
  }
}

/** A set as the backend sent it. Throws for an invalid own weight; every other unusable field gets its default. */
export function normalizeLoggedSet(record: unknown): LoggedSet {
  const raw = recordOrEmpty(record)
  const id = String(raw.id ?? '')
  return {
    id,
    dayId: String(raw.dayId ?? ''),
    date: String(raw.date ?? ''),
    ownWeight: requireOwnWeight(raw.ownWeight, `Exercise ${id}`),
    ...(isPresent(raw.registered) && { registered: String(raw.registered) }),
    drillId: finiteOrNull(raw.drillId) ?? 0,
    sourceExerciseInstanceId: textOrNull(raw.sourceExerciseInstanceId),
    equipmentLoadSetupId: textOrNull(raw.equipmentLoadSetupId),
    equipmentLoadSetupSnapshot: parseLoadSetupSnapshot(raw.equipmentLoadSetupSnapshot),
    categoryId: finiteOrNull(raw.categoryId) ?? 0,
    repetitions: finiteOrNull(raw.repetitions),
    load: parseLoadValue(raw.load),
    assistanceLoad: parseLoadValue(raw.assistanceLoad),
    dumbbellCount: finiteOrNull(raw.dumbbellCount),
    addonLoad: parseLoadValue(raw.addonLoad),
    unitId: Number(raw.unitId),
    second: finiteOrNull(raw.second),
    minute: finiteOrNull(raw.minute),
    meter: finiteOrNull(raw.meter),
    total: finiteOrNull(raw.total),
    setNumber: finiteOrNull(raw.setNumber) ?? 1,
    ...(isFiniteNumber(raw.placedRevision) && { placedRevision: raw.placedRevision }),
    rir: finiteOrNull(raw.rir),
    stopReason: isOneOf(stopReasons, raw.stopReason) ? raw.stopReason : null,
    painMuscleGroupIds: distinct(listOrEmpty(raw.painMuscleGroupIds).map(positiveWholeOrNull).filter(isPresent)),
    anomalyReview: parseAnomalyReview(raw.anomalyReview),
    note: textOrNull(raw.note),
    hss: finiteOrNull(raw.hss) ?? 0,
    performedOneRm: finiteOrNull(raw.performedOneRm) ?? 0,
    personalRecord: typeof raw.personalRecord === 'boolean' ? raw.personalRecord : null,
    revision: Math.max(0, finiteOrNull(raw.revision) ?? 0),
  }
}
