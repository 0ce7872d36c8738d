import { expect, test, vi } from 'vitest'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { useModeStore } from '@/services/mode/mode-store'
import { startWithTwoDrills } from '@/training-log/sets/sets.fixture'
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
