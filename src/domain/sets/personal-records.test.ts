import { expect, test } from 'vitest'
import type { EntryMode } from '../training-days/lifecycle/day-lifecycle'
import type { DayRevisionIndex } from '../training-days/stale-days'
import type { LoadModeDrill } from '../units/load-modes'
import type { LoggedSet } from './logged-set'
import { kgLoad, loggedSetFixture } from './logged-set.fixture'
import { isPossiblePersonalRecord } from './personal-records'

interface Situation {
  set?: Partial<LoggedSet>
  earlier?: Partial<LoggedSet>
  entryMode?: EntryMode
  index?: DayRevisionIndex | null
  deleted?: string[]
  drill?: LoadModeDrill
}

const pullUp = { unitId: 1, calisthenics: true }
const assistedPullUp = { unitId: 1, loadModifier: 'assisted' }
const assisted = (effectiveKg: number, kg: number) => ({ load: kgLoad(effectiveKg), assistanceLoad: kgLoad(kg) })

test.each<[string, Situation, boolean]>([
  ['a tenth of a kilogram more', {}, true],
  ['the same weight in tenths', { earlier: { load: kgLoad(100.04) } }, false],
  ['more repetitions at less weight', { earlier: { load: kgLoad(120), repetitions: 4 } }, true],
  ['fewer repetitions at the same weight', { earlier: { load: kgLoad(100), repetitions: 6 } }, false],
  ['only a warm-up before', { earlier: { rir: 10 } }, false],
  ['only a failed set before', { earlier: { optimisticSyncStatus: 'failed' } }, false],
  ['the only earlier day is being deleted', { deleted: ['earlier'] }, false],
  ['a warm-up', { set: { rir: 10 } }, false],
  ['by a lifter who has gained weight', { drill: pullUp }, false],
  ['with more weight on the body', { drill: pullUp, set: { load: kgLoad(80), addonLoad: kgLoad(20) } }, true],
  [
    'with the same weight on a heavier body',
    {
      drill: pullUp,
      set: { load: kgLoad(82), addonLoad: kgLoad(20) },
      earlier: { load: kgLoad(80), addonLoad: kgLoad(20) },
    },
    false,
  ],
  [
    'with more weight on a lighter body',
    {
      drill: pullUp,
      set: { load: kgLoad(80), addonLoad: kgLoad(20) },
      earlier: { load: kgLoad(95), addonLoad: kgLoad(10) },
    },
    true,
  ],
  [
    'with the same help for a heavier body',
    { drill: assistedPullUp, set: assisted(62, 20), earlier: assisted(60, 20) },
    false,
  ],
  [
    'fewer, but the first without help',
    { drill: assistedPullUp, set: { ...assisted(80, 0), repetitions: 3 }, earlier: assisted(60, 20) },
    true,
  ],
  ['judged already', { set: { personalRecord: false } }, false],
  ['a past workout', { entryMode: 'historical' }, false],
  ['no index', { index: null }, false],
  ['an outdated day', { index: { earlier: 4 } }, false],
  ['a missing day', { index: { earlier: 3, missing: 1 } }, false],
  ['a missing day that is being deleted', { index: { earlier: 3, missing: 1 }, deleted: ['missing'] }, true],
])('5 × 100 kg: %s', (_, { entryMode = 'live', index = { earlier: 3 }, ...situation }, isRecord) => {
  const set = loggedSetFixture({ optimisticSyncStatus: 'pending', ...situation.set })
  const lighter = loggedSetFixture({ id: 'lighter', load: kgLoad(60) })
  const earlier = loggedSetFixture({ id: 'old', dayId: 'earlier', load: kgLoad(99.9), ...situation.earlier })
  const days = [
    { dayId: 'day', entryMode, detailLoaded: true, exercises: [lighter, set] },
    { dayId: 'earlier', entryMode, detailLoaded: true, revision: 4, detailRevision: 3, exercises: [earlier] },
  ]
  const { deleted, drill } = situation
  expect(isPossiblePersonalRecord(set, days, index, deleted, undefined, drill)).toBe(isRecord)
})
