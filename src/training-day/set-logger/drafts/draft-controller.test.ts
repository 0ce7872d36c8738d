/*
 * Drives the set draft controller through its public operations, with a fixed clock, predictable
 * draft ids and the real storage functions behind it. A test opens a controller on chosen drafts,
 * calls one or more operations, then looks at the snapshot in memory or at the record read back
 * from storage. Publishing does nothing here, so no result depends on a listener.
 */
import { expect, test } from 'vitest'
import { onStep, testDraft, testLoggerState } from '../core/logger.fixture'
import type { SetAddPayload } from '../payloads/payload-types'
import { createSetDraftController, type SetDraftController } from './draft-controller'
import type { SetLoggerState } from './draft-types'
import { persistSetLoggerState, readSetLoggerState } from './logger-state'

function open(fields: Partial<SetLoggerState> = {}, { isWritable = true } = {}) {
  // Counted per controller, so the first draft made in a test is `new-1` however many tests ran
  // before.
  let made = 0
  return createSetDraftController({
    initialState: testLoggerState(fields),
    createDraftId: () => `new-${++made}`,
    now: () => ({ epochMs: 2, iso: '2026-03-10T11:00:00.000Z' }),
    // When not writable, the write is never tried and counts as failed, which is what full storage
    // looks like to the store.
    persistState: (state) => isWritable && persistSetLoggerState(state),
    publishState() {},
  })
}

const idsOf = (controller: SetDraftController) => controller.getState().drafts.map((draft) => draft.draftId)

// Zero is an answer, while a blank note keeps its text but confirms nothing. Numbers that cannot
// be stored become null.
test.each([
  ['weight', 0, 0, true],
  ['rir', 0, 0, true],
  ['note', ' ', ' ', false],
  ['weight', -5, null, false],
  ['second', Number.NaN, null, false],
  ['rir', 11, null, false],
] as const)('%s %o is kept as %o over a reload', (field, typed, kept, isConfirmed) => {
  const controller = open({ drafts: [testDraft('a', { weight: 50 })] })
  controller.updateField('a', field, typed)
  // Reads the record and not the memory, because a bad number that got through would make the
  // whole record unreadable.
  const draft = readSetLoggerState(controller.getState().contextKey)?.drafts[0]
  expect([draft?.values[field], draft?.confirmedFields.has(field)]).toEqual([kept, isConfirmed])
})

test('with storage full, typing goes on, and nothing is thrown away', () => {
  const controller = open({ drafts: [testDraft('a')] }, { isWritable: false })
  controller.updateField('a', 'weight', 80)
  const typed = controller.getState()
  expect(typed.drafts[0]?.values.weight).toBe(80)
  // All three go through `commitIfStored`, which leaves the old snapshot in place when the write
  // fails.
  expect([
    controller.discardDrafts(['a']),
    controller.replaceUnregisteredWithSuggestions(),
    controller.extendSuggestions(4),
  ]).toEqual([false, false, false])
  // No draft matches, so there is nothing to store and the failing write is not reached.
  expect(controller.discardDrafts(['unknown'])).toBe(true)
  expect(controller.getState()).toBe(typed)
})

test('removing a work set moves the later ones up, and never goes below the sets done', () => {
  const controller = open({
    drafts: [testDraft('manual'), ...[1, 2, 3, 4].map((n) => testDraft(`w${n}`, {}, onStep('work', n)))],
  })
  // The count becomes max(1, 4 - 1) = 3. `w2` goes, and ordinals 3 and 4 become 2 and 3. The
  // manual draft counts as work number 0, so neither the shift nor the cut touches it.
  controller.removeWorkRow(2, 4, 1)
  expect(controller.getState().drafts.map((draft) => `${draft.draftId} ${draft.suggestionOrdinal}`)).toEqual([
    'manual null',
    'w1 1',
    'w3 2',
    'w4 3',
  ])
  expect(controller.getState().workSetCountOverride).toBe(3)
  // One fewer would be 2, but three sets are done, so max(3, 3 - 1) keeps 3.
  controller.removeWorkRow(4, 4, 3)
  expect(controller.getState().workSetCountOverride).toBe(3)
})

test('a warm-up with input is hidden only after its draft is discarded', () => {
  const controller = open({ drafts: [testDraft('a', { weight: 40 }, onStep('warmup', 1))] })
  expect(controller.hideWarmupSuggestion('warmup:1', 1)).toBe('requires_draft_resolution')
  controller.discardDraft('a')
  expect(controller.hideWarmupSuggestion('warmup:1', 1)).toBe('changed')
  expect(controller.getState().hiddenWarmupSuggestionIds).toEqual(['warmup:1'])
})

test('a copied weight makes missing drafts and pushes out an added weight', () => {
  const controller = open({ drafts: [testDraft('a', { addonWeight: 5 }), testDraft('b')] })
  // The value is checked even when there are no targets.
  expect(() => controller.copyNumericValueToDrafts('weight', -1, [])).toThrow('non-negative')
  controller.copyNumericValueToDrafts('weight', 20, [
    { draftId: 'a' },
    { draftId: 'gone' },
    { kind: 'work', ordinal: 2 },
  ])
  // Targets end up behind the untouched `b`, in the order of the copy. Two targets have no draft,
  // yet only one draft is added.
  expect(idsOf(controller)).toEqual(['b', 'a', 'new-1'])
  expect(controller.findDraft('a')).toMatchObject({
    values: { weight: 20, addonWeight: null },
    confirmedFields: new Set(['weight']),
  })
})

test('a stopwatch goes on from its pause and ends as a confirmed time', () => {
  const controller = open({ drafts: [testDraft('a')] })
  controller.pauseDurationTimer('a', 95)
  controller.startDurationTimer('a', 7, 120)
  expect(controller.findDraft('a')).toMatchObject({
    durationTimerStartedAtMs: 7,
    durationTimerElapsedSeconds: 95,
    durationTimerPaused: false,
  })
  expect(controller.findDraft('a')).toMatchObject({ durationTimerLimitSeconds: 120 })
  // The result is compared with a draft that never had a clock, so leftover timer fields would
  // fail here.
  controller.finishDurationTimer('a', 0, 45)
  expect(controller.findDraft('a')).toEqual(
    testDraft('a', { minute: 0, second: 45 }, { updatedAt: expect.any(String) }),
  )
})

// Below 60 the minute stays. With no second yet, 90 is the whole time and gives 1:30, not 2:30.
// Going from 59 to 60 carries into the next minute.
test.each([
  [null, null, 90, { minute: 1, second: 30 }],
  [1, null, 59, { minute: 1, second: 59 }],
  [1, null, 90, { minute: 1, second: 30 }],
  [1, 59, 60, { minute: 2, second: 0 }],
])('from %s:%s, %i entered seconds make %o', (minute, second, seconds, time) => {
  const controller = open({ drafts: [testDraft('a', { minute, second })] })
  controller.updateField('a', 'second', seconds)
  expect(controller.findDraft('a')).toMatchObject({ values: time, confirmedFields: new Set(['minute', 'second']) })
})

// The clock stands at 2 ms. A pause at 95.6 s is cut to 95 s, or 1:35. The countdown ran for 300 s
// but counts only its limit of 90. Eight hours without a limit are no believable round, so no time
// is entered.
test.each([
  ['a pause', { durationTimerPaused: true, durationTimerElapsedSeconds: 95.6 }, { minute: 1, second: 35 }],
  [
    'a countdown that is over',
    { durationTimerStartedAtMs: -300_000, durationTimerLimitSeconds: 90 },
    { minute: 1, second: 30 },
  ],
  ['a stopwatch left on overnight', { durationTimerStartedAtMs: -8 * 3_600_000 }, {}],
])('outside a live workout, %s leaves the time that was trained', (_, clock, time) => {
  const controller = open({ drafts: [testDraft('a', {}, clock)] })
  controller.settleClocks()
  expect(controller.findDraft('a')).toEqual(testDraft('a', time, { updatedAt: expect.any(String) }))
})

test('loads follow a new setup; one that cannot is emptied', () => {
  const controller = open({
    drafts: [
      testDraft('a', { weight: 100, repetitions: 8 }),
      testDraft('b', { weight: 100 }),
      testDraft('c', { weight: 1 }),
    ],
  })
  // 100 becomes 220 and stays confirmed. The load of 1 has no counterpart, so it is emptied and
  // loses its confirmation; repetitions are untouched.
  controller.transitionEquipmentLoadSetup('stack', 'weight', (load) => (load === 100 ? 220 : null))
  expect(
    controller
      .getState()
      .drafts.map(({ values, confirmedFields }) => [values.weight, values.repetitions, confirmedFields.size]),
  ).toEqual([
    [220, 8, 2],
    [220, null, 1],
    [null, null, 0],
  ])
})

const payload: SetAddPayload = {
  clientExerciseId: 'a',
  clientMutationId: 'm',
  registeredAt: '',
  dayId: 'day-1',
  drillId: 1,
  categoryId: 1,
  unitId: 1,
  prescriptionSnapshot: null,
}

test.each([
  ['accepted', true, ['new-1']],
  ['journal_rejected', false, ['a', 'new-1']],
])('a registration that is %s keeps what was added meanwhile', async (status, accepted, left) => {
  const controller = open({ drafts: [testDraft('a')] })
  const registering = controller.registerDraft(
    'a',
    () => ({ ok: true, payload }),
    async () => accepted,
  )
  // Added while `submit` is still pending. The discard afterwards filters the drafts of that
  // moment, not those from the start, so `new-1` survives.
  controller.addManualDraft()
  expect([(await registering).status, idsOf(controller)]).toEqual([status, left])
})
