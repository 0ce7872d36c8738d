import { compareText, distinct, groupBy, isPresent } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { scoreSetHss } from '@/domain/muscles/hard-set-score'
import { buildMuscleModel, type MuscleModelMap } from '@/domain/muscles/muscle-model'
import type { DrillEvidenceEntry } from '@/domain/plans/snapshot-types'
import { drillEvidenceFingerprint, drillEvidenceSchemaVersion } from '@/domain/sets/evidence-fingerprint'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { beatsPersonalRecords, toRecordLift } from '@/domain/sets/personal-records'
import { type DayScores, type ScoreDayInput, scoreDay } from '@/domain/training-days/score-day'
import { applySetScoresToSets } from '@/domain/training-days/stored-scores'
import type { FiguredDay, TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg } from '@/domain/units/load-value'
import { systemCatalogue } from '../../account/catalogue/system-catalogue'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import { readProfile } from '../../account/profile/profile-store'
import type { UserCall } from '../../calls/user-scope'
import type { EarlierTraining } from './earlier-training'

export type ScoringContext = Pick<ScoreDayInput, 'drillsById' | 'muscleModel' | 'profile' | 'currentYear'>

let muscleModel: MuscleModelMap | undefined

export function readScoringContext(call: UserCall): ScoringContext {
  muscleModel ??= buildMuscleModel(systemCatalogue().payload.muscle_groups)
  const { drillsById } = readUserCatalogue(call)
  return { drillsById, muscleModel, profile: readProfile(call), currentYear: new Date(call.nowMs).getUTCFullYear() }
}

function evidenceEntryOf(drill: DrillRecord, earlier: EarlierTraining): DrillEvidenceEntry {
  const history = earlier.evidenceOf(drill.id)
  return {
    drillId: drill.id,
    evidenceSchemaVersion: drillEvidenceSchemaVersion,
    drillEvidenceInputFingerprint: drillEvidenceFingerprint(drill),
    totalWorkSetCount: sumOf(history.starterEvidenceDays, (day) => day.workSetCount),
    ...history,
  }
}

function muscleScoresOf(day: TrainingDay, context: ScoringContext, earlier: EarlierTraining): DayScores {
  const drills = distinct(day.exercises.map((set) => context.drillsById.get(set.drillId))).filter(isPresent)
  const drillEvidence = drills.map((drill) => evidenceEntryOf(drill, earlier))
  const history = {
    currentDayId: day.dayId,
    referenceDate: day.date,
    complete: true,
    sessions: earlier.recentSessions(),
  }
  try {
    return scoreDay({ ...context, day, drillEvidence, history })
  } catch (error) {
    // An own drill with unsound muscles must not cost the lifter a set.
    console.warn('[server] A day could not be scored:', error)
    return { muscleScoresV2: {}, v2Sets: [] }
  }
}

/** The ids of the sets that no lift before them matches, on this day or an earlier one. */
function recordSetIds(
  sets: readonly LoggedSet[],
  { drillsById }: ScoringContext,
  earlier: EarlierTraining,
): Set<string> {
  const ids = new Set<string>()
  const inOrderOfLifting = sets.toSorted((first, second) =>
    compareText(first.registered ?? '', second.registered ?? ''),
  )
  for (const [drillId, drillSets] of groupBy(inOrderOfLifting, (set) => set.drillId)) {
    const { lifts, dayCount: priorHistoryDayCount } = earlier.liftsOf(drillId)
    const existingRecords = [...lifts]
    for (const set of drillSets) {
      const lift = toRecordLift(set, drillsById.get(drillId))
      if (!lift) continue
      if (beatsPersonalRecords(lift, { priorHistoryDayCount, existingRecords })) ids.add(set.id)
      existingRecords.push(lift)
    }
  }
  return ids
}

/** The day with its muscle scores, and with new set records that have their scores and record flags. */
export function withScores(day: FiguredDay, context: ScoringContext, earlier: EarlierTraining): FiguredDay {
  const recordIds = recordSetIds(day.exercises, context, earlier)
  const exercises = day.exercises.map((set) => {
    const { hss, performedOneRm } = scoreSetHss({ ...set, totalWeightKg: totalLoadKg(set) })
    return { ...set, hss, performedOneRm, personalRecord: recordIds.has(set.id) }
  })
  const scored = { ...day, ...muscleScoresOf(day, context, earlier), exercises }
  applySetScoresToSets(scored, scored.v2Sets)
  return scored
}
