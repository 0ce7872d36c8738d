/*
 * Decides what the coach says about the muscles of a workout in progress. A muscle close to its
 * threshold comes first, and recovery or pain can turn that advice into a warning. Failing that, a
 * muscle that has had enough is named, and otherwise the day gets an idle message. The functions
 * keep no state, so equal input gives an equal signal.
 */
import type { RecoverySummary } from '@/domain/muscles/recovery'
import type { LiveMuscleScore } from './live-muscle-scores'

/**
 * Near runs from this ratio up to, but not including, 1: for a threshold of 40, from a score of 26
 * to just under 40.
 */
const nearThresholdRatio = 0.65

/** A day's message is found by position, so a change of order changes what every day says. */
const liveCoachIdleIds = [
  'idle_no_chase',
  'idle_nothing_urgent',
  'idle_looks_fine',
  'idle_stay_course',
  'idle_no_smart_advice',
  'idle_good_shape',
  'idle_keep_going',
  'idle_no_obvious_move',
] as const
export type LiveCoachIdleId = (typeof liveCoachIdleIds)[number]

type LiveCoachBlockReason = 'recovery_fresh' | 'recovery_possible' | 'pain_today'

/**
 * `muscle` is null only for `not_targeted`, so a check of `kind` or `copyKey` also settles whether
 * there is a muscle to name.
 */
export type LiveCoachSignal = {
  thresholdRatio: number | null
  action: 'add_exercise' | null
  blockedReasons: LiveCoachBlockReason[]
} & (
  | { kind: 'blocked_by_recovery_or_pain'; muscle: string; copyKey: 'blocked_by_pain' | 'blocked_by_recovery' }
  | { kind: 'near_threshold'; muscle: string; copyKey: 'near_threshold' }
  | { kind: 'enough'; muscle: string; copyKey: 'enough' }
  | { kind: 'not_targeted'; muscle: null; copyKey: LiveCoachIdleId }
)

export interface LiveCoachInput {
  dayId: string | null
  dayDate: string | null
  visibleMuscles: readonly LiveMuscleScore[]
  /**
   * Limits who can be near the threshold. A muscle outside it can still be reported as having had
   * enough.
   */
  topMuscles: readonly LiveMuscleScore[]
  plannedMuscles: ReadonlySet<string>
  painTodayMuscles: ReadonlySet<string>
  recoverySummary: Pick<RecoverySummary, 'muscles'> | null
}

/**
 * A muscle without a usable threshold has a null ratio and is never near.
 */
function isNearThreshold({ adequate, thresholdRatio }: LiveMuscleScore): boolean {
  return !adequate && thresholdRatio !== null && thresholdRatio >= nearThresholdRatio && thresholdRatio < 1
}

/**
 * Negative when only the first is planned, which sorts it ahead; 0 when both or neither are, which
 * passes the choice on.
 */
function plannedFirst(first: LiveMuscleScore, second: LiveMuscleScore, planned: ReadonlySet<string>): number {
  return Number(planned.has(second.muscle)) - Number(planned.has(first.muscle))
}

/** Differences too small to mean anything leave the choice to the next criterion. */
function compareNearThresholdMuscles(
  first: LiveMuscleScore,
  second: LiveMuscleScore,
  planned: ReadonlySet<string>,
): number {
  // Second minus first, so the higher ratio sorts first. 0.95 against 0.75 settles it here, while
  // 0.805 against 0.8 goes on to the scores, where a lead of more than 0.5 is needed.
  const ratioLead = (second.thresholdRatio ?? 0) - (first.thresholdRatio ?? 0)
  if (Math.abs(ratioLead) > 0.01) return ratioLead
  const scoreLead = second.rawNormalizedScore - first.rawNormalizedScore
  return Math.abs(scoreLead) > 0.5 ? scoreLead : plannedFirst(first, second, planned)
}

function liveCoachBlockReasons(
  muscle: string,
  {
    dayDate,
    recoverySummary,
    painTodayMuscles,
  }: Pick<LiveCoachInput, 'dayDate' | 'recoverySummary' | 'painTodayMuscles'>,
): LiveCoachBlockReason[] {
  const reasons: LiveCoachBlockReason[] = []
  const recovery = recoverySummary?.muscles[muscle]
  // A muscle that is tired from this very workout is no reason to stop training it.
  if (recovery && recovery.lastTrainedDate !== dayDate) {
    // Other statuses give no reason, and neither does a muscle without a recovery entry.
    if (recovery.status === 'fresh') reasons.push('recovery_fresh')
    if (recovery.status === 'possible') reasons.push('recovery_possible')
  }
  // Pain stands outside the date check above: it blocks even a muscle last trained in this
  // workout.
  if (painTodayMuscles.has(muscle)) reasons.push('pain_today')
  return reasons
}

/** The same day always gets the same idle message. */
export function idleCoachKey(dayId: string | null): LiveCoachIdleId {
  const text = `${dayId || 'unknown'}:not_targeted`
  let hash = 0
  // `>>> 0` brings each step back to an unsigned 32-bit integer, so the product stays exact and
  // the remainder below is never negative.
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) >>> 0
  // Eight messages give positions 0 to 7. Adding or removing one changes the divisor and so the
  // message of many days.
  return liveCoachIdleIds[hash % liveCoachIdleIds.length] ?? liveCoachIdleIds[0]
}

function nearThresholdSignal({ muscle, thresholdRatio }: LiveMuscleScore, input: LiveCoachInput): LiveCoachSignal {
  const blockedReasons = liveCoachBlockReasons(muscle, input)
  const facts = { muscle, thresholdRatio: thresholdRatio ?? 0, blockedReasons }
  if (blockedReasons.length === 0)
    return { ...facts, kind: 'near_threshold', copyKey: 'near_threshold', action: 'add_exercise' }
  // Pain decides the text when both apply, while `blockedReasons` keeps every reason.
  const copyKey = blockedReasons.includes('pain_today') ? 'blocked_by_pain' : 'blocked_by_recovery'
  return { ...facts, kind: 'blocked_by_recovery_or_pain', copyKey, action: null }
}

export function assessLiveCoachSignal(input: LiveCoachInput): LiveCoachSignal {
  const { visibleMuscles, topMuscles, plannedMuscles } = input
  // `filter` returns a new array, so the sort leaves the caller's rows in their order.
  const [nearest] = visibleMuscles
    .filter((row) => isNearThreshold(row) && topMuscles.some((top) => top.muscle === row.muscle))
    .sort((first, second) => compareNearThresholdMuscles(first, second, plannedMuscles))
  // A blocked muscle ends the search too: if the nearest is tired, the warning is given and the
  // next nearest is not suggested in its place.
  if (nearest) return nearThresholdSignal(nearest, input)

  const noAdvice = { action: null, blockedReasons: [] }
  // Here the plan outweighs the score, the reverse of the order above: planned lats with 45 go
  // before unplanned chest with 60.
  const [best] = visibleMuscles
    .filter((row) => row.adequate)
    .sort(
      (first, second) =>
        plannedFirst(first, second, plannedMuscles) || second.rawNormalizedScore - first.rawNormalizedScore,
    )
  if (best)
    return { ...noAdvice, kind: 'enough', copyKey: 'enough', muscle: best.muscle, thresholdRatio: best.thresholdRatio }
  return { ...noAdvice, kind: 'not_targeted', copyKey: idleCoachKey(input.dayId), muscle: null, thresholdRatio: null }
}
