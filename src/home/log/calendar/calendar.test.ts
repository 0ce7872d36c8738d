import { expect, test } from 'vitest'
import { programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import type { UpcomingProgramSession } from '@/domain/plans/program-run-types'
import type { SessionMode, TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { setCurrentLocale } from '@/services/i18n/translate'
import { tapAt, touchAt } from '../../pointer.fixture'
import { groupDaysByWeek } from '../session-weeks'
import { type ActivityCalendarInput, buildActivityCalendarMonth } from './activity-calendar-month'
import { toCalendarCell } from './calendar-cells'
import { monthTitle } from './calendar-labels'
import { useCalendarSwipe } from './use-calendar-swipe'

const workout = (dayId: string, date: string, sessionMode: SessionMode = 'free'): TrainingDay => ({
  ...detailedDay({ dayId, date }),
  sessionMode,
  exercises: [daySet()],
})
const planned = (date: string): UpcomingProgramSession => ({
  date,
  program: programFixture({ name: 'Base' }),
  session: programSessionFixture({ label: 'Push' }),
  programDayNumber: 7,
  phase: 'training',
  isContinuation: false,
})

test.each([
  ['no', 'Mars 2026'],
  ['pt', 'Março de 2026'],
] as const)('the title of a month in %s', async (language, title) => {
  await setCurrentLocale(language)
  expect(monthTitle('2026-03')).toBe(title)
  await setCurrentLocale('en')
})

function march({ days = [], ...changes }: Partial<ActivityCalendarInput>) {
  const exercisesForDay = (dayId: string) => days.find((day) => day.dayId === dayId)?.exercises ?? []
  return buildActivityCalendarMonth({
    days,
    month: '2026-03',
    today: '2026-03-12',
    isHistoryComplete: true,
    suggestions: [],
    exercisesForDay,
    ...changes,
  })
}

test.each([
  ['2026-13', '2026-03', 31, 6],
  ['2026-05', '2026-03', 31, 6],
  ['2026-04', '2026-04', 30, 2],
  ['1999-02', '1999-02', 28, 0],
])('asked for %s, shows %s', (asked, month, length, leadingEmptyCells) => {
  expect(march({ month: asked, suggestions: [planned('2026-04-02')] })).toMatchObject({
    month,
    leadingEmptyCells,
    activity: { length },
  })
})

test('lists an empty day without marking it, and workouts dated ahead of today, and words what each date holds', () => {
  const days = [
    workout('a', '2026-03-02'),
    workout('b', '2026-03-02', 'program'),
    detailedDay({ dayId: 'empty', date: '2026-03-12' }),
    workout('after a flight', '2026-03-13'),
    workout('by a wrong clock', '2027-03-12'),
  ]
  const calendar = march({ days, suggestions: [planned('2026-03-02'), planned('2026-03-14')] })
  const cells = calendar.activity.map((day) => toCalendarCell(day, calendar.partial))
  expect(calendar.days.map(({ dayId }) => dayId)).toEqual(['by a wrong clock', 'after a flight', 'empty', 'a', 'b'])
  expect(cells[1]).toMatchObject({ markers: ['free', 'program'], opensSheet: true })
  expect([1, 11, 12, 13].map((index) => cells[index]?.label.replace(/^.*?2026 · /, ''))).toEqual([
    '2 workouts · Free workout · Program workout',
    'No workouts',
    '1 workout · Free workout',
    'Suggested: Base · Day 7 · Push',
  ])
})

test.each([
  ['a day that the device lacks', { isHistoryComplete: false }],
  ['a day without its sets', { days: [summaryDay()] }],
])('is partial with %s', (_, input) => {
  expect(march(input).partial).toBe(true)
})

test('the week across New Year has the same name in both months', () => {
  for (const date of ['2025-12-29', '2026-01-04']) {
    expect(groupDaysByWeek([workout('a', date)])).toMatchObject([{ id: '2025-12-29', label: 'Week 1 - 2026' }])
  }
})

test.each([
  [-47, 0, [], true],
  [-48, 36, [1], true],
  [48, 0, [-1], true],
  [48, 37, [], false],
  [5, 0, [], false],
])('a drag of %d, %d pages %j', (dx, dy, pages, swallowsTap) => {
  const steps: number[] = []
  const swipe = useCalendarSwipe((step) => steps.push(step))
  swipe.handlePointerDown(touchAt(0))
  swipe.handlePointerMove(touchAt(dx, dy))
  swipe.handlePointerUp(touchAt(dx, dy))
  const taps = [tapAt(), tapAt()]
  taps.forEach(swipe.handleClick)
  expect([steps, swipe.offset.value, ...taps.map((tap) => tap.defaultPrevented)]).toEqual([
    pages,
    0,
    swallowsTap,
    false,
  ])
})
