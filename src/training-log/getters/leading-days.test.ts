/*
 * Checks which days `splitLeadingDays` holds back as older, by placing one varied day behind ten
 * fillers. The fillers take up the places that lead by position and have already met the muscle
 * "bryst", so the eleventh day can lead only by its date, by being open or by a newly met muscle.
 */
import { expect, test } from 'vitest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { summaryDay } from '@/domain/training-days/training-day.fixture'
import { splitLeadingDays } from './leading-days'

/**
 * The window reaches back at least 32 days, here to 27 February or earlier, so 1 March still
 * counts as recent.
 */
const nowMs = Date.parse('2026-03-31T23:00:00Z')
const trained = (muscle: string, primary = 2) => ({
  muscleScoresV2: {
    [muscle]: { muscle, sessionHardSetEquivalentByRole: { primary, secondary: 0, stabilizer: 0 } },
  } as TrainingDay['muscleScoresV2'],
})
const oldDay = { ...summaryDay(), date: '2025-01-01', closedAt: '2025-01-01T12:00:00Z', ...trained('bryst') }

test.each([
  ['an old, finished day', {}, false],
  ['the first day of a long month, on its last', { date: '2026-03-01' }, true],
  ['an open day', { closedAt: null }, true],
  ['the last day of a muscle', trained('legger'), true],
  ['a day that barely touched another muscle', trained('legger', 0.1), false],
])('behind the latest ten, %s', (_, fields, isLeading) => {
  const latest = Array.from({ length: 10 }, (_, position) => ({ ...oldDay, dayId: `latest-${position}` }))
  const { olderDayIds } = splitLeadingDays([...latest, { ...oldDay, dayId: 'day', ...fields }], nowMs)
  expect(olderDayIds).toEqual(isLeading ? [] : ['day'])
})
