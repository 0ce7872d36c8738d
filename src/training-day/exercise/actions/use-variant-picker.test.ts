import { expect, test, vi } from 'vitest'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useModeStore } from '@/services/mode/mode-store'
import { testDraft, testLoggerState } from '@/training-day/set-logger/core/logger.fixture'
import { persistSetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { startWithTwoDrills, syncedSet } from '@/training-log/sets/sets.fixture'
import { openExercise } from '../exercise-page.fixture'
import { useVariantPicker } from './use-variant-picker'

startWithTwoDrills()

test.each([
  ['is refused, what was typed stays and the next drill that is picked replaces none', false],
  ['is made, what was typed goes along', true],
])('when a change of variant %s', async (_, isMade) => {
  const leaving = { persistDrafts() {}, prepareForVariantChange: vi.fn(), cancelPreparedVariantChange: vi.fn() }
  const page = await openExercise(detailedDay(), undefined, {
    async setDrillId(drillId) {
      if (!isMade) return
      useModeStore().clearChangeDrill()
      await page.app.go.replaceRouteToDayDrill('day-1', Number(drillId))
    },
  })
  const picker = page.app.setUp(() => useVariantPicker({ ...page, leaving }))
  await picker.selectPickerVariant(2)

  expect(leaving.prepareForVariantChange).toHaveBeenCalledWith(2)
  expect(leaving.cancelPreparedVariantChange.mock.calls).toEqual(isMade ? [] : [[2]])
  expect(useModeStore().drillSelectReplaceDrillId).toBeNull()
})

test('an exercise does not give way to another before the lifter has seen that a set of it is not logged', async () => {
  const catalog = useCatalogStore()
  catalog.equipmentCatalog = testEquipmentCatalog
  catalog.drills = catalog.drills.map((drill) => ({ ...drill, equipmentDetails: [] }))
  const page = await openExercise(detailedDay({ pendingDrillIds: [1] }), undefined, {})
  persistSetLoggerState(testLoggerState({ dayId: 'day-1', drillId: 1, drafts: [testDraft('a', { repetitions: 8 })] }))
  const picker = page.app.setUp(() => useVariantPicker(page))
  const path = () => page.app.router.currentRoute.value.path
  const exercisePath = path()
  await picker.replaceWithSimilarDrill()
  expect(path()).toBe(exercisePath)
  await picker.replaceWithSimilarDrill()
  expect(path()).not.toBe(exercisePath)
})

test('what was noted about an exercise, and free training, go along when its sets turn out to be of another variant', async () => {
  const day = detailedDay({
    exercises: [syncedSet('a', 1)],
    drillNotes: { 1: 'Low bench', 3: 'Slow' },
    trainingGuidance: { defaultMode: 'suggested', drillOverrides: { 1: 'free' } },
  })
  const page = await openExercise(day, undefined, { async setDrillId() {} })
  const picker = page.app.setUp(() => useVariantPicker(page))
  picker.openVariantPicker('correct')
  await picker.selectPickerVariant(2)
  await picker.moveLoggedSetsToVariant()
  expect(page.log.getDayById('day-1')).toMatchObject({ exercises: [{ drillId: 2 }] })
  expect(page.log.getDayById('day-1')?.drillNotes).toEqual({ 2: 'Low bench', 3: 'Slow' })
  expect(page.log.getDayById('day-1')?.trainingGuidance?.drillOverrides[2]).toBe('free')
})

test('a variant that is read about in the picker is not offered as one more exercise of the workout', async () => {
  const page = await openExercise(detailedDay({ exercises: [syncedSet('a', 1)] }), undefined, {})
  const picker = page.app.setUp(() => useVariantPicker(page))
  picker.openVariantPicker('correct')
  await picker.openVariantInfo(2)
  expect(page.app.router.currentRoute.value.fullPath).toBe('/training/drill/2/info')
})
