/*
 * Pins down which step an address may open, which steps lie next to each other in each flow, and
 * how an automatic name follows the duration.
 */
import { expect, test } from 'vitest'
import { followMinutes } from './automatic-name'
import { openWizardStep, stepBeside } from './wizard-steps'

test.each([
  ['suggested', '5', '', '1'],
  ['suggested', '2', '1', '2'],
  ['suggested', '6', '1', '2'],
  ['suggested', '5', '12', '3'],
  ['suggested', '6', '123', '4'],
  ['suggested', '6', '1234', '5'],
  ['suggested', '1', '12345', '1'],
  ['custom', '3', '12', '4'],
  ['custom', '6', '12', '4'],
  ['from_day', '1', '', '3'],
  ['from_day', '5', '', '3'],
  ['from_day', '5', '34', '5'],
] as const)('of a %s workout, step %s with answers to "%s" leads to step %s', (flow, wanted, answered, step) => {
  // Each character is one answered step: "34" becomes { 3: true, 4: true }, and an empty string
  // answers none.
  const isAnswered = Object.fromEntries([...answered].map((known) => [known, true]))
  expect(openWizardStep(flow, wanted, isAnswered)).toBe(step)
})

test('a workout that is put together by hand has no duration, and the first step none before it', () => {
  expect([stepBeside('custom', '2', 1), stepBeside('custom', '4', -1), stepBeside('from_day', '3', -1)]).toEqual([
    '4',
    '2',
    undefined,
  ])
})

// The expected names round to the nearest five minutes, halves up and never below 5: 47 gives 45,
// 52.5 gives 55. Names changed by hand stay.
test.each([
  ['Push', 47, 'Push (45 min)'],
  ['Push (45 min)', 52.5, 'Push (55 min)'],
  [' ', 2, 'Push (5 min)'],
  ['Push (hard)', 47, 'Push (hard)'],
  ['Monday', 47, 'Monday'],
])('the workout "%s" of %d minutes is called "%s"', (name, minutes, expected) => {
  expect(followMinutes(name, 'Push', minutes)).toBe(expected)
})
