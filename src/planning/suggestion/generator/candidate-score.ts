/*
 * Rates how well a drill suits the user today and puts rated drills in order. Small functions each
 * turn one trait into points, and scoreSuggestionCandidate adds them to the recovery score and
 * records which traits count as reasons. Light work for an injury is applied afterwards to a
 * finished candidate. As that changes the score, sorting has to come after it.
 */
import { distinct } from '@/domain/basics/lists'
import { roundTo, scoreDecimals, sumOf } from '@/domain/basics/numbers'
import { isOneOf, isPositiveNumber, textOrNull } from '@/domain/basics/unknown-values'
import { isBodyweightOnlyDrill } from '@/domain/catalog/drill-equipment'
import { drillHitsMuscleGroups } from '@/domain/catalog/drill-muscles'
import {
  type CommonnessLevel,
  type DrillDifficulty,
  type DrillRecord,
  drillDifficulties,
} from '@/domain/catalog/drill-record'
import type { MuscleModelMap } from '@/domain/muscles/muscle-model'
import type { SuggestionReasonCode, SuggestionRecoveryStatus } from '@/domain/plans/suggestion-types'
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { type DrillHistoryMap, type NormalizedDrillHistory, normalizeDrillHistorySummary } from './normalized-history'
import { candidateRecoveryScore, type MuscleRecoveryMap } from './recovery-scores'
import { significantMuscles } from './trained-muscles'

export interface SuggestionCandidate {
  drill: DrillRecord
  score: number
  /** Drills of one family stand in for each other, and are never picked together. */
  familyKey: string
  history: NormalizedDrillHistory
  recoveryStatus: SuggestionRecoveryStatus
  /** The drill loads an injury that may be trained lightly. */
  reloadLight: boolean
  reasonCodes: SuggestionReasonCode[]
}

/** In the order in which a workout is filled with them. */
export const balancedPatterns = [
  'squat',
  'hinge',
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
  'isolation',
] as const

const commonnessPoints: Readonly<Record<CommonnessLevel, number>> = {
  staple: 26,
  common: 14,
  custom: 8,
  uncommon: 1,
  niche: 0,
}

/**
 * A pair that is not listed earns 0, such as an intermediate drill for a beginner.
 */
const levelFit: Readonly<Record<ExperienceLevel, Partial<Record<DrillDifficulty, number>>>> = {
  beginner: { beginner: 2 },
  intermediate: { beginner: 1, intermediate: 2 },
  advanced: { beginner: 1, intermediate: 2, advanced: 2 },
}

/** "guided" is a machine or a cable. */
const modalityFit = {
  beginner: { guided: { isolation: 2, compound: 2 }, free: { isolation: 1, compound: 0 } },
  intermediate: { guided: { isolation: 1, compound: 1 }, free: { isolation: 1, compound: 1 } },
  advanced: { guided: { isolation: 2, compound: 1 }, free: { isolation: 1, compound: 2 } },
} as const

/** Above this, recovery is given as a reason for the pick. */
const notableRecoveryScore = 8
/**
 * Enough to outweigh the usual rest penalty: a freshly trained muscle at factor 0.3 costs 12
 * points, which leaves 24.
 */
const reloadLightPoints = 36

/**
 * The prefixes keep the two kinds of key apart, so a family named "7" never meets group 7.
 */
function suggestionFamilyKey({ replacementFamilyKey, groupId }: DrillRecord): string {
  const family = textOrNull(replacementFamilyKey)
  return family ? `family:${family}` : `group:${groupId}`
}

/**
 * Compares places in drillDifficulties, so that list must run from easiest to hardest and use the
 * same names as the experience levels.
 */
export function isAtOrBelowLevel(difficulty: DrillDifficulty, level: ExperienceLevel): boolean {
  return drillDifficulties.indexOf(difficulty) <= drillDifficulties.indexOf(level)
}

function levelFitPoints({ difficulty, commonnessLevel }: DrillRecord, level: ExperienceLevel): number {
  // An advanced drill earns level points only if it is widely used. For an advanced lifter a
  // common one gets 2 and a niche one 0.
  if (!difficulty || (difficulty === 'advanced' && !isOneOf(['staple', 'common'], commonnessLevel))) return 0
  return levelFit[level][difficulty] ?? 0
}

function modalityFitPoints({ selectorModalityKey, movementPattern }: DrillRecord, level: ExperienceLevel): number {
  // A drill without a movement pattern is treated as compound too.
  const kind = movementPattern === 'isolation' ? 'isolation' : 'compound'
  if (selectorModalityKey === 'free_weights') return modalityFit[level].free[kind]
  return isOneOf(['machine', 'cable'], selectorModalityKey) ? modalityFit[level].guided[kind] : 0
}

/**
 * A staple whose starter level the user has reached earns 26 + 18 = 44. A starter level above the
 * user's takes away the 18 but not the commonness points.
 */
function standardPoints({ commonnessLevel, starterLevel }: DrillRecord, level: ExperienceLevel): number {
  const isStarter = starterLevel !== null && isAtOrBelowLevel(starterLevel, level)
  return (commonnessLevel ? commonnessPoints[commonnessLevel] : 0) + (isStarter ? 18 : 0)
}

function onboardingPoints({ onboardingPriority: priority }: DrillRecord): number {
  // A lower number is a higher priority: 1 earns 13, 5 earns 9, and from 13 on it stays at 1, so a
  // ranked drill still beats an unranked one. Missing, zero and negative priorities earn 0.
  return isPositiveNumber(priority) ? 14 - Math.min(13, Math.round(priority)) : 0
}

function historyPoints({ historyStatus, historyQuality }: NormalizedDrillHistory): number {
  // Quality 0.75 gives 54 + 12 = 66 and quality 1 gives 70. A drill with history but no safe load
  // gets neither the bonus nor the deduction for being new.
  if (historyStatus === 'ready_with_load') return 54 + Math.round(16 * historyQuality)
  return historyStatus === 'new_to_user' ? -4 : 0
}

function prioritizedPoints(drill: DrillRecord, prioritizedIds: readonly number[], muscleModel: MuscleModelMap): number {
  if (prioritizedIds.length === 0) return 0
  const rows = significantMuscles(drill, muscleModel).filter((row) => prioritizedIds.includes(row.muscleGroupId))
  // Factors add up over the matching muscles: 0.5 and 0.25 give 18. The cap of 30 keeps a drill
  // that hits many prioritised muscles from crowding out the other criteria.
  return Math.min(30, Math.round(24 * sumOf(rows, (row) => row.stimulusFactor)))
}

/** What a drill's score depends on, beside the drill. */
export interface ScoringCriteria {
  favoriteIds: readonly number[]
  level: ExperienceLevel
  recoveryMap: MuscleRecoveryMap
  histories: DrillHistoryMap
  /** Muscle groups. */
  prioritizedIds: readonly number[]
  muscleModel: MuscleModelMap
}

export function scoreSuggestionCandidate(drill: DrillRecord, criteria: ScoringCriteria): SuggestionCandidate {
  const { favoriteIds, level, recoveryMap, histories, prioritizedIds, muscleModel } = criteria
  // A drill without an entry is scored with the default history, which counts as new to the user.
  const history = histories.get(drill.id) ?? normalizeDrillHistorySummary()
  const recovery = candidateRecoveryScore(drill, recoveryMap, muscleModel)
  // These points count towards the score and can also be shown as reasons. The order here is the
  // order of the reason codes.
  const explained: [SuggestionReasonCode, number][] = [
    ['favorite', favoriteIds.includes(drill.id) ? 10 : 0],
    ['standard_pick', standardPoints(drill, level)],
    ['balanced_pattern', isOneOf(balancedPatterns, drill.movementPattern) ? 10 : 0],
    ['custom_drill', drill.system ? 0 : 10],
    ['history_ready_with_load', historyPoints(history)],
  ]
  // The -4 of a new drill lowers the score but is not named as a reason.
  const reasonCodes = explained.filter(([, points]) => points > 0).map(([code]) => code)
  // A score of exactly 8 is not enough. Low weekly volume may be named even for a drill under
  // caution, whereas recovery itself is named only when training is allowed without limits.
  if (recovery.score > notableRecoveryScore) {
    if (recovery.recoveryStatus === 'allowed') reasonCodes.push('recovery_target')
    if (recovery.weeklyLow) reasonCodes.push('weekly_volume_low')
  }
  // The points added below the explained ones change the rank without giving a reason code.
  const score =
    sumOf(explained, ([, points]) => points) +
    onboardingPoints(drill) +
    levelFitPoints(drill, level) +
    modalityFitPoints(drill, level) +
    prioritizedPoints(drill, prioritizedIds, muscleModel) +
    recovery.score +
    (isBodyweightOnlyDrill(drill) ? 4 : 0)
  return {
    drill,
    score: roundTo(score, scoreDecimals),
    familyKey: suggestionFamilyKey(drill),
    history,
    recoveryStatus: recovery.recoveryStatus,
    reloadLight: false,
    reasonCodes,
  }
}

/** An injury that is being loaded again wants light work, also on a day when its muscle would be blocked. */
export function applyReloadLight(
  candidate: SuggestionCandidate,
  reloadMuscleGroupIds: readonly number[],
): SuggestionCandidate {
  // A drill that misses the injured muscles comes back as the very same object.
  if (!drillHitsMuscleGroups(candidate.drill, reloadMuscleGroupIds)) return candidate
  // Caution replaces whatever status was there, so a blocked drill opens up and an allowed one is
  // restrained. Apply this once per candidate: the reason code is kept unique, but a second call
  // would add the 36 points again.
  return {
    ...candidate,
    score: roundTo(candidate.score + reloadLightPoints, scoreDecimals),
    recoveryStatus: 'caution',
    reloadLight: true,
    reasonCodes: distinct([...candidate.reasonCodes, 'injury_reload_light']),
  }
}

/** Best first. */
export function compareSuggestionCandidates(first: SuggestionCandidate, second: SuggestionCandidate): number {
  // A missing priority becomes the largest number and sorts last among equal scores. Two missing
  // ones subtract to 0, which passes the decision on to the id.
  const priorityOf = ({ drill }: SuggestionCandidate) => drill.onboardingPriority ?? Number.MAX_VALUE
  return second.score - first.score || priorityOf(first) - priorityOf(second) || first.drill.id - second.drill.id
}
