import { distinct } from '../basics/lists'
import type { DrillRecord } from '../catalog/drill-record'
import type { LoggedSet } from '../sets/logged-set'
import { sortLoggedSets } from '../sets/set-order'
import { weightReps } from '../units/unit-ids'
import type {
  DrillInsightParams,
  DrillInsights,
  DrillInsightsValue,
  DrillObservation,
  DrillTopSet,
  InsightDaysById,
} from './drill-insights-types'
import { buildLocalHistoryGroups } from './history-groups'
import {
  deriveObservationValues,
  filterObservationsByPeriod,
  groupObservationPoints,
  insightWeightOfSet,
  showsProgress,
} from './observations'
import type { RecordRow, RecordRuntime } from './record-runtime'
import { normalizeInsightParams } from './request-key'

export type InsightDrill = Pick<DrillRecord, 'id' | 'unitId' | 'calisthenics'>

export interface LocalDrillInsightsInput {
  drill: InsightDrill
  /** Sets of other drills are ignored. */
  exercises: readonly LoggedSet[]
  daysById: InsightDaysById
  params: Partial<DrillInsightParams>
  recordRuntime: RecordRuntime | null
  /** "YYYY-MM-DD"; the graph ends here unless the params name an end. */
  today: string
}

/** In set order across days, which decides between equally good sets. */
function setsOfDrill(exercises: readonly LoggedSet[], drill: InsightDrill): LoggedSet[] {
  return sortLoggedSets(exercises.filter((set) => set.drillId === drill.id))
}

const progressSets = (sets: readonly LoggedSet[], daysById: InsightDaysById) =>
  sets.filter((set) => showsProgress(set, daysById))

function observe(
  sets: readonly LoggedSet[],
  { daysById, drill, params, today }: Omit<LocalDrillInsightsInput, 'exercises' | 'recordRuntime'>,
): DrillObservation[] {
  const filter = normalizeInsightParams(params)
  const observed = deriveObservationValues(progressSets(sets, daysById), daysById)
  const shown = filterObservationsByPeriod(observed, filter, drill.calisthenics, today)
  return groupObservationPoints(shown, filter, daysById)
}

function topSetsOf(rows: readonly RecordRow[] = []): DrillTopSet[] {
  return rows.map(({ dayId, date, reps, weight, oneRm }) => ({ dayId, date, reps, weight, oneRm }))
}

/** A drill's statistics from its sets. Throws when a day of the drill, in any period, has no valid own weight. */
export function deriveLocalDrillInsights(input: LocalDrillInsightsInput): {
  observations: DrillObservation[]
  insights: DrillInsights
} {
  const { drill, daysById } = input
  const sets = setsOfDrill(input.exercises, drill)
  const observations = observe(sets, input)
  const records = drill.unitId === weightReps ? input.recordRuntime : null
  const weights = distinct(progressSets(sets, daysById).map((set) => insightWeightOfSet(set, drill.calisthenics)))
  const insights: DrillInsights = {
    success: true,
    message: 'local-fallback',
    clientCacheEpoch: '',
    drillId: drill.id,
    historyGroups: buildLocalHistoryGroups(sets, daysById, drill.id),
    topRepetitions: topSetsOf(records?.topRepetitions),
    topOneRepMax: topSetsOf(records?.topOneRm),
    topFastestTime: [],
    topFastestTimeByGroup: [],
    graphPoints: observations.map(({ point }) => point),
    repWeights: weights.filter(Number.isFinite).sort((first, second) => first - second),
    countExercises: distinct(sets.map((set) => set.dayId)).filter(Boolean).length,
    countSets: sets.length,
  }
  return { observations, insights }
}

export function buildLocalDrillInsights(input: LocalDrillInsightsInput): DrillInsights {
  return deriveLocalDrillInsights(input).insights
}

/** The graph's buckets alone, without the history and the lists. */
export function buildDrillObservationPoints(
  exercises: readonly LoggedSet[],
  daysById: InsightDaysById,
  drill: InsightDrill,
  params: Partial<DrillInsightParams>,
  today: string,
): DrillObservation[] {
  return observe(setsOfDrill(exercises, drill), { daysById, drill, params, today })
}

/** Brings statistics out of their envelope, so that readers find the fields at the top. */
export function flattenInsights(value: DrillInsightsValue | null | undefined): DrillInsights | null {
  if (!value || !('insights' in value)) return value ?? null
  const { insights, ...envelope } = value
  return { ...envelope, ...insights }
}
