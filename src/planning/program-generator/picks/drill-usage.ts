import { millisecondsPerDay, parseIsoDateUtcMs } from '@/domain/basics/calendar-dates'
import { isPositiveNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { type Instant, instantToMs, toEpochMs } from '@/domain/time/timestamps'
import { type ByDrillId, toDrillIdMap } from '@/planning/programs/by-drill-id'
import { drillFamilyKey, type ProgramDrill } from '../program-drill'

const recentDays = 98

export interface DrillUsageStats {
  /** How much history the drill has. */
  recordCount: number
  /** Epoch milliseconds of the latest use. */
  mostRecentAt: number | null
}

/** What the lifter likes and is used to, by drill and by family. */
export interface ProgramPreferenceContext {
  favoriteDrillIds: ReadonlySet<number>
  recentDrillIds: ReadonlySet<number>
  usageStatsByDrillId: ReadonlyMap<number, DrillUsageStats>
  favoriteFamilyKeys: ReadonlySet<string>
  recentFamilyKeys: ReadonlySet<string>
  usageStatsByFamilyKey: ReadonlyMap<string, DrillUsageStats>
}

interface HistoryEntry {
  historySetCount?: number | null
  date?: string | null
}

interface DrillUsageSummary {
  drillId: number
  totalWorkSetCount: number
  latestSessionDate: string | null
}

export function buildDrillUsageStats(
  entriesByDrillId: ByDrillId<readonly HistoryEntry[]>,
): Map<number, DrillUsageStats> {
  const stats = new Map<number, DrillUsageStats>()
  for (const [drillId, entries] of toDrillIdMap(entriesByDrillId)) {
    if (entries.length === 0) continue
    stats.set(drillId, {
      recordCount: Math.max(entries.length, ...entries.map(({ historySetCount }) => historySetCount ?? 0)),
      mostRecentAt: latestUse(entries.map(({ date }) => toEpochMs(date))),
    })
  }
  return stats
}

export function collectRecentDrillUsage(
  drillSummaries: Iterable<DrillUsageSummary>,
  referenceDate: string,
): { recentDrillIds: number[]; usageStatsByDrillId: Map<number, DrillUsageStats> } {
  const recentDrillIds: number[] = []
  const usageStatsByDrillId = new Map<number, DrillUsageStats>()
  for (const { drillId, totalWorkSetCount, latestSessionDate } of drillSummaries) {
    const stats = {
      recordCount: Math.max(0, Math.round(totalWorkSetCount)),
      mostRecentAt: parseIsoDateUtcMs(latestSessionDate),
    }
    if (!isPositiveSafeInteger(drillId) || (stats.recordCount === 0 && stats.mostRecentAt === null)) continue
    usageStatsByDrillId.set(drillId, stats)
    const days = daysSinceUse(stats, referenceDate)
    if (days >= 0 && days <= recentDays) recentDrillIds.push(drillId)
  }
  return { recentDrillIds, usageStatsByDrillId }
}

export function buildProgramPreferenceContext(
  candidates: readonly ProgramDrill[],
  favoriteDrillIds: ReadonlySet<number>,
  recentDrillIds: ReadonlySet<number>,
  usageStatsByDrillId: ReadonlyMap<number, DrillUsageStats>,
): ProgramPreferenceContext {
  const favoriteFamilyKeys = new Set<string>()
  const recentFamilyKeys = new Set<string>()
  const usageStatsByFamilyKey = new Map<string, DrillUsageStats>()
  for (const drill of candidates) {
    const familyKey = drillFamilyKey(drill)
    if (familyKey === null) continue
    if (favoriteDrillIds.has(drill.id)) favoriteFamilyKeys.add(familyKey)
    if (recentDrillIds.has(drill.id)) recentFamilyKeys.add(familyKey)
    const own = usageStatsByDrillId.get(drill.id)
    if (!own) continue
    const family = usageStatsByFamilyKey.get(familyKey)
    usageStatsByFamilyKey.set(familyKey, {
      recordCount: own.recordCount + (family?.recordCount ?? 0),
      mostRecentAt: latestUse([own.mostRecentAt, family?.mostRecentAt ?? null]),
    })
  }
  return {
    favoriteDrillIds,
    recentDrillIds,
    usageStatsByDrillId,
    favoriteFamilyKeys,
    recentFamilyKeys,
    usageStatsByFamilyKey,
  }
}

function latestUse(times: readonly (number | null)[]): number | null {
  return Math.max(0, ...times.map((time) => time ?? 0)) || null
}

function daysSinceUse({ mostRecentAt }: DrillUsageStats, now: Instant): number {
  return mostRecentAt === null ? Infinity : (instantToMs(now) - mostRecentAt) / millisecondsPerDay
}

/** Grows with each doubling of the history, up to a cap. */
function usageVolumeScore(count: number, strong: boolean): number {
  if (!isPositiveNumber(count)) return 0
  const [multiplier, cap] = strong ? [3, 24] : [2, 14]
  return Math.min(cap, Math.floor(Math.log2(count + 1) * multiplier))
}

/** Points for a history: its volume, which counts less when it is only the family's, and how fresh it is. */
function historyScore(stats: DrillUsageStats, whose: 'own' | 'family', strong: boolean, now: Instant): number {
  const volume = Math.round(usageVolumeScore(stats.recordCount, strong) * (whose === 'own' ? 1 : 0.75))
  const days = daysSinceUse(stats, now)
  if (days <= 60) return volume + (strong ? 5 : 2)
  return days <= 180 ? volume + (strong ? 2 : 1) : volume
}

function familiarityWith(drill: ProgramDrill, context: ProgramPreferenceContext) {
  const familyKey = drillFamilyKey(drill) ?? ''
  const isFavorite = context.favoriteDrillIds.has(drill.id)
  const isRecent = context.recentDrillIds.has(drill.id)
  return {
    isFavorite,
    isRecent,
    isKinOfFavorite: !isFavorite && context.favoriteFamilyKeys.has(familyKey),
    isKinOfRecent: !isRecent && context.recentFamilyKeys.has(familyKey),
    own: context.usageStatsByDrillId.get(drill.id),
    family: context.usageStatsByFamilyKey.get(familyKey),
  }
}

/**
 * What a drill gains in any slot from being liked or known, itself or through its family. Another of the family gains less
 * than the one that was done: who has squatted with a bar for two weeks goes on with it, and its load is known.
 */
export function familiarityScore(drill: ProgramDrill, context: ProgramPreferenceContext, now: Instant): number {
  const { isFavorite, isRecent, isKinOfFavorite, isKinOfRecent, own, family } = familiarityWith(drill, context)
  const liking = (isFavorite ? 8 : 0) + (isKinOfFavorite ? 6 : 0) + (isRecent || isKinOfRecent ? 2 : 0)
  if (own)
    return liking + 4 + historyScore(own, 'own', false, now) + (family && family.recordCount > own.recordCount ? 1 : 0)
  return family ? liking + 2 + historyScore(family, 'family', false, now) : liking
}

/** The further weight that liking and habit get in the choice of a main lift, which the whole program repeats. */
export function drillPreferenceScore(drill: ProgramDrill, context: ProgramPreferenceContext, now: Instant): number {
  const { isFavorite, isRecent, isKinOfFavorite, isKinOfRecent, own, family } = familiarityWith(drill, context)
  const liking = (isFavorite ? 18 : 0) + (isKinOfFavorite ? 12 : 0) + (isRecent || isKinOfRecent ? 5 : 0)
  if (own) return liking + 8 + historyScore(own, 'own', true, now)
  return family ? liking + 6 + historyScore(family, 'family', true, now) : liking
}
