/*
 * Scores how much each muscle calls for training, from its recovery and its weekly volume, and
 * carries those scores over to drills. The per-muscle map is built first; drill scores, sorted
 * muscle lists and the blocked and caution lists all read from it. An empty map stands for
 * "nothing known" and leaves a drill neutral rather than blocked. A drill's status is decided by
 * thresholds on single muscles, apart from its summed score, so a high score can't outweigh a
 * blocked main muscle.
 */
import { compareText, distinct } from '@/domain/basics/lists'
import { roundTo, scoreDecimals, sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { findMuscleModelByKey, type MuscleModelMap, resolveScoredMuscles } from '@/domain/muscles/muscle-model'
import { isMainFeedbackMuscle } from '@/domain/muscles/muscle-visibility'
import type { RecoveryStatus, RecoverySummary } from '@/domain/muscles/recovery'
import type { WeeklyMuscleSummary } from '@/domain/muscles/weekly/weekly-summary'
import type { FreeSessionSuggestion, SuggestionRecoveryStatus } from '@/domain/plans/suggestion-types'
import { significantStimulusFactor } from './trained-muscles'

/** How much a muscle, or the muscles of a drill, call for training today. */
export interface RecoveryScore {
  score: number
  recoveryStatus: SuggestionRecoveryStatus
  weeklyLow: boolean
}

/** By muscle key. */
export type MuscleRecoveryMap = ReadonlyMap<string, RecoveryScore>

type WeeklySummaries = Readonly<Record<string, WeeklyMuscleSummary>>

export interface RecoverySources {
  muscleModel: MuscleModelMap
  recoverySummary?: RecoverySummary | null
  weeklyAsOfReferenceDate?: WeeklySummaries | null
}

const cautionStimulusFactor = 0.15
const weeklyLowStimulusFactor = 0.2

/** "fresh" is freshly trained, not rested. */
const statusByRecovery: Readonly<Record<RecoveryStatus, SuggestionRecoveryStatus>> = {
  not_trained: 'allowed',
  recovered: 'allowed',
  possible: 'caution',
  fresh: 'blocked',
}
/**
 * Weekly points range from -18 to 28. A blocked muscle therefore reaches at most -20, below the 0
 * that is the least for an allowed one, whatever its weekly shortage. Changing either scale can
 * break that gap.
 */
const recoveryPoints: Readonly<Record<SuggestionRecoveryStatus, number>> = { allowed: 18, caution: 1, blocked: -48 }

export function weeklyVolumePoints(
  weekly: Partial<Pick<WeeklyMuscleSummary, 'weeklyStatus' | 'weeklySetEquivalent'>> | null | undefined,
): { points: number; weeklyLow: boolean } {
  // Without a weekly entry the volume counts as low, but with fewer points than a low volume that
  // was measured.
  if (!weekly) return { points: 8, weeklyLow: true }
  // The inner limit treats a negative volume as 0, the outer one stops a surplus from taking
  // points away. With 4 sets of the 6 wanted, the first case gives 22 + 2 = 24.
  const setsShortOf = (wanted: number) => Math.max(0, wanted - Math.max(0, weekly.weeklySetEquivalent ?? 0))
  switch (weekly.weeklyStatus) {
    case 'likely_understimulated':
      return { points: 22 + setsShortOf(6), weeklyLow: true }
    case 'possibly_adequate_but_low':
      return { points: 14 + setsShortOf(4), weeklyLow: true }
    case 'likely_within_practical_hypertrophy_range':
      return { points: 2, weeklyLow: false }
    // Any status not named above lands here, a missing one included, and is marked down.
    default:
      return { points: -18, weeklyLow: false }
  }
}

/** An entry for each main-feedback muscle of which recovery or weekly volume is known. */
export function muscleRecoveryScores(sources: RecoverySources): MuscleRecoveryMap {
  const recovery = sources.recoverySummary?.muscles ?? {}
  const weekly = sources.weeklyAsOfReferenceDate ?? {}
  return new Map(
    distinct([...Object.keys(recovery), ...Object.keys(weekly)])
      .filter((muscle) => isMainFeedbackMuscle(findMuscleModelByKey(sources.muscleModel, muscle)))
      .map((muscle) => {
        // A muscle known only from the weekly data counts as not trained, hence allowed. One known
        // only from recovery gets the points for missing weekly data: 18 + 8 = 26 if recovered.
        const recoveryStatus = statusByRecovery[recovery[muscle]?.status ?? 'not_trained']
        const { points, weeklyLow } = weeklyVolumePoints(weekly[muscle])
        return [muscle, { score: recoveryPoints[recoveryStatus] + points, recoveryStatus, weeklyLow }]
      }),
  )
}

/** Each muscle counts by its share of the drill's stimulus; a slight share of a tired muscle only asks for caution. */
export function candidateRecoveryScore(
  drill: Pick<DrillRecord, 'muscleGroups'>,
  recoveryMap: MuscleRecoveryMap,
  muscleModel: MuscleModelMap,
): RecoveryScore {
  // With an empty map there are no rows, so the result is score 0, `allowed` and not low.
  const scored = recoveryMap.size > 0 ? resolveScoredMuscles(drill.muscleGroups, muscleModel) : []
  // Muscles without an entry drop out and their share isn't spread over the others.
  const rows = scored.flatMap(({ muscle, stimulusFactor }) => {
    const entry = recoveryMap.get(muscle)
    return entry ? { entry, stimulusFactor } : []
  })
  // One and the same muscle must meet both the share and the condition; small shares of several
  // muscles are not added up.
  const loads = (leastFactor: number, holds: (entry: RecoveryScore) => boolean) =>
    rows.some(({ entry, stimulusFactor }) => stimulusFactor >= leastFactor && holds(entry))

  const isBlocked = loads(significantStimulusFactor, (entry) => entry.recoveryStatus === 'blocked')
  const needsCaution = loads(cautionStimulusFactor, (entry) => entry.recoveryStatus !== 'allowed')
  // A muscle at 30 with factor 1 and one at -20 with factor 0.4 give 30 - 8 = 22.
  return {
    score: roundTo(
      sumOf(rows, ({ entry, stimulusFactor }) => entry.score * stimulusFactor),
      scoreDecimals,
    ),
    recoveryStatus: isBlocked ? 'blocked' : needsCaution ? 'caution' : 'allowed',
    weeklyLow: loads(weeklyLowStimulusFactor, (entry) => entry.weeklyLow),
  }
}

/** The muscles in that state, the one that most calls for training first. */
export function musclesWithStatus(recoveryMap: MuscleRecoveryMap, status: SuggestionRecoveryStatus): string[] {
  // Spreading the map makes a new array, so sorting leaves the map as it was. Equal scores are
  // ordered by key to keep the result stable between runs. `selectRecoveryTargets` sorts this list
  // again by rank and relies on this order among muscles of equal rank.
  return [...recoveryMap]
    .filter(([, entry]) => entry.recoveryStatus === status)
    .sort(([firstKey, first], [secondKey, second]) => second.score - first.score || compareText(firstKey, secondKey))
    .map(([muscle]) => muscle)
}

export function recoveryMuscleLists(
  recoveryMap: MuscleRecoveryMap,
): Pick<FreeSessionSuggestion, 'blockedMuscles' | 'cautionMuscles'> {
  return {
    blockedMuscles: musclesWithStatus(recoveryMap, 'blocked'),
    cautionMuscles: musclesWithStatus(recoveryMap, 'caution'),
  }
}
