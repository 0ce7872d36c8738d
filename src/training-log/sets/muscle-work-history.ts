/*
 * Turns logged training days into a history of muscle work for the days before a given one. The
 * builder at the end picks the days in range, has each one scored locally, and hands the results
 * to the work guidance code together with the sessions of the backend's snapshot. Two module-level
 * caches, for the muscle model and for scored sets, outlive the calls. Both go by object identity,
 * so an array changed in place would keep its old result.
 */
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { distinct, isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { buildMuscleModel, type MuscleModelMap } from '@/domain/muscles/muscle-model'
import type { CapacityReferences, MuscleScores } from '@/domain/muscles/muscle-scores'
import { type ScoringDrill, toScoringDrill } from '@/domain/muscles/scoring-drill'
import { scoreSessionV2 } from '@/domain/muscles/session-scoring'
import {
  buildWorkGuidanceHistory,
  type WorkGuidanceHistory,
  type WorkGuidanceSources,
  workGuidanceHistoryDays,
} from '@/domain/muscles/work-guidance'
import { type RecommendationSnapshot, recommendationSchemaVersion } from '@/domain/plans/snapshot-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { scoringSetsOf } from '@/domain/training-days/score-day'
import { type DayRevisionIndex, listStaleDayIds } from '@/domain/training-days/stale-days'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'

type FindScoringDrill = (drillId: number) => ScoringDrill | undefined

/** What a session was scored with. Its sets, the drills and the model are never changed, only replaced. */
interface ScoredWork {
  drills: readonly DrillRecord[]
  model: MuscleModelMap
  muscles: MuscleScores
}

const unknownCapacity: CapacityReferences = { byDrillId: {}, novelDrillIds: new Set() }

const modelByGroups = new WeakMap<readonly MuscleGroupRecord[], MuscleModelMap>()
const workBySets = new WeakMap<readonly LoggedSet[], ScoredWork>()

/** The same record for as long as the catalogue's muscle groups are. Throws when they are broken. */
export function catalogMuscleModel(): MuscleModelMap {
  const { muscleGroups } = useCatalogStore()
  // When the build throws, nothing is stored, so the next call tries again.
  const model = modelByGroups.get(muscleGroups) ?? buildMuscleModel(muscleGroups)
  modelByGroups.set(muscleGroups, model)
  return model
}

function scoringDrillFinder(drills: readonly DrillRecord[]): FindScoringDrill {
  const built = new Map<number, ScoringDrill | undefined>()
  return (drillId) => {
    // Asks `has` and not the value, because undefined is a stored answer too: an unknown drill is
    // searched for once per finder.
    if (!built.has(drillId)) {
      const drill = drills.find(({ id }) => id === drillId)
      built.set(drillId, drill && toScoringDrill(drill))
    }
    return built.get(drillId)
  }
}

function scoreWork(
  daySets: readonly LoggedSet[],
  drills: readonly DrillRecord[],
  findDrill: FindScoringDrill,
): MuscleScores | null {
  // Fetched ahead of the cache, since a score counts only for the model it was made with.
  const model = catalogMuscleModel()
  const known = workBySets.get(daySets)
  if (known?.drills === drills && known.model === model) return known.muscles

  const sets = scoringSetsOf(daySets)
  // The exerciseId of a scoring set is used as a drill id here. Sets with 7, 7 and 9 need two
  // drills.
  const found = distinct(sets.map((set) => Number(set.exerciseId))).map(findDrill)
  // One unknown drill voids the whole day, as a score of the rest would leave work out. The null
  // isn't cached, so the day is tried again on the next call.
  if (!found.every(isPresent)) return null
  const drillsById = Object.fromEntries(found.map((drill) => [drill.drillId, drill]))
  const { muscles } = scoreSessionV2(sets, drillsById, unknownCapacity, null, model, null, new Date().getFullYear())
  workBySets.set(daySets, { drills, model, muscles })
  return muscles
}

/** Null when a drill of the day is unknown, or the day can't be scored. */
function workOfDay(day: TrainingDay, drills: readonly DrillRecord[], findDrill: FindScoringDrill): MuscleScores | null {
  // Also catches a broken muscle catalogue, which then costs the local scores but not the whole
  // history.
  try {
    return scoreWork(day.exercises, drills, findDrill)
  } catch (error) {
    console.warn('[muscleWorkGuidance] Historical work is unavailable', error)
    return null
  }
}

function backendWorkOf(snapshot: RecommendationSnapshot | null): WorkGuidanceSources['evidence'] {
  // A missing snapshot ends here too, as undefined never equals the version.
  if (snapshot?.manifest.schemaVersion !== recommendationSchemaVersion) return null
  return {
    referenceDate: snapshot.manifest.referenceDate,
    sessions: snapshot.evidence.recentDays.map(({ dayId, date, muscleScoresV2 }) => ({
      dayId,
      date,
      muscles: muscleScoresV2,
    })),
  }
}

/** The muscle work of the four weeks before a day. What can't be scored only makes the history incomplete. */
export function buildDayMuscleWorkHistory(
  { dayId, date }: Pick<TrainingDay, 'dayId' | 'date'>,
  drills: readonly DrillRecord[],
  evidence: RecommendationSnapshot | null,
  days: readonly TrainingDay[],
  revisionIndex: DayRevisionIndex | null,
  deletedDayIds: Iterable<string>,
): WorkGuidanceHistory {
  const deleted = new Set(deletedDayIds)
  const detailed = days.filter((day) => day.detailLoaded && !deleted.has(day.dayId))
  const detailedById = new Map(detailed.map((day) => [day.dayId, day]))
  // Days without loaded detail are looked up as undefined. Without an index this is null, and the
  // local history then counts as incomplete.
  const missingIds = revisionIndex && listStaleDayIds(revisionIndex, (id) => detailedById.get(id))

  const firstDate = shiftIsoDate(date, -workGuidanceHistoryDays)
  // ISO dates compare correctly as text. With 28 days, the day 28 days back is in, while the one
  // 29 back and the day itself are out.
  const recent = detailed.filter((day) => day.date >= firstDate && day.date < date)
  const findDrill = scoringDrillFinder(drills)
  const localSessions = recent.flatMap((day) => {
    const muscles = workOfDay(day, drills, findDrill)
    return muscles ? { dayId: day.dayId, date: day.date, muscles } : []
  })

  const history = buildWorkGuidanceHistory({
    dayId,
    date,
    evidence: backendWorkOf(evidence),
    localSessions,
    localHistoryComplete: missingIds?.every((id) => deleted.has(id)) ?? false,
    deletedDayIds: deleted,
  })
  // If five days are in range and four could be scored, the history is incomplete whatever the
  // builder found.
  return { ...history, complete: history.complete && localSessions.length === recent.length }
}
