/*
 * Checks the texts of a logged set and of a bodyweight record. Each case changes a few fields of a
 * fixture set and drill and compares only the texts it names. The preferred unit is pounds
 * throughout, so a text in kilograms shows that the logged unit was kept.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillTopSet } from '@/domain/drill-insights/drill-insights-types'
import { buildTestBar } from '@/domain/equipment/equipment.fixture'
import { buildLoadSetupSnapshot } from '@/domain/equipment/load-setup-snapshot'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import { currentWording } from '@/services/i18n/translate'
import { type LoggedSetTexts, loggedSetTexts, recordBodyweightLoadText } from './logged-set-texts'

const dumbbells = { weightDisplayMode: 'per_item', defaultEquipmentCount: 2 } as const

// Five repetitions raise the estimate by an eighth: 100 kg gives 112.50 kg, and a body of 80 kg
// gives 90 kg, written as 198.42 lbs. The pound plates weigh 90 lb, which with the bar's 44.09 lb
// makes 134.09. For the runs, 1499 seconds over 5 km is 299.8 per kilometre, rounded before
// formatting so that it reads 5:00 and not 4:60.
test.each<[string, Partial<LoggedSet>, Partial<DrillRecord>, Partial<LoggedSetTexts>]>([
  ['a barbell set', {}, {}, { weight: '100 kg', repetitions: '5', oneRepMax: '112.50 kg', duration: null }],
  ['a marking of a stack', { load: kgLoad(31.7) }, {}, { weight: '31.7 kg' }],
  [
    'pound plates on a bar of 20 kg',
    {
      load: { value: 134.09, unit: 'lb' },
      equipmentLoadSetupSnapshot: buildLoadSetupSnapshot({ setup: { ...buildTestBar(), plateUnit: 'lb' } }),
    },
    {},
    { weight: '134 lbs' },
  ],
  ['two dumbbells', { load: kgLoad(40) }, dumbbells, { weight: '2×20 kg', oneRepMax: '2×22.50 kg' }],
  ['one of them', { load: kgLoad(40), dumbbellCount: 1 }, dumbbells, { weight: '40 kg' }],
  ['the body alone', { load: kgLoad(80) }, { calisthenics: true }, { weight: 'BW', oneRepMax: '198.42 lbs' }],
  [
    'the body and an added weight',
    { load: kgLoad(80), addonLoad: { value: 25, unit: 'lb' } },
    { calisthenics: true },
    { weight: 'BW +25 lbs' },
  ],
  ['pounds', { load: { value: 130, unit: 'lb' }, repetitions: 9 }, {}, { weight: '130 lbs', oneRepMax: '167.48 lbs' }],
  [
    'assistance in pounds',
    { load: kgLoad(50), assistanceLoad: { value: 60, unit: 'lb' } },
    { calisthenics: true, loadModifier: 'assisted' },
    { weight: 'BW −60 lbs' },
  ],
  ['no repetitions', { repetitions: 0 }, {}, { repetitions: null }],
  ['a run', { meter: 5000, minute: 25 }, {}, { distance: '5,000 m', duration: '25:00', pace: '5:00' }],
  ['a pace that rounds up to a minute', { meter: 5000, second: 1499 }, {}, { pace: '5:00' }],
  ['a time alone', { second: 3909 }, {}, { distance: '0 m', duration: '1:05:09', pace: null }],
])('%s', (_, set, drill, texts) => {
  expect(loggedSetTexts(loggedSetFixture(set), buildTestDrill(drill), 'lb', currentWording())).toMatchObject(texts)
})

// The record has 9 repetitions at 90 kg. The first set matches because its 80 kg and the added 10
// kg make the same total.
test.each([
  [
    'what was added',
    [loggedSetFixture({ load: kgLoad(80), addonLoad: kgLoad(10), repetitions: 9 })],
    true,
    'BW +10 kg',
  ],
  ['nothing of the body while its set has yet to arrive', undefined, true, '–'],
  ['the whole load, as the caller writes it, where the body is no part of it', undefined, false, null],
])('a record tells %s', (_, sets, calisthenics, text) => {
  const drill = buildTestDrill({ calisthenics })
  // The cast is enough because only the repetitions and the weight of the record are read.
  expect(recordBodyweightLoadText({ reps: 9, weight: 90 } as DrillTopSet, sets, drill, 'lb', currentWording())).toBe(
    text,
  )
})
