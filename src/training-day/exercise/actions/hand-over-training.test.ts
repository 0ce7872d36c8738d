import { expect, test } from 'vitest'
import type { DrillRecord } from '@/domain/catalog/drill-record'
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
import { continueDayDrillLocally, replaceUnstartedDayDrillLocally } from '@/training-log/sets/drill-changes'
import { startWithTwoDrills, syncedSet } from '@/training-log/sets/sets.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { handOverTraining } from './hand-over-training'

startWithTwoDrills()

test.each([
  ['In free training, the sets that are left go on', 'free', weightReps, null, [1, 3]],
  ['Where nothing is prescribed, the rounds that are left go on', 'suggested', timeOnly, null, [1, 3]],
  ['Suggestions leave the number to their plan', 'suggested', weightReps, null, [4, null]],
  ['Each keeps the sets that are left of its own', 'free', weightReps, 3, [4, 3]],
] as const)('%s with another drill, and back', async (_, mode, unitId, ownTarget, handedOver) => {
  const [first, second] = useCatalogStore().drills.map((drill) => ({ ...drill, unitId }))
  if (!first || !second) return expect.unreachable()
  const trainingGuidance = { defaultMode: 'suggested', drillOverrides: mode === 'free' ? { 1: mode } : {} }
  const exercises = [syncedSet('a', 1, { sourceExerciseInstanceId: 'day-1:free:1' })]
  const log = useTrainingLogStore()
  log.hydrateCachedDays([detailedDay({ exercises, trainingGuidance, pendingDrillIds: ownTarget ? [1, 2] : [1] })])
  const dayNow = () => log.getDayById('day-1') ?? expect.unreachable()
  const deckOf = (drill: DrillRecord) =>
    readLiveDeckViewState(liveDeckContextKey(setLoggerContextForDrill(dayNow(), drill, null)))
  storeLiveDeckChanges(deckOf(first), { workSetTarget: 4 })
  storeLiveDeckChanges(deckOf(second), { workSetTarget: ownTarget })

  const dayAtFirst = dayNow()
  continueDayDrillLocally(log.sharedState(), 'day-1', 1, 2)
  await handOverTraining(dayAtFirst, first, second)
  expect([first, second].map((drill) => deckOf(drill).workSetTarget)).toEqual(handedOver)
  expect(resolveTrainingMode(dayNow(), 2)).toBe(mode)

  await log.apiUpdateDay({ dayId: 'day-1', drillNotes: { 2: 'Low bench' } })
  const dayAtSecond = dayNow()
  replaceUnstartedDayDrillLocally(log.sharedState(), 'day-1', 2, 1)
  await handOverTraining(dayAtSecond, second, first)
  expect(deckOf(first).workSetTarget).toBe(4)
  expect(dayNow().drillNotes).toEqual({ 1: 'Low bench' })
})
