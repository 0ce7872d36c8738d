import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ReadinessPatternStats } from '@/domain/muscles/readiness-patterns'
import type { DrillEvidenceEntry, RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import { calendarDateInZone } from '@/domain/time/time-zones'
import type { Instant } from '@/domain/time/timestamps'
import { type DayRevisionIndex, listStaleDayIds } from '@/domain/training-days/stale-days'
import { overlayDrillEvidence } from './drill-evidence'
import { overlayReadinessCounts } from './readiness-counts'
import { overlayRecentDays } from './recent-days'
import { createRecordMemo } from './record-memo'
import type { Replica, ReplicaDay } from './replica-day'

export interface EvidenceOverlayRequest {
  snapshot: RecommendationSnapshot | null | undefined
  drills: readonly DrillRecord[]
  days: readonly ReplicaDay[]
  /** Today in the snapshot's time zone when absent. */
  referenceDate?: string | null
  /** The days with a queued deletion. */
  deletedDayIds?: readonly string[]
  /** The days with a queued change, of their own or of their sets. */
  locallyChangedDayIds?: readonly string[]
  /** Without it the replica is never complete; with an empty one it always is. */
  offlineDayRevisions?: DayRevisionIndex | null
}

export interface OverlaidSnapshot extends RecommendationSnapshot {
  /** One entry of `evidence.drillEvidence`, without the work of building the others. */
  findDrillEvidence(drillId: number): DrillEvidenceEntry | null
}

/** The same list of drills gives the same map, by which the days' tallies know that they still hold. */
const rememberDrillsById = createRecordMemo<ReadonlyMap<number, DrillRecord>>()

/**
 * The snapshot with what the device knows laid over it; null without a snapshot or without drills.
 * The result keeps the server's hashes, which no longer fit it: never check it for intactness.
 */
export function overlayLocalRecommendationEvidence(
  request: EvidenceOverlayRequest,
  now: Instant,
): OverlaidSnapshot | null {
  const { snapshot, drills, days, deletedDayIds = [], locallyChangedDayIds = [] } = request
  if (!snapshot || drills.length === 0) return null
  const referenceDate = request.referenceDate ?? calendarDateInZone(now, snapshot.manifest.timeZone)
  const dated = { ...snapshot, manifest: { ...snapshot.manifest, referenceDate } }
  return overlayLocalDays(dated, days, deletedDayIds, drills, locallyChangedDayIds, isReplicaComplete(request))
}

/** Whether the device holds all sets of the account. Then nothing of the server's evidence is used. */
export function isReplicaComplete({
  days,
  offlineDayRevisions,
  deletedDayIds = [],
}: Pick<EvidenceOverlayRequest, 'days' | 'offlineDayRevisions' | 'deletedDayIds'>): boolean {
  if (!offlineDayRevisions) return false
  const daysById = new Map(days.map((day) => [day.dayId, day]))
  return listStaleDayIds(offlineDayRevisions, (dayId) => daysById.get(dayId)).every((dayId) =>
    deletedDayIds.includes(dayId),
  )
}

type Replaced = Pick<Replica, 'replacedDayIds' | 'replacedDates'>

const nothingReplaced: Replaced = { replacedDayIds: new Set(), replacedDates: new Set() }

function listReplaced(
  days: readonly ReplicaDay[],
  replacingDays: readonly ReplicaDay[],
  deletedDayIds: ReadonlySet<string>,
): Replaced {
  const replacedDayIds = new Set([...deletedDayIds, ...replacingDays.map((day) => day.dayId)])
  const replacedDates = new Set(days.filter((day) => replacedDayIds.has(day.dayId)).map((day) => day.date))
  return { replacedDayIds, replacedDates }
}

/** The overlay as of the snapshot's own reference date. */
function overlayLocalDays(
  { manifest, evidence }: RecommendationSnapshot,
  days: readonly ReplicaDay[],
  deletedDayIds: readonly string[],
  drills: readonly DrillRecord[],
  locallyChangedDayIds: readonly string[],
  isComplete: boolean,
): OverlaidSnapshot {
  const { referenceDate } = manifest
  const deleted = new Set(deletedDayIds)
  const drillsById = rememberDrillsById(drills, drills.slice(), () => new Map(drills.map((drill) => [drill.id, drill])))
  const replacingDays = days.filter((day) => day.detailLoaded && day.date <= referenceDate && !deleted.has(day.dayId))
  const replica: Replica = {
    replacingDays,
    // A complete replica uses nothing of the server's, so there is nothing to strike out.
    ...(isComplete ? nothingReplaced : listReplaced(days, replacingDays, deleted)),
    locallyChangedDayIds: new Set(locallyChangedDayIds),
    isComplete,
  }
  const ofDrills = overlayDrillEvidence(evidence.drillEvidence, drillsById, replica, referenceDate)
  let drillEvidence: DrillEvidenceEntry[] | undefined
  let readinessCounts: ReadinessPatternStats | undefined
  return {
    manifest,
    findDrillEvidence: ofDrills.find,
    evidence: {
      ...evidence,
      recentDays: overlayRecentDays(evidence.recentDays, days, deleted, referenceDate),
      // Built when asked for: the prescriptions, which follow every logged set, ask for a few drills alone.
      get drillEvidence() {
        drillEvidence ??= ofDrills.list()
        return drillEvidence
      },
      get readinessPatternStats() {
        readinessCounts ??= overlayReadinessCounts(evidence.readinessPatternStats, drillsById, replica)
        return readinessCounts
      },
    },
  }
}
