import { expect, test } from 'vitest'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { createSetDraftController } from '../drafts/draft-controller'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { persistSetLoggerState } from '../drafts/logger-state'
import { testDraft, testLoggerState } from './logger.fixture'
import { useGuidanceModeSwitch } from './use-guidance-mode-switch'

function start(mode: TrainingMode, drafts: SetLoggerDraft[] = []) {
  const world = { mode, contextKey: 'key', counts: { free: 5, suggested: 3 }, storesCount: true }
  const controller = createSetDraftController({
    initialState: testLoggerState({ drafts }),
    createDraftId: () => 'new',
    now: () => ({ epochMs: 1, iso: '2026-03-10T10:00:00.000Z' }),
    persistState: persistSetLoggerState,
    publishState() {},
  })
  const modeSwitch = useGuidanceModeSwitch({
    contextKey: () => world.contextKey,
    state: controller.getState,
    controller: () => controller,
    mode: () => world.mode,
    editable: () => true,
    completedWorkSetCount: () => 1,
    async setMode(chosen) {
      world.mode = chosen
      return true
    },
    resetLivePlan: () => true,
    workSetCount: {
      get: (of) => world.counts[of],
      set(of, count) {
        if (world.storesCount) world.counts[of] = count
        return world.storesCount
      },
    },
    onReplaced() {},
  })
  return { world, controller, ...modeSwitch }
}

test('sets that are begun become the next ones of the suggested plan, with the larger count', async () => {
  const warmup = testDraft('warm-up', { rir: 10 })
  const heavy = testDraft('heavy', { weight: 80 })
  const heavier = testDraft('heavier', { weight: 85 })
  const { controller, request } = start('free', [testDraft('empty'), warmup, heavy, heavier])
  const first = request('suggested')
  controller.setGuidanceEnabled(true)
  expect([await request('suggested'), await first]).toEqual([false, true])
  const drafts = [
    warmup,
    { ...heavy, suggestionKind: 'work', suggestionOrdinal: 2 },
    { ...heavier, suggestionKind: 'work', suggestionOrdinal: 3 },
  ]
  expect(controller.getState()).toMatchObject({ drafts, workSetCountOverride: 5 })
})

test('typing while the mode is saved calls the replacement off', async () => {
  const { world, controller, request, failed } = start('free', [testDraft('a')])
  const switching = request('suggested')
  controller.updateField('a', 'weight', 80)
  expect([await switching, failed.value, world.mode]).toEqual([false, true, 'free'])
  expect(controller.findDraft('a')?.values.weight).toBe(80)
})

test('another exercise opened meanwhile is left alone, and nothing failed', async () => {
  const { world, controller, request, failed } = start('free', [testDraft('a')])
  const switching = request('suggested')
  world.contextKey = 'other'
  expect([await switching, failed.value, controller.getState().drafts.length]).toEqual([false, false, 1])
})

test.each([
  [true, 'free', 6],
  [false, 'suggested', 5],
])('going free takes the count along, or is undone (stored: %s)', async (storesCount, mode, free) => {
  const { world, request } = start('suggested')
  Object.assign(world, { storesCount, counts: { free: 5, suggested: 6 } })
  expect([await request('free'), world.mode, world.counts.free]).toEqual([storesCount, mode, free])
})
