import { expect, test } from 'vitest'
import { defaultStrengthPrescription } from './default-prescription'

test.each([
  [{ unitId: 1, restProfileKey: 'heavy_lower', movementPattern: 'isolation' }, 'heavy_compound'],
  [{ unitId: 1, restProfileKey: 'compound', movementPattern: 'isolation' }, 'isolation'],
  [{ unitId: 1, restProfileKey: 'compound' }, 'compound'],
  [{ unitId: 1 }, 'general'],
  [{ unitId: 4, restProfileKey: 'compound' }, undefined],
] as const)('%j is prescribed as %s', (drill, profile) => {
  expect(defaultStrengthPrescription(drill)?.profile).toBe(profile)
})
