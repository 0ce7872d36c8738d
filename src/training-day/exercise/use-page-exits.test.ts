/*
 * Checks that leaving an exercise with typed sets waits for their save and then goes back exactly
 * one step, however often back is pressed meanwhile. The save is a promise that the test ends
 * itself, so presses and tab changes can be placed while it is still running. Both the page's own
 * button and the phone's are tried.
 */
import { expect, test } from 'vitest'
import { computed, nextTick, ref } from 'vue'
import type { EntryMode } from '@/domain/training-days/lifecycle/day-lifecycle'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { startWithTwoDrills } from '@/training-log/sets/sets.fixture'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import { openExercise } from './exercise-page.fixture'
import { usePageExits } from './use-page-exits'

startWithTwoDrills()

const exercisePlace = '2 /training/day/day-1/drill/1/log'
const dayPlace = '1 /training/day/day-1'

/** An exercise with typed sets, whose save lasts until `endSave`. */
async function openWithTypedSets(entryMode: EntryMode) {
  const page = await openExercise(detailedDay({ entryMode }))
  page.tabs.selectDayDrillTab('add')
  await nextTick()
  const isTyped = ref(true)
  const hasTypedSets = computed(() => isTyped.value)
  // Replaced at once, since a promise runs its function while it is being created.
  let resolveSave = (_isSaved: boolean) => {}
  const save = new Promise<boolean>((resolve) => {
    resolveSave = resolve
  })
  const surfaces = {
    hasTypedSets,
    canSaveTypedSets: hasTypedSets,
    padHeightPx: computed(() => 0),
    // Every call gets the same promise, so two presses wait for the same save.
    saveTypedSets: () => save,
  }
  // Set up inside the app, on the live start and tabs of the opened page, so that the exits act on
  // what the test reads.
  const exits = page.app.setUp(() => usePageExits({ surfaces, ...page }))
  return {
    ...page,
    exits,
    press: {
      '"Back"': exits.goBack,
      "the phone's own back button": () => closeTopOverlay() || page.app.router.back(),
    },
    async endSave() {
      // The typed sets are gone before the save reports success, and the tick lets whatever
      // watches them react first.
      isTyped.value = false
      await nextTick()
      resolveSave(true)
      // Gives the steps after the save, navigation included, time to finish before the test looks.
      await new Promise((resolve) => setTimeout(resolve, 20))
    },
  }
}

// In a live workout one step back only closes the live start, so a second step would show as the
// day's address. A past workout has no live start, so its one step leads to the day.
test.each([
  ['"Back"', 'live', exercisePlace],
  ["the phone's own back button", 'live', exercisePlace],
  ["the phone's own back button", 'historical', dayPlace],
] as const)('%s, pressed twice while typed sets are saved, leads back once (%s)', async (name, entryMode, place) => {
  const { app, liveStart, press, endSave } = await openWithTypedSets(entryMode)
  // Not awaited, because the save it waits for ends only further down.
  void press[name]()
  await nextTick()
  void press[name]()
  await endSave()
  expect([liveStart.isActive.value, app.place()]).toEqual([false, place])
})

test.each([
  ['"Back"', 'live', true, exercisePlace],
  ["the phone's own back button", 'live', true, exercisePlace],
  ["the phone's own back button", 'historical', false, dayPlace],
] as const)(
  '%s leads back from a view that was chosen while typed sets are saved (%s)',
  async (name, entryMode, isOnDeck, place) => {
    const { app, liveStart, tabs, exits, press, endSave } = await openWithTypedSets(entryMode)
    const { showTabFromLiveStart, selectDayDrillTab } = tabs
    // The view is asked for first and back pressed before the save ends, so back has to count from
    // the chosen view: from history to the live start, or to the day in a past workout.
    void exits.lookAway(() => (isOnDeck ? showTabFromLiveStart('history') : selectDayDrillTab('history')))
    await nextTick()
    void press[name]()
    await endSave()
    expect([liveStart.isActive.value, app.place()]).toEqual([isOnDeck, place])
  },
)
