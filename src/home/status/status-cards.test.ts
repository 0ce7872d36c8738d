/*
 * Checks the texts and sums of the status cards and the swipe gesture at their limits: week
 * borders, rounding, empty input and the distance that parts a tap from a swipe.
 */
import { expect, test } from 'vitest'
import type { MuscleScores } from '@/domain/muscles/muscle-scores'
import { summaryDay } from '@/domain/training-days/training-day.fixture'
import { translate } from '@/services/i18n/translate'
import { tapAt, touchAt } from '../pointer.fixture'
import { injuryRestLine, injurySummaryLine } from './injury-texts'
import { buildLoadBalance, formatLoadTrend, loadTrendOf } from './load-balance'
import { useStatusSwipe } from './use-status-swipe'

// Today is 14 March. The 15th and the 8th give 1 + 2 = 3, the 7th and the 1st give 4 + 8 = 12, and
// 28 February lies outside both weeks. The NaN score for the arms must not spoil the sums.
test('the load balance parts the two weeks at six days ago and counts later dates', () => {
  const days = Object.entries({ '03-15': 1, '03-08': 2, '03-07': 4, '03-01': 8, '02-28': 16 }).map(
    ([date, sessionHss]) => {
      const scores: unknown = { chest: { sessionHss }, arms: { sessionHss: Number.NaN } }
      return { ...summaryDay({ date: `2026-${date}` }), muscleScoresV2: scores as MuscleScores }
    },
  )
  expect(buildLoadBalance(days, '2026-03-14')).toEqual({ current: 3, previous: 12 })
})

// The second row sits on the edge of the flat band, so it reads 0% and not New. The last three
// show one decimal for 4.44 but whole numbers for 9.96 and −25.6.
test.each([
  [40, 0, 'New'],
  [0.5, 0, '0%'],
  [109.96, 100, '+10%'],
  [104.44, 100, '+4.4%'],
  [74.4, 100, '−26%'],
])('%d after %d reads %s', (current, previous, text) => {
  expect(formatLoadTrend(loadTrendOf({ current, previous }), 'en', translate)).toBe(text)
})

// The first two rows enclose the limit: 40 across is a swipe, 39 is not. The third goes far enough
// across but too far down.
test.each([
  ['a swipe swallows its click', touchAt(0), touchAt(-40), ['left']],
  ['a short move is a tap', touchAt(0), touchAt(39), ['tap']],
  ['a steep move is no swipe', touchAt(0), touchAt(60, 50), ['tap']],
  ['a mouse never swipes', touchAt(0, 0, { pointerType: 'mouse' }), touchAt(90), ['tap']],
])('%s', (_, down, up, expected) => {
  const seen: string[] = []
  const area = useStatusSwipe({ swipe: (direction) => seen.push(direction), tap: () => seen.push('tap') })
  // Down, up and click follow in the order a browser sends them, so the click after a swipe is
  // tested too.
  area.pointerdown(down)
  area.pointerup(up)
  area.click(tapAt(up.clientX))
  expect(seen).toEqual(expected)
})

test('injuries are worded as a list with whole hours of rest', () => {
  expect(injurySummaryLine([' ', 'biceps', 'quads', 'calves'], 'en', translate)).toBe('Biceps, quads and calves')
  expect(injuryRestLine(0.4, translate)).toBe('')
  expect(injuryRestLine(1.2, translate)).toMatch(/1 more hour$/)
})
