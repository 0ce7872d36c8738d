/*
 * Checks how the exercise's tabs, its live start and the back button work together. Each test
 * opens an exercise through the fixture, switches views with the tab functions, and then reads
 * whether the live start is active and, where it matters, which tab shows.
 */
import { expect, test } from 'vitest'
import { nextTick, shallowRef } from 'vue'
import { closedTiming, detailedDay } from '@/domain/training-days/training-day.fixture'
import { startWithTwoDrills } from '@/training-log/sets/sets.fixture'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import { openExercise } from '../exercise-page.fixture'

startWithTwoDrills()

test('back leads from a view to the live start, from there to the tab it began on, and then off the page', async () => {
  const { context, liveStart, tabs } = await openExercise(detailedDay())
  const pressBack = async () => {
    // Whether back has somewhere to lead is a reactive value, so a tick has to pass before the
    // press.
    await nextTick()
    // Array items are evaluated from left to right, so the press happens before the two states are
    // read.
    return [closeTopOverlay(), liveStart.isActive.value, context.tab.value]
  }
  // "info" is shown as "howto", which is why the last steps below expect that tab.
  tabs.selectDayDrillTab('info')
  tabs.selectDayDrillTab('add')
  tabs.showTabFromLiveStart('history')
  expect([liveStart.isActive.value, context.tab.value]).toEqual([false, 'history'])

  expect(await pressBack()).toEqual([true, true, 'setup'])
  expect(liveStart.isResumed.value).toBe(true)
  expect(await pressBack()).toEqual([true, false, 'howto'])
  expect(await pressBack()).toEqual([false, false, 'howto'])
  tabs.selectDayDrillTab('add')
  // A start chosen by the lifter is a fresh one, unlike the return by the back button above.
  expect(liveStart.isResumed.value).toBe(false)
})

test.each([
  ['starts when the review is complete', false, true],
  ['is forgotten after "Later"', true, false],
])('a start that waits for a review %s', async (_, isDeferred, isStarted) => {
  // The gate reads this variable at every request, so the test can complete the review halfway
  // through.
  let isDue = true
  const { liveStart, tabs } = await openExercise(
    detailedDay(),
    shallowRef({ requestReview: () => isDue, refreshReview() {} }),
  )
  tabs.selectDayDrillTab('add')
  expect(liveStart.isActive.value).toBe(false)
  if (isDeferred) liveStart.cancelWaitingStart()
  isDue = false
  tabs.onReviewComplete()
  expect(liveStart.isActive.value).toBe(isStarted)
})

test('a past workout has no live start', async () => {
  const { liveStart, tabs } = await openExercise(detailedDay({ entryMode: 'historical' }))
  tabs.selectDayDrillTab('add')
  expect(liveStart.isActive.value).toBe(false)
})

test('back from a view does not lead to the live start of a workout that has ended meanwhile', async () => {
  const { log, liveStart, tabs } = await openExercise(detailedDay())
  tabs.selectDayDrillTab('add')
  tabs.showTabFromLiveStart('history')
  // The same day comes in again as closed, while the history view is still open.
  log.hydrateCachedDays([detailedDay(closedTiming())])
  await nextTick()
  expect([closeTopOverlay(), liveStart.isActive.value]).toEqual([false, false])
})
