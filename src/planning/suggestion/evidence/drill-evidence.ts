import { isPresent } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillEvidenceEntry } from '@/domain/plans/snapshot-types'
import type { EvidenceDay, EvidenceHistory } from '@/domain/prescription/evidence-days'
import { overlayLocalEvidence } from '@/domain/prescription/evidence-retention'
import {
  drillEvidenceFingerprint,
  drillEvidenceSchemaVersion,
  isDrillEvidenceCurrent,
} from '@/domain/sets/evidence-fingerprint'
import { createRecordMemo } from './record-memo'
import { evidenceOfDay, type Replica, type ReplicaDay, setsOfDay } from './replica-day'

type DrillHistory = EvidenceHistory & Pick<DrillEvidenceEntry, 'totalWorkSetCount'>

const noHistory: DrillHistory = {
  totalWorkSetCount: 0,
  starterEvidenceDays: [],
  totalHistoryDayCount: 0,
  latestSessionDate: null,
  latestCapacityObservationDate: null,
}

const rememberEarlierDays = createRecordMemo<ReadonlyMap<number, readonly ReplicaDay[]>>()
const rememberHistory = createRecordMemo<DrillHistory>()

/** The drills' evidence with the device's days in place of the server's. A drill's is built when it is asked for. */
export interface OverlaidDrillEvidence {
  find(drillId: number): DrillEvidenceEntry | null
  /** By ascending drill id. */
  list(): DrillEvidenceEntry[]
}

export function overlayDrillEvidence(
  serverEntries: readonly DrillEvidenceEntry[],
  drillsById: ReadonlyMap<number, DrillRecord>,
  replica: Replica,
  referenceDate: string,
): OverlaidDrillEvidence {
  const serverByDrill = new Map(serverEntries.map((entry) => [entry.drillId, entry]))
  const daysOfDrill = findDaysByDrill(replica.replacingDays)
  const found = new Map<number, DrillEvidenceEntry | null>()

  function build(drillId: number): DrillEvidenceEntry | null {
    const drill = drillsById.get(drillId)
    const server = serverByDrill.get(drillId)
    const days = daysOfDrill(drillId).filter((day) => speaksFor(day, server, replica))
    const localDays = days.flatMap((day) => evidenceOfDay(day, drillId))
    if (!drill || (!server && localDays.length === 0)) return null
    const history = mergeHistory(server && !replica.isComplete ? server : noHistory, localDays, replica, referenceDate)
    if (isEmptyHistory(history)) return null
    return {
      drillId,
      evidenceSchemaVersion: server?.evidenceSchemaVersion ?? drillEvidenceSchemaVersion,
      drillEvidenceInputFingerprint: server?.drillEvidenceInputFingerprint ?? drillEvidenceFingerprint(drill),
      ...history,
    }
  }

  function find(drillId: number): DrillEvidenceEntry | null {
    const entry = found.get(drillId)
    if (entry !== undefined) return entry
    const built = build(drillId)
    found.set(drillId, built)
    return built
  }

  return {
    find,
    list: () =>
      [...drillsById.keys()]
        .map(find)
        .filter(isPresent)
        .sort((first, second) => first.drillId - second.drillId),
  }
}

/** The drills that have evidence which was built for them as they are now, each with its entry. */
export function listCurrentDrillEvidence(
  entries: readonly DrillEvidenceEntry[],
  drills: readonly DrillRecord[],
): { drill: DrillRecord; entry: DrillEvidenceEntry }[] {
  const drillsById = new Map(drills.map((drill) => [drill.id, drill]))
  return entries.flatMap((entry) => {
    const drill = drillsById.get(entry.drillId)
    return drill && isDrillEvidenceCurrent(entry, drill) ? { drill, entry } : []
  })
}

/** Sets are nearly always logged into the first day, the latest, so all the others are grouped only once. */
function findDaysByDrill(days: readonly ReplicaDay[]): (drillId: number) => readonly ReplicaDay[] {
  const latestDays = days.slice(0, 1)
  const earlierDays = days.slice(1)
  const earlier = rememberEarlierDays(earlierDays.at(-1) ?? earlierDays, earlierDays.map(setsOfDay), () => {
    const byDrill = new Map<number, ReplicaDay[]>()
    for (const day of earlierDays) {
      for (const drillId of setsOfDay(day).byDrill.keys()) {
        const ofDrill = byDrill.get(drillId)
        if (ofDrill) ofDrill.push(day)
        else byDrill.set(drillId, [day])
      }
    }
    return byDrill
  })
  return (drillId) => [...latestDays, ...(earlier.get(drillId) ?? [])]
}

/** Whether the day's own sets count, or the server's evidence accounts for them already. */
function speaksFor(day: ReplicaDay, server: DrillEvidenceEntry | undefined, replica: Replica): boolean {
  return replica.isComplete || replica.locallyChangedDayIds.has(day.dayId) || !isCountedButNotListed(day, server)
}

/** The server lists only some of the days that its totals hold. Adding one of the others would count it twice. */
function isCountedButNotListed(day: ReplicaDay, server: DrillEvidenceEntry | undefined): boolean {
  if (!server?.latestSessionDate || day.date > server.latestSessionDate) return false
  return !server.starterEvidenceDays.some(({ dayId }) => dayId === day.dayId)
}

function mergeHistory(
  base: DrillHistory,
  localDays: readonly EvidenceDay[],
  { replacedDayIds, replacedDates }: Replica,
  referenceDate: string,
): DrillHistory {
  // Only the replaced ids and dates that concern this drill are handed on: the whole log has thousands.
  const replacedDays = base.starterEvidenceDays.filter(({ dayId }) => replacedDayIds.has(dayId))
  // The device no longer holds a deleted day, and a moved one has another date there.
  const formerDates = new Set(replacedDays.map(({ date }) => date))
  const latestDates = [base.latestSessionDate, base.latestCapacityObservationDate].filter(isPresent)
  const overlay = {
    replacementEvidenceDays: localDays,
    replacedDayIds: replacedDays.map(({ dayId }) => dayId),
    replacedDates: latestDates.filter((date) => replacedDates.has(date) || formerDates.has(date)),
  }
  const inputs = [base, referenceDate, ...overlay.replacedDates, ...replacedDays, ...localDays]
  return rememberHistory(localDays[0] ?? base, inputs, () => {
    const merged = overlayLocalEvidence(base, overlay, referenceDate)
    return {
      totalWorkSetCount: Math.max(0, base.totalWorkSetCount - countWorkSets(replacedDays) + countWorkSets(localDays)),
      starterEvidenceDays: merged.starterEvidenceDays,
      totalHistoryDayCount: merged.totalHistoryDayCount,
      latestSessionDate: merged.latestSessionDate,
      latestCapacityObservationDate: merged.latestCapacityObservationDate,
    }
  })
}

function countWorkSets(days: readonly EvidenceDay[]): number {
  return sumOf(days, (day) => Math.max(0, day.workSetCount))
}

function isEmptyHistory({ starterEvidenceDays, totalHistoryDayCount, totalWorkSetCount }: DrillHistory): boolean {
  return starterEvidenceDays.length === 0 && totalHistoryDayCount <= 0 && totalWorkSetCount <= 0
}
