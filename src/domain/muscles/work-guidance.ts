import { daysBetween } from '../basics/calendar-dates'
import { compareText, groupBy } from '../basics/lists'
import { clamp, medianOf, roundTo, sumOf } from '../basics/numbers'
import { isNonNegativeNumber, isRecord, recordOrEmpty } from '../basics/unknown-values'
import type {
  MuscleSessionWork,
  RecentMuscleScores,
  SessionWorkPerformance,
  TrainingLevel,
  WorkGuidance,
} from './muscle-scores'
import { isTellingPerformance } from './session-work'

export const workGuidanceHistoryDays = 28

export interface WorkGuidanceSession {
  dayId: string
  date: string
  muscles: RecentMuscleScores
}

export interface WorkGuidanceHistory {
  /** The day being scored, which never counts as its own history. */
  currentDayId: string
  referenceDate: string
  /** Whether every session of the window is known to be here. */
  complete: boolean
  sessions: WorkGuidanceSession[]
}

export interface WorkGuidanceSources {
  dayId: string
  date: string
  /** The server's recent days. */
  evidence?: { referenceDate: string; sessions: readonly WorkGuidanceSession[] } | null
  localSessions: readonly WorkGuidanceSession[]
  localHistoryComplete: boolean
  deletedDayIds?: Iterable<string>
}

interface PastWork extends MuscleSessionWork {
  date: string
  age: number
}

const targetSetsByLevel: Readonly<Record<string, number>> = { beginner: 2, intermediate: 3, advanced: 4 }

export function levelTargetSets(trainingLevel: TrainingLevel | null | undefined): number {
  return targetSetsByLevel[trainingLevel ?? 'unknown'] ?? 3
}

/** Whole days from `earlier` to `later`, whatever time of day follows the dates. */
function daysBetweenDates(later: string, earlier: string): number {
  return daysBetween(earlier.slice(0, 10), later.slice(0, 10))
}

function lastSessionPerDay(sessions: readonly WorkGuidanceSession[]): WorkGuidanceSession[] {
  return [...new Map(sessions.map((session) => [session.dayId, session])).values()]
}

/** The server's recent sessions, corrected by what has been scored or deleted on the device. */
export function buildWorkGuidanceHistory(sources: WorkGuidanceSources): WorkGuidanceHistory {
  const { dayId, date, evidence, localSessions, localHistoryComplete } = sources
  const deleted = new Set(sources.deletedDayIds)
  return {
    currentDayId: dayId,
    referenceDate: date.slice(0, 10),
    complete: localHistoryComplete || (!!evidence && daysBetweenDates(date, evidence.referenceDate) >= 0),
    sessions: lastSessionPerDay([...(evidence?.sessions ?? []), ...localSessions]).filter(
      (session) => !deleted.has(session.dayId),
    ),
  }
}

function sessionsInWindow(history: WorkGuidanceHistory): (WorkGuidanceSession & { age: number })[] {
  return lastSessionPerDay(history.sessions)
    .map((session) => ({ ...session, age: daysBetweenDates(history.referenceDate, session.date) }))
    .filter(({ dayId, age }) => dayId !== history.currentDayId && age >= 1 && age <= workGuidanceHistoryDays)
    .sort((first, second) => compareText(first.date, second.date) || compareText(first.dayId, second.dayId))
}

/** Stored scores may come from a model that did not count work yet. */
function hasCountedWork(score: unknown): boolean {
  const { challengingSets, otherWorkSets, failureSets, performance } = recordOrEmpty(recordOrEmpty(score).sessionWork)
  return [challengingSets, otherWorkSets, failureSets].every(isNonNegativeNumber) && isRecord(performance)
}

/** For each drill, the best performance of every date, oldest first. */
function performanceSeries(sessions: readonly PastWork[]): SessionWorkPerformance[][] {
  const performances = sessions
    .flatMap(({ date, performance }) =>
      Object.entries(performance).map(([drillId, best]) => ({ ...best, drillId, date })),
    )
    .filter(isTellingPerformance)
  return [...groupBy(performances, ({ drillId }) => drillId).values()].map((ofDrill) =>
    [...groupBy(ofDrill, ({ date }) => date).values()].map((ofDate) =>
      ofDate.reduce((best, other) => (other.capacity > best.capacity ? other : best)),
    ),
  )
}

/** The last two comparable performances both lie over a tenth below the three before them. */
function isDeclining(series: readonly SessionWorkPerformance[]): boolean {
  const latest = series.at(-1)
  if (!latest) return false
  const capacities = series
    .filter(({ rir, reps }) => Math.abs(rir - latest.rir) <= 1 && Math.abs(reps - latest.reps) <= 2)
    .slice(-5)
    .map(({ capacity }) => capacity)
  if (capacities.length < 5) return false
  const baseline = medianOf(capacities.slice(0, 3))
  return capacities.slice(3).every((capacity) => capacity < 0.9 * baseline)
}

function guidanceFromHabit(start: WorkGuidance, sessions: readonly PastWork[]): WorkGuidance {
  const challenging = sessions.filter(({ challengingSets }) => challengingSets > 0)
  const recentSets = sumOf(sessions, ({ age, challengingSets }) => (age < 7 ? challengingSets : 0))
  const counted = { ...start, historySessions: challenging.length, recentWeeklySets: roundTo(recentSets, 2) }
  const weeksAgo = new Set(challenging.map(({ age }) => Math.ceil(age / 7)))
  if (challenging.length < 4 || weeksAgo.size < 2) return counted

  const usualWeeklySets = sumOf(challenging, ({ challengingSets }) => challengingSets) / Math.max(...weeksAgo)
  const habitWeight = Math.min(1, challenging.length / 8)
  const typicalSets = medianOf(challenging.map(({ challengingSets }) => challengingSets))
  let target = clamp(start.targetSets * (1 - habitWeight) + typicalSets * habitWeight, 1, 6)
  let adjustment = start.adjustment
  // Equal weeks must count as equal, although their sums differ in the last binary digit.
  if (roundTo(recentSets - usualWeeklySets, 9) >= 0) {
    target /= 2
    adjustment = 'recent_volume'
  }
  if (performanceSeries(sessions).some(isDeclining)) {
    target -= 0.5
    adjustment = 'performance_decline'
  }
  return {
    ...counted,
    targetSets: Math.max(1, Math.round(target * 2) / 2),
    basis: 'history',
    adjustment,
    usualWeeklySets: roundTo(usualWeeklySets, 2),
  }
}

/** The sessions that a habit is read from; null unless all of them are known and counted. */
function countedSessions(history: WorkGuidanceHistory | null | undefined) {
  const sessions = history?.complete ? sessionsInWindow(history) : null
  return sessions?.every(({ muscles }) => Object.values(muscles).every(hasCountedWork)) ? sessions : null
}

/** `computeWorkGuidance` for many muscles: the history is gone through once for all of them. */
export function workGuidanceByMuscle(
  trainingLevel: TrainingLevel | null | undefined,
  history?: WorkGuidanceHistory | null,
): (muscleKey: string) => WorkGuidance {
  const sessions = countedSessions(history)
  return (muscleKey) => {
    const byLevel: WorkGuidance = {
      modelVersion: 1,
      targetSets: levelTargetSets(trainingLevel),
      basis: 'incomplete_history',
      adjustment: 'none',
      historySessions: 0,
      recentWeeklySets: null,
      usualWeeklySets: null,
    }
    if (!sessions) return byLevel
    const pastWork = sessions.flatMap(({ date, age, muscles }) => {
      const work = muscles[muscleKey]?.sessionWork
      return work ? { date, age, ...work } : []
    })
    return guidanceFromHabit({ ...byLevel, basis: 'experience' }, pastWork)
  }
}

/** A muscle's target for one session: that of the lifter's level, moving toward their habit as history grows. */
export function computeWorkGuidance(
  muscleKey: string,
  trainingLevel: TrainingLevel | null | undefined,
  history?: WorkGuidanceHistory | null,
): WorkGuidance {
  return workGuidanceByMuscle(trainingLevel, history)(muscleKey)
}
