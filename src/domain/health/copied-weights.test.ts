/*
 * Checks what the profile and the workouts weigh once a mistyped weighing is gone. Small builders
 * make weighings and workouts from days in March 2026, and each case compares the profile's new
 * weight and the changed workouts.
 */
import { expect, test } from 'vitest'
import { buildBodyMetricEntry } from './build-body-metric-entry'
import { type WeighedWorkout, weightsWithout } from './copied-weights'

const on = (date: number) => `2026-03-${String(date).padStart(2, '0')}T10:00:00.000Z`
const kg = (value: number) => ({ value, unit: 'kg' }) as const

/**
 * `date` sets when it was measured, `enteredOn` when it was created. They differ for the mistyped
 * year: dated the 31st but entered on the 10th, it counts from the 10th, so the workout of the
 * 12th is a copy.
 */
function weighing(date: number, value: number, contextDayId: string | null = null, enteredOn = date) {
  const id = `weighing-${date}`
  return buildBodyMetricEntry({ id, metricKey: 'bodyweight', value, measuredAt: on(date), contextDayId }, on(enteredOn))
}

/**
 * A later `registeredOn` makes a workout that began before the mistake but was written down after
 * it, and so copied it.
 */
const workout = (date: number, weight: number, registeredOn = date): WeighedWorkout => ({
  dayId: `d${date}`,
  registered: on(registeredOn),
  startedAt: on(date),
  ownWeight: kg(weight),
})

const mistake = weighing(10, 182.5)

// After the name come the removed weighing, those left (newest first), the workouts, the profile's
// expected kilograms and those of each changed workout. Null, or a day that is absent, means that
// the old weight stays.
test.each([
  ['the weighing before it', mistake, [weighing(3, 82)], [workout(5, 81), workout(12, 182.5)], 82, { d12: 82 }],
  ['the workout before it', mistake, [], [workout(4, 80), workout(5, 81), workout(12, 182.5)], 81, { d12: 81 }],
  ['nothing, where nothing else is known', mistake, [], [workout(12, 182.5)], null, {}],
  [
    'the weighing that came after it',
    mistake,
    [weighing(11, 83)],
    [workout(10, 182.5), workout(12, 182.5)],
    83,
    {
      d10: 83,
      d12: 83,
    },
  ],
  [
    'what it weighed then, for a workout that was written down later',
    mistake,
    [weighing(8, 82), weighing(3, 81)],
    [workout(5, 182.5, 11)],
    82,
    { d5: 81 },
  ],
  [
    'the weighing before its workout, where another workout has one of its own',
    weighing(10, 182.5, 'd10'),
    [weighing(12, 182.5, 'd12'), weighing(3, 82)],
    [workout(10, 182.5), workout(12, 182.5)],
    182.5,
    { d10: 82 },
  ],
  [
    'the right one, for a mistyped year',
    weighing(31, 182.5, null, 10),
    [weighing(3, 82)],
    [workout(12, 182.5)],
    82,
    {
      d12: 82,
    },
  ],
  ['nothing, where a workout before it weighed the same', mistake, [weighing(3, 82)], [workout(9, 182.5)], 82, {}],
] as const)('what has copied a weight gets %s', (_, former, weighings, workouts, profileKg, workoutKgs) => {
  const instead = weightsWithout(former, weighings, workouts, kg(182.5))
  expect(instead.profileWeight?.value ?? null).toBe(profileKg)
  expect(Object.fromEntries(instead.workouts.map(({ dayId, ownWeight }) => [dayId, ownWeight.value]))).toEqual(
    workoutKgs,
  )
})
