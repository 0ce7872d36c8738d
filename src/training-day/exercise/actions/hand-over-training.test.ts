import { expect, test } from 'vitest'
import { resolveTrainingMode } from '@/domain/plans/training-mode'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { timeOnly, weightReps } from '@/domain/units/unit-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { setLoggerContextForDrill } from '@/training-day/prescription/logger-context'
import {
  liveDeckContextKey,
  readLiveDeckViewState,
  storeLiveDeckChanges,
} from '@/training-day/set-logger/core/view-state'
import { startWithTwoDrills, syncedSet } from '@/training-log/sets/sets.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { handOverTraining } from './hand-over-training'

startWithTwoDrills()

test.each([
  ['In free training, the sets that are left go on', 'free', weightReps, [1, 3]],
  ['Where nothing is prescribed, the rounds that are left go on', 'suggested', timeOnly, [1, 3]],
  ['Suggestions leave the number to their plan', 'suggested', weightReps, [4, null]],
] as const)('%s with another drill, and back', async (_, mode, unitId, handedOver) => {
  const [first, second] = useCatalogStore().drills.map((drill) => ({ ...drill, unitId }))
  if (!first || !second) return expect.unreachable()
  const trainingGuidance = { defaultMode: 'suggested', drillOverrides: mode === 'free' ? { 1: mode } : {} }
  const day = detailedDay({ exercises: [syncedSet('a', 1)], trainingGuidance })
  const log = useTrainingLogStore()
  log.hydrateCachedDays([day])
  const decks = () =>
    [first, second].map((drill) =>
      readLiveDeckViewState(liveDeckContextKey(setLoggerContextForDrill(day, drill, null))),
    )
  const targets = () => decks().map(({ workSetTarget }) => workSetTarget)
  storeLiveDeckChanges(decks()[0] ?? expect.unreachable(), { workSetTarget: 4 })

  await handOverTraining('day-1', first, second)
  expect(targets()).toEqual(handedOver)
  expect(resolveTrainingMode(log.getDayById('day-1') ?? day, 2)).toBe(mode)
  await handOverTraining('day-1', second, first)
  expect(targets()).toEqual([4, null])
})
