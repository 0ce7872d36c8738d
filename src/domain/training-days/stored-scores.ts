import { roundTo } from '../basics/numbers'
import { isNonEmptyText, isRecord, listOrEmpty, recordOrEmpty } from '../basics/unknown-values'
import type { DayMuscleScores } from '../muscles/muscle-scores'
import { touchRecordRevision } from './record-revisions'
import type { DaySetScore, RawMuscleScores, TrainingDay } from './training-day'

export function toDaySetScore(score: DaySetScore): DaySetScore {
  const { sourceExerciseId, exerciseId, setIndex, hss, effortCategory, confidenceLabel, flags } = score
  return { sourceExerciseId, exerciseId, setIndex, hss, effortCategory, confidenceLabel, flags }
}

/** The scores without what only the scoring of other sessions needs. */
export function toDayMuscleScores(scores: unknown): DayMuscleScores {
  const kept = Object.entries(recordOrEmpty(scores)).map(([muscle, score]) => {
    const { sessionWork, workGuidance, sessionConfidenceLabel, notes, ...amounts } = recordOrEmpty(score)
    return [muscle, amounts]
  })
  return Object.fromEntries(kept)
}

const namesItsSet = (row: unknown): row is DaySetScore => isRecord(row) && isNonEmptyText(row.sourceExerciseId)

/** Writes each score's HSS into its set, in place. */
export function applySetScoresToSets(day: Pick<TrainingDay, 'exercises'>, scores: readonly DaySetScore[]): void {
  if (scores.length === 0 || day.exercises.length === 0) return
  const hssBySetId = new Map(scores.map((score) => [score.sourceExerciseId, score.hss]))
  for (const set of day.exercises) {
    const hss = hssBySetId.get(set.id)
    if (hss !== undefined) set.hss = roundTo(hss, 1)
  }
  touchRecordRevision(day)
}

/** Puts the backend's scores on a day and its sets, in place. A part that is missing or malformed is empty. */
export function applyServerMuscleScores(day: TrainingDay, raw: RawMuscleScores): void {
  const { muscles, sets } = raw._v2 ?? {}
  day.muscleScoresV2 = toDayMuscleScores(muscles)
  day.v2Sets = listOrEmpty(sets).filter(namesItsSet).map(toDaySetScore)
  applySetScoresToSets(day, day.v2Sets)
  touchRecordRevision(day)
}
