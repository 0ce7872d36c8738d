import { parseIsoDateUtcMs } from '@/domain/basics/calendar-dates'
import { roundTo, sumOf } from '@/domain/basics/numbers'
import { isOneOf, isPositiveNumber } from '@/domain/basics/unknown-values'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { toEpochMs } from '@/domain/time/timestamps'
import { totalLoadKg } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import type { DayObservation, DrillWarmupContext } from '../prescription-input-types'
import type { WarmupReasonCode } from '../prescription-types'
import type { WarmupDrill } from './warmup-context'
import { buildWarmupRamp, type FirstWorkSet, type WarmupLevel, type WarmupSet } from './warmup-ramp'

export interface WarmupNeedAssessment {
  reasonCodes: WarmupReasonCode[]
  /** Those still to do. */
  warmupSets: WarmupSet[]
}

interface TodayWarmupContext {
  sameFamilyWorkedToday: boolean
  samePatternWorkedToday: boolean
  alreadyStartedToday: boolean
  relevantWorkAlreadyPerformed: boolean
  completedWarmupSetCount: number
}

type ContextsById = ReadonlyMap<number, DrillWarmupContext>

const bigCompoundPatterns = [
  'squat',
  'hinge',
  'horizontal_push',
  'vertical_push',
  'horizontal_pull',
  'vertical_pull',
] as const
const relevantMuscleOverlap = 0.22
const coldStartPoints = 0.9
const recommendedFromScore = 1.35
const notNeededUpToScore = 0.15
const heavyBarKg = 80

/** How much warming up the drill itself asks for. Adds its reasons to `reasonCodes`. */
function scoreDrillWarmupNeed(drill: DrillWarmupContext, reasonCodes: WarmupReasonCode[]): number {
  const { machine, calisthenics } = drill
  const isBigCompound = isOneOf(bigCompoundPatterns, drill.movementPattern)
  const isIsolation = drill.movementPattern === 'isolation'
  const rules: [applies: boolean, points: number, code?: WarmupReasonCode][] = [
    [isBigCompound, 1.1, 'big_compound'],
    [isIsolation, -0.35, 'machine_or_isolation'],
    [machine, isIsolation ? -0.35 : -0.2, 'machine_or_isolation'],
    [isBigCompound && !machine && !calisthenics, 0.15],
    [isBigCompound && calisthenics, 0.2],
    [drill.difficulty === 'advanced', 0.35],
    [drill.difficulty === 'intermediate', 0.12],
    [drill.commonnessLevel === 'niche', 0.12],
  ]
  const applying = rules.filter(([applies]) => applies)
  for (const [, , code] of applying) if (code && !reasonCodes.includes(code)) reasonCodes.push(code)
  return sumOf(applying, ([, points]) => points)
}

function muscleOverlap(drill: DrillWarmupContext, other: DrillWarmupContext): number {
  const sharedPercent = sumOf(drill.muscleGroups, ({ muscleGroupId, percentage }) =>
    Math.min(percentage, other.muscleGroups.find((row) => row.muscleGroupId === muscleGroupId)?.percentage ?? 0),
  )
  return sharedPercent / 100
}

function positionInDay(set: DayObservation): number {
  return toEpochMs(set.registered) ?? parseIsoDateUtcMs(set.date) ?? Number(set.exerciseId.replace(/\D/g, ''))
}

function isLoadedWorkSet(set: DayObservation): boolean {
  return !isWarmupSet(set) && set.unitId === weightReps && isPositiveNumber(set.repetitions) && totalLoadKg(set) > 0
}

/** What today's sets have already done to warm the drill up. */
function summarizeTodayWarmupContext(
  drill: DrillWarmupContext,
  daySets: readonly DayObservation[],
  contextsById: ContextsById,
): TodayWarmupContext {
  const ownSets = daySets.filter((set) => set.drillId === drill.drillId)
  const ownWorkSets = ownSets.filter((set) => !isWarmupSet(set))
  const ownStart = Math.min(...ownWorkSets.map(positionInDay))

  const sharesFamily = (other: DrillWarmupContext) => other.groupId === drill.groupId
  const sharesPattern = (other: DrillWarmupContext) =>
    !!drill.movementPattern && other.movementPattern === drill.movementPattern
  const relevant = daySets
    .filter((set) => set.drillId !== drill.drillId && isLoadedWorkSet(set) && positionInDay(set) < ownStart)
    .flatMap((set) => contextsById.get(set.drillId) ?? [])
    .filter(
      (other) => sharesFamily(other) || sharesPattern(other) || muscleOverlap(drill, other) >= relevantMuscleOverlap,
    )
  return {
    sameFamilyWorkedToday: relevant.some(sharesFamily),
    samePatternWorkedToday: relevant.some(sharesPattern),
    alreadyStartedToday: ownWorkSets.length > 0,
    relevantWorkAlreadyPerformed: ownWorkSets.length > 0 || relevant.length > 0,
    completedWarmupSetCount: ownSets.length - ownWorkSets.length,
  }
}

function levelOf(score: number): WarmupLevel {
  if (score >= recommendedFromScore) return 'recommended'
  return score <= notNeededUpToScore ? 'not_needed' : 'primer_set'
}

/**
 * After squats the muscles are warm for deadlifts too, but nobody's first deadlift of the day is one at full weight. A
 * load that nobody knows yet may be heavy as well.
 */
function isFirstOfHeavyMovement(
  drill: DrillWarmupContext,
  { alreadyStartedToday, sameFamilyWorkedToday, samePatternWorkedToday }: TodayWarmupContext,
  firstWorkSet: FirstWorkSet | null,
): boolean {
  if (alreadyStartedToday || sameFamilyWorkedToday || samePatternWorkedToday) return false
  return drill.warmupProfileKey === 'barbell_ramp' && (firstWorkSet?.suggestedWeightMin ?? heavyBarKg) >= heavyBarKg
}

/** Null for a drill that is not tracked by weight and repetitions. */
export function assessWarmupNeed(
  drill: WarmupDrill | null,
  daySets: readonly DayObservation[],
  contextsById: ContextsById,
  firstWorkSet: FirstWorkSet | null,
  baseLoad: number,
): WarmupNeedAssessment | null {
  if (drill?.unitId !== weightReps) return null
  const reasonCodes: WarmupReasonCode[] = []
  const score = scoreDrillWarmupNeed(drill, reasonCodes)
  const today = summarizeTodayWarmupContext(drill, daySets, contextsById)
  const isWarm = today.relevantWorkAlreadyPerformed
  if (isWarm && !isFirstOfHeavyMovement(drill, today, firstWorkSet)) {
    reasonCodes.push(today.alreadyStartedToday ? 'drill_already_started' : 'relevant_work_already_started')
    return { reasonCodes, warmupSets: [] }
  }

  reasonCodes.push('first_loaded_pattern_today')
  const level = isWarm ? 'primer_set' : levelOf(roundTo(score + coldStartPoints, 6))
  const sets = buildWarmupRamp(drill, level, firstWorkSet, baseLoad)
  return { reasonCodes, warmupSets: sets.slice(today.completedWarmupSetCount) }
}
