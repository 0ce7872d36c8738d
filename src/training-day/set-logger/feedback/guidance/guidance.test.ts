import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { dayCopy, daySet } from '@/domain/training-days/training-day.fixture'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentWording } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTestLoggerCore } from '../../core/assembled.fixture'
import { testDraft, testLoggerPrescription } from '../../core/logger.fixture'
import { mountInPage } from '../../mounted.fixture'
import { buildInSessionGuidanceCard, celebrationVariantIndex } from './guidance-card-texts'
import {
  emptyInSessionGuidanceState,
  guidanceRirAssessment,
  type InSessionGuidanceEvent,
  reduceInSessionGuidance,
} from './guidance-state'
import { useGuidanceCard } from './use-guidance-card'

const registered = (exerciseId: string, nowMs = 0, rir: number | null = null): InSessionGuidanceEvent => ({
  type: 'set_registered',
  exerciseId,
  registeredAtMs: 0,
  nowMs,
  assessment: guidanceRirAssessment(rir, 1, 2),
})
const crossed = (exerciseId: string): InSessionGuidanceEvent => ({
  type: 'threshold_crossed',
  exerciseId,
  muscleName: 'Chest',
})
const stateAfter = (...events: InSessionGuidanceEvent[]) =>
  events.reduce(reduceInSessionGuidance, emptyInSessionGuidanceState)

test.each<[string, InSessionGuidanceEvent[], object | null]>([
  ['a set that is 15 s old', [crossed('a'), registered('a', 15_000)], null],
  ['a set that is 12 s old', [registered('a', 12_000)], { phase: 'assessment' }],
  ['a crossing before its set', [crossed('a'), registered('a')], { thresholdMuscleName: 'Chest' }],
  ['a crossing of another set', [crossed('b'), registered('a')], { thresholdMuscleName: null }],
  [
    'another muscle is left',
    [registered('a'), crossed('a'), { type: 'threshold_left', muscleName: 'Lats' }],
    { thresholdMuscleName: 'Chest' },
  ],
  ['the set is deleted', [registered('a'), { type: 'set_deleted', exerciseId: 'a' }], null],
])('%s', (_, events, active) => {
  expect(stateAfter(...events)).toMatchObject({ active, pendingThreshold: null })
})

test.each([
  [2, 0, 'Perfect hit!'],
  [4, 0, 'Great job!'],
  [4, 10_000, 'Slightly easier than the effort target.'],
  [10, 0, undefined],
])('RIR %d against 1 to 2, after %d ms', (rir, nowMs, title) => {
  expect(celebrationVariantIndex('abc')).toBe(4)
  expect(
    buildInSessionGuidanceCard(stateAfter(registered('abc', nowMs, rir)).active, null, null, currentWording())?.title,
  ).toBe(title)
})

function useCardOn(exercisePrescription: ExercisePrescription | null) {
  const core = useTestLoggerCore({ exercisePrescription })
  return { ...core, ...useGuidanceCard({ ...core, suggestionValues: { suggestedWeightPlaceholder: () => '80 kg' } }) }
}

function openCard(prescription: ExercisePrescription | null) {
  useCatalogStore().drills = [buildTestDrill()]
  const exercises = [
    daySet({ id: 'abc', sourceExerciseInstanceId: prescription ? 'press' : freeExerciseInstanceId('day-1', 1) }),
  ]
  useTrainingLogStore().ingest([
    dayCopy({ exercises, trainingGuidance: { defaultMode: 'suggested', drillOverrides: {} } }),
  ])
  return new Promise<ReturnType<typeof useCardOn>>((resolve) =>
    mountInPage({
      setup() {
        resolve(useCardOn(prescription))
        return () => null
      },
    }),
  )
}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('the card cheers, then judges, then only tells of the next set', async () => {
  const logger = await openCard(
    testLoggerPrescription({ remainingWarmupSteps: [], reasonCodes: ['in_session_load_adjusted'] }),
  )
  const row = logger.loggerRows.activeRow.value
  const assessment = row && logger.assessRegistration(row, testDraft('abc', { rir: 2 }))
  logger.onSetRegistered({ clientExerciseId: 'abc', registeredAt: new Date().toISOString() }, assessment)
  expect(logger.card.value).toMatchObject({
    title: 'Perfect hit!',
    next: 'You hit the RIR target. Next suggestion: 80 kg · 6–8 reps.',
    priority: 'Keep stopping at RIR 2.',
  })

  await vi.advanceTimersByTimeAsync(10_000)
  expect(logger.card.value?.title).toBe('You hit the effort target.')
  await vi.advanceTimersByTimeAsync(60_000)
  expect(logger.card.value).toMatchObject({ title: null, next: expect.stringContaining('has been updated') })
})

test('a card without a next line hides after 4.5 s and stays hidden', async () => {
  const logger = await openCard(null)
  logger.onSetRegistered({ clientExerciseId: 'abc', registeredAt: new Date().toISOString() }, null)
  await logger.onThresholdCrossed({ muscleName: 'Chest' })
  await vi.advanceTimersByTimeAsync(4400)
  expect(logger.card.value?.thresholdMilestone).toContain('for chest has been reached')
  await vi.advanceTimersByTimeAsync(200)
  expect(logger.card.value).toBeNull()
  await vi.advanceTimersByTimeAsync(6000)
  expect(logger.card.value).toBeNull()
})
