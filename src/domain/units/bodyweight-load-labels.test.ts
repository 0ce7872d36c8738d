import { expect, test } from 'vitest'
import { bodyweightLoadLabel } from './bodyweight-load-labels'

test.each([
  ['bodyweight', 80, 90, 'BW +10 kg'],
  ['bodyweight', 80, 70, 'BW'],
  ['bodyweight', null, 90, '–'],
  ['assisted', 80, 70, 'BW −20 kg'],
  ['weight', null, 90, null],
] as const)('%s from %s kg at %i kg', (mode, baseLoadKg, effectiveKg, label) => {
  const model = { mode, baseLoadKg, assistanceRatio: 0.5 }
  expect(
    bodyweightLoadLabel(
      () => 'BW',
      model,
      effectiveKg,
      (kg) => `${kg} kg`,
    ),
  ).toBe(label)
})
