import { isIsoDate } from '@/domain/basics/calendar-dates'
import { distinct, groupBy, latestText } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import {
  findLatestRelatedSessionDate,
  getMaintenanceFamilyKey,
  type RelatedSessionSummary,
} from '@/domain/catalog/maintenance-family'
import type { DrillEvidenceEntry, RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import { isDrillEvidenceCurrent } from '@/domain/sets/evidence-fingerprint'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type {
  DayObservation,
  DrillWarmupContext,
  EvidencePolicy,
} from '@/planning/prescription/prescription-input-types'
import { buildDayDrillContext } from '@/planning/prescription/warmups/warmup-context'
import { loggedSetSyncState } from '../logger-context'

export interface EvidenceTrust {
  hasSnapshot: boolean
  snapshotContentValid: boolean
  offline: boolean
  matchesStartupManifest: boolean
  startupManifestServerConfirmed: boolean
}

export interface DayEvidenceRequest extends Omit<EvidenceTrust, 'hasSnapshot'> {
  day: Pick<TrainingDay, 'date' | 'entryMode' | 'exercises'>
  snapshot: RecommendationSnapshot | null
  /** Finds nothing without an intact snapshot. */
  findDrillEvidence: (drillId: number) => DrillEvidenceEntry | null
  drills: readonly DrillRecord[]
}

/** What all drills of a day are prescribed from. */
export interface DayEvidenceContext {
  snapshot: RecommendationSnapshot | null
  snapshotContentValid: boolean
  referenceDate: string
  findDrillEvidence: (drillId: number) => DrillEvidenceEntry | null
  /** The latest sessions of the drills that train the same movement. */
  listMaintenanceSessions: (familyKey: string | null) => readonly RelatedSessionSummary[]
  evidencePolicy: EvidencePolicy
  observations: readonly DayObservation[]
  contexts: readonly DrillWarmupContext[]
}

export interface DrillEvidence {
  entry: DrillEvidenceEntry | null
  /** Also when an intact snapshot holds nothing for the drill: then it is known to be new. */
  usable: boolean
  latestRelatedSessionDate: string | null
}

export function resolveEvidenceFreshness(trust: EvidenceTrust): EvidencePolicy {
  if (!trust.hasSnapshot) return { sourceFreshness: 'partial', allowCachedCapacityEvidence: false }
  const isFresh =
    !trust.offline && trust.snapshotContentValid && trust.startupManifestServerConfirmed && trust.matchesStartupManifest
  return isFresh
    ? { sourceFreshness: 'fresh', allowCachedCapacityEvidence: false }
    : { sourceFreshness: 'cached', allowCachedCapacityEvidence: trust.snapshotContentValid }
}

function resolveEvidenceReferenceDate({
  dayDate,
  snapshotReferenceDate,
  historical,
}: {
  dayDate: string
  snapshotReferenceDate: string | null | undefined
  historical: boolean
}): string {
  return !historical && snapshotReferenceDate && snapshotReferenceDate > dayDate ? snapshotReferenceDate : dayDate
}

function toDayObservation(set: LoggedSet): DayObservation {
  return {
    exerciseId: set.id,
    clientMutationId: set.id.startsWith('ex_') ? set.id : null,
    drillId: set.drillId,
    date: set.date,
    registered: set.registered ?? null,
    setNumber: set.setNumber,
    unitId: set.unitId,
    sourceExerciseInstanceId: set.sourceExerciseInstanceId,
    syncState: loggedSetSyncState(set),
    repetitions: set.repetitions,
    load: set.load,
    dumbbellCount: set.dumbbellCount,
    addonLoad: set.addonLoad,
    distanceMeters: set.meter,
    durationSeconds: durationSecondsOf(set) || null,
    rir: set.rir,
    hss: set.hss,
    anomalyReview: set.anomalyReview,
  }
}

function maintenanceSessionLister(
  { day, drills, findDrillEvidence }: DayEvidenceRequest,
  referenceDate: string,
): DayEvidenceContext['listMaintenanceSessions'] {
  const workSets = day.exercises.filter(
    (set) => !isWarmupSet(set) && isPositiveNumber(set.repetitions) && isIsoDate(set.date),
  )
  const workSetsByDrillId = groupBy(workSets, (set) => set.drillId)

  function latestSessionOf(drill: DrillRecord): string | null {
    const entry = findDrillEvidence(drill.id)
    const dates = (workSetsByDrillId.get(drill.id) ?? []).map((set) => set.date)
    if (entry?.latestSessionDate && isDrillEvidenceCurrent(entry, drill)) dates.push(entry.latestSessionDate)
    return latestText(dates.filter((date) => date <= referenceDate))
  }

  return (maintenanceFamilyKey) => {
    const family = maintenanceFamilyKey
      ? drills.filter((drill) => getMaintenanceFamilyKey(drill) === maintenanceFamilyKey)
      : []
    return family.map((drill) => ({
      drillId: drill.id,
      maintenanceFamilyKey,
      latestSessionDate: latestSessionOf(drill),
    }))
  }
}

export function buildDayEvidenceContext(request: DayEvidenceRequest): DayEvidenceContext {
  const { day, snapshot, snapshotContentValid, findDrillEvidence, drills } = request
  const referenceDate = resolveEvidenceReferenceDate({
    dayDate: day.date,
    snapshotReferenceDate: snapshot?.manifest.referenceDate,
    historical: day.entryMode === 'historical',
  })
  const loggedDrills = distinct(day.exercises.map((set) => set.drillId)).flatMap(
    (drillId) => drills.find((drill) => drill.id === drillId) ?? [],
  )
  return {
    snapshot,
    snapshotContentValid,
    referenceDate,
    findDrillEvidence,
    listMaintenanceSessions: maintenanceSessionLister(request, referenceDate),
    evidencePolicy: resolveEvidenceFreshness({ ...request, hasSnapshot: snapshot !== null }),
    observations: day.exercises.map(toDayObservation),
    contexts: loggedDrills.map(buildDayDrillContext),
  }
}

export function drillEvidenceOf(drill: DrillRecord, context: DayEvidenceContext): DrillEvidence {
  const entry = context.findDrillEvidence(drill.id)
  const familyKey = getMaintenanceFamilyKey(drill)
  return {
    entry,
    usable: context.snapshotContentValid && (!entry || isDrillEvidenceCurrent(entry, drill)),
    latestRelatedSessionDate: findLatestRelatedSessionDate(
      drill.id,
      familyKey,
      context.listMaintenanceSessions(familyKey),
      context.referenceDate,
    ),
  }
}
