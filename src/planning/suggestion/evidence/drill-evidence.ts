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
import { evidenceOfDay, type Replica, type ReplicaDay } from './replica-day'

type DrillHistory = EvidenceHistory & Pick<DrillEvidenceEntry, 'totalWorkSetCount'>

const noHistory: DrillHistory = {
  totalWorkSetCount: 0,
  starterEvidenceDays: [],
  totalHistoryDayCount: 0,
  latestSessionDate: null,
  latestCapacityObservationDate: null,
}

const rememberEarlierEvidence = createRecordMemo<ReadonlyMap<number, readonly EvidenceDay[]>>()
const rememberHistory = createRecordMemo<DrillHistory>()

/** Each drill's evidence with the device's days in place of the server's, by ascending drill id. */
export function overlayDrillEvidence(
  serverEntries: readonly DrillEvidenceEntry[],
  drillsById: ReadonlyMap<number, DrillRecord>,
  replica: Replica,
  referenceDate: string,
): DrillEvidenceEntry[] {
  const serverByDrill = new Map(serverEntries.map((entry) => [entry.drillId, entry]))
  const localByDrill = collectLocalEvidence(serverEntries, serverByDrill, replica)
  const entries: DrillEvidenceEntry[] = []
  for (const [drillId, drill] of drillsById) {
    const server = serverByDrill.get(drillId)
    const localDays = localByDrill.get(drillId)
    if (!server && !localDays) continue
    const base = server && !replica.isComplete ? server : noHistory
    const history = mergeHistory(base, localDays ?? [], replica, referenceDate)
    if (isEmptyHistory(history)) continue
    entries.push({
      drillId,
      evidenceSchemaVersion: server?.evidenceSchemaVersion ?? drillEvidenceSchemaVersion,
      drillEvidenceInputFingerprint: server?.drillEvidenceInputFingerprint ?? drillEvidenceFingerprint(drill),
      ...history,
    })
  }
  return entries.sort((first, second) => first.drillId - second.drillId)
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
function collectLocalEvidence(
  serverEntries: readonly DrillEvidenceEntry[],
  serverByDrill: ReadonlyMap<number, DrillEvidenceEntry>,
  replica: Replica,
): Map<number, readonly EvidenceDay[]> {
  const { replacingDays, locallyChangedDayIds, isComplete } = replica
  const earlierDays = replacingDays.slice(1)
  const whatIsCounted = isComplete ? [] : [serverEntries, ...locallyChangedDayIds]
  const inputs = [...whatIsCounted, ...earlierDays.map(evidenceOfDay)]
  const earlier = rememberEarlierEvidence(earlierDays.at(-1) ?? earlierDays, inputs, () =>
    groupEvidenceByDrill(earlierDays, serverByDrill, replica),
  )
  const localByDrill = new Map(earlier)
  for (const [drillId, latest] of groupEvidenceByDrill(replacingDays.slice(0, 1), serverByDrill, replica)) {
    localByDrill.set(drillId, latest.concat(earlier.get(drillId) ?? []))
  }
  return localByDrill
}

function groupEvidenceByDrill(
  days: readonly ReplicaDay[],
  serverByDrill: ReadonlyMap<number, DrillEvidenceEntry>,
  { locallyChangedDayIds, isComplete }: Replica,
): Map<number, EvidenceDay[]> {
  const localByDrill = new Map<number, EvidenceDay[]>()
  for (const day of days) {
    const mayBeCounted = !isComplete && !locallyChangedDayIds.has(day.dayId)
    for (const { drillId, evidenceDays } of evidenceOfDay(day).byDrill) {
      if (mayBeCounted && isCountedButNotListed(day, serverByDrill.get(drillId))) continue
      const ofDrill = localByDrill.get(drillId)
      if (ofDrill) ofDrill.push(...evidenceDays)
      else localByDrill.set(drillId, [...evidenceDays])
    }
  }
  return localByDrill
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
  const latestDates = [base.latestSessionDate, base.latestCapacityObservationDate].filter(isPresent)
  const overlay = {
    replacementEvidenceDays: localDays,
    replacedDayIds: replacedDays.map(({ dayId }) => dayId),
    replacedDates: latestDates.filter((date) => replacedDates.has(date)),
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
