/*
 * Builds the summary of a day from what is on the device. The sets are first totalled by drill;
 * these totals feed the metrics, the drill rows and the count of work sets. Context, completion,
 * top muscles and that count then decide the hero kind, which in turn decides the feedback, so the
 * order of these steps matters. Figures that the day's drill progress already holds take
 * precedence over the totals.
 */
import { sumOf } from '../basics/numbers'
import { loggedDurationMinutes } from '../training-days/day-card-metrics'
import type { ComparedDay, TrainingDay } from '../training-days/training-day'
import type {
  DayDrillProgress,
  DaySummary,
  DaySummaryDrill,
  DaySummaryMetric,
  DaySummaryMuscle,
} from './day-summary-types'
import { type DrillTotals, totalsByDrill, totalVolumeKg } from './drill-totals'
import { metricIfKnown } from './summary-metric'
import {
  heldPlanExercises,
  heroFeedback,
  summaryCompletion,
  summaryContext,
  summaryHeroKind,
  weeklyFeedback,
} from './summary-verdict'

const topMuscleCount = 5

/**
 * Scores are rounded before they are sorted, so 80.2 and 79.6 tie at 80 and keep the order of
 * their entries. A score of 0.3 passes the filter and shows as 0.
 */
function topMusclesOf(day: ComparedDay): DaySummaryMuscle[] {
  return Object.entries(day.muscleScoresV2)
    .filter(([, score]) => score.normalizedScore > 0)
    .map(([muscle, score]) => ({
      muscle,
      normalizedScore: Math.round(score.normalizedScore),
      thresholdPercent: Math.round(score.adequacyThresholdNormalizedScore || 0),
      weeklyStatus: day.v2Weekly[muscle]?.weeklyStatus ?? null,
      recommendation: day.v2Weekly[muscle]?.recommendation ?? null,
    }))
    .sort((first, second) => second.normalizedScore - first.normalizedScore)
    .slice(0, topMuscleCount)
}

/**
 * A drill may stand in the plan more than once, so its sets are added up. Without any planned set
 * the result is null, not 0, which also keeps `drillRow` from dividing by zero.
 */
function plannedWorkSetsOf(day: TrainingDay, drillId: number): number | null {
  const planned = heldPlanExercises(day).filter((exercise) => exercise.drillId === drillId && exercise.sets > 0)
  return sumOf(planned, (exercise) => exercise.sets) || null
}

/**
 * `??` lets a 0 in the progress stand; the totals step in just for a missing figure. Extra sets do
 * not lift completion above 100: with 4 planned, 3 done give 75 and 5 give 100. Without a plan it
 * stays null.
 */
function drillRow(day: ComparedDay, drillId: number, totals: DrillTotals): DaySummaryDrill {
  const progress: DayDrillProgress = day.drillProgress?.find((row) => row.drillId === drillId) ?? { drillId }
  const planned = plannedWorkSetsOf(day, drillId)
  return {
    drillId,
    todayHss: progress.todayHSS ?? totals.hss,
    previousSessionHss: progress.previousSessionHss ?? null,
    todayVolumeKg: progress.todayVolumeKg ?? totals.volumeKg,
    previousSessionVolumeKg: progress.previousSessionVolumeKg ?? null,
    todayBestOneRm: progress.todayBestOneRm ?? totals.bestOneRm,
    previousSessionBestOneRm: progress.previousSessionBestOneRm ?? null,
    previousSessionSetCount: progress.previousSessionSetCount ?? null,
    previousSessionRepCount: progress.previousSessionRepCount ?? null,
    workSetCount: totals.workSetCount,
    warmupSetCount: totals.warmupSetCount,
    totalSetCount: totals.totalSetCount,
    dayTrend: progress.dayTrend ?? null,
    periodTrend: progress.periodTrend ?? null,
    plannedWorkSets: planned,
    completionPercent: planned && Math.round((Math.min(totals.workSetCount, planned) / planned) * 100),
  }
}

/**
 * Highest score first; ties go to the drill with more work sets, then to the one with more sets in
 * all.
 */
function compareDrillRows(first: DaySummaryDrill, second: DaySummaryDrill): number {
  return (
    second.todayHss - first.todayHss ||
    second.workSetCount - first.workSetCount ||
    second.totalSetCount - first.totalSetCount
  )
}

function workMetrics(day: TrainingDay, drills: readonly DrillTotals[], workSetCount: number): DaySummaryMetric[] {
  // The logged duration comes before the one on the card. No warm-ups are passed on as null rather
  // than 0, unlike the work sets, whose 0 is a figure of its own.
  return [
    ...metricIfKnown('duration_minutes', loggedDurationMinutes(day) ?? day.cardMetrics?.durationMinutes),
    { key: 'exercise_count', value: drills.length },
    { key: 'work_set_count', value: workSetCount },
    ...metricIfKnown('warmup_set_count', sumOf(drills, (drill) => drill.warmupSetCount) || null),
    { key: 'total_load_kg', value: Math.round(totalVolumeKg(day.exercises)) },
    { key: 'total_hss', value: sumOf(drills, (drill) => drill.hss) },
  ]
}

/** A summary from the day's own sets and scores; null while it has no loaded sets. */
export function buildDaySummary(
  day: ComparedDay,
  nowMs: number,
  completion = summaryCompletion(day),
): DaySummary | null {
  // Sets that are not loaded say nothing about the day, so it must not be summed up as an empty
  // one.
  if (!day.detailLoaded || day.exercises.length === 0) return null
  const drills = totalsByDrill(day.exercises)
  const workSetCount = sumOf(drills.values(), (drill) => drill.workSetCount)
  const context = summaryContext(day)
  const topMuscles = topMusclesOf(day)
  const heroKind = summaryHeroKind(context, completion, topMuscles, workSetCount)
  // `free_strong` gets no hero feedback, and without top muscles there is no weekly one, so the
  // list may be empty.
  return {
    generatedAt: new Date(nowMs).toISOString(),
    context,
    heroKind,
    completion,
    metrics: [
      ...workMetrics(day, [...drills.values()], workSetCount),
      ...metricIfKnown('completion_percent', completion.completionPercent),
    ],
    feedback: [
      ...(heroKind === 'free_strong' ? [] : [heroFeedback(heroKind, topMuscles, completion)]),
      ...(topMuscles.length > 0 ? [weeklyFeedback(day, topMuscles, completion)] : []),
    ],
    topMuscles,
    topDrills: [...drills].map(([drillId, totals]) => drillRow(day, drillId, totals)).sort(compareDrillRows),
  }
}
