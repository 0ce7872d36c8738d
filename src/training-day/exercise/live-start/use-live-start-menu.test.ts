import { expect, test } from 'vitest'
import { ref } from 'vue'
import { openStages } from '@/training-day/live-deck/stages/stages.fixture'
import type { LoggerPlateGuide } from '@/training-day/set-logger/equipment/build-plate-guide'
import { barbellGuide } from '@/ui/plates/plate-guide.fixture'
import type { ExerciseTabs } from '../tabs/use-exercise-tabs'
import type { ExerciseContext } from '../use-exercise-context'
import { useLiveStartMenu } from './use-live-start-menu'

const barGuide: LoggerPlateGuide = {
  ...barbellGuide,
  plateOptions: [],
  plates: [],
  alternatives: [],
  unavailable: false,
}

test.each([
  ['a bar', barGuide, true],
  ['a machine, whose plates only its picture shows', null, false],
])('the plates are chosen in a menu only with a guide: %s', async (_, guide, isOffered) => {
  const deck = await openStages({ barGuide: guide })
  const context = { drill: ref(null), drillId: ref(1) } as Partial<ExerciseContext> as ExerciseContext
  const { menuItems } = useLiveStartMenu({ context, deck, tabs: {} as ExerciseTabs })
  expect(menuItems.value.some(({ id }) => id === 'select-plates')).toBe(isOffered)
})
