import { expect, test } from 'vitest'
import { programFixture } from '@/domain/plans/plans.fixture'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import type { DaySummary, SummaryHeroKind } from '@/domain/summary/day-summary-types'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { daySet, figuredDay } from '@/domain/training-days/training-day.fixture'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { countedChangeText } from '../results/summary-trends'
import { summaryScreenTitle } from '../summary-screen-title'
import { summaryFigures } from './summary-figures'

const day: FiguredDay = { ...figuredDay(), exercises: [daySet({ hss: 120.3 }), daySet({ drillId: 2, hss: 500 })] }

function summaryOf(source: FiguredDay): DaySummary {
  const summary = buildDaySummary(source, 0)
  if (!summary) throw new Error('The day has no sets')
  return summary
}

test("the summary's counts hold over the day's sets", () => {
  const figures = summaryFigures(day, { ...summaryOf(day), metrics: [{ key: 'work_set_count', value: 9 }] })
  expect(figures).toMatchObject({ setCount: 9, exerciseCount: 2, volumeKg: 1000 })
})

test("the muscle score is the day's own, as the log and the home screen have it", () => {
  const scored = { ...day, muscleScoresV2: { chest: { sessionHss: 300.4 }, lats: { sessionHss: 99 } } }
  expect(summaryFigures(scored as unknown as FiguredDay, summaryOf(day)).totalHss).toBe(399)
})

test('half a kilogram of the volume stays, so that it is rounded as in the log', () => {
  const halves = { ...day, exercises: [daySet({ load: { value: 1078.9, unit: 'kg' }, repetitions: 5 })] }
  expect(summaryFigures(halves, summaryOf(halves)).volumeKg).toBe(5394.5)
})

test.each<[string, SummaryHeroKind, Partial<FiguredDay>, ProgramRecord | null]>([
  ['Saved workout in progress', 'template_partial', {}, null],
  ['Saved workout', 'template_partial', { closedAt: '2026-03-10' }, null],
  ['Program workout in progress', 'program_partial', { closedAt: '2026-03-10' }, programFixture()],
  [
    'Program workout',
    'program_partial',
    { activeProgramSession: runningSession('d', { completedAt: '2026-03-10' }) },
    programFixture(),
  ],
  ['Program workout', 'program_partial', {}, null],
  ['Program workout', 'program_partial', {}, programFixture({ status: 'completed' })],
])('the page is called "%s" after %s', (title, heroKind, fields, program) => {
  const summary = { ...summaryOf(day), heroKind }
  expect(summaryScreenTitle({ ...day, closedAt: null, daySummary: summary, ...fields }, program)).toBe(title)
})

test.each([
  [20, '+20%'],
  [0, '0%'],
  [-4.38, '−4.4%'],
])('a score change of %d percent reads %s', (percent, text) => {
  expect(countedChangeText(percent, Math.abs(percent), 'en')).toBe(text)
})
