import { expect, test } from 'vitest'
import { shiftIsoDate } from '../basics/calendar-dates'
import { normalizeDrill } from '../catalog/normalize-drill'
import type { MuscleModel } from '../muscles/muscle-model'
import type { DrillEvidenceEntry } from '../plans/snapshot-types'
import { buildEvidenceDays } from '../prescription/build-evidence-days'
import { drillEvidenceFingerprint, drillEvidenceSchemaVersion } from '../sets/evidence-fingerprint'
import type { LoggedSet } from '../sets/logged-set'
import { type ScoreDayInput, scoreDay, scoringSetsOf } from './score-day'
import { daySet, detailedDay } from './training-day.fixture'

const chest: MuscleModel = {
  muscleGroupId: 5,
  muscleKey: 'chest',
  stimulusAreaRole: 'primary_area',
  scoringEnabled: true,
  visibleInMainFeedback: true,
  fatigueProfileKey: 'standard',
  sessionSmax: 6,
  weeklyThresholds: [],
}
const press = normalizeDrill({
  id: 1,
  unitId: 1,
  thumbnailVisualSource: 'exact',
  muscleGroups: [{ muscleGroupId: 5, percentage: 100, stimulusFactor: 1 }],
})
const input: ScoreDayInput = {
  day: detailedDay({
    exercises: [daySet(), daySet({ id: 'set-2', setNumber: 2 }), daySet({ id: 'unknown', drillId: 9 })],
  }),
  drillsById: new Map([[1, press]]),
  muscleModel: { 5: chest },
  profile: { experienceLevel: 'advanced', birthYear: null },
  drillEvidence: [],
  history: null,
  currentYear: 2026,
}

function evidenceFrom(dayOffsets: number[], fields: Partial<LoggedSet> = {}): DrillEvidenceEntry {
  const dates = dayOffsets.map((offset) => shiftIsoDate(input.day.date, offset))
  return {
    drillId: 1,
    evidenceSchemaVersion: drillEvidenceSchemaVersion,
    drillEvidenceInputFingerprint: drillEvidenceFingerprint(press),
    starterEvidenceDays: buildEvidenceDays(dates.map((date) => daySet({ dayId: date, date, hss: 100, ...fields }))),
    totalWorkSetCount: dates.length,
    totalHistoryDayCount: dates.length,
    latestSessionDate: dates[0] ?? null,
    latestCapacityObservationDate: dates[0] ?? null,
  }
}

test.each<[Partial<LoggedSet>, (number | null)[]]>([
  [{ addonLoad: { value: 5, unit: 'kg' }, rir: 0 }, [55]],
  [{ unitId: 4 }, [null]],
  [{ load: null }, []],
  [{ rir: null }, []],
  [{ repetitions: null }, []],
  [{ unitId: 6 }, []],
  [{ optimisticSyncStatus: 'failed' }, []],
])('a set with %j is scored at the weights %j', (fields, weights) => {
  expect(scoringSetsOf([daySet(fields)]).map((set) => set.weight)).toEqual(weights)
})

test('the sets of known drills are scored against the level of the lifter', () => {
  expect(scoreDay(input)).toMatchObject({
    muscleScoresV2: { chest: { normalizedScore: 63.16, adequacyThresholdHardSetEquivalent: 4 } },
    v2Sets: [{ sourceExerciseId: 'set-1' }, { sourceExerciseId: 'set-2' }],
  })
})

test.each([
  ['earlier days', evidenceFrom([-2, -5, -8, -12]), false],
  ['later days only', evidenceFrom([12, 8, 5, 2]), true],
  [
    'the drill before it was changed',
    { ...evidenceFrom([-2, -5, -8, -12]), drillEvidenceInputFingerprint: 'old' },
    true,
  ],
])('evidence of %s', (_, evidence, isNovel) => {
  const [score] = scoreDay({ ...input, drillEvidence: [evidence] }).v2Sets
  expect(score?.flags.includes('novel_or_low_comparability_exercise')).toBe(isNovel)
})

test('a lighter set with nothing left is held against the strength that the asked repetitions have proven', () => {
  const day = detailedDay({ exercises: [daySet({ rir: 0, load: { value: 47, unit: 'kg' } })] })
  const scoresAfter = (rir: number) =>
    scoreDay({ ...input, day, drillEvidence: [evidenceFrom([-2, -5, -8, -12], { rir })] }).muscleScoresV2
  expect(scoresAfter(0)).toEqual(scoresAfter(2))
})
