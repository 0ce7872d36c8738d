/*
 * Checks what the logger leaves in the local cache: its state records, the sets handed over
 * between exercise variants, and the sweep of old records. Records are written through the real
 * functions, or saved raw when they must be faulty, and then judged by what a read returns and
 * which keys remain.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { computed } from 'vue'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { listLocalCacheKeys, loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { writeOptionalLoadChoice } from '@/training-day/prescription/input/optional-load'
import { onStep, testDraft, testLoggerState } from '../core/logger.fixture'
import { persistSetLoggerState, readSetLoggerState, setLoggerStateKey } from './logger-state'
import { sweepOldLoggerRecords } from './record-sweep'
import { normalizeSetLoggerStateForStorage } from './state-format'
import { takeVariantSetTransfer, writeVariantSetTransfer } from './variant-transfer'

afterEach(() => void vi.restoreAllMocks())

/**
 * 86,400 seconds is the longest time a draft may hold; one second more spoils the record in the
 * table below.
 */
const timer = { durationTimerStartedAtMs: 5, durationTimerElapsedSeconds: 86_400 }
const state = testLoggerState({ drafts: [testDraft('a', { weight: 0, rir: 7.5 }, { ...onStep('work', 1), ...timer })] })
const { contextKey } = state
/**
 * The valid stored form. Each faulty record below differs from it in one respect, so the rejection
 * can be put down to that.
 */
const stored = normalizeSetLoggerStateForStorage(state)

test('a state comes back as it was written, and its readers hear of it', () => {
  // Evaluated once before the record exists, so the later value proves that the write reaches a
  // cached reader.
  const read = computed(() => readSetLoggerState(contextKey, { readOnly: true }))
  expect(read.value).toBeNull()
  persistSetLoggerState({ ...state, hiddenWarmupSuggestionIds: ['w', 'w'] })
  expect(read.value).toEqual({ ...state, hiddenWarmupSuggestionIds: ['w'] })
  // The key is spelled out, so a changed prefix or version fails here. JSON has no sets, so the
  // confirmed fields are stored as a list.
  expect(loadLocalCacheJson(`set-logger-state:v7:${contextKey}`)).toMatchObject({
    drafts: [{ confirmedFields: ['rir', 'weight'] }],
  })
})

const withDraft = (fields: object) => ({ drafts: [{ ...stored.drafts[0], ...fields }] })

test.each([
  ['another context', { contextKey: 'other' }],
  ['a field left out', { workSetCountOverride: undefined }],
  ['one id twice', { drafts: [...stored.drafts, ...stored.drafts] }],
  ['editorOnly false', withDraft({ editorOnly: false })],
  ['a numbered manual draft', withDraft({ suggestionKind: 'manual' })],
  ['RIR 10.5', withDraft({ values: { ...stored.drafts[0]?.values, rir: 10.5 } })],
  ['more than a day on the clock', withDraft({ durationTimerElapsedSeconds: 86_401 })],
])('%s spoils the record, and only the logger removes it', (_, fault) => {
  // Saved directly, since the normal write would first bring the state into its storage format.
  saveLocalCacheJson(setLoggerStateKey(contextKey), { ...stored, ...fault })
  expect(readSetLoggerState(contextKey, { readOnly: true })).toBeNull()
  expect(listLocalCacheKeys()).toHaveLength(1)
  expect(readSetLoggerState(contextKey)).toBeNull()
  expect(listLocalCacheKeys()).toEqual([])
})

const begun = { draftId: 'a', isWarmup: false, values: { weight: 0 } }
const untouched = { ...begun, values: {} }
const weightNotation = { unit: 'kg', displayMode: 'total' } as const
/**
 * Saved at 1,000 ms, so 15 minutes (900,000 ms) end at 901,000, which still counts. The untouched
 * set carries no values and is left out.
 */
const transfer = {
  dayId: 'day',
  fromDrillId: 1,
  fromContextKey: 'former',
  targetDrillId: 2,
  sets: [begun, untouched],
  weightNotation,
  workSetsLeft: null,
  savedAt: 1000,
}

describe('a variant transfer', () => {
  test.each([
    [
      'exactly 15 minutes old',
      901_000,
      { fromContextKey: 'former', sets: [begun], weightNotation, workSetsLeft: null },
    ],
    ['older', 901_001, null],
    ['from the future', 999, null],
  ])('%s is read once', (_, now, taken) => {
    writeVariantSetTransfer(transfer)
    // Taking removes the record even when it is too old or from the future.
    expect(takeVariantSetTransfer('day', 2, now)).toEqual(taken)
    expect(listLocalCacheKeys()).toEqual([])
  })

  // With nothing entered, or with source and target the same exercise, there is nothing to hand
  // over, and the earlier transfer must not linger.
  test.each([{ sets: [untouched] }, { fromDrillId: 2 }])('with %o withdraws the earlier one', (fields) => {
    writeVariantSetTransfer(transfer)
    expect(writeVariantSetTransfer({ ...transfer, ...fields })).toBe(false)
    expect(listLocalCacheKeys()).toEqual([])
  })
})

describe('the sweep', () => {
  const daysAgo = (days: number) => Date.now() - days * millisecondsPerDay

  test('removes old records, but never something typed', async () => {
    const savedAt = daysAgo(31)
    persistSetLoggerState({ ...state, contextKey: 'typed', savedAt })
    // As old as `typed`, but its draft has no input, so it may go.
    persistSetLoggerState({ ...state, contextKey: 'untouched', savedAt, drafts: [testDraft('a')] })
    persistSetLoggerState({ ...state, contextKey: 'recent', savedAt: daysAgo(29), drafts: [] })
    saveLocalCacheJson('unrelated', { savedAt })
    writeVariantSetTransfer({ ...transfer, savedAt })
    // The choice is written without a time argument, so the clock is set back for it. Only `Date`
    // is faked, which leaves real timers to the sweep.
    vi.useFakeTimers({ toFake: ['Date'], now: savedAt })
    writeOptionalLoadChoice('day', 1, { mode: 'manual' })
    vi.useRealTimers()
    for (let index = 0; index < 450; index++) saveLocalCacheJson(`set-logger-live-deck:v1:${index}`, { savedAt })

    await sweepOldLoggerRecords()
    expect(listLocalCacheKeys().sort()).toEqual([setLoggerStateKey('recent'), setLoggerStateKey('typed'), 'unrelated'])
  })

  test('follows a refused write', async () => {
    saveLocalCacheJson('set-logger-live-deck:v1:old', { savedAt: daysAgo(31) })
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    // Only the first write fails.
    vi.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
      throw new DOMException('Full', 'QuotaExceededError')
    })
    expect(persistSetLoggerState(state)).toBe(false)
    // Nobody calls the sweep here, and it finishes after the write has returned, hence the
    // polling.
    await expect.poll(listLocalCacheKeys).toEqual([])
  })
})
