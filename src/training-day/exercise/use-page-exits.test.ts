import { expect, test } from 'vitest'
import { computed, nextTick, ref } from 'vue'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { startWithTwoDrills } from '@/training-log/sets/sets.fixture'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import { openExercise } from './exercise-page.fixture'
import { usePageExits } from './use-page-exits'

startWithTwoDrills()

const exercisePlace = '2 /training/day/day-1/drill/1/log'
const dayPlace = '1 /training/day/day-1'

test.each([
  ['"Back"', 'live', exercisePlace],
  ["the phone's own back button", 'live', exercisePlace],
  ["the phone's own back button", 'historical', dayPlace],
] as const)('%s, pressed twice while typed sets are saved, leads back once (%s)', async (name, entryMode, place) => {
  const { app, liveStart, tabs } = await openExercise(detailedDay({ entryMode }))
  tabs.selectDayDrillTab('add')
  await nextTick()
  const isTyped = ref(true)
  const hasTypedSets = computed(() => isTyped.value)
  let endSave = (_isSaved: boolean) => {}
  const save = new Promise<boolean>((resolve) => {
    endSave = resolve
  })
  const surfaces = {
    hasTypedSets,
    canSaveTypedSets: hasTypedSets,
    padHeightPx: computed(() => 0),
    saveTypedSets: () => save,
  }
  const { goBack } = app.setUp(() => usePageExits({ surfaces, liveStart, tabs }))
  const press = () => (name === '"Back"' ? goBack() : closeTopOverlay() || app.router.back())

  void press()
  await nextTick()
  void press()
  isTyped.value = false
  await nextTick()
  endSave(true)
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect([liveStart.isActive.value, app.place()]).toEqual([false, place])
})
