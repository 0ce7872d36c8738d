/*
 * Decides which drills can replace a given one and orders them by closeness. Both the yes-or-no
 * rule and the score start from the same kinship: the shared muscle work and four yes-or-no
 * matches. Ranking first filters with the candidate rule and the caller's exclusions, then scores
 * what is left, grades it and sorts it. The score does not decide who gets in, so new weights
 * change order and grade but not membership.
 */
import { drillHitsMuscleGroups } from '../catalog/drill-muscles'
import type { DrillRecord } from '../catalog/drill-record'
import { type DrillFeatures, drillFeaturesOf } from './drill-features'
import { scoreNameTags } from './drill-name-tags'

interface DrillKinship {
  /** The share of the muscle work that the two have in common, from 0 to 1. */
  muscleOverlap: number
  primaryMuscleMatch: boolean
  movementPatternMatch: boolean
  sameGroup: boolean
  /**
   * Two drills without a family key do not count as the same family.
   */
  sameReplacementFamily: boolean
}

export interface DrillSimilarity extends DrillKinship {
  /** Higher is closer; minus infinity for the drill itself. */
  score: number
}

type SimilarityQuality = 'very_close' | 'good_replacement' | 'different'

export interface SimilarDrillMatch extends DrillSimilarity {
  drillId: number
  quality: SimilarityQuality
}

export interface SimilarDrillOptions {
  excludeDrillIds?: readonly number[]
  excludeMuscleGroupIds?: readonly number[]
  /** True when absent. */
  requireSameCategory?: boolean
}

/**
 * What a drill gets when compared with itself. With each match false, it fails all the candidate
 * rules, which keeps the source out of its own ranking.
 */
const noKinship: Readonly<DrillKinship> = {
  muscleOverlap: 0,
  primaryMuscleMatch: false,
  movementPatternMatch: false,
  sameGroup: false,
  sameReplacementFamily: false,
}

/**
 * A pair that differs in all three can get no match flag, so it would fail each rule anyway and
 * can be dropped early. Two nulls count as equal in that early test, which only sends more pairs
 * on to the full check.
 */
const relatingFields = ['replacementFamilyKey', 'groupId', 'movementPattern'] as const

/**
 * Null, an empty string and zero match nothing, not even themselves: two unknown values are no
 * likeness.
 */
const shareValue = <Value>(first: Value, second: Value) => Boolean(first) && first === second
const pointsIf = (holds: boolean, points: number) => (holds ? points : 0)

/**
 * Adds up the smaller share of each muscle. A source with 0.7 and 0.3 on muscles 1 and 2 and a
 * candidate with 0.42 and 0.58 share 0.42 + 0.3 = 0.72.
 */
function muscleOverlapOf(source: DrillFeatures, candidate: DrillFeatures): number {
  let overlap = 0
  // Going through the source's muscles is enough, as a muscle that only the candidate works would
  // add zero.
  for (const [muscleId, share] of source.muscleShares)
    overlap += Math.min(share, candidate.muscleShares.get(muscleId) ?? 0)
  return overlap
}

function kinshipOf(source: DrillRecord, candidate: DrillRecord): DrillKinship {
  if (source.id === candidate.id) return noKinship
  const [from, to] = [drillFeaturesOf(source), drillFeaturesOf(candidate)]
  return {
    muscleOverlap: muscleOverlapOf(from, to),
    primaryMuscleMatch: shareValue(from.topMuscleIds[0], to.topMuscleIds[0]),
    movementPatternMatch: shareValue(source.movementPattern, candidate.movementPattern),
    sameGroup: source.groupId === candidate.groupId,
    sameReplacementFamily: shareValue(source.replacementFamilyKey, candidate.replacementFamilyKey),
  }
}

/**
 * Sums weighted points. A twin gets 12 + 72 + 60 + 24 + 42 + 20 + 9 + 10 + 8 + 4 = 261 before its
 * shared top muscles and name tags are added. Name tags are scored by direction, so swapping
 * source and candidate can change the result.
 */
function scoreOf(source: DrillRecord, candidate: DrillRecord, kinship: DrillKinship): number {
  const [from, to] = [drillFeaturesOf(source), drillFeaturesOf(candidate)]
  // A different pattern costs 16 points only when both are known; a missing one neither adds nor
  // costs.
  const bothHavePatterns = Boolean(source.movementPattern && candidate.movementPattern)
  // Crossing to another modality still earns 4 points between loaded drills, but costs 10 as soon
  // as either one is calisthenics.
  const otherModalityPoints = source.calisthenics || candidate.calisthenics ? -10 : 4
  return (
    (source.unitId === candidate.unitId ? 12 : -30) +
    pointsIf(kinship.sameReplacementFamily, 72) +
    pointsIf(kinship.sameGroup, 60) +
    (kinship.movementPatternMatch ? 24 : pointsIf(bothHavePatterns, -16)) +
    42 * kinship.muscleOverlap +
    pointsIf(kinship.primaryMuscleMatch, 20) +
    6 * from.topMuscleIds.filter((id) => to.topMuscleIds.includes(id)).length +
    (from.modalityClass === to.modalityClass ? 9 : otherModalityPoints) +
    pointsIf(shareValue(from.equipmentKey, to.equipmentKey), 10) +
    pointsIf(source.calisthenics === candidate.calisthenics, 8) +
    pointsIf(source.machine === candidate.machine, 4) +
    scoreNameTags(from.nameTags, to.nameTags) -
    2 * Math.abs(from.difficultyRank - to.difficultyRank)
  )
}

export function scoreDrillSimilarity(source: DrillRecord, candidate: DrillRecord): DrillSimilarity {
  const kinship = kinshipOf(source, candidate)
  const score = source.id === candidate.id ? Number.NEGATIVE_INFINITY : scoreOf(source, candidate, kinship)
  return { score, ...kinship }
}

/** The less the two are related, the more of their muscle work they must share. */
export function isReplacementCandidate(source: DrillRecord, candidate: DrillRecord): boolean {
  // Most of a catalogue has nothing in common with the drill, and its features need not be read.
  if (relatingFields.every((field) => source[field] !== candidate[field])) return false
  const { muscleOverlap, movementPatternMatch, primaryMuscleMatch, sameGroup, sameReplacementFamily } = kinshipOf(
    source,
    candidate,
  )
  // The rules run from the closest relation to the loosest, and the first that applies decides. A
  // relative with the same movement pattern needs no muscle overlap at all.
  if (sameReplacementFamily) return movementPatternMatch || muscleOverlap >= 0.18
  if (sameGroup) return movementPatternMatch || muscleOverlap >= 0.25
  // Outside family and group the pattern must match as well, and without a common primary muscle
  // the overlap must reach 0.72 instead of 0.4.
  return movementPatternMatch && muscleOverlap >= (primaryMuscleMatch ? 0.4 : 0.72)
}

function similarityQuality({ score, sameGroup, sameReplacementFamily }: DrillSimilarity): SimilarityQuality {
  // Family alone is enough for the top grade, however low the score has fallen through other
  // differences.
  if (sameReplacementFamily || score >= 120) return 'very_close'
  return sameGroup || score >= 82 ? 'good_replacement' : 'different'
}

/**
 * Each comparison counts only when those before it come out as zero. The id comes last, so drills
 * with equal scores keep the same order whatever order the input had.
 */
function closestFirst(first: SimilarDrillMatch, second: SimilarDrillMatch): number {
  return (
    second.score - first.score ||
    Number(second.sameReplacementFamily) - Number(first.sameReplacementFamily) ||
    Number(second.sameGroup) - Number(first.sameGroup) ||
    second.muscleOverlap - first.muscleOverlap ||
    first.drillId - second.drillId
  )
}

/** Whether the drill can stand in for the source. */
export function isSimilarDrill(
  source: DrillRecord,
  drill: DrillRecord,
  { excludeDrillIds = [], excludeMuscleGroupIds = [], requireSameCategory = true }: SimilarDrillOptions = {},
): boolean {
  return (
    (!requireSameCategory || drill.categoryId === source.categoryId) &&
    isReplacementCandidate(source, drill) &&
    !excludeDrillIds.includes(drill.id) &&
    !drillHitsMuscleGroups(drill, excludeMuscleGroupIds)
  )
}

/** The drills that can stand in for the source, the closest first. */
export function rankSimilarDrills(
  source: DrillRecord,
  drills: readonly DrillRecord[],
  options?: SimilarDrillOptions,
): SimilarDrillMatch[] {
  // Filtering makes a new array, so the sort leaves the caller's list as it was.
  return drills
    .filter((drill) => isSimilarDrill(source, drill, options))
    .map((drill) => {
      const similarity = scoreDrillSimilarity(source, drill)
      return { drillId: drill.id, ...similarity, quality: similarityQuality(similarity) }
    })
    .sort(closestFirst)
}
