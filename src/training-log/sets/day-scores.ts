import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { WorkGuidanceHistory } from '@/domain/muscles/work-guidance'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { UserProfile } from '@/domain/profile/user-profile'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { type DayScores, scoreDay } from '@/domain/training-days/score-day'
import { applyServerMuscleScores, applySetScoresToSets, toDayMuscleScores } from '@/domain/training-days/stored-scores'
import type { RawMuscleScores, TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { editDay } from '../store/day-edits'
import { dayIdsWithQueuedDelete } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { cancelAfterPaint, runAfterPaint } from './latest-after-paint'
import { buildDayMuscleWorkHistory, catalogMuscleModel } from './muscle-work-history'

const scoringKeyOf = (dayId: string) => `scores:${dayId}`

/**
 * Writes the scores into `day` and its sets, so hand it a copy, and gives them whole. A failure leaves the day without
 * scores.
 */
export function computeLocalDayMuscleScores(
  day: TrainingDay,
  drills: readonly DrillRecord[],
  profile: UserProfile | null,
  evidence: RecommendationSnapshot | null,
  history: WorkGuidanceHistory | null = null,
): DayScores {
  let scores: DayScores = { muscleScoresV2: {}, v2Sets: [] }
  try {
    scores = scoreDay({
      day,
      drillsById: new Map(drills.map((drill) => [drill.id, drill])),
      muscleModel: catalogMuscleModel(),
      profile,
      drillEvidence: evidence?.evidence.drillEvidence ?? [],
      history,
      currentYear: new Date().getFullYear(),
    })
  } catch (error) {
    console.error('[trainingLogStore] Local muscle-score computation failed:', error)
  }
  day.muscleScoresV2 = toDayMuscleScores(scores.muscleScoresV2)
  day.v2Sets = scores.v2Sets
  applySetScoresToSets(day, scores.v2Sets)
  return scores
}

export function muscleWorkHistoryForDay(
  state: TrainingLogState,
  day: Pick<TrainingDay, 'dayId' | 'date'>,
): WorkGuidanceHistory {
  const { homeRecommendationEvidence, days, offlineDayRevisions } = state
  const { drills } = useCatalogStore()
  const deletedIds = dayIdsWithQueuedDelete(state)
  return buildDayMuscleWorkHistory(day, drills, homeRecommendationEvidence, days, offlineDayRevisions, deletedIds)
}

/** Scores the draft of an `editDay`. */
export function scoreDayDraft(state: TrainingLogState, draft: TrainingDay): void {
  cancelAfterPaint(state, scoringKeyOf(draft.dayId))
  const { userProfile, homeRecommendationEvidence } = state
  const history = muscleWorkHistoryForDay(state, draft)
  draft.exercises = sortLoggedSets(draft.exercises)
  computeLocalDayMuscleScores(draft, useCatalogStore().drills, userProfile, homeRecommendationEvidence, history)
}

/** Scores the day as the log now holds it, and gives that record. */
export function recomputeDayMuscleScores(state: TrainingLogState, dayId: string): TrainingDay | null {
  return editDay(state, dayId, (draft) => scoreDayDraft(state, draft))
}

/** Scores the day once after the next paint, however often it is asked until then. */
export function scheduleOptimisticDayScoreRecompute(state: TrainingLogState, dayId: string): void {
  runAfterPaint(state, scoringKeyOf(dayId), () => recomputeDayMuscleScores(state, dayId))
}

export function applyReturnedMuscleScores(state: TrainingLogState, dayId: string, scores: RawMuscleScores): void {
  cancelAfterPaint(state, scoringKeyOf(dayId))
  editDay(state, dayId, (draft) => applyServerMuscleScores(draft, scores))
}
