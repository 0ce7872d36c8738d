import { describe, expect, test } from 'vitest'
import type { LoggedSet } from '../logged-set'
import { kgLoad, loggedSetFixture } from '../logged-set.fixture'
import type { SetInputError, SetInputRequest, ValidSetInput } from './set-input'
import { validateSetInput } from './validate-set-input'

type Context = Partial<SetInputRequest>

const lift = { repetitions: 8, load: kgLoad(100), rir: 2 }
const assisted: Context = { loadMode: 'assisted', ownWeightKg: 80, percentOwnWeight: 100 }
const repsOnly: Context = { unitId: 4, loadMode: 'repetitions' }
const timed = (unitId: number): Context => ({ unitId, loadMode: 'timed' })
const update = (stored: Partial<LoggedSet> = {}): Context => ({
  operation: 'update',
  existing: loggedSetFixture(stored),
})
const plank = (stored: Partial<LoggedSet>): Context => ({
  ...timed(5),
  ...update({ repetitions: null, load: null, rir: null, ...stored }),
})

function validate(input: unknown, context: Context) {
  return validateSetInput({ operation: 'add', unitId: 1, entryMode: 'live', loadMode: 'weight', input, ...context })
}

describe('accepts', () => {
  test.each<[string, unknown, Context, Partial<ValidSetInput>]>([
    ['a lift', lift, {}, { ...lift, setNumber: 1, meter: 0, second: 0, stopReason: null, painMuscleGroupIds: [] }],
    ['null for what is not tracked', { ...lift, meter: null, stopReason: null, painMuscleGroupIds: null }, {}, lift],
    ['a past lift without RIR', { ...lift, rir: null }, { entryMode: 'historical' }, { rir: null }],
    [
      'pounds up to the limit',
      { ...lift, load: { value: 4409, unit: 'lb' } },
      {},
      { load: { value: 4409, unit: 'lb' } },
    ],
    ['an assisted lift', { ...lift, assistanceLoad: kgLoad(30) }, assisted, { load: kgLoad(50) }],
    [
      'a bodyweight lift',
      lift,
      { loadMode: 'bodyweight', ownWeightKg: 81, percentOwnWeight: 65 },
      { load: kgLoad(52.5) },
    ],
    ['an interruption', { repetitions: 8, stopReason: 'interrupted' }, repsOnly, { stopReason: 'interrupted' }],
    ['a carry without time', { load: kgLoad(40), meter: 20 }, { unitId: 3 }, { meter: 20, repetitions: 0 }],
    ['odd extras', { ...lift, dumbbellCount: 0, note: '  ' }, {}, { dumbbellCount: null, note: null }],
    ['a long note', { ...lift, note: ` ${'x'.repeat(600)}` }, {}, { note: 'x'.repeat(500) }],
    ['new seconds beside stored minutes', { second: 10 }, plank({ second: 150 }), { second: 130 }],
    ['a note on a plank from the backend', { note: 'ok' }, plank({ minute: 5, second: 0 }), { second: 300 }],
    ['new seconds on a plank from the backend', { second: 10 }, plank({ minute: 5, second: 0 }), { second: 310 }],
    [
      'an RIR in place of pain',
      { rir: 1, stopReason: null },
      update({ rir: null, stopReason: 'pain', painMuscleGroupIds: [4], setNumber: 3 }),
      { rir: 1, painMuscleGroupIds: [], repetitions: 5, setNumber: 3 },
    ],
  ])('%s', (_, input, context, value) => expect(validate(input, context)).toMatchObject({ ok: true, value }))
})

describe('refuses', () => {
  test.each<[unknown, Context, SetInputError[]]>([
    [{}, { unitId: 7 }, ['invalid_unit']],
    ['nothing', {}, ['missing_repetitions', 'missing_load', 'missing_live_rir']],
    [{ ...lift, repetitions: '8' }, {}, ['invalid_repetitions']],
    [{ ...lift, load: { value: 4410, unit: 'lb' } }, {}, ['load_too_large']],
    [{ ...lift, load: 100, addonLoad: kgLoad(501) }, {}, ['invalid_load', 'addon_load_too_large']],
    [{ ...lift, assistanceLoad: kgLoad(10) }, {}, ['assistance_load_not_allowed']],
    [{ ...lift, addonLoad: kgLoad(5) }, assisted, ['addon_load_not_allowed', 'missing_assistance_load']],
    [{ ...lift, assistanceLoad: 30 }, assisted, ['invalid_assistance_load', 'missing_body_weight_load']],
    [{ ...lift, assistanceLoad: kgLoad(30) }, { ...assisted, ownWeightKg: null }, ['missing_body_weight_load']],
    [{}, timed(2), ['missing_distance', 'missing_time']],
    [{ load: kgLoad(40) }, { unitId: 3 }, ['missing_distance', 'missing_time']],
    [{ minute: 1, second: 60 }, timed(5), ['invalid_time', 'missing_time']],
    [{ ...lift, second: 30 }, timed(5), ['invalid_repetitions', 'invalid_load', 'rir_not_allowed']],
    [{ meter: 5 }, timed(6), ['invalid_distance', 'missing_repetitions', 'missing_time']],
    [{ repetitions: 3, load: kgLoad(0) }, { unitId: 6 }, ['invalid_load']],
    [{ meter: 400, minute: 2, rir: 11 }, timed(2), ['invalid_rir', 'rir_not_allowed']],
    [{ repetitions: 8, stopReason: 'pain' }, repsOnly, ['stop_reason_not_allowed', 'pain_location_required']],
    [{ ...lift, stopReason: 'skip_rir' }, {}, ['rir_conflicts_with_stop_reason']],
    [{ ...lift, stopReason: 'bored', note: 5 }, {}, ['invalid_stop_reason', 'invalid_note']],
    [{ ...lift, painMuscleGroupIds: [4] }, {}, ['pain_location_not_allowed']],
    [
      { ...lift, rir: null, stopReason: 'pain', painMuscleGroupIds: [4, 4] },
      {},
      ['invalid_pain_location', 'pain_location_required'],
    ],
    [{ setNumber: 1 }, update(), ['invalid_set_number']],
    [{ load: null }, update(), ['missing_load']],
  ])('%j', (input, context, errors) => expect(validate(input, context)).toEqual({ ok: false, errors }))
})
