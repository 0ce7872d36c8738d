import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type DrillInsightTab, listVisibleChips, type TabOffer, tabAfterSwipe } from './insight-tabs'
import { isBehindFooter } from './use-hidden-behind-footer'

test.each<[string, Partial<DrillRecord>, TabOffer, string]>([
  ['an own drill with nothing to teach', { instructions: [' '] }, {}, 'details history graph record'],
  [
    'steps in another language',
    { translations: { de: { instructions: ['Los'] } } },
    {},
    'info details history graph record',
  ],
  ['a system drill in its group', { groupId: 7 }, { visibleTabs: ['record', 'info'] }, 'info record'],
  [
    'details under the how-to',
    {},
    { includeExerciseInfo: true, detailsUnderHowTo: true, visibleTabs: ['info', 'details'] },
    'info',
  ],
])('tabs: %s', (_, fields, offer, tabs) => {
  const drill = buildTestDrill({ id: 2, system: false, groupId: 9, instructions: null, exerciseImg: null, ...fields })
  const chips = listVisibleChips(drill, [buildTestDrill({ system: true, groupId: 7 })], offer)
  expect(chips.map(({ tab }) => tab).join(' ')).toBe(tabs)
})

test.each<[DrillInsightTab | null, number, number, DrillInsightTab]>([
  ['info', -43, 0, 'info'],
  ['info', -100, 83, 'info'],
  ['info', -100, 82, 'history'],
  ['graph', -100, 0, 'graph'],
  [null, -100, 0, 'history'],
  [null, 100, 0, 'info'],
])('on %s a move of %d and %d leaves %s open', (open, dx, dy, expected) => {
  expect(tabAfterSwipe(['info', 'history', 'graph'], open, dx, dy)).toBe(expected)
})

test.each([
  [711, false, false],
  [712, false, true],
  [696, true, true],
  [695, true, false],
])('a bar that ends at %d over a footer at 720, hidden %s, is then hidden %s', (bottom, before, after) => {
  expect(isBehindFooter(bottom, 720, before)).toBe(after)
})
