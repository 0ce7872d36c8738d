/*
 * Turns a recommendation snapshot and the user's context into the single input from which a
 * workout is suggested. Recent days feed the recovery summary, the weekly muscle summary and the
 * workout counts, while drill evidence becomes one history summary per drill. Dates are measured
 * against the snapshot's reference date and not the device's clock. Drill summaries are remembered
 * between calls, so their inputs have to keep their identity for the work to be saved.
 */
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { distinct, groupBy } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { findLatestRelatedSessionDate, getMaintenanceFamilyKey } from '@/domain/catalog/maintenance-family'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { buildMuscleModel, type MuscleModelMap } from '@/domain/muscles/muscle-model'
import {
  type ReadinessPatternCounts,
  type ReadinessPatternStats,
  toReadinessPatternStats,
} from '@/domain/muscles/readiness-patterns'
import { buildRecoverySummaryForDate, type RecoverySummary } from '@/domain/muscles/recovery'
import { summarizeWeeklyMusclesForDate, type WeeklyMuscleSummary } from '@/domain/muscles/weekly/weekly-summary'
import type { DrillHistorySummary, RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { EvidenceDay } from '@/domain/prescription/evidence-days'
import { ageInDays } from '@/domain/prescription/evidence-weights'
import type { ReadinessProfileFlags } from '@/domain/profile/readiness-flags'
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { type LoadValue, loadValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { listCurrentDrillEvidence } from './drill-evidence'
import { buildDrillHistorySummary, type DrillHistoryRequest } from './drill-history'
import { createRecordMemo } from './record-memo'

/** What the app knows of the user and of the chosen training location. */
export interface SuggestionContext {
  drills: readonly DrillRecord[]
  muscleGroups: readonly MuscleGroupRecord[]
  equipmentCatalog: EquipmentCatalog
  selectedEquipmentKeys: readonly string[]
  availableVariantFamilyIds: readonly number[]
  equipmentLoadSettings: EquipmentLoadSettings | null
  preferredWeightUnit?: WeightUnit
  favoriteDrillIds: readonly number[]
  neverSuggestDrillIds: readonly number[]
  prioritizedMuscleGroupIds: readonly number[]
  experienceLevel?: ExperienceLevel | null
  birthYear: number | null
  ownWeight: LoadValue | null
  restInjuryMuscleGroupIds: readonly number[]
  reloadInjuryMuscleGroupIds: readonly number[]
  targetExerciseCount?: number
  readinessProfile: ReadinessProfileFlags
  /** Recovery to the hour, where it is known. No muscle that needs rest by it is trained. */
  currentRecovery?: RecoverySummary | null
}

export interface PreparedSuggestionInput extends SuggestionContext {
  muscleModel: MuscleModelMap
  recoveryAsOfReferenceDate: RecoverySummary | null
  weeklyAsOfReferenceDate: Record<string, WeeklyMuscleSummary>
  /** One for each drill, in the catalogue's order. */
  drillHistory: DrillHistorySummary[]
  previousWorkoutDaysAgo: number | null
  workoutDaysLastWeek: number
  readinessPatternStats: ReadinessPatternStats
  referenceDate: string
  timeZone: string
}

/**
 * One shared array stands for "no evidence". A fresh empty array on each call would be a different
 * value to the memo, and the summary of each drill without evidence would be computed again.
 */
const noEvidenceDays: readonly EvidenceDay[] = []

/** A workout changes the evidence of a few drills; the loads of all the others are as they were. */
const rememberSummary = createRecordMemo<DrillHistorySummary>()

/** Everything is taken as of the snapshot's reference date, the lifter's age too. */
export function buildSuggestionInput(
  snapshot: RecommendationSnapshot,
  context: SuggestionContext,
): PreparedSuggestionInput {
  const { referenceDate, timeZone } = snapshot.manifest
  const { recentDays, readinessPatternStats } = snapshot.evidence
  const muscleModel = buildMuscleModel(context.muscleGroups)
  // Days without muscle scores stay in the list, flagged as having no logged activity, instead of
  // being dropped.
  const recoveryDays = recentDays.map(({ date, muscleScoresV2 }) => ({
    date,
    muscleScoresV2,
    hasLoggedActivity: Object.keys(muscleScoresV2).length > 0,
  }))
  const weeklyDays = recentDays.map(({ date, sessionMuscles }) => ({ date, muscles: sessionMuscles }))
  // Read from the text, so "2024-01-01" gives 2024 in any time zone; going through a Date could
  // shift it to the year before.
  const year = Number(referenceDate.slice(0, 4))
  return {
    ...context,
    muscleModel,
    recoveryAsOfReferenceDate: withRestingMuscles(
      buildRecoverySummaryForDate(recoveryDays, referenceDate),
      context.currentRecovery,
    ),
    weeklyAsOfReferenceDate: summarizeWeeklyMusclesForDate(weeklyDays, referenceDate, context, muscleModel, year),
    drillHistory: summarizeDrillHistories(snapshot, context),
    previousWorkoutDaysAgo: ageInDays(referenceDate, recentDays.find(({ date }) => date < referenceDate)?.date),
    workoutDaysLastWeek: countDaysLastWeek(
      recentDays.map(({ date }) => date),
      referenceDate,
    ),
    readinessPatternStats: withFavoriteCounts(readinessPatternStats, context),
    referenceDate,
    timeZone,
  }
}

/**
 * Counts dates, not sessions: two workouts on one date are one day. For the reference date
 * 2024-05-10 the range is 2024-05-03 to 2024-05-09, so a workout on the reference date itself is
 * left out.
 */
function countDaysLastWeek(dates: readonly string[], referenceDate: string): number {
  const firstDate = shiftIsoDate(referenceDate, -7)
  return distinct(dates.filter((date) => date >= firstDate && date < referenceDate)).length
}

/** The summary with what needs rest by `current`: after a late workout, that can be more than the dates tell. */
function withRestingMuscles(
  summary: RecoverySummary | null,
  current: RecoverySummary | null | undefined,
): RecoverySummary | null {
  // Without a summary by date the result stays null, even when the hourly recovery is known.
  if (!summary || !current) return summary
  // "fresh" means freshly trained, so these are the muscles that need rest. The others are not
  // copied: the hourly view can add rest to the summary but cannot lift a rest that the dates call
  // for.
  const resting = Object.entries(current.muscles).filter(([, entry]) => entry.status === 'fresh')
  // The resting entries are spread last so that they win over the summary's entry for the same
  // muscle. Both source objects stay unchanged.
  return { ...summary, muscles: { ...summary.muscles, ...Object.fromEntries(resting) } }
}

function withFavoriteCounts(
  stats: ReadinessPatternCounts | undefined,
  { drills, favoriteDrillIds }: SuggestionContext,
): ReadinessPatternStats {
  // Starting from the catalogue means that a favourite id without a drill in it is not counted,
  // and a repeated id counts once.
  const favorites = drills.filter((drill) => favoriteDrillIds.includes(drill.id))
  // The favourite count comes after the spread and so replaces the one in the stored statistics;
  // the user may have changed favourites since. Missing statistics spread to nothing, which leaves
  // just this count.
  return toReadinessPatternStats((pattern) => ({
    ...stats?.[pattern],
    favoriteDrillCount: favorites.filter((drill) => drill.movementPattern === pattern).length,
  }))
}

function summarizeDrillHistories(
  { manifest: { referenceDate }, evidence }: RecommendationSnapshot,
  context: SuggestionContext,
): DrillHistorySummary[] {
  // The family key is attached here once, because it serves both for grouping the entries and for
  // finding a drill's relatives below.
  const current = listCurrentDrillEvidence(evidence.drillEvidence, context.drills).map(({ drill, entry }) => ({
    ...entry,
    maintenanceFamilyKey: getMaintenanceFamilyKey(drill),
  }))
  const entryByDrill = new Map(current.map((entry) => [entry.drillId, entry]))
  const entriesByFamily = groupBy(current, (entry) => entry.maintenanceFamilyKey)
  // Converted to a plain number before it enters the memo's inputs. Numbers compare by value, so a
  // new weight object with the same kilograms does not discard the summaries.
  const ownWeightKg = loadValueToKg(context.ownWeight)

  // Mapping over the catalogue, not over the evidence, gives a summary to drills that were never
  // trained as well.
  return context.drills.map((drill) => {
    const entry = entryByDrill.get(drill.id)
    const family = entry?.maintenanceFamilyKey ?? null
    const relatedEntries = entriesByFamily.get(family) ?? []
    // Whatever the summary depends on belongs in this request, since its values are also the
    // memo's inputs. An input read from elsewhere could change without the remembered summary
    // being renewed.
    const request: DrillHistoryRequest = {
      drill,
      evidenceDays: entry?.starterEvidenceDays ?? noEvidenceDays,
      totalHistoryDayCount: entry?.totalHistoryDayCount,
      latestSessionDate: entry?.latestSessionDate,
      latestCapacityObservationDate: entry?.latestCapacityObservationDate,
      latestRelatedExerciseSessionDate: findLatestRelatedSessionDate(drill.id, family, relatedEntries, referenceDate),
      referenceDate,
      ownWeightKg,
      equipmentLoadSettings: context.equipmentLoadSettings,
      equipmentCatalog: context.equipmentCatalog,
      preferredWeightUnit: context.preferredWeightUnit,
    }
    // The request object is new on each call, so its values are compared one by one and not the
    // object itself. Their order follows the literal above, and absent values still hold their
    // place as undefined. The result is shared between calls and must not be changed.
    return rememberSummary(drill, Object.values(request), () => buildDrillHistorySummary(request))
  })
}
