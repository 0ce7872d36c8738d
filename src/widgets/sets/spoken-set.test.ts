import { expect, test } from 'vitest'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import { currentWording } from '@/services/i18n/translate'
import { loggedSetTexts } from './logged-set-texts'
import { spokenSet } from './spoken-set'

test.each<[string, string, Partial<LoggedSet>]>([
  ['Set 1: 60 kg, 8 reps, 2 reps left', '1', { load: kgLoad(60), repetitions: 8, rir: 2 }],
  ['Warm-up set 2: 40 kg, 1 rep', 'W2', { load: kgLoad(40), repetitions: 1, rir: 10 }],
  ['Set 1: 60 kg, 3 reps, Interrupted', '1', { load: kgLoad(60), repetitions: 3, rir: null, stopReason: 'pain' }],
  ['Set 3: 12 reps, 1 rep left', '3', { unitId: 4, repetitions: 12, rir: 1 }],
  ['Set 1: 5,000 m, 25 minutes 9 seconds', '1', { unitId: 2, meter: 5000, minute: 25, second: 9, rir: null }],
])('%s', (spoken, label, values) => {
  const set = loggedSetFixture(values)
  const wording = currentWording()
  expect(spokenSet(set, label, loggedSetTexts(set, null, 'kg', wording), wording)).toBe(spoken)
})
