import { expect, test, vi } from 'vitest'
import { ref, watch } from 'vue'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { setLoggerContextForDrill } from '@/training-day/prescription/logger-context'
import {
  liveDeckContextKey,
  readLiveDeckViewState,
  storeLiveDeckChanges,
} from '@/training-day/set-logger/core/view-state'
import { refuseWrites, startWithTwoDrills, syncedSet } from '@/training-log/sets/sets.fixture'
import { openExercise } from '../exercise-page.fixture'
import { useSupersetMoves } from './use-superset-moves'
import { useSupersetView } from './use-superset-view'

startWithTwoDrills()

const supersets = [{ id: 's', drillIds: [1, 2], finishedDrillIds: [], createdAt: '2026-03-10T10:00:00.000Z' }]
const pairedDay = () => detailedDay({ supersets, pendingDrillIds: [1, 2] })

async function startSuperset(isPartnerComplete = false) {
  const page = await openExercise(pairedDay())
  const moves = page.app.setUp(() => useSupersetMoves({ ...page, isPartnerComplete: ref(isPartnerComplete) }))
  page.tabs.selectDayDrillTab('add')
  return { ...page, moves, finished: () => page.log.getDayById('day-1')?.supersets[0]?.finishedDrillIds }
}

test('finishing the first drill starts the second, and finishing that returns to the day', async () => {
  const { app, liveStart, moves, finished } = await startSuperset()
  await moves.finishDayDrill('exercise')
  expect(app.place()).toBe('2 /training/day/day-1/drill/2/log')
  expect([liveStart.isActive.value, liveStart.advanceSummaryOnStart.value, finished()]).toEqual([true, true, [1]])

  const closedAt: string[] = []
  watch(liveStart.isActive, () => closedAt.push(app.place()), { flush: 'sync' })
  await moves.finishDayDrill('exercise')
  // Any earlier, and the page under the live start would show before the day.
  await vi.waitFor(() => expect(closedAt).toEqual(['1 /training/day/day-1']))
  expect(finished()).toEqual([1, 2])
})

test('going to and fro piles up no pages on the way back to the day', async () => {
  const { app, liveStart, moves } = await startSuperset()
  liveStart.closeLiveStart()
  await moves.openSupersetPartnerSetup()
  expect(app.place()).toBe('2 /training/day/day-1/drill/2/log')
  await moves.goToSupersetPartner()
  expect(app.place()).toBe('2 /training/day/day-1/drill/1/log')
})

test.each([
  [true, [1, 2]],
  [false, []],
])('the whole superset, with a complete partner: %s', async (isPartnerComplete, expected) => {
  const { moves, finished } = await startSuperset(isPartnerComplete)
  await moves.finishDayDrill('superset')
  expect(finished()).toEqual(expected)
})

test('a finish that cannot be stored stays on the page and can be tried again', async () => {
  const { app, liveStart, moves, finished } = await startSuperset()
  refuseWrites()
  await moves.finishDayDrill('exercise')
  expect([app.route().params.drillId, finished(), liveStart.isActive.value, moves.isBusy.value]).toEqual([
    '1',
    [],
    false,
    false,
  ])
})

test('the partner is opened without the warm-ups that were skipped for it', async () => {
  const { app, context } = await openExercise(pairedDay())
  const { partner, skipPartnerWarmups } = app.setUp(() => useSupersetView(context))
  skipPartnerWarmups()
  const drill = partner.value?.drill
  if (!drill) throw new Error('The drill has no partner')
  const partnerContext = setLoggerContextForDrill(pairedDay(), drill, null)
  expect(readLiveDeckViewState(liveDeckContextKey(partnerContext)).warmupSkipped).toBe(true)
})

const setAt = (drillId: number, time: string) =>
  syncedSet(`set-${drillId}`, 1, { drillId, registered: `2026-03-10T${time}:00.000Z` })

test.each([
  ['since the two were paired', [setAt(1, '10:05')], { isDue: true, isRest: false }],
  ['before that', [setAt(1, '09:55')], { isDue: false, isRest: true }],
  ['and then one of the partner elsewhere', [setAt(1, '10:05'), setAt(2, '10:06')], { isDue: false, isRest: true }],
])('after a set that was logged %s, the partner is due, or rest', async (_, exercises, expected) => {
  const { app, context } = await openExercise({ ...pairedDay(), exercises })
  const { supersetPartnerDue, supersetRest } = app.setUp(() => useSupersetView(context))
  expect({ isDue: supersetPartnerDue.value, isRest: supersetRest.value }).toEqual(expected)
})

test.each([
  ['has done the sets that were asked for', [null, 2], [1, 2], true],
  ['has one of them left', [null, 2], [2, 1], false],
  ['has kept pace, without a number of its own', [2, null], [2, 2], true],
  ['is a set behind', [2, null], [2, 1], false],
  ['goes on while nobody has said how many', [null, null], [2, 2], false],
])('in free training, the partner %s', async (_, askedCounts, doneCounts, isComplete) => {
  const exercises = doneCounts.flatMap((count, index) =>
    [1, 2].slice(0, count).map((number) => syncedSet(`${index}-${number}`, number, { drillId: index + 1 })),
  )
  const day = { ...pairedDay(), exercises }
  for (const [index, workSetTarget] of askedCounts.entries()) {
    const key = liveDeckContextKey(setLoggerContextForDrill(day, { id: index + 1, unitId: 1 }, null))
    storeLiveDeckChanges(readLiveDeckViewState(key), { workSetTarget })
  }
  const { app, context } = await openExercise(day)
  expect(app.setUp(() => useSupersetView(context)).supersetPartnerComplete.value).toBe(isComplete)
})
