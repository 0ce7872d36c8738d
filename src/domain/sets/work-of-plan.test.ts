import { expect, test } from 'vitest'
import { inKg } from '../equipment/equipment.fixture'
import { listWorkOfPlan } from './work-of-plan'

test('thirty easy repetitions are a planned set, but not before a heavier one', () => {
  const [crunches, bar, press] = [
    { drillId: 1, repetitions: 30, rir: 10 },
    { drillId: 2, repetitions: 30, rir: 10, load: inKg(20) },
    { drillId: 2, repetitions: 8, rir: 2, load: inKg(60) },
  ]
  expect(listWorkOfPlan([crunches, { ...crunches, repetitions: 29 }, bar, press])).toEqual([crunches, press])
})
