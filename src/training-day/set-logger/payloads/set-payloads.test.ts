import { expect, test } from 'vitest'
import { buildTestStack, inKg } from '@/domain/equipment/equipment.fixture'
import { testDraft } from '../core/logger.fixture'
import type { DraftField, SetDraftValues } from '../drafts/draft-types'
import type { SetEditPayloadInput, SetPayloadInput } from './payload-types'
import { buildSetAddPayload, buildSetEditPayload } from './set-payloads'

const identity = { dayId: 'day-1', drillId: 1, categoryId: 1, registeredAt: '2026-03-10T10:00:00.000Z' }
const input = {
  ...identity,
  sourceExerciseInstanceId: 'press',
  setNumber: 2,
  entryMode: 'historical',
  weightUnit: 'kg',
  loadMode: 'weight',
  ownWeightKg: 80,
  percentOwnWeight: 100,
  physicalEquipmentCount: 1,
  displayItemCount: 1,
} as const

const easyWork = { effectiveKg: 40, repetitions: 8 }
const warmup = { suggestionKind: 'warmup', suggestionOrdinal: 1 } as const

type Case<Expected> = [string, Partial<SetDraftValues>, Partial<SetPayloadInput>, Expected]

const add = (values: Partial<SetDraftValues>, fields: Partial<SetPayloadInput>) =>
  buildSetAddPayload({ ...input, draft: testDraft('a', values), ...fields })

test.each<Case<object>>([
  [
    'two dumbbells, entered per item',
    { weight: 20, repetitions: 8, rir: 0 },
    { physicalEquipmentCount: 2, displayItemCount: 2 },
    { repetitions: 8, rir: 0, load: inKg(40), dumbbellCount: 2 },
  ],
  [
    'added weight',
    { addonWeight: 10, weight: 99, repetitions: 5, note: ' Good ' },
    { loadMode: 'bodyweight' },
    { repetitions: 5, load: inKg(80), addonLoad: inKg(10), note: 'Good' },
  ],
  [
    'assistance',
    { weight: 30, addonWeight: 5, repetitions: 5 },
    { loadMode: 'assisted' },
    { repetitions: 5, load: inKg(50), assistanceLoad: inKg(30) },
  ],
  [
    'a band, which has no weight',
    { repetitions: 5, stopReason: 'skip_rir', painMuscleGroupIds: [1] },
    { loadMode: 'repetitions' },
    { repetitions: 5, stopReason: 'skip_rir' },
  ],
  [
    'a warm-up whose effort was skipped',
    {},
    { draft: testDraft('a', { weight: 40, repetitions: 5, stopReason: 'skip_rir' }, warmup) },
    { repetitions: 5, load: inKg(40), rir: 10 },
  ],
  [
    'easy work, where that is asked for',
    { weight: 40, repetitions: 8, rir: 10 },
    { easyWork },
    { repetitions: 8, load: inKg(40), rir: 8 },
  ],
  [
    'a suggested warm-up, though it was as much',
    {},
    { easyWork, draft: testDraft('a', { weight: 40, repetitions: 8, rir: 10 }, warmup) },
    { repetitions: 8, load: inKg(40), rir: 10 },
  ],
  [
    'time alone',
    { second: 45, meter: 9, rir: 2 },
    { unitId: 5, loadMode: 'timed' },
    { repetitions: 0, minute: 0, second: 45 },
  ],
  [
    'sixty seconds',
    { minute: 25, second: 60 },
    { unitId: 5, loadMode: 'timed' },
    { repetitions: 0, minute: 26, second: 0 },
  ],
  [
    'a carry without a time',
    { weight: 40, meter: 30 },
    { unitId: 3 },
    { repetitions: 0, load: inKg(40), meter: 30, minute: 0, second: 0 },
  ],
])('a new set: %s', (_, values, fields, expected) => {
  expect(add(values, fields)).toEqual({
    ok: true,
    payload: {
      ...identity,
      clientExerciseId: 'a',
      clientMutationId: 'set-logger-add:a',
      unitId: fields.unitId ?? 1,
      sourceExerciseInstanceId: 'press',
      setNumber: 2,
      equipmentLoadSetupId: null,
      equipmentLoadSetupSnapshot: null,
      prescriptionSnapshot: null,
      ...expected,
    },
  })
})

test.each<Case<string[]>>([
  [
    'unconfirmed values',
    {},
    { draft: testDraft('a', { weight: 5, repetitions: 5 }, { confirmedFields: new Set() }) },
    ['invalid_repetitions', 'missing_load'],
  ],
  ['a live set without effort', { weight: 5, repetitions: 5 }, { entryMode: 'live' }, ['missing_live_rir']],
  ['2,001 kg', { weight: 2001, repetitions: 5 }, {}, ['load_too_large']],
  ['pain, but nowhere', { weight: 5, repetitions: 5, stopReason: 'pain' }, {}, ['pain_location_required']],
  ['a weighted timed set without repetitions', { weight: 5, second: 30 }, { unitId: 6 }, ['invalid_repetitions']],
])('refused: %s', (_, values, fields, errors) => {
  expect(add(values, fields)).toEqual({ ok: false, errors })
})

const snapshot = { equipmentLoadSetupSnapshot: expect.objectContaining({ setupId: 'stack' }) }

test.each<[string, DraftField[], Partial<SetEditPayloadInput>, object]>([
  ['a cleared comment, which leaves the setup snapshot alone', ['note'], {}, { note: null }],
  ['the weight', ['weight'], {}, { ...snapshot, load: inKg(40), dumbbellCount: null }],
  [
    'the added weight of a carry',
    ['addonWeight'],
    { unitId: 3, loadMode: 'bodyweight' },
    { ...snapshot, addonLoad: inKg(5), dumbbellCount: null },
  ],
  ['the effort of easy work', ['rir'], { easyWork }, { rir: 8 }],
  ['the seconds', ['second', 'rir'], { unitId: 3 }, { minute: 1, second: 5 }],
])('a correction of %s', (_, changed, fields, expected) => {
  const edited = testDraft('edit:7', { weight: 40, addonWeight: 5, repetitions: 8, minute: 1, second: 5, rir: 10 })
  const draft = {
    ...edited,
    exerciseId: '7',
    expectedRevision: 3,
    registeredAt: identity.registeredAt,
    originalValues: edited.values,
    changedFields: new Set(changed),
  }
  expect(
    buildSetEditPayload({
      ...input,
      draft,
      equipmentLoadSetupId: 'stack',
      equipmentLoadSetup: buildTestStack(),
      ...fields,
    }),
  ).toEqual({
    ok: true,
    payload: {
      ...identity,
      unitId: fields.unitId ?? 1,
      expectedRevision: 3,
      clientMutationId: `set-logger-edit:7:${draft.updatedAt}`,
      equipmentLoadSetupId: 'stack',
      ...expected,
    },
  })
})
