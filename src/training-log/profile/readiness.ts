/*
 * Builds the readiness record from the profile's flags, the counts per movement pattern and the
 * lifter's favourites. A refresh of the patterns first chooses base counts from the backend, the
 * device or both, then lays favourites and fresh work over them. Both kinds of refresh end in
 * buildReadiness, the one place here that replaces the held record. That record is in turn the
 * device's source of counts for the next refresh.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildTovrikReadiness, type TovrikReadiness } from '@/domain/muscles/readiness'
import {
  mergeReadinessPatternStats,
  type ReadinessPatternCounts,
  tallyReadinessPatternSets,
  toReadinessPatternStats,
} from '@/domain/muscles/readiness-patterns'
import { snapshotMatchesPublishedStatus } from '@/domain/plans/snapshot-check'
import { readinessProfileFlags } from '@/domain/profile/readiness-flags'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { TrainingLogState } from '../store/training-log-state'

/**
 * The time is blanked because each build gets a new one, and no two records would ever be equal.
 */
const contentOf = (readiness: TovrikReadiness | null) => JSON.stringify({ ...readiness, updatedAt: null })

/** A record that says nothing new keeps its identity, so that nothing is drawn or stored again for it. */
function buildReadiness(state: TrainingLogState, patterns: ReadinessPatternCounts): void {
  const flags = readinessProfileFlags(state.userProfile, state.currentOwnWeight)
  const readiness = buildTovrikReadiness({ ...flags, patterns }, Date.now())
  if (contentOf(readiness) !== contentOf(state.tovrikReadiness)) state.tovrikReadiness = readiness
}

/** Brings a held readiness record up to date with the profile. */
export function refreshReadinessProfileFlags(state: TrainingLogState): void {
  // Without a held record there are no counts to carry over, so none is made here.
  if (state.tovrikReadiness) buildReadiness(state, state.tovrikReadiness.patterns)
}

/** The backend's counts alone hold only while it has seen everything that the device has. */
function basePatternCounts(state: TrainingLogState, hasJustWorked: boolean): ReadinessPatternCounts | null {
  const snapshot = state.homeRecommendationEvidence
  const server = snapshot?.evidence.readinessPatternStats
  const local = state.tovrikReadiness?.patterns
  const isServerBehind =
    hasJustWorked ||
    state.pendingExerciseMutations.length > 0 ||
    !snapshotMatchesPublishedStatus(snapshot, state.recommendationStartupManifest)
  // When the backend is up to date, its counts replace those of the device, which then serve only
  // if it has sent none.
  return isServerBehind ? mergeReadinessPatternStats(local, server) : (server ?? local ?? null)
}

function shownFavorites(state: TrainingLogState, drills: readonly DrillRecord[]): DrillRecord[] {
  const ids = new Set(state.pinnedFavoriteDrillIds)
  // Hiding outweighs pinning: a drill that is both does not count as a favourite.
  for (const id of state.hiddenDrillIds) ids.delete(id)
  return drills.filter((drill) => ids.has(drill.id))
}

function patternsWorkedOn(days: readonly TrainingDay[], drills: readonly DrillRecord[]): string[] {
  // Days without loaded details are passed over, and so are sets whose synchronisation failed.
  const sets = days
    .flatMap((day) => (day.detailLoaded ? day.exercises : []))
    .filter((set) => set.optimisticSyncStatus !== 'failed')
  if (sets.length === 0) return []
  return Object.keys(tallyReadinessPatternSets(sets, new Map(drills.map((drill) => [drill.id, drill]))))
}

/** `workedPattern` is that of a work set just logged; `days` are those whose sets were just loaded or changed. */
export function refreshTovrikReadinessPatternRequirements(
  state: TrainingLogState,
  workedPattern?: string | null,
  days: readonly TrainingDay[] = [],
): void {
  const base = basePatternCounts(state, Boolean(workedPattern))
  if (!base) return
  const { drills } = useCatalogStore()
  const favorites = shownFavorites(state, drills)
  const worked = [workedPattern, ...patternsWorkedOn(days, drills)]
  // Fresh work lifts a count to at least 1 and is not added to it: 0 becomes 1, but 3 stays 3, so
  // passing the same days again changes nothing. While the catalogue is empty, the favourite
  // counts of the base stay instead of dropping to 0.
  const patterns = toReadinessPatternStats((pattern) => ({
    ...base[pattern],
    ...(drills.length > 0 && {
      favoriteDrillCount: favorites.filter((drill) => drill.movementPattern === pattern).length,
    }),
    workSetCount: Math.max(base[pattern]?.workSetCount ?? 0, worked.includes(pattern) ? 1 : 0),
  }))
  buildReadiness(state, patterns)
}
