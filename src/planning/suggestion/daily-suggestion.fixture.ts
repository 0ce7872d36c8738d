/*
 * Supplies the drills, lifter, catalog, snapshots and training days that tests of the suggestion
 * code share. The lifts feed both the catalog and the trained days, so a day's sets point at
 * drills that the catalog knows. A sealed snapshot stands for what the server knows, and trained
 * days for what the device holds. Dates are counted back from one fixed reference date, so results
 * don't depend on the day the tests run.
 */
import {
  buildTestDrill,
  muscleRow,
  testEquipmentCatalog,
  testMuscleGroups,
  testMuscleIds,
} from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { buildMuscleModel } from '@/domain/muscles/muscle-model'
import { noCapacityReferences } from '@/domain/muscles/muscles.fixture'
import { toReadinessPatternStats } from '@/domain/muscles/readiness-patterns'
import { toScoringDrill } from '@/domain/muscles/scoring-drill'
import { scoreSessionV2 } from '@/domain/muscles/session-scoring'
import { sealRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { RecommendationEvidence, RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import { evidenceDate, evidenceReferenceDate } from '@/domain/prescription/prescription.fixture'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'

const { chest, triceps, lats, biceps, quads, glutes } = testMuscleIds

/**
 * Ten o'clock UTC falls on the same calendar day in Oslo, summer or winter, so today in the
 * snapshot's time zone equals the reference date.
 */
export const suggestionNow = `${evidenceReferenceDate}T10:00:00.000Z`
export const suggestionMuscleModel = buildMuscleModel(testMuscleGroups)

/** A staple barbell drill in a family of its own, with one primary muscle. */
export function liftDrill(
  id: number,
  movementPattern: string | null,
  muscleGroupId: number,
  changes: Partial<DrillRecord> = {},
): DrillRecord {
  // The group id repeats the drill id, so two lifts share a group only if a caller asks for it.
  // The changes come last and can replace any of the defaults.
  return buildTestDrill({ id, groupId: id, movementPattern, muscleGroups: [muscleRow(muscleGroupId)], ...changes })
}

/**
 * The bench has the lowest id. Drill evidence is listed by ascending id, so tests find the bench
 * first in it.
 */
export const lifts = {
  bench: liftDrill(1, 'horizontal_push', chest),
  squat: liftDrill(2, 'squat', quads),
  deadlift: liftDrill(3, 'hinge', glutes),
  row: liftDrill(4, 'horizontal_pull', lats),
  curl: liftDrill(5, 'isolation', biceps),
  extension: liftDrill(6, 'isolation', triceps),
}

/**
 * The default profile id has to match the id of a listed profile, here the one with a barbell and
 * plates.
 */
export const gymLifter: UserProfile = {
  bodyVariant: 'male',
  birthYear: 1995,
  height: null,
  ownWeight: { value: 80, unit: 'kg' },
  preferredWeightUnit: 'kg',
  weightDisplayMode: 'total',
  defaultFreeTrainingMode: 'suggested',
  experienceLevel: 'beginner',
  prioritizedMuscleGroupIds: [],
  timeZone: 'Europe/Oslo',
  equipmentProfiles: [
    {
      ...noEquipmentProfile,
      id: 'gym',
      selectedEquipmentKeys: ['barbell', 'weight_plate'],
      equipmentLoadSettings: buildTestLoadSettings(),
    },
  ],
  defaultEquipmentProfileId: 'gym',
  experienceLevelReviewSnoozedUntil: null,
  prioritizedMuscleGroupsConfirmedAt: null,
  tovrikReadinessCompletionAcknowledgedAt: null,
  onboardingCompletedAt: '2026-01-01T10:00:00.000Z',
}

export const gymCatalog = {
  drills: Object.values(lifts),
  muscleGroups: testMuscleGroups,
  equipmentCatalog: testEquipmentCatalog,
}

/** An intact snapshot, without any history unless told otherwise. */
export function sealedSnapshot(evidence: Partial<RecommendationEvidence> = {}): RecommendationSnapshot {
  const origin = {
    builtFromSourceMutationRevision: 1,
    repairEpoch: 0,
    catalogVersion: 'v1',
    systemCatalogVersion: 'v1',
    referenceDate: evidenceReferenceDate,
    timeZone: 'Europe/Oslo',
    generatedAt: suggestionNow,
  }
  // The lookup answers undefined whatever it is asked, so the stats start without any counted
  // sets.
  const readinessPatternStats = toReadinessPatternStats(() => undefined)
  // The caller's evidence replaces the empty defaults before sealing, so the seal covers it.
  // Evidence swapped into the snapshot afterwards makes it fail the intactness check.
  return sealRecommendationSnapshot(origin, { recentDays: [], drillEvidence: [], readinessPatternStats, ...evidence })
}

/** A scored day, `age` days ago, with four hard sets of 10 × 50 kg in the drill. */
export function trainedDay(
  age: number,
  drill = lifts.bench,
  changes: Partial<TrainingDay> = {},
  muscleModel = suggestionMuscleModel,
): TrainingDay {
  // Ids come from the age: `trainedDay(3)` is `day-3` with sets `set-3-1` to `set-3-4`. Two days
  // of the same age would share their ids.
  const day = { dayId: `day-${age}`, date: evidenceDate(age) }
  const exercises = [1, 2, 3, 4].map((setNumber) =>
    daySet({ ...day, id: `set-${age}-${setNumber}`, drillId: drill.id, setNumber, hss: 300 }),
  )
  // Load, repetitions and RIR are written out here and not read from the sets above, so the muscle
  // scores don't follow changes to those sets.
  const scored = exercises.map(({ id, setNumber }) => ({
    sourceExerciseId: id,
    exerciseId: drill.id,
    setIndex: setNumber,
    weight: 50,
    reps: 10,
    rir: 2,
  }))
  const { muscles } = scoreSessionV2(
    scored,
    { [drill.id]: toScoringDrill(drill) },
    noCapacityReferences,
    null,
    muscleModel,
    null,
    2026,
  )
  // The changes are laid over the finished day. Other exercises passed in here don't lead to new
  // muscle scores; a test that needs both to agree has to pass both.
  return { ...detailedDay(day), exercises, muscleScoresV2: muscles, ...changes }
}
