import { afterEach, describe, expect, test, vi } from 'vitest'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { testDeckKey } from '@/training-day/live-deck/core/deck.fixture'
import {
  defaultLiveDeckViewState,
  liveDeckStorageKey,
  readLiveDeckViewState,
  resetLiveDeckViewState,
  setLiveDeckWorkSetTarget,
  setLoggerPresentationFor,
  skipLiveDeckWarmups,
  stepWorkSetTarget,
} from './view-state'

const storageKey = liveDeckStorageKey(testDeckKey)
const oldest = {
  schemaVersion: 1,
  contextKey: testDeckKey,
  activeCardKey: 'a',
  stage: 'rir',
  weightPage: 9,
  started: true,
  savedAt: 1,
}

afterEach(() => {
  vi.restoreAllMocks()
  localStorage.clear()
})

test('the stored key names day, drill and instance, and no revision', () => {
  expect(storageKey).toBe('set-logger-live-deck:v1:live-set-deck:["day-1",7,"day-1:free:7"]')
})

test.each([
  [90.7, 'countdown', 1, 30],
  [100_000, 'countdown', 1439, 59],
  [0, 'stopwatch', null, null],
  [Number.NaN, 'stopwatch', null, null],
])(
  'a planned duration of %s starts as %s',
  (plannedDurationSeconds, roundLoggingMode, countdownMinutes, countdownSeconds) => {
    const state = readLiveDeckViewState(testDeckKey, { plannedDurationSeconds })
    expect(state).toMatchObject({ roundLoggingMode, countdownMinutes, countdownSeconds })
  },
)

describe('a stored record', () => {
  test('is completed with defaults, loses only a bad target, and wins over the plan', () => {
    saveLocalCacheJson(storageKey, { ...oldest, workSetTarget: 150 })
    expect(readLiveDeckViewState(testDeckKey, { plannedDurationSeconds: 90 })).toStrictEqual({
      ...defaultLiveDeckViewState(testDeckKey),
      ...oldest,
    })
  })

  test.each([
    { schemaVersion: 2 },
    { contextKey: 'other' },
    { stage: 'pain' },
    { weightPage: -1 },
    { warmupSkipped: null },
    { countdownSeconds: 60 },
    { guidedHoldSeconds: null },
    { guidedHoldSeconds: 121 },
    { restAfterExerciseId: ' ' },
  ])('with %o is dropped, but not by a read-only read', (fault) => {
    saveLocalCacheJson(storageKey, { ...oldest, ...fault })
    expect(readLiveDeckViewState(testDeckKey, { readOnly: true }).started).toBe(false)
    expect(loadLocalCacheJson(storageKey)).not.toBeNull()
    readLiveDeckViewState(testDeckKey)
    expect(loadLocalCacheJson(storageKey)).toBeNull()
  })
})

test.each([
  [null, 1, 3, 4],
  [5, -1, 3, 4],
  [3, -1, 3, null],
  [1, -1, 0, null],
  [99, 1, 0, 99],
  [null, 1, 120, 99],
] as const)('target %s stepped by %s with %s done is %s', (target, step, minimum, expected) => {
  expect(stepWorkSetTarget(target, step, minimum)).toBe(expected)
})

test('a refused write is reported', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('full')
  })
  const state = defaultLiveDeckViewState(testDeckKey)
  expect([setLiveDeckWorkSetTarget(state, 1, 0), skipLiveDeckWarmups(state)]).toEqual([null, null])
})

test('a reset keeps the summary and the target', () => {
  const state = { ...defaultLiveDeckViewState(testDeckKey), workSetTarget: 4, stage: 'summary' } as const
  expect(resetLiveDeckViewState({ ...state, started: true, warmupSkipped: true, weightPage: 9 })).toEqual(state)
})

test.each([
  ['live', 6, 'deck'],
  ['live', 7, 'table'],
  ['historical', 1, 'table'],
] as const)('a %s day shows unit %s as %s', (entryMode, unitId, expected) => {
  expect(setLoggerPresentationFor(entryMode, unitId)).toBe(expected)
})
