import { expect, test } from 'vitest'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import type { RecoverySummary } from '@/domain/muscles/recovery'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { translate } from '@/services/i18n/translate'
import { resumableWorkoutDay, resumeCardTexts } from './resumable-workout'
import { hasRecentProgramSession, hasRestedBigMuscle } from './workout-slot-rules'

const day = (changes: Partial<TrainingDay>): TrainingDay => ({ ...detailedDay(), exercises: [daySet()], ...changes })
const noCounts = { durationMinutes: null, exerciseCount: 0, workSetCount: 0, warmupSetCount: 0 }

test.each<[string, Partial<TrainingDay>[], string | undefined]>([
  ['not a closed or an empty one', [{ closedAt: '2026-03-10T11:00:00.000Z' }, { exercises: [] }], undefined],
  ['one whose sets the backend has not counted', [{ dayId: 'offline', cardMetrics: noCounts }], 'offline'],
  [
    'the one used last',
    [
      { dayId: 'z', lastActivityAt: undefined },
      { dayId: 'a', lastActivityAt: '2026-03-10T10:00:00Z' },
    ],
    'a',
  ],
  ['the highest id among equals', [{ dayId: 'd9' }, { dayId: 'd10' }], 'd10'],
])('resumes %s', (_, days, dayId) => {
  expect(resumableWorkoutDay(days.map(day))?.dayId).toBe(dayId)
})

test.each([
  [
    { exercises: [], note: ' Easy \n\n day ' },
    { title: 'Continue workout', subtitle: '', note: 'Easy day' },
  ],
  [
    { entryMode: 'historical' as const, exercises: [daySet(), daySet()], note: 'Easy' },
    { title: 'Workout registration in progress', subtitle: '2 sets', note: '' },
  ],
])('the resume card, case %#', (changes, texts) => {
  expect(resumeCardTexts(day(changes), 'en', translate)).toEqual(texts)
})

test.each([
  ['2026-03-11T02:59:00Z', true],
  ['2026-03-11T03:01:00Z', false],
  ['2026-03-10T10:59:00Z', false],
])('a program workout that ended at 11:00 is recent at %s: %s', (now, isRecent) => {
  expect(hasRecentProgramSession([detailedDay(closedTiming())], Date.parse(now))).toBe(isRecent)
})

test.each([
  ['recovered', [], true],
  ['possible', [], false],
  ['recovered', [1], false],
])('a %s chest with injuries %j allows a suggestion: %s', (status, injuredIds, allows) => {
  const summary: unknown = { muscles: { bryst: { status } } }
  expect(
    hasRestedBigMuscle([muscleGroup(1, 'bryst'), muscleGroup(2, 'biceps')], summary as RecoverySummary, injuredIds),
  ).toBe(allows)
})
